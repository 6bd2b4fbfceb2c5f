/*
 * Plays whole race days from the stable to the goal and back, once for each Day in the list. GoOn
 * does what a player would do next, and WaitFor repeats it until the race is recorded and the
 * training room is shown. The constructor puts a fake in front of the local server to make the
 * listed calls fail. PrepareRace and ShareFirstPlace write into the models to bring about the
 * wanted result.
 */
#include <deque>

#include "data/RaceResultModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "engine/draw/Display.h"
#include "net/FarmTest.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterRaceCardEntity.h"
#include "ways/WorldLevelManager.h"

namespace {
struct Day {
    std::string name;
    int ability;  // all abilities of the player's slug
    RaceGradeEnum grade;
    int place;
    // isDeadHeat has ShareFirstPlace change the result. readsByKey uses the Enter key instead of a
    // touch for texts, "OK" and "次へ"; the other buttons are tapped all the same.
    bool isDeadHeat, readsByKey;
    std::vector<std::string> celebrations;
};

// The buttons that lead on, the most urgent first.
constexpr const char* kWay[] = {"OK",       "はい",       "はじめる", "出走",      "この騎手で出走",
                                "スキップ", "レース開始", "次へ",     "RaceButton"};
}

// Runs a race with the first slug of a new farm, on the local game server. Each of the calls in `failing` fails once.
struct RaceDayTest : FarmTest, testing::WithParamInterface<Day> {
    RaceDayTest()
    {
        app.Use<Http>(std::make_unique<FakeHttp>([this](const HttpRequest& request) {
            const std::string call = request.method + " " + request.address.substr(AppDefine::REQUEST_URI().size());
            // Only the first entry is compared, so the calls must come in the order of the list.
            // The entry is removed as it fails, so the repeated call reaches the server.
            if (failing.empty() || call != failing.front()) return AskServer(request);
            failing.pop_front();
            return GameServer::Sealed(R"({"code": 2101})");
        }));
    }

    void GoOn()
    {
        if (GetParam().isDeadHeat && RaceStateProcessor::Value() == RaceStateEnum::Title) ShareFirstPlace();
        for (const auto& screen : {"Canvas - Victory", "Canvas - Newspaper"}) {
            // A screen can stay for several steps but is noted once, in the order of appearance.
            if (!Sees(screen) || std::ranges::count(celebrations, screen) > 0) continue;
            celebrations.push_back(screen);
            app.service<Display>().SetScale(0.05f);  // only the photo of the newspaper needs the display
        }
        const auto button = std::ranges::find_if(kWay, [this](const char* name) { return Reaches(name); });
        const std::string name = button == std::end(kWay) ? "" : *button;
        // Has to happen before the tap below starts the race.
        if (name == "レース開始") PrepareRace();
        if (name == "次へ") {
            EXPECT_FALSE(Sees("MayGoOn")) << "the score board's arrow";
            app.Tick(kDay);  // the next day begins
        }
        if (GetParam().readsByKey && (name.empty() || name == "OK" || name == "次へ")) PressEnter();
        else if (name.empty()) return Touch();
        else Tap(name);
        Play(0.5);
    }

    static void PrepareRace()
    {
        const int ability = GetParam().ability, grade = static_cast<int>(GetParam().grade);
        GameRacerModel::Get()->FindPlayer()->UpdateField({{"sp", ability}, {"st", ability}, {"ac", ability}, {"spr", ability}});
        UserHoldRaceModel::Get()->First()->MasterRaceCard()->UpdateField({{"raceGradeId", grade}});
    }
    // Changes the result to a dead heat, which a race cannot be made to end with.
    static void ShareFirstPlace()
    {
        // If the player came in twelfth, the second gets 12 and the player gets 2 with no margin,
        // so that the real order is 1. GoOn may call this again while the title is shown: the
        // player is then found as the second himself, and the values stay the same.
        const auto results = RaceResultModel::Get();
        const auto player = results->FindPlayer(), second = results->FindByOrder(2);
        second->UpdateField({{"order", player->Order()}});
        player->UpdateField({{"order", 2}, {"goaledMargin", 0}});
        results->CalculateRealOrder();
    }

    static constexpr double kDay = 86'400;
    std::deque<std::string> failing{"GET r/pr", "POST r/r", "PUT r/sr", "PUT u/h", "GET u/d"};
    std::vector<std::string> celebrations;
};

// With ability 1 the slug comes in twelfth, with 999 it wins. The newspaper is expected only for
// the G1 win, and a shared first place has no celebration.
INSTANTIATE_TEST_SUITE_P(, RaceDayTest,
                         testing::Values(Day{"Loss", 1, RaceGradeEnum::None, 12, false, true, {}},
                                         Day{"Win", 999, RaceGradeEnum::None, 1, false, false, {"Canvas - Victory"}},
                                         Day{"DeadHeat", 1, RaceGradeEnum::None, 1, true, false, {}},
                                         Day{"FirstG1", 999, RaceGradeEnum::G1, 1, false, true, {"Canvas - Victory", "Canvas - Newspaper"}}),
                         [](const auto& day) { return day.param.name; });

TEST_P(RaceDayTest, FromTheStableToTheGoalAndBack)
{
    const auto worlds = WorldLevelManager::Instance();
    const int racerId = UserRacerModel::Get()->FindAllRacer().at(0)->Id();
    const auto races = [=] { return UserRaceRecordModel::Get()->CareerOf(racerId).size(); };
    const auto racesBefore = races();
    worlds->ExecuteLoadTraining(UserRacerModel::Get()->FindById(racerId));
    WaitFor([&] {
        GoOn();
        return races() > racesBefore && worlds->CurrentSceneEnum() == CurrentSceneEnum::HomeTrainingRoom;
    });
    EXPECT_EQ(races(), racesBefore + 1);
    // RealOrder allows for a dead heat: it is 1 there, though Order is 2.
    EXPECT_EQ(RaceResultModel::Get()->FindPlayer()->RealOrder(), GetParam().place);
    EXPECT_EQ(celebrations, GetParam().celebrations);
    // front is read only when the check fails, which means that the list has an entry.
    EXPECT_TRUE(failing.empty()) << failing.front();
    EXPECT_EQ(UserModel::Player()->GameStateType(), GameStateEnum::NORMAL);
}
