/*
 * Draws a random line while holding back those said most recently, by a list of said lines that is
 * shared through GameDataManager.
 */
#include "framework/Lines.h"

#include <algorithm>
#include <ranges>

#include "engine/Random.h"
#include "framework/GameDataManager.h"

std::string_view Lines::Drawn() const
{
    auto& said = GameDataManager::Instance()->_saidLines;
    auto fresh = _lines;
    // Newest first, so the latest lines are struck out before older ones. Of 9 different lines,
    // striking stops when 4 are left.
    for (const auto line : std::views::reverse(said))
        if (fresh.size() > 1 + _lines.size() / 3) std::erase(fresh, line);
    const auto drawn = fresh.at(static_cast<std::size_t>(Random::Range(0, static_cast<int>(fresh.size()))));
    // Moves the line to the end, so that it stands in the list once, at its latest use.
    std::erase(said, drawn);
    said.push_back(drawn);
    return drawn;
}
