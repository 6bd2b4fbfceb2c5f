/*
 * Gives a throwing task and an ordinary one to the same workers and checks that the second still
 * gets done.
 */
#include "engine/Workers.h"

#include "support/AppTest.h"

struct WorkersTest : AppTest {};

TEST_F(WorkersTest, AnExceptionEndsOnlyTheWorkThatThrewIt)
{
    ExpectError("damaged");
    bool isDone = false;
    auto workers = Workers::MakeDefault();
    workers->Run([] { throw std::runtime_error("a damaged sound"); });
    workers->Run([&] { isDone = true; });
    workers = nullptr;  // waits for both
    EXPECT_TRUE(isDone);
}
