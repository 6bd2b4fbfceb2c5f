/*
 * Picks one text at random; an empty list makes at() throw.
 */
#include "framework/text/Lines.h"

#include "engine/Random.h"

std::string_view Lines::Drawn() const
{
    return _lines.at(static_cast<std::size_t>(Random::Range(0, static_cast<int>(_lines.size()))));
}
