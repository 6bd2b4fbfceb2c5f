/*
 * Turns a UTC time text into local time, optionally under an expiry label. EndTimeText builds on
 * LocalTimeText and passes its empty result on, so that the label never stands alone.
 */
#include "data/LocalTimeText.h"

#include "engine/Time.h"
#include "framework/GameConstants.h"

std::string LocalTimeText(std::string_view time, std::string_view pattern)
{
    const auto universal = DateTime::Parse(time);
    return universal ? Time::ToLocal(*universal).Text(pattern) : "";
}

std::string EndTimeText(std::string_view time, std::string_view pattern)
{
    const std::string text = LocalTimeText(time, pattern);
    return text.empty() ? "" : std::string(GameConstants::String::ExpirationDate) + "\n" + text;
}
