/*
 * Checks how a race name is broken in the schedule. The name is changed before the screen is
 * built, and the screen is closed again for the next case.
 */
#include "raceflow/RaceSchedulePresenter.h"

#include "store/master/MasterRaceCardModel.h"
#include "support/GameTest.h"
#include "ways/RaceView.h"

struct RaceSchedulePresenterTest : GameTest {};

TEST_F(RaceSchedulePresenterTest, ANameHasRoomOnTwoLines)
{
    // Of two breaks only the last is kept, which joins the first two parts.
    const std::pair<const char*, const char*> cases[] = {
        {"なめなめ杯", "なめなめ杯"}, {"なめなめ\n杯", "なめなめ\n杯"}, {"なめ\nなめ\n杯", "なめなめ\n杯"}};
    const auto first = MasterRaceCardModel::Get()->FindAllGradeRaceByMonth(0).front();
    for (const auto& [name, shown] : cases) {
        first->UpdateField({{"name", name}});
        RaceView::CreateRaceScheduleUI();
        Play(0.2);
        EXPECT_TRUE(Sees(shown)) << name;
        Back();
        Play(0.5);
    }
}
