/*
 * Checks how earned achievements are reported to the platform and when reporting stops. The
 * fixture catches each report and keeps its callback, so a test decides when the platform answers
 * and whether with success. Earning one achievement also sends others still waiting, and a
 * confirmed one is saved and not sent again.
 */
#include "data/GameUserAchievementModel.h"

#include "engine/App.h"
#include "store/StoreTest.h"

namespace {
struct GameUserAchievementModelTest : StoreTest {
    GameUserAchievementModelTest()
    {
        // The function is static and captures this, so the destructor has to clear it before the
        // fixture is gone.
        GameUserAchievementModel::ReportAchievement = [this](const std::string& id, auto done) {
            reported += id + " ";
            // Holds one callback, that of the latest report. A new report replaces it, and an
            // earlier one then stays unanswered.
            answer = std::move(done);
        };
    }
    ~GameUserAchievementModelTest() override { GameUserAchievementModel::ReportAchievement = nullptr; }

    // Returns the achievements that are then reported to the platform, with earlier ones that had failed.
    std::string Earn(AchievementEnum achievement)
    {
        GameUserAchievementModel::Get()->ClearAchievement(achievement);
        // Empties the list as it returns it, so that the next call tells only of its own reports.
        return std::exchange(reported, "");
    }
    std::string reported;
    GameUserAchievementModel::Done answer;
};
}

TEST_F(GameUserAchievementModelTest, ReportsUntilThePlatformHasHeardOfIt)
{
    EXPECT_EQ(Earn(AchievementEnum::UseDrug), "slug-achievement03 ");
    answer(false);
    EXPECT_EQ(Earn(AchievementEnum::UseDrug), "slug-achievement03 ");
    answer(true);
    EXPECT_EQ(Earn(AchievementEnum::UseDrug), "");
    const auto table = GameUserAchievementModel::Get();
    EXPECT_EQ(table->Count(), 1);
    // Reading the table back shows that the status was saved, not just changed in memory.
    table->Load();
    EXPECT_EQ(table->First()->StatusType(), AchievementStatusEnum::Cleared);
}

TEST_F(GameUserAchievementModelTest, ALateAnswerDoesNotWriteOverWhatIsSaved)
{
    Earn(AchievementEnum::UseDrug);
    Earn(AchievementEnum::Win1TrillionGold);
    CacheManager::ClearAllCacheClass();  // as the title screen does before it loads the tables
    // This callback was handed out before the cache was emptied. If it saved its old state, the
    // next report would lack one of the two achievements.
    answer(true);
    GameUserAchievementModel::Get()->Load();
    EXPECT_EQ(Earn(AchievementEnum::UseDrug), "slug-achievement03 slug-achievement12 ");
}

TEST_F(GameUserAchievementModelTest, TakesOverWhatThePlatformKnows)
{
    struct Platform : GameServices {
        void LoadAchievements(std::function<void(const std::vector<Achievement>&)> answer) override
        {
            answer({{"slug-achievement03", false}, {"slug-achievement12", true}});
        }
    };
    App app;
    app.Use<GameServices>(std::make_unique<Platform>());

    Earn(AchievementEnum::UseDrug);
    GameUserAchievementModel::Get()->Initialize();
    // The platform already has slug-achievement12, so earning it reports nothing new. It does not
    // have slug-achievement03, which is still waiting and goes out now.
    EXPECT_EQ(Earn(AchievementEnum::Win1TrillionGold), "slug-achievement03 ");
}
