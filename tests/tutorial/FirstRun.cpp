#include <algorithm>
#include <map>

#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacerModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Screen.h"
#include "framework/GlobalValue.h"
#include "net/LocalServerTest.h"
#include "tutorial/TutorialGuide.h"
#include "ui/WorldLoader.h"

namespace {
enum class Mishap { None, Refusal, NoRequest, NoReply, NoReplyInTime, GameClosed, BackKey };

// What a beginner finds without his guide, the most urgent first.
constexpr const char* kWay[] = {"スキップ", "次へ", "はじめる", "同意する", "決定", "この子にする", "この名前にする", "わかった", "もどる"};

GameStateEnum Step()
{
    const auto owner = UserModel::Player();
    return owner ? owner->GameStateType() : GameStateEnum{};
}
}

// Somebody who has never seen the game does as he is told, with the server that comes with it. The same mishap befalls
// each of his steps once.
struct FirstRunTest : LocalServerTest, testing::WithParamInterface<Mishap> {
    FirstRunTest()
    {
        app.Use<Http>(std::make_unique<FakeHttp>([this](const HttpRequest& request) -> std::optional<HttpReply> {
            const bool isStep = request.address.find("/t/") != std::string::npos;
            if (!isStep || ++asked[request.address] > 1) return AskServer(request);
            if (GetParam() == Mishap::Refusal) return GameServer::Sealed(R"({"code": 2101})");
            if (GetParam() == Mishap::NoRequest) throw HttpError("the line broke");
            const HttpReply reply = AskServer(request);
            if (GetParam() == Mishap::NoReply) throw HttpError("the line broke");
            if (GetParam() == Mishap::NoReplyInTime) return std::nullopt;
            return reply;
        }));
    }

    void GoOn()
    {
        Play(0.7);
        const auto before = Step();
        const bool isPageRead = Sees("Commentary/Arrow") || Sees("CompleteArrow");
        if (GetParam() == Mishap::BackKey && Sees("Ring")) {
            Back();
            Play(0.7);
        }
        _pages = Act() ? 0 : _pages + isPageRead;
        EXPECT_LE(_pages, 3) << "before a tap that matters, in step " << static_cast<int>(before);
        Play(0.7);
        if (GetParam() == Mishap::GameClosed && Step() != before) StartGame();
    }
    static void StartGame()
    {
        GlobalValue::selectedRacerId = 0;
        WorldLoader::Get().ExecuteLoadTitle();
    }

    std::map<std::string, int> asked;  // how often, by the address of the step

private:
    bool Act()
    {
        for (const char* const answer : {"OK", "はい"})
            if (Reaches(answer)) return Tap(answer), true;
        const auto guide = app.stage().FindComponent<TutorialGuide>();
        if (guide && guide->Host()->Get<Canvas>()->IsShown())
            return TapAt(Screen::MiddleOf(*guide->Host()->FindDescendant("Ring"))), true;
        if (Reaches("NameInputField")) Tap("おまかせ");
        const auto button = std::ranges::find_if(kWay, [this](const char* name) { return Reaches(name); });
        if (button == std::end(kWay)) return Touch(), false;
        return Tap(*button), true;
    }

    int _pages = 0;
};

INSTANTIATE_TEST_SUITE_P(, FirstRunTest,
                         testing::Values(Mishap::None, Mishap::Refusal, Mishap::NoRequest, Mishap::NoReply,
                                         Mishap::NoReplyInTime, Mishap::GameClosed, Mishap::BackKey),
                         [](const auto& mishap) { return std::string(NameOf(mishap.param)); });

TEST_P(FirstRunTest, LeadsToAFarmOnWhichNothingHasCountedTwice)
{
    StartGame();
    for (int taps = 0; taps < 1000 && !(Step() == GameStateEnum::NORMAL && Reaches("次の月へ")); ++taps) GoOn();
    ASSERT_EQ(Step(), GameStateEnum::NORMAL);
    for (const auto& [step, times] : asked) EXPECT_LE(times, 2) << step << " was played again for no reason";

    const auto owner = UserModel::Player();
    const auto racers = UserRacerModel::Get();
    EXPECT_EQ(UserModel::ElapsedGameTime(), 3);
    EXPECT_EQ(owner->TotalTraining(), 1);
    EXPECT_EQ(UserRaceRecordModel::Count(), 1);
    EXPECT_EQ(UserRaceRecordModel::Get()->First()->RacerClassType(), RacerClassEnum::BEFORE_DEBUT);
    EXPECT_EQ(UserItemModel::Get()->FindAmountByItemId(static_cast<int>(ItemEnum::Swill)), 2);
    EXPECT_EQ(UserVirtualCurrencyModel::Player()->TotalGemAmount(), 30);
    EXPECT_EQ(racers->FindAllRacer().size(), 1u);
    EXPECT_EQ(racers->FindAllBroodMare().size(), 1u);
    EXPECT_EQ(racers->FindAllSire().size(), 1u);
    EXPECT_EQ(racers->FindAllFetus().size(), 1u);

    Tap("メニュー");  // the bar was silent as long as the guide led
    Play(1);
    EXPECT_TRUE(Sees("Canvas - MenuTop"));
}
