#pragma once

#include <string>
#include <vector>

class GameRacerEntity;

// What the crowd believes a slug can do, compared with the rest of the field: a mark each for speed, stamina, spirit and
// acceleration.
std::vector<std::string> AbilityGuess(const GameRacerEntity& racer);
