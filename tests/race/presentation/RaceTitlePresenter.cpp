#include "race/presentation/RaceTitlePresenter.h"

#include "framework/AudioManager2.h"
#include "race/presentation/RaceScreenTest.h"
#include "racer/GameRacerView.h"

using namespace std::string_literals;

struct RaceTitlePresenterTest : RaceScreenTest {
    void Announce(int raceCardId)
    {
        Hold(raceCardId);
        Files::MakeFolder(Files::PersistentDataPath() + "/contents/raceTitles");
        for (const auto& bundle : {"racetitle_normal"s, "racetitle_" + std::to_string(raceCardId)})
            Files::Write(Files::PersistentDataPath() + "/contents/raceTitles/" + bundle, "slug-farm bundle 1 " + bundle + "\n");
        Object::Make("Scene")->Add<GameRacerView>()->Start([raceCardId]() -> Routine {
            co_await GameRacerView::LoadRaceTitleRoutine(raceCardId);
            co_await App::Current().stage().FindComponent<RaceTitlePresenter>()->RaceTitleRoutine();
        });
        Play(0.5);
    }
    bool IsShown() { return static_cast<bool>(app.stage().FindByTag("RaceTitle")); }
    std::string Music() const { return AudioManager2::Instance()->CurrentBGMClip().Name(); }
};

TEST_F(RaceTitlePresenterTest, EachKindOfRaceHasItsBoard)
{
    const struct { int raceCardId; const char* name; } cases[] = {
        {102, "ordinary"}, {223, "graded"}, {121, "graded_3"}, {518, "g1"}, {1222, "g1_long"}};
    for (const auto& [raceCardId, name] : cases) {
        Announce(raceCardId);
        Photograph(std::string("race/title_") + name + "_0");
        Play(0.5);
        Photograph(std::string("race/title_") + name + "_1");
        Play(4);
        Photograph(std::string("race/title_") + name);
        Touch();
        Play(0.7);
        Touch();
        Play(2);
        EXPECT_FALSE(IsShown()) << raceCardId;
    }
}
