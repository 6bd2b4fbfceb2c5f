/*
 * Converts between a racer's type and the prefix in its object's name, and reads the server's own
 * code for it. Naming and parsing share one table, so a changed prefix stays readable both ways.
 */
#include "framework/enums/RaceRacerTypeEnum.h"

#include "engine/TableOf.h"

namespace {
constexpr auto kPrefixes = LabelsOf<RaceRacerTypeEnum>({
    {RaceRacerTypeEnum::NONE, "none_"},
    {RaceRacerTypeEnum::PLAYER, "player_"},
    {RaceRacerTypeEnum::RIVAL, "rival_"},
    {RaceRacerTypeEnum::FRIEND, "friend_"},
    {RaceRacerTypeEnum::MULTI, "multi_"},
    {RaceRacerTypeEnum::MASTER, "master_"},
    {RaceRacerTypeEnum::BATTLE, "battle_"},
});
}

std::string ExRaceRacerTypeEnum::ObjectNamePrefix(RaceRacerTypeEnum type) { return kPrefixes[type].label; }

// Finds the prefix anywhere in the name, not just at its start, and the first matching row wins.
// "rival_17" gives RIVAL, but "rival17" lacks the underscore and ends up as PLAYER.
RaceRacerTypeEnum ExRaceRacerTypeEnum::TypeByName(std::string_view objectName)
{
    for (const auto& [type, prefix] : kPrefixes)
        if (objectName.find(prefix) != objectName.npos) return type;
    return RaceRacerTypeEnum::PLAYER;
}

// Only an exact "h" is the player; any other code, even "H", is a rival.
RaceRacerTypeEnum ExRaceRacerTypeEnum::TypeByName2(std::string_view serverCode)
{
    return serverCode == "h" ? RaceRacerTypeEnum::PLAYER : RaceRacerTypeEnum::RIVAL;
}
