#pragma once

#include <string>
#include <string_view>

// Whose a racer in a race is. A screen object that shows one is named "player_17": its type, and its id.
enum class RaceRacerTypeEnum { NONE, PLAYER, RIVAL, FRIEND, MULTI, MASTER, BATTLE };

namespace ExRaceRacerTypeEnum {
std::string ObjectNamePrefix(RaceRacerTypeEnum type);
RaceRacerTypeEnum TypeByName(std::string_view objectName);
RaceRacerTypeEnum TypeByName2(std::string_view serverCode);  // "h" for a human, "pc" for the rest
}
