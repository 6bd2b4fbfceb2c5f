/*
 * Runs MonthAdvance on a screen of its own and checks whether it asks the server for the next
 * month or stops before that, to warn or to renew a contract. Advance starts the routine, Said
 * reads the message on the stage and WasAsked looks through the calls the server has noted. Those
 * calls add up during a test, so they must be cleared before a case that expects none can follow
 * one that asked.
 */
#include "home/MonthAdvance.h"

#include <regex>

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"

struct MonthAdvanceTest : GameTest {
    // The flag is static and would otherwise reach the next test.
    ~MonthAdvanceTest() override { GlobalValue::_isDisplayNoSlugMessage = false; }

    void Advance()
    {
        screen = Object::Make("Screen")->Add<BasePresenter>();
        screen->Start(MonthAdvance::Run(screen));
        Play(1);
    }
    bool WasAsked() const { return std::ranges::any_of(server.asked, [](const auto& call) { return call.address.ends_with("u/m"); }); }

    // The text without tags and line breaks.
    static std::string Plain(const std::string& text)
    {
        return std::regex_replace(text, std::regex("<[^>]*>|\n"), "");
    }
    static std::string Said()
    {
        const auto words = App::Current().stage().Find("CommentValue");
        return words ? Plain(words->Get<Text>()->text) : "";
    }

    Handle<BasePresenter> screen;
};

// The contracts last for sixty months.
TEST_F(MonthAdvanceTest, WhatSpeaksAgainstItIsSaidFirst)
{
    const std::string racer = R"({"id": 1, "cli": 4, "bgt": 0})", sire = R"({"id": 1, "cli": 14, "bgt": 0})",
                      foal = R"({"id": 1, "cli": 10, "bgt": 20})", newborn = R"({"id": 1, "cli": 10, "bgt": 27, "gsi": 1})",
                      broodmare = R"({"id": 1, "cli": 12, "bgt": -40})";
    // A contract of month 0 ends at 60, so 59 is its last month and 58 is too early for a warning;
    // one of month 20 lasts until 80. The later cases have no racer: a broodmare alone is objected
    // to in month 27 but not in 28.
    const struct { int month, farmContract, campContract; std::string slug, messageId; } cases[] = {
        {58, 0, 0, racer, ""},
        {59, 0, 20, racer, "10060101"},
        {59, 20, 0, racer, "10060102"},
        {59, 0, 0, racer, "10060109"},
        {28, 0, 0, sire, "01120101"},
        {28, 0, 0, foal, "01060104"},
        {28, 0, 0, newborn, ""},
        {27, 0, 0, broodmare, "01040103"},
        {28, 0, 0, broodmare, ""},
    };
    Answer("POST u/m", R"({"u": {"id": 1}, "ur": [], "urw": [], "rtr": []})");
    for (const auto& [month, farmContract, campContract, slug, messageId] : cases) {
        server.asked.clear();
        UserRacerModel::Get()->DeleteAll();
        Have<UserRacerModel>("[" + slug + "]");
        Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1, "ap": 8, "egt": )" + std::to_string(month) + R"(, "gct": )" +
                        std::to_string(farmContract) + R"(, "sct": )" + std::to_string(campContract) + "}]");
        Advance();
        const std::string expected =
            messageId.empty() ? "" : Plain(CommentaryManager::Instance()->GetCommentaryMessage(messageId).message0);
        EXPECT_EQ(CommentaryManager::Instance()->IsShowWindow(), !messageId.empty()) << month << slug;
        // Compares only the first 12 bytes, which are four Japanese characters in UTF-8. An empty
        // text would pass here, so the check of the window above is needed as well.
        EXPECT_TRUE(expected.starts_with(Said().substr(0, 12))) << month << slug << Said();
        EXPECT_EQ(WasAsked(), messageId.empty()) << month << slug;
        CommentaryManager::Instance()->ShowWindow(false);
        // Removes the screen that ran the routine before the next case makes its own.
        screen->Host()->Destroy();
        Play(0.1);
    }
}

// If both have run out, that of the farm comes first.
TEST_F(MonthAdvanceTest, AContractThatHasRunOutIsRenewedInstead)
{
    Have<UserRacerModel>(R"([{"id": 1, "cli": 4, "bgt": 0}])");
    // In month 60 a contract from month 0 has just run out, while one from month 20 still has 20
    // months to go.
    const struct { int farmContract, campContract; const char* renewal; } cases[] = {
        {0, 20, "grassland"}, {20, 0, "stable"}, {0, 0, "grassland"}};
    for (const auto& [farmContract, campContract, renewal] : cases) {
        Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1, "ap": 8, "egt": 60, "gct": )" + std::to_string(farmContract) +
                        R"(, "sct": )" + std::to_string(campContract) + "}]");
        Advance();
        EXPECT_TRUE(Sees(renewal)) << farmContract << campContract;
        EXPECT_FALSE(WasAsked());
        CommentaryManager::Instance()->ShowWindow(false);
        // A renewal window left standing could be taken for that of the next case.
        LevelManager2::Instance()->ClearStackRootObject();
    }
}

TEST_F(MonthAdvanceTest, WhoKnowsThatHeHasNoSlugMayGoOn)
{
    Answer("POST u/m", R"({"u": {"id": 1}, "ur": [], "urw": [], "rtr": []})");
    Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1, "ap": 8, "egt": 30, "gct": 0, "sct": 0}])");
    Advance();
    while (!Sees("NoButton")) Touch();
    Tap("NoButton");
    // Touches through what is said after the no, but five times at most, so that a window that
    // stays open cannot hang the test.
    for (int pages = 0; pages < 5 && CommentaryManager::Instance()->IsShowWindow(); ++pages) Touch();
    EXPECT_FALSE(WasAsked());
    // The second try goes through without another answer, and the flag is off again afterwards.
    Advance();
    EXPECT_TRUE(WasAsked());
    EXPECT_FALSE(GlobalValue::_isDisplayNoSlugMessage);
}
