#include "framework/Lines.h"

#include "engine/Random.h"

std::string_view Lines::Drawn() const { return _lines.at(Random::Range(0, static_cast<int>(_lines.size()))); }
