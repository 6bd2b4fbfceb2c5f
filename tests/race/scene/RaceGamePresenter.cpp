/*
 * Plays whole races of twelve slugs in the loaded scene and checks what can be seen between the
 * title board and the result. Enter resets the race state and fills the field, so it comes before
 * GoToRace loads the world. After that a test moves the clock with Play and waits with PlayUntil,
 * which also returns when a later state has been reached. The last fixture uses a local game
 * server instead and checks that a race, once held, outlives a reload of the title.
 */
#include "race/scene/RaceGamePresenter.h"

#include "engine/Files.h"
#include "engine/Time.h"
#include "engine/ui/Canvas.h"
#include "framework/AppDefine.h"
#include "framework/state/GlobalValue.h"
#include "net/FarmTest.h"
#include "net/HttpClient.h"
#include "race/course/Course.h"
#include "race/presentation/RaceSlugNamePresenter.h"
#include "race/scene/RaceGameTest.h"
#include "racer/SlugRunner.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterRaceCardModel.h"

TEST_F(RaceGameTest, LeadsFromTheTitleBoardToTheResult)
{
    Enter({});
    GoToRace();
    PlayUntil(RaceStateEnum::Title);
    Play(2);
    Photograph("race-1-title");
    Touch();
    PlayUntil(RaceStateEnum::Ready);
    Play(1.5);
    Photograph("race-2-gate");
    // From here on the clock runs without waiting for a state, so the pictures lie about 1.5, 2.3,
    // 13.3, 38.3 and 53.3 s after the start. A change to the pace of the race changes what they
    // show.
    PlayUntil(RaceStateEnum::Started);
    Play(1.5);
    Photograph("race-3-away");
    Play(0.8);
    Photograph("race-4-skill");
    Play(11);
    Photograph("race-5-straight");
    Play(25);
    Photograph("race-6-corner");
    Play(15);
    Photograph("race-7-last-straight");
    PlayUntil(RaceStateEnum::Replay);
    Play(1.6);
    Photograph("race-8-finish");
    PlayUntil(RaceStateEnum::ScoreBoard);
    Play(7);
    Photograph("race-9-board");
    Touch();
    PlayUntilResult();
    EXPECT_FALSE(Course::Find()->isCheering);
}

// On one course the field runs to the left, on the other to the right.
TEST_F(RaceGameTest, TheStripIsCompleteWhileTheRaceFadesIn)
{
    for (const int raceCardId : {101, 202}) {
        Enter({.raceCardId = raceCardId});
        GoToRace();
        PlayUntil(RaceStateEnum::Title);
        Play(0.5);
        Touch();
        const auto canvas = app.stage().Find("Canvas - Race");
        while (!canvas->Get<Canvas>()->IsEnabled()) Play(0.02);
        // The canvas was enabled at most one step of 0.02 s ago, so this moment lies in the fade,
        // and the state must still be Title.
        Play(0.1);
        EXPECT_EQ(RaceStateProcessor::Value(), RaceStateEnum::Title);
        const auto arrow = canvas->FindDescendant("LeftDirectionIcon");
        // Kept from the fade and compared again after the start: the arrow must have its final
        // direction from the first picture on.
        const bool isLeft = arrow->IsActive();
        EXPECT_EQ(canvas->FindDescendant("Icons")->ChildCount(), 12u);
        PlayUntil(RaceStateEnum::Started);
        EXPECT_EQ(arrow->IsActive(), isLeft);
    }
}

// A player who only watches has to touch the screen just once, on the score board.
TEST_F(RaceGameTest, AWinnerIsCelebrated)
{
    // The rivals have speeds from 400 to 500, so 900 puts the player's slug far ahead of them.
    Enter({.speed = 900});
    GoToRace();
    PlayUntil(RaceStateEnum::ScoreBoard);
    Play(8);
    Touch();
    PlayUntil(RaceStateEnum::End);
    Play(0.1);
    EXPECT_EQ(worlds.back(), "World_Victory_Sunny_Scene");
    EXPECT_EQ(Time::Scale(), 1);
}

// When all arrive at once, the commentator is still telling who won.
TEST_F(RaceGameTest, TheLastCommentCanBeRead)
{
    Enter({});
    // With equal abilities the field reaches the goal close together, which leaves the commentator
    // the least time. The values are set before the race is loaded.
    for (const auto& racer : GameRacerModel::Get()->FindAll()) racer->UpdateField({{"sp", 300}, {"st", 300}, {"ac", 300}, {"spr", 300}});
    StartRace();
    const auto comment = app.stage().Find("CommentValue")->Get<Text>();
    std::string last;
    double seconds = 0;  // since it was complete
    while (RaceStateProcessor::Value() < RaceStateEnum::Replay) {
        Play(0.1);
        // A text that still grows or changes sets the count back to 0. Ten steps of 0.1 add up to
        // slightly less than 1 in a double, so the last text has to stand still for eleven steps.
        seconds = comment->text == last ? seconds + 0.1 : 0;
        last = comment->text;
    }
    EXPECT_GT(seconds, 1) << last;
}

