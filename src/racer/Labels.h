#pragma once

#include "engine/ui/Text.h"
#include "framework/GameColor.h"

// Panels leave out what they have no room for.
inline void SetText(Handle<Text> label, const std::string& text)
{
    if (label) label->text = text;
}

inline void SetRank(Handle<Text> label, RarityEnum rank, const std::string& text)
{
    if (label) GameColor::SetRankColor(label, rank);
    SetText(label, text);
}
