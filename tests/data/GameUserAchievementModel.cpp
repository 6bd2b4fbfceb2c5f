#include "data/GameUserAchievementModel.h"

#include "store/StoreTest.h"

namespace {
struct GameUserAchievementModelTest : StoreTest {
    GameUserAchievementModelTest()
    {
        GameUserAchievementModel::ReportAchievement = [this](const std::string& id, auto done) {
            reported += id + " ";
            answer = std::move(done);
        };
    }
    ~GameUserAchievementModelTest() override { GameUserAchievementModel::ReportAchievement = nullptr; }

    std::string Report()
    {
        GameUserAchievementModel::Get()->UpdateStatus();
        return std::exchange(reported, "");
    }
    std::string reported;
    GameUserAchievementModel::Done answer;
};
}

TEST_F(GameUserAchievementModelTest, ReportsUntilThePlatformHasHeardOfIt)
{
    const auto table = GameUserAchievementModel::Get();
    table->ClearAchievement(AchievementEnum::UseDrug);
    table->ClearAchievement(AchievementEnum::UseDrug);
    EXPECT_EQ(GameUserAchievementModel::Count(), 1);
    EXPECT_EQ(Report(), "slug-achievement03 ");
    answer(false);
    EXPECT_EQ(Report(), "slug-achievement03 ");
    answer(true);
    table->ClearAchievement(AchievementEnum::UseDrug);
    EXPECT_EQ(Report(), "");
    table->Load(true);
    EXPECT_EQ(table->First()->StatusType(), AchievementStatusEnum::Cleared);
}

TEST_F(GameUserAchievementModelTest, ALateAnswerDoesNotWriteOverWhatIsSaved)
{
    GameUserAchievementModel::Get()->ClearAchievement(AchievementEnum::UseDrug);
    GameUserAchievementModel::Get()->ClearAchievement(AchievementEnum::Win1TrillionGold);
    Report();
    CacheManager::ClearAllCacheClass();  // the title forgets all, to read it again
    answer(true);
    GameUserAchievementModel::Get()->Load(true);
    EXPECT_EQ(Report(), "slug-achievement03 slug-achievement12 ");
}

TEST_F(GameUserAchievementModelTest, TakesOverWhatThePlatformKnows)
{
    const auto table = GameUserAchievementModel::Get();
    table->ClearAchievement(AchievementEnum::UseDrug);
    table->InitializeAchievement({{"slug-achievement03", false}, {"slug-achievement12", true}});
    table->ClearAchievement(AchievementEnum::Win1TrillionGold);
    EXPECT_EQ(Report(), "slug-achievement03 ");
}
