/*
 * Puts single runners through single steps and compares speed, spirit and position with fixed
 * values. Running() builds a runner at full speed, each test then sets the fields it is about, and
 * Step() moves it on by 0.2 s. Step() returns nothing, so the results are read from the runner
 * that went in. Many rows of the tables stand on the two sides of a threshold, so a shifted bound
 * shows up as a failing row.
 */
#include "race/sim/RaceMotion.h"

#include <gtest/gtest.h>

#include "race/sim/GoldenRace.h"

namespace {
// One block of 2000 m. Its middle is at 1000 m, which decides where a quick run may start.
const RaceCourse kCourse{{{1, true, true, 2000, 2000}}, false};

// The leader, at full speed on the rail.
Runner Running(StrategyEnum strategy, float x)
{
    Runner racer = GoldenRace::Racer(1, strategy, 500, 500, 700, 600);
    racer.nextRunningParameter.position.x = x;
    racer.nextRunningParameter.vector.x = racer.maxSpeed;
    return racer;
}

// Without a field the runner moves alone, with nobody to push it or to count strategies among.
void Step(Runner& racer, std::span<const Runner> field = {})
{
    racer.UpdateShiftPoint();
    RaceMotion::UpdateNextPosition(racer, field, kCourse);
}
}

TEST(RaceMotion, SpeedDependsOnStrategyAndPlace)
{
    using enum StrategyEnum;
    // Three slugs run with each strategy. Place 1 is the leader.
    std::vector<Runner> field;
    // The remainder runs through 2, 3, 4, 1, so each strategy value comes up three times in
    // twelve.
    for (int id = 1; id <= 12; ++id) field.emplace_back().strategy = static_cast<StrategyEnum>(id % 4 + 1);

    // Rows at 800 m come in pairs around a place: Nige turns between 3 and 4, Senkou between 6 and
    // 7. The value before matters too: 0.05 ends at -0.35, but 0.5 ends at -0.4 and not at 0.1.
    const struct { float x; StrategyEnum strategy; int order; float stamina, before, after; } cases[] = {
        {800, Nige, 1, 400, 0.05f, -0.35f},
        {800, Nige, 1, 400, 0.5f, -0.4f},
        {800, Nige, 3, 400, 0, -1.2f},
        {800, Nige, 4, 400, 0, 0.8f},
        {800, Nige, 4, 1, 0, -1.2f},  // too tired
        {800, Senkou, 6, 400, -1.2f, 0},
        {800, Senkou, 7, 400, 1, 1.4f},
        {800, Sashi, 5, 400, 0, -0.4f},
        {800, Sashi, 6, 400, 0, -1.2f},
        {800, Oikomi, 8, 1, 0, -0.8f},
        {800, Oikomi, 9, 400, 0, -1.2f},
        {1500, Nige, 4, 400, 7, 0},
        {1500, Nige, 1, 400, -7, 0},
        {1910, Nige, 1, 400, 0, -12.4f},
        {1910, Nige, 4, 400, 0, -1.2f},
    };
    for (const auto& [x, strategy, order, stamina, before, after] : cases) {
        Runner racer = Running(strategy, x);
        racer.nextRunningParameter.stamina = stamina;
        // The place is set by hand, since the racer is not an element of the field and a step does
        // not rank it.
        racer.PresentOrder = order;
        racer.OrderAdjustSpeed = before;
        Step(racer, field);
        EXPECT_NEAR(racer.OrderAdjustSpeed, after, 0.0001f) << x << " m, place " << order << ", " << before;
    }
}

