/*
 * Plays the tutorial from the title screen to the normal game, once for each Way of playing or of
 * losing the connection. GoOn is one round: it lets the game run, finds the most urgent thing to
 * tap, taps it, and may start the game anew. The web service is wrapped so that the first request
 * to each address can go wrong while the next one succeeds. At the end the player's tables must
 * look the same whatever happened on the way.
 */
#include <algorithm>
#include <map>
#include <set>

#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacerModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Screen.h"
#include "framework/state/GlobalValue.h"
#include "net/LocalServerTest.h"
#include "tutorial/TutorialGuide.h"
#include "ui/AlertDialog.h"
#include "ui/WorldLoader.h"

namespace {
// What happens at each step or request once, or what this player does differently from most.
enum class Way {
    Straight, TypedNames, SecondThoughts, Refusal, NoRequest, NoReply, NoReplyInTime, GameClosed, Keyboard
};

// The buttons that a beginner finds alone, the most urgent first.
constexpr const char* kWay[] = {"OK", "はい", "スキップ", "次へ", "はじめる", "同意する", "決定", "この子にする", "この名前にする", "わかった", "レース開始",
                                "もどる"};

GameStateEnum Step()
{
    // Before the player has a row there is no step yet, and the enum's zero value is returned.
    const auto owner = UserModel::Player();
    return owner ? owner->GameStateType() : GameStateEnum{};
}
}

// A new player follows the tutorial, on the local game server.
struct FirstRunTest : LocalServerTest, testing::WithParamInterface<Way> {
    FirstRunTest()
    {
        app.Use<Http>(std::make_unique<FakeHttp>([this](const HttpRequest& request) -> std::optional<HttpReply> {
            const bool isDownload = request.address.find("/assets/") != std::string::npos;
            // Downloads are neither counted nor disturbed. The second request to an address always
            // goes through, so the game can recover by asking again.
            if (isDownload || ++asked[request.address] > 1) return AskServer(request);
            if (GetParam() == Way::Refusal) return GameServer::Sealed(R"({"code": 2101})");
            // Here the server has never heard of the request.
            if (GetParam() == Way::NoRequest) throw HttpError("the line broke");
            // From here on the server has done its work, even if the game does not learn of it.
            // Asking again must then not count twice.
            const HttpReply reply = AskServer(request);
            if (GetParam() == Way::NoReply) throw HttpError("the line broke");
            if (GetParam() == Way::NoReplyInTime) return std::nullopt;
            return reply;
        }));
    }

    void GoOn()
    {
        Play(0.7);
        // Read before the tap, which may already lead to the next step.
        const auto step = Step();
        const bool isPageRead = Sees("Commentary/Arrow") || Sees("CompleteArrow");
        // The back key must not lead out of a step in which the guide points at something.
        if (GetParam() == Way::Keyboard && Sees("Ring")) {
            Back();
            Play(0.7);
        }
        const std::string tapped = Act();
        // Counts the pages read in a row; a tap on a button starts again from 0. The tenth page
        // without such a tap fails the test.
        _pages = tapped.empty() ? _pages + isPageRead : 0;
        EXPECT_LE(_pages, 9) << "before a tap that matters, in step " << static_cast<int>(step);
        Play(0.7);
        // Restarts once for each button in each step. The second time the deed is known and the
        // game may go on, or it would restart for ever.
        if (GetParam() == Way::GameClosed && IsNew(tapped, step)) StartGame();
    }
    static void StartGame()
    {
        // The program itself keeps running, so this global value has to be cleared by hand.
        GlobalValue::selectedRacerId = 0;
        WorldLoader::Get().ExecuteLoadTitle();
    }

    std::map<std::string, int> asked;  // number of requests, by address

private:
    bool IsNew(const std::string& deed, GameStateEnum step) { return _deeds.emplace(step, deed).second; }