// The leader tires on the last metres. This is seen before the others catch up.
TEST_F(RaceGameTest, TheLeaderLooksWearyBeforeItIsCaught)
{
    Enter({});
    StartRace();
    Tap("スキップ");
    const auto field = GameRacerModel::Get();
    // The first racer is looked up anew in each step, so the wait follows the lead when it changes
    // hands.
    const auto playUntilLeft = [&](float metres) {
        const float place = GameDataManager::Instance()->_goalPosition - metres;
        while (field->FindFirstRacer()->presentPosition.x < place) Play(0.1);
    };
    // The children of "Racer" stand in the order of the ids, which begin at 1: slug 7 is child 6.
    const auto weariness = [&](const Row<GameRacerEntity>& racer) {
        const auto object = app.stage().Find("Racer")->Child(static_cast<std::size_t>(racer->Id() - 1));
        return object->Find("slug")->Get<SlugRunner>()->weariness;
    };
    playUntilLeft(100);
    EXPECT_LT(weariness(field->FindFirstRacer()), 0.2f);
    playUntilLeft(60);
    // Within 40 metres the weariness of the leader has to rise from below 0.2 to above 0.8, while
    // the second still shows next to none.
    EXPECT_GT(weariness(field->FindFirstRacer()), 0.8f);
    EXPECT_LT(weariness(field->FindSecondRacer()), 0.2f);
}

TEST_F(RaceGameTest, AQuickRunGoesOnAfterItsFlash)
{
    Enter({});
    const auto runner = GameRacerModel::Get()->FindById(4);
    runner->UpdateField({{"asi", ValueList{20}}, {"iqr", true}});
    StartRace();
    while (!runner->activatedQuickRun()) Play(0.05);
    const auto shown = app.stage().Find("Racer")->Child(3)->FindDescendant("SkillEffect_Negative");
    const auto flash = app.stage().Find("SkillCameraWhiteout")->Get<Graphic>();
    // Each time counts on from the moment before, so the checks come about 0.5, 1.15, 1.8, 2.8 and
    // 3.3 s after the quick run began. The flash is seen only at the second of them, and the
    // effect is gone at the last.
    const struct { double seconds; bool isShown, isFlashing; } moments[] = {
        {0.5, true, false}, {0.65, true, true}, {0.65, true, false}, {1, true, false}, {0.5, false, false}};
    for (const auto& [seconds, isShown, isFlashing] : moments) {
        Play(seconds);
        EXPECT_EQ(shown->IsActive(), isShown);
        EXPECT_EQ(flash->color.a > 0.1f, isFlashing);
    }
}

TEST_F(RaceGameTest, AQuickRunIsSeenWhileSkillsAreShown)
{
    for (const int other : {4, 8}) {  // number 4 is the slug itself
        Enter({});
        const auto field = GameRacerModel::Get();
        field->FindById(4)->UpdateField({{"asi", ValueList{20}}, {"iqr", true}});
        StartRace();
        field->FindById(other)->enabledRacerSkillIdList.assign(30, 9);  // many skills are shown one after the other
        while (!field->FindById(4)->activatedQuickRun()) Play(0.05);
        const auto quickRun = app.stage().Find("Racer")->Child(3)->FindDescendant("SkillEffect_Negative");
        Play(0.1);
        // The camera shown last has to be the one inside the effect of the quick run. Otherwise
        // the queue of skills would hold the picture.
        EXPECT_EQ(Camera::Shown().back()->Host()->Parent(), quickRun) << other;
        // This makes 2.5 s since the run began, a time at which the effect is still shown when no
        // skills compete with it.
        Play(2.4);
        EXPECT_TRUE(quickRun->IsActive()) << other;
    }
}

// Skips right after the start, while a skill is shown, in the turns, and too late.
TEST_F(RaceGameTest, CanBeSkippedAtAnyMoment)
{
    for (const double seconds : {0.1, 2.5, 3.1, 20.0, 45.0}) {
        Enter({});
        GoToRace();
        PlayUntil(RaceStateEnum::Title);
        Play(0.5);
        Touch();
        PlayUntil(RaceStateEnum::Started);
        Play(seconds);
        Tap("スキップ");
        Play(1);
        // One second after the skip the same camera must be reached from all five moments,
        // whatever was shown before.
        EXPECT_EQ(RaceCameraManager::Find()->CurrentCamera->Host()->Name(), "StraightCamera") << seconds;
        EXPECT_FALSE(Sees("スキップ"));
        PlayUntil(RaceStateEnum::Replay);
        Play(1);
        Touch();
        PlayUntil(RaceStateEnum::ScoreBoard);
        Play(8);
        Touch();
        PlayUntilResult();
    }
}

