/*
 * Runs whole races and compares them with recorded results, down to the bits of each step. One
 * test pins a field of twelve, the others look at a close finish, a lone runner, and input that is
 * extreme or impossible. SimulateRace takes the field by reference and returns finishers, steps,
 * skip points and passing orders together, so one run serves many checks.
 */
#include "race/sim/SimulateRace.h"

#include <gtest/gtest.h>

#include <cstring>
#include <limits>
#include <stdexcept>

#include "race/sim/GoldenRace.h"

namespace {
// Folds the bits of all racers in all steps into one number. Multiplying after each xor makes the
// order of the words count, so two swapped racers change the result too.
std::uint32_t Digest(const RaceSteps& steps)
{
    std::uint32_t digest = 0;
    for (int step = 0; step < steps.Count(); ++step) {
        for (const ForSkipParameter& racer : steps.At(step)) {
            // The words are copied, since reading floats through an integer pointer is undefined.
            // The size of the struct must be a multiple of four, or the copy would not fit, and
            // padding would count as data.
            std::uint32_t words[sizeof racer / sizeof(std::uint32_t)];
            std::memcpy(words, &racer, sizeof racer);
            for (const std::uint32_t word : words) digest = (digest ^ word) * 16777619u;
        }
    }
    return digest;
}

// The ids of the racers in the order of their places.
std::string Passing(const std::map<int, int>& places)
{
    // Turning the map round sorts it by place. If two racers had the same place, the later id
    // would replace the earlier one and the text would be shorter.
    std::map<int, int> idsByPlace;
    for (const auto& [id, place] : places) idsByPlace[place] = id;
    std::string ids;
    for (const auto& [place, id] : idsByPlace) ids += std::to_string(id) + " ";
    return ids;
}
}

TEST(SimulateRace, TheSameRaceGivesTheSameBitsEverywhere)
{
    auto field = GoldenRace::Field();
    const SimulatedRace race = SimulateRace(field, GoldenRace::Course());

    // Slugs 1, 6, 7 and 10 all cross in step 387, yet their times differ: the time is finer than a
    // step.
    const struct { int id, step; float time, margin; } expected[] = {
        {9, 382, 76736.3047f, 0},       {2, 383, 76893.3516f, 3.823f},  {11, 384, 77181.7266f, 7.279f},
        {5, 385, 77373.3516f, 4.797f},  {1, 387, 77615.3125f, 5.929f},  {6, 387, 77631.1953f, 0.404f},
        {7, 387, 77691.0938f, 1.503f},  {10, 387, 77777.3359f, 2.192f}, {8, 388, 77902.625f, 3.112f},
        {4, 389, 78003.2891f, 2.635f},  {12, 391, 78463.7109f, 11.726f}, {3, 393, 78802.6406f, 9.081f},
    };
    // Stops the test on a mismatch, because the loop below indexes the finishers.
    ASSERT_EQ(race.finishers.size(), std::size(expected));
    for (std::size_t i = 0; i < std::size(expected); ++i) {
        EXPECT_EQ(race.finishers[i].id, expected[i].id);
        EXPECT_EQ(race.finishers[i].step, expected[i].step);
        EXPECT_EQ(race.finishers[i].runningTime, expected[i].time);
        // The expected margins are rounded to three decimals, so they get a tolerance. The times
        // must match exactly.
        EXPECT_NEAR(race.finishers[i].goaledMargin, expected[i].margin, 0.0006f);
    }
    // The recording goes on after the last arrival, in step 393.
    EXPECT_EQ(race.steps.Count(), 406);
    EXPECT_EQ(Digest(race.steps), 0xfbd76fd7u);

    // The skip to the goal leads to three steps before the winner's arrival in step 382.
    const std::map<int, int> skipSteps{{kSkipToGoal, 379}, {kSkipToStart, 0}, {1, 1}, {2, 79},
                                       {3, 156}, {4, 229}, {5, 304}};
    EXPECT_EQ(race.skipSteps, skipSteps);
    EXPECT_EQ(Passing(race.remain600mOrder), "2 7 5 1 9 6 10 11 3 4 8 12 ");
    EXPECT_EQ(Passing(race.remain200mOrder), "2 9 1 5 7 11 6 10 4 8 3 12 ");
}

// The second slug crosses the line a millisecond later, but is ahead at the end of this step.
TEST(SimulateRace, WhoPassesTheWinnerOnTheLineSharesItsPlace)
{
    std::vector<Runner> field;
    for (int id = 1; id <= 12; ++id)
        field.push_back(GoldenRace::Racer(id, static_cast<StrategyEnum>(id % 4 + 1), 400, 500, 400, 284 + id % 5));
    const auto finishers = SimulateRace(field, {{{1, true, true, 800, 800}}, true}).finishers;
    EXPECT_GT(finishers[1].runningTime, finishers[0].runningTime);
    // The margin does not go below zero for a slug that is already ahead, so it counts as a tie.
    EXPECT_EQ(finishers[1].goaledMargin, 0);
    EXPECT_GT(finishers[2].goaledMargin, 0);
}

TEST(SimulateRace, OneRunsAlone)
{
    std::vector<Runner> field{GoldenRace::Racer(1, StrategyEnum::Nige, 500, 500, 700, 600)};
    const SimulatedRace race = SimulateRace(field, {{{1, true, true, 1000, 1000}}, false});

    EXPECT_EQ(race.steps.At(1)[0].nextRunningParameter.vector.x, 2.64f);
    EXPECT_EQ(race.steps.At(1)[0].nextRunningParameter.stamina, 500.00125f);
    // Floats near 20 are about 0.0000019 apart, so this tolerance accepts a single value.
    EXPECT_NEAR(race.steps.At(8)[0].nextRunningParameter.vector.x, 20.477928f, 1e-6f);
    EXPECT_EQ(race.steps.Count(), 227);
    EXPECT_EQ(race.finishers[0].runningTime, 43158.707f);
}

TEST(SimulateRace, EveryFieldArrivesOrIsRefused)
{
    const RaceCourse sprint{{{1, true, true, 800, 800}}, true};
    // Even without stamina, or with a strategy that no enumerator stands for, both slugs must
    // reach the goal.
    for (const int stamina : {-50, 0, 1}) {
        std::vector<Runner> tired{GoldenRace::Racer(1, StrategyEnum::Oikomi, 300, stamina, 300, 300),
                                  GoldenRace::Racer(2, static_cast<StrategyEnum>(9), 300, stamina, 300, 0)};
        EXPECT_EQ(SimulateRace(tired, sprint).finishers.size(), 2u) << stamina;
    }

    std::vector<Runner> nobody;
    // Input without racers or blocks is an invalid argument. A race in which nobody can arrive
    // ends in a runtime error instead of running forever.
    EXPECT_THROW(SimulateRace(nobody, sprint), std::invalid_argument);
    auto field = GoldenRace::Field();
    EXPECT_THROW(SimulateRace(field, {{}, false}), std::invalid_argument);
    constexpr float kForever = std::numeric_limits<float>::infinity();
    EXPECT_THROW(SimulateRace(field, {{{1, true, true, kForever, kForever}}, false}), std::runtime_error);
    std::vector<Runner> stuck{GoldenRace::Racer(1, StrategyEnum::Nige, -99'999, 500, 300, 300)};
    EXPECT_THROW(SimulateRace(stuck, sprint), std::runtime_error);
}
