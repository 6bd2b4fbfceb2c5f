#pragma once

#include "engine/Tween.h"
#include "engine/ui/Text.h"
#include "framework/enums/GameColor.h"

// Does nothing without a label: panels leave out what they have no room for.
inline void SetText(Handle<Text> label, const std::string& text)
{
    if (label) label->text = text;
}

// Marks a changed value: pure red, and pulsing.
inline void Emphasize(Handle<Text> label)
{
    if (!label) return;
    label->color = Color::Rgb(0xff0000);
    const auto beat = [&](float scale) { return Tween::Scale(label->Host(), {scale, scale, scale}, 0.3f); };
    Tween::Sequence(label->Host()).Then(beat(1.2f)).Then(beat(1)).Loop();
}

inline void SetRank(Handle<Text> label, RarityEnum rank, const std::string& text)
{
    if (label) GameColor::SetRankColor(label, rank);
    SetText(label, text);
}