TEST_F(RaceGameTest, WhoHasSeenEnoughLeavesForTheResult)
{
    Enter({});
    GoToRace();
    PlayUntil(RaceStateEnum::Title);
    Play(0.5);
    Touch();
    PlayUntil(RaceStateEnum::Started);
    Tap("スキップ");
    Tap("結果へ");
    PlayUntilResult();
    EXPECT_FALSE(app.stage().FindComponent<RaceSlugNamePresenter>());
    // Gives whatever the race may still have planned ten seconds to turn up.
    Play(10);
    EXPECT_EQ(worlds.size(), 1u);  // the race loads no other world afterwards
}

// The picture is shown in the ending.
TEST_F(RaceGameTest, AGreatRaceLeavesAPictureOfItsGoal)
{
    AppDefine::Initialize();
    const auto picture = [](int raceCardId) { return AppDefine::ScreenShotPath() + "/" + std::to_string(raceCardId) + ".png"; };
    // 518 comes last, so the field looked at in the end is that of the race with the picture.
    for (const int raceCardId : {101, 518}) {
        Enter({.raceCardId = raceCardId});
        GoToRace();
        while (RaceStateProcessor::Value() < RaceStateEnum::Started) Play(0.5), Touch();
        Tap("スキップ");
        while (RaceStateProcessor::Value() < RaceStateEnum::Goaled && !Files::Exists(picture(raceCardId))) Play(0.02);
    }
    EXPECT_FALSE(Files::Exists(picture(101)));
    EXPECT_TRUE(Files::Exists(picture(518)));
    // The wait in the loop ends within one step of the picture's appearance, so the winner still
    // stands where it was taken. At 15 m/s a step of 0.02 s is 0.3 m, well inside the tolerance of
    // 1.
    const float winner = GameRacerModel::Get()->FindFirstRacer()->presentPosition.x;
    EXPECT_NEAR(winner, GameDataManager::Instance()->_goalPosition, 1);  // it is on the line
}

// There is nothing to expect here: the test passes when app and world can be taken down in the
// middle of a race.
TEST_F(RaceGameTest, TheWindowCanCloseInTheMiddleOfIt)
{
    Enter({});
    GoToRace();
    PlayUntil(RaceStateEnum::Started);
    Play(2.5);  // while the camera shows a skill
}

TEST_F(RaceGameTest, WithoutItsReportNothingOfTheRaceIsSeen)
{
    Enter({});
    // Replaces the answer the fixture has prepared for the same request, and so has to be in place
    // before the race is loaded.
    Refuse("PUT r/sr");
    GoToRace();
    Tap("OK");
    Play(2);
    EXPECT_EQ(worlds.back(), "Title_Scene");
    EXPECT_FALSE(app.stage().Find("Racer"));
}

// With the local game server, which keeps the race when the window is closed.
struct EnteredRaceTest : FarmTest {
    EnteredRaceTest()
    {
        // HoldRaceApi takes no arguments, so slug, race card and jockey have to be stored before
        // it is called.
        GlobalValue::selectedRacerId = UserRacerModel::Get()->FindAllRacer().at(0)->Id();
        GameDataManager::Instance()->_selectRaceCardId = MasterRaceCardModel::Get()->FindPossibleRunRaceList().at(0)->Id();
        GameDataManager::Instance()->_selectJockey = MasterJockeyModel::Get()->First();
        Ask(HttpClient::HoldRaceApi());
    }
    // The selected id is global and would otherwise carry over into the next test.
    ~EnteredRaceTest() override { GlobalValue::selectedRacerId = 0; }
};

TEST_F(EnteredRaceTest, AClosedWindowDoesNotUndoARace)
{
    GameRacerModel::Get()->InitializeField(UserHoldRaceModel::Get()->First()->JoinedRacerList());
    RaceStateProcessor::Initialize();
    RaceGameTest::GoToRace();
    WaitFor([] { return RaceStateProcessor::Value() == RaceStateEnum::Title; });
    // The order is known while the title board still stands, since the result is stored before the
    // race is seen. It is kept here to be compared after the reload.
    const int place = RaceResultModel::Get()->FindPlayer()->Order();
    EXPECT_EQ(UserModel::Player()->GameStateType(), GameStateEnum::RACE_RESULT);

    WorldLoader::Get().ExecuteReLoadTitle();  // loads the tables, as after a restart
    WaitFor([&] {
        Touch();
        return Sees("はじめる");
    });
    Tap("はじめる");
    WaitFor([&] { return Sees("Canvas - RaceResult"); });
    EXPECT_EQ(RaceResultModel::Get()->FindPlayer()->Order(), place);
    EXPECT_FALSE(Sees("Canvas - Race"));  // the race does not run again behind its result
}
