/*
 * Checks that a group of routines reports completion exactly once, after its slowest member.
 */
#include "framework/BaseMonoBehaviour.h"

#include <gtest/gtest.h>

#include "engine/App.h"

TEST(BaseMonoBehaviour, AGroupIsCompleteWhenItsLastRoutineHasEnded)
{
    App app;
    const auto list = Object::Make("list")->Add<BaseMonoBehaviour>();
    int complete = 0;
    const auto count = [&] { ++complete; };
    // An empty group completes within the call itself.
    list->StartParallelCoroutine({}, count);
    EXPECT_EQ(complete, 1);

    const auto row = [&](double seconds) {
        return list->Start([=]() -> Routine { co_await Seconds(seconds); });
    };
    // At 0.2 seconds only the 0.1 routine has ended; at 0.4 both have.
    list->StartParallelCoroutine({row(0.3), row(0.1)}, count);
    list->StartParallelCoroutine({row(0.1)});
    app.Tick(0.2);
    EXPECT_EQ(complete, 1);
    app.Tick(0.2);
    EXPECT_EQ(complete, 2);
}
