#pragma once

#include <string>
#include <string_view>

// Who owns a racer in a race. Objects that show one are named by type and id: "player_17".
enum class RaceRacerTypeEnum { NONE, PLAYER, RIVAL, FRIEND, MULTI, MASTER, BATTLE };

namespace ExRaceRacerTypeEnum {
std::string ObjectNamePrefix(RaceRacerTypeEnum type);
RaceRacerTypeEnum TypeByName(std::string_view objectName);
RaceRacerTypeEnum TypeByName2(std::string_view serverCode);  // "h" for a human, "pc" for the rest
}
