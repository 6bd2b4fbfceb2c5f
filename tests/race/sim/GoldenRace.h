/*
 * Provides a fixed race as plain data, without any tables: a course of five blocks and twelve
 * slugs whose abilities follow from their numbers. Field turns the raw values of Entrants into
 * runners and marks the special starts. Tests compare exact results with it, so a changed number
 * here changes what they expect.
 */
#pragma once

#include <vector>

#include "data/RaceCourse.h"
#include "race/sim/Runner.h"

// A race of twelve that shows everything: all strategies, a rocket start, a late start, a quick run, and two turns.
namespace GoldenRace {

inline RaceCourse Course()
{
    // The arc of a half circle with a radius of 100, about 314.16.
    constexpr float kTurn = 100 * 3.1415927f * 180 / 180;
    constexpr CourseBlock kBlocks[] = {
        {.blockNumber = 1, .isStraight = true, .length = 300}, {.blockNumber = 2, .isStraight = false, .length = 100},
        {.blockNumber = 3, .isStraight = true, .length = 300}, {.blockNumber = 4, .isStraight = false, .length = 100},
        {.blockNumber = 5, .isStraight = true, .length = 400},
    };
    std::vector<CourseBlock> blocks;
    float distance = 0;
    for (CourseBlock block : kBlocks) {
        // The length of a turn is its radius, so the arc is added instead. The totals are 300,
        // 614.16, 914.16, 1228.32 and 1628.32.
        block.totalLength = distance += block.isStraight ? block.length : kTurn;
        blocks.push_back(block);
    }
    return {blocks, false};
}

inline Runner Racer(int id, StrategyEnum strategy, int speed, int stamina, int accleration, int spirit)
{
    Runner racer;
    racer.id = id;
    racer.strategy = strategy;
    racer.CalcRealParameterValues(speed, stamina, accleration, spirit);
    return racer;
}

struct Entrant { int id, strategy, speed, stamina, accleration, spirit; };

// 5, 7 and 11 share no factor with 12, so no two slugs have the same speed, stamina or
// acceleration. Number 9 gets 490, 530 and 430.
inline std::vector<Entrant> Entrants()
{
    std::vector<Entrant> entrants;
    for (int id = 1; id <= 12; ++id)
        entrants.push_back({id, (id - 1) % 4 + 1, 400 + 10 * (5 * id % 12), 500 + 10 * (7 * id % 12),
                            400 + 10 * (11 * id % 12), 300 + 10 * id});
    return entrants;
}

inline std::vector<Runner> Field()
{
    std::vector<Runner> field;
    for (const auto& [id, strategy, speed, stamina, accleration, spirit] : Entrants())
        field.push_back(Racer(id, static_cast<StrategyEnum>(strategy), speed, stamina, accleration, spirit));
    // The index is one less than the id: these are the numbers 4, 7 and 9.
    field[3].isRocketStart = true;
    field[6].isQuickRun = true;
    field[8].isLateStart = true;
    return field;
}

}
