/*
 * Tests signing in and the repeated reporting of an achievement against a fake service. Busy
 * answers inside the call itself, so all answers are there as soon as ReportAchievement returns.
 */
#include "social/SocialManager.h"

#include "engine/device/GameServices.h"
#include "support/PlayerTest.h"

struct SocialManagerTest : PlayerTest {
    struct Busy : GameServices {
        bool IsAvailable() const override { return true; }
        bool IsSignedIn() const override { return isSignedIn; }
        void SignIn(Done done) override { done(isSignedIn = true); }
        // Counts first and compares then: with failures = 1 the first report gives 1 > 1, false,
        // and the second gives 2 > 1, true.
        void Report(const std::string&, Done done) override { done(++reports > failures); }
        bool isSignedIn = false;
        int reports = 0, failures = 0;
    };
    SocialManagerTest() { app.Use<GameServices>(std::make_unique<Busy>()); }
    static Busy& Services() { return static_cast<Busy&>(GameServices::Get()); }
};

TEST_F(SocialManagerTest, AnAchievementIsReportedUntilItHasArrived)
{
    std::vector<bool> answers;
    const auto report = [&](int failures) {
        Services().reports = 0;
        Services().failures = failures;
        answers.clear();
        SocialManager::ReportAchievement("slug-achievement01", [&](bool hasSucceeded) { answers.push_back(hasSucceeded); });
        return answers;
    };
    EXPECT_EQ(report(0), std::vector<bool>{});  // nothing is reported, as the player is not signed in
    SocialManager::SignIn();
    EXPECT_EQ(report(1), (std::vector{false, true}));
    // Nine failures outlast the attempts. The service gets four reports, but the caller hears only
    // three answers, so one failure is not passed on.
    EXPECT_EQ(report(9), (std::vector{false, false, false}));
    EXPECT_EQ(Services().reports, 4);
}

TEST_F(SocialManagerTest, WhoHasLeftIsNotSignedIn)
{
    // The setting has to be stored before SignIn, which must then leave the service alone.
    SocialSettings::SetLogOut(true);
    SocialManager::SignIn();
    EXPECT_FALSE(Services().isSignedIn);
}