    // Taps the most urgent button and returns its name. Empty if a message was only continued.
    std::string Act()
    {
        if (GetParam() == Way::SecondThoughts)
            for (const char* const no : {"いいえ", "同意しない"})
                if (Reaches(no) && IsNew(no + Question(), Step())) return Decline(no), no;
        const auto guide = app.stage().FindComponent<TutorialGuide>();
        // While the guide is shown, its ring comes before all other buttons. The touch goes to the
        // middle of the ring, on whatever lies there.
        if (guide && guide->Host()->Get<Canvas>()->IsShown())
            return TapAt(Screen::MiddleOf(*guide->Host()->FindDescendant("Ring"))), "Ring";
        ChooseNames();
        // The order of kWay decides when several buttons can be reached: "もどる" is the last choice.
        const auto button = std::ranges::find_if(kWay, [this](const char* name) { return Reaches(name); });
        const std::string name = button == std::end(kWay) ? "" : *button;
        if (GetParam() == Way::Keyboard && ReadOn(name)) return name;
        // With no button in reach, a touch on an empty place continues the message, and the empty
        // name tells GoOn so.
        return name.empty() ? Touch() : Tap(name), name;
    }
    // Continues by the enter key, which never answers a question.
    bool ReadOn(const std::string& button)
    {
        PressEnter();
        // These buttons just confirm something that was read, so the enter key may press them. Any
        // other, such as "はい", must still be there half a second later and is then tapped.
        for (const char* const read : {"", "OK", "次へ", "わかった", "もどる"})
            if (button == read) return true;
        Play(0.5);
        EXPECT_TRUE(Reaches(button)) << "the enter key has chosen " << button;
        return false;
    }
    // Answers no. Once the slug has its name, the question must then stay open.
    void Decline(const char* no)
    {
        Tap(no);
        Play(0.5);
        // Up to and including TUTORIAL_PHASE0 it is the other way round: the question must be
        // gone.
        EXPECT_EQ(Reaches("はい"), Step() > GameStateEnum::TUTORIAL_PHASE0) << Question();
    }
    std::string Question()
    {
        const auto dialog = app.stage().FindComponent<AlertDialog>();
        // Without a dialog the text is empty, so IsNew then knows the deed by its button and step
        // alone.
        return dialog ? dialog->SystemValue() : "";
    }
    // Keeps the proposed name for the owner, and lets the farmer name the slug.
    void ChooseNames()
    {
        if (Reaches("NameInputField")) Tap("おまかせ");
        if (GetParam() != Way::TypedNames) return;
        for (const char* const field : {"OwnerInputField", "NameInputField"}) {
            if (!Reaches(field)) continue;
            Tap(field);
            Type("あめのそら");
        }
    }

    int _pages = 0;
    std::set<std::pair<GameStateEnum, std::string>> _deeds;
};

// The names of the ways become the names of the tests, as in
// "LeadsToAFarmOnWhichNothingHasCountedTwice/Straight".
INSTANTIATE_TEST_SUITE_P(, FirstRunTest,
                         testing::Values(Way::Straight, Way::TypedNames, Way::SecondThoughts, Way::Refusal, Way::NoRequest,
                                         Way::NoReply, Way::NoReplyInTime, Way::GameClosed, Way::Keyboard),
                         [](const auto& way) { return std::string(NameOf(way.param)); });

TEST_P(FirstRunTest, LeadsToAFarmOnWhichNothingHasCountedTwice)
{
    StartGame();
    bool isGreeted = false;
    // The limit ends the test if the game is stuck. The step alone is not enough: the button for
    // the next month must be in reach too.
    for (int taps = 0; taps < 2000 && !(Step() == GameStateEnum::NORMAL && Reaches("次の月へ")); ++taps) {
        GoOn();
        // The greeting may be gone before the loop ends, so it is remembered once seen.
        isGreeted |= Step() == GameStateEnum::NORMAL && Sees("NextMonth_Animation");
    }
    ASSERT_EQ(Step(), GameStateEnum::NORMAL);
    EXPECT_TRUE(isGreeted) << "the farmer has something to say in April";
    for (const auto& [address, times] : asked)
        if (address.find("/t/") != std::string::npos) EXPECT_LE(times, 2) << address << " was played again for no reason";

    const auto owner = UserModel::Player();
    const auto racers = UserRacerModel::Get();
    // These totals would be higher if a repeated request had counted again: a training whose reply
    // was lost must still give 1, not 2.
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

    Tap("メニュー");  // the footer was disabled during the tutorial
    Play(1);
    EXPECT_TRUE(Sees("Canvas - MenuTop"));
}