TEST(RaceMotion, ASpurtLastsAsLongAsSpirit)
{
    // The full gain of 1 needs spirit above zero. A step that begins at exactly 0 still gets the
    // strategy's extra, 0.14 for Oikomi, and takes spirit to -0.2, where it stays and the gain is
    // 0.
    const struct { StrategyEnum strategy; float spirit, spiritAfter, gain; } cases[] = {
        {StrategyEnum::Nige, 5, 4.8f, 1},
        {StrategyEnum::Sashi, 5, 4.8f, 1.07f},
        {StrategyEnum::Oikomi, 5, 4.8f, 1.14f},
        {StrategyEnum::Oikomi, 0, -0.2f, 0.14f},
        {StrategyEnum::Oikomi, -0.2f, -0.2f, 0},
    };
    for (const auto& [strategy, spirit, spiritAfter, gain] : cases) {
        Runner racer = Running(strategy, 1500);
        racer.nextRunningParameter.spirit = spirit;
        racer.nextRunningParameter.vector.x = 27;
        Step(racer);
        EXPECT_NEAR(racer.nextRunningParameter.spirit, spiritAfter, 0.0001f);
        const float target = racer.maxSpeed + gain * racer.plusSpeed;
        // A runner that is too fast loses at most 6 in one step. From 27 it comes down to the
        // target, but not below 21.
        EXPECT_NEAR(racer.nextRunningParameter.vector.x, std::max(target, 27 - 6.0f), 0.001f) << spirit;
    }
}

TEST(RaceMotion, AQuickRunTakes41StepsAndItsToll)
{
    Runner racer = Running(StrategyEnum::Nige, 700);
    racer.isQuickRun = true;
    Step(racer);
    EXPECT_EQ(racer.quickRunTime, 0);  // starts only 300 m before the middle of the course

    racer.nextRunningParameter.position.x = 701;
    int steps = 0;
    // Runs until a step leaves the time unchanged. That last step is counted too, hence the 1
    // taken off below; 41 steps of 0.2 s make 8.2 s.
    for (float before = -1; racer.quickRunTime != before; ++steps) {
        before = racer.quickRunTime;
        Step(racer);
    }
    EXPECT_EQ(steps - 1, 41);
    EXPECT_NEAR(racer.quickRunTime, 8.2f, 0.0001f);
    // Keeps the adjustment for the place out of the comparison, so only the factor left by the
    // quick run shows.
    racer.OrderAdjustSpeed = 0;
    EXPECT_NEAR(racer.MaxSpeed(), racer.maxSpeed * 0.94875f, 0.001f);
}

TEST(RaceMotion, TheStart)
{
    // The normal gain is 1.1. A rocket start adds 0.5 before 100 m, a late start takes 0.5 off
    // before 3 m, and with both at 2 m the rocket start wins.
    const struct { bool rocket, late; float x, gain; } cases[] = {
        {false, false, 0, 1.1f}, {true, false, 99, 1.6f}, {true, true, 100, 1.1f}, {false, true, 2, 0.6f},
        {true, true, 2, 1.6f}, {false, true, 3, 1.1f},
    };
    for (const auto& [rocket, late, x, gain] : cases) {
        Runner racer = Running(StrategyEnum::Senkou, x);
        racer.nextRunningParameter.vector.x = 0;
        racer.isRocketStart = rocket;
        racer.isLateStart = late;
        Step(racer);
        EXPECT_NEAR(racer.nextRunningParameter.vector.x, racer.maxAccel * gain * 0.2f, 0.0001f) << x;
    }
}

TEST(RaceMotion, StaysBetweenTheRails)
{
    // The other slug pushes it outward.
    for (const auto& [y, isPushedOut] : {std::pair{20.9f, true}, {21.0f, false}}) {
        Runner field[2] = {Running(StrategyEnum::Nige, 800)};
        field[0].nextRunningParameter.position.y = y;
        // The neighbour is one metre ahead and half a metre further in. Its place is read from the
        // previous step, the mover's from the next one.
        field[1].prevRunningParameter.position = {801, y - 0.5f};
        Step(field[0], field);
        EXPECT_EQ(field[0].nextRunningParameter.position.y > y, isPushedOut);
    }
}
