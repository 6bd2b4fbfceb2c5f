/*
 * Checks that a listener hears of every change of state, even to the same state, but of reaching a
 * state just once.
 */
#include "race/presentation/RaceStateProcessor.h"

#include <gmock/gmock.h>

#include "engine/App.h"

TEST(RaceStateProcessor, AStateCanBeToldAgainAndIsReachedOnce)
{
    using enum RaceStateEnum;
    App app;
    const auto listener = Object::Make("listener");
    // Ready lies beyond Title, so whoever asks for Title below is answered at once.
    RaceStateProcessor::ChangeState(Ready);
    std::vector<RaceStateEnum> told;
    int reached = 0;
    RaceStateProcessor::State().Subscribe(listener, [&](RaceStateEnum state) { told.push_back(state); });
    RaceStateProcessor::Reached(Title).Subscribe(listener, [&] { ++reached; });
    EXPECT_EQ(reached, 1);  // this state was already reached
    EXPECT_FALSE(RaceStateProcessor::DidStart());

    RaceStateProcessor::Reached(Started).Subscribe(listener, [&] { reached += 10; });
    RaceStateProcessor::ChangeState(Started);
    RaceStateProcessor::ChangeState(Started);
    // Subscribing tells the current state. None comes before each change, which makes a repeated
    // Started noticeable.
    EXPECT_THAT(told, testing::ElementsAre(Ready, None, Started, None, Started));
    // 1 for Title and 10 for Started. A second notice of Started would make it 21.
    EXPECT_EQ(reached, 11);
    EXPECT_TRUE(RaceStateProcessor::DidStart() && !RaceStateProcessor::DidGoal());
}
