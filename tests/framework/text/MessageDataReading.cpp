/*
 * Checks the commentary tables, first as they come with the game and then with a damaged file of
 * its own. The fixture collects whatever is logged, so a test can demand that nothing is reported
 * or see which row was.
 */
#include "framework/text/MessageDataReading.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include "engine/Files.h"
#include "engine/Log.h"

namespace {
struct MessageDataReadingTest : testing::Test {
    MessageDataReadingTest()
    {
        Log::SetListener([this](Log::Level, const std::string& text) { faults.push_back(text); });
    }
    // The listener captures this fixture and must not outlive it.
    ~MessageDataReadingTest() override { Log::SetListener(nullptr); }

    std::vector<std::string> faults;
};
}

TEST_F(MessageDataReadingTest, WhatTheGameSaysIsWhole)
{
    // Every message has to name a known speaker, or its line could not be attributed.
    const auto speakers = MessageDataReading::ReadCommentatorNameData();
    for (const auto& [id, message] : MessageDataReading::ReadCommentaryMessageData()) {
        EXPECT_TRUE(speakers.contains(message.commentatorId)) << id;
        EXPECT_FALSE(message.message0.empty()) << id;
    }
    EXPECT_EQ(faults, std::vector<std::string>());
}

TEST_F(MessageDataReadingTest, ADamagedLineSilencesNobodyElse)
{
    const std::string assets = Files::AssetsPath();
    // The process id keeps test runs at the same time out of each other's folder.
    const std::string folder = testing::TempDir() + "words-" + std::to_string(::getpid());
    Files::UseAssets(folder);
    Files::MakeFolder(folder + "/Words");
    // Rows 3 and 4 are the damaged ones: too few fields, and no id. Row 2 repeats the id of row 1
    // and replaces it; the surplus field of row 5 is ignored.
    Files::Write(folder + "/Words/CommentaryMessage.csv",
                 "10060101,1,2,0,old,\n10060101,1,3,0,こんにちは、,は　なし\nhello\n"
                 ",x,0,0,a,b\n10060102,2,1,0,a,b,c\n");
    const auto messages = MessageDataReading::ReadCommentaryMessageData();
    // Restored before the checks, since a failing ASSERT leaves the test at once.
    Files::UseAssets(assets);
    Files::DeleteFolder(folder);

    ASSERT_EQ(messages.size(), 2u);
    EXPECT_EQ(messages.at("10060101").faceId, 3);
    EXPECT_EQ(messages.at("10060101").message0, "こんにちは、");
    EXPECT_EQ(messages.at("10060102").message1, "b");
    ASSERT_EQ(faults.size(), 2u);
    EXPECT_NE(faults[0].find("CommentaryMessage.csv:3"), std::string::npos);
}
