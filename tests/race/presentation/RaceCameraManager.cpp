#include "race/presentation/RaceCameraManager.h"

#include <glm/geometric.hpp>

#include "engine/Time.h"
#include "race/course/Course.h"
#include "race/scene/RaceGameTest.h"
#include "store/master/MasterRaceCardModel.h"

struct RaceCameraManagerTest : RaceGameTest {
    static constexpr int kMoment = 5;  // steps of 0.2 s in which a new camera may still miss the leader
    static const Object& ObjectOf(const GameRacerEntity& racer)
    {
        return *App::Current().stage().Find("Racer")->Child(static_cast<std::size_t>(racer.Id() - 1));
    }
    // Whether it is in the part of the picture between the ranking strip and the commentary.
    static bool IsSeen(const GameRacerEntity& racer)
    {
        const Vector3 body = ObjectOf(racer).WorldPosition() + Vector3(0, 1, 0);
        const Vector3 seen = RaceCameraManager::Find()->CurrentCamera->WorldToViewport(body);
        return seen.z > 0 && seen.x > 0 && seen.x < 1 && seen.y > 0.15f && seen.y < 0.92f;
    }
    // Whether no slug that runs more than 2 m behind the leader is ahead of it in the picture.
    static bool IsAheadInPicture(const GameRacerEntity& leader)
    {
        const Object& camera = *RaceCameraManager::Find()->CurrentCamera->Host();
        const bool runsRight = glm::dot(ObjectOf(leader).Right(), camera.Right()) < 0;
        const auto at = [&](const GameRacerEntity& racer) {
            const float x = camera.Get<Camera>()->WorldToViewport(ObjectOf(racer).WorldPosition()).x;
            return runsRight ? x : -x;
        };
        return std::ranges::none_of(GameRacerModel::Get()->FindAll(), [&](const auto& racer) {
            const bool isBehind = racer->presentPosition.x < leader.presentPosition.x - 2;
            return isBehind && IsSeen(*racer) && at(*racer) > at(leader);
        });
    }
    static bool LeansInward(const GameRacerEntity& racer)
    {
        const auto course = Course::Find();
        const Vector3 inward = course->At(racer.presentPosition) - course->At(racer.presentPosition + Vector2(0, 1));
        return glm::dot(ObjectOf(racer).Up(), inward) > 0.1f;
    }
    static std::string Where()
    {
        const auto leader = GameRacerModel::Get()->FindFirstRacer();
        return RaceCameraManager::Find()->CurrentCamera->Host()->Name() + " at " + std::to_string(static_cast<int>(leader->presentPosition.x));
    }
};

// On courses of each kind, in both directions, with each camera that they name. The player's slug runs in the pack, far
// ahead, last, or among the first, and must be seen when it crosses the line.
TEST_F(RaceCameraManagerTest, FollowsTheLeaderAndRestsAtTheGoal)
{
    const struct { int racecourseId, speed; } races[] = {{901, 430}, {202, 600}, {801, 300}, {604, 515}, {303, 475}};
    for (const auto& [racecourseId, speed] : races) {
        const int raceCardId = 2000 + racecourseId;  // a new race card, for any course
        MasterRaceCardModel::Get()->UpdateAndAdd(ValueMap{{"id", raceCardId}, {"racecourseId", racecourseId}});
        Enter({.raceCardId = raceCardId, .speed = speed});
        StartRace();
        int missed = 0;  // steps in a row
        const float goal = GameDataManager::Instance()->_goalPosition;
        const auto lineInPicture = [goal] {
            return RaceCameraManager::Find()->CurrentCamera->WorldToViewport(Course::Find()->At({goal, 0})).x;
        };
        const auto player = GameRacerModel::Get()->FindPlayer();
        while (player->presentPosition.x < goal) {
            app.Tick(0.2);
            const auto leader = GameRacerModel::Get()->FindFirstRacer();
            const std::string& live = RaceCameraManager::Find()->CurrentCamera->Host()->Name();
            const bool isFollowed = !live.ends_with("SwitchCamera") && leader->presentPosition.x < goal;
            missed = isFollowed && !IsSeen(*leader) ? missed + 1 : 0;
            ASSERT_LT(missed, kMoment) << racecourseId << ": " << Where();
            const bool isLastStraight = isFollowed && live == "StraightCamera";
            ASSERT_TRUE(!isLastStraight || IsAheadInPicture(*leader)) << racecourseId << ": " << Where();
            const float left = goal - leader->presentPosition.x;
            if (left > 0 && left < 8) ASSERT_NEAR(lineInPicture(), 0.5, 0.5) << racecourseId << ": the finish comes unseen";
            ASSERT_EQ(LeansInward(*player), player->CurrentCourseShape()->IsCourner()) << Where();
        }
        EXPECT_TRUE(IsSeen(*player)) << racecourseId << ": on the line";
        Play(0.8);
        EXPECT_NEAR(lineInPicture(), 0.5, 0.1) << racecourseId;
    }
}

// The commentator may name the next slug while the camera still turns to the last one.
TEST_F(RaceCameraManagerTest, TurnsToAnotherSlugWithoutAJump)
{
    Enter({});
    StartRace();
    Play(20);
    const auto cameras = RaceCameraManager::Find();
    for (const int ranking : {12, 1, 12}) {
        cameras->SetFollowCameraTarget(ranking);
        for (int frame = 0; frame < 30; ++frame) {
            const Vector3 before = cameras->CurrentCamera->Host()->WorldPosition();
            app.Tick(1.0 / 60);
            EXPECT_LT(glm::distance(cameras->CurrentCamera->Host()->WorldPosition(), before), 1) << ranking;
        }
    }
    Play(1);
    EXPECT_TRUE(IsSeen(*GameRacerModel::Get()->FindLastRacer()));
}

TEST_F(RaceCameraManagerTest, LeavingAReplayEndsTheSlowMotion)
{
    Enter({});
    StartRace();
    Tap("スキップ");
    PlayUntil(RaceStateEnum::Replay);
    for (int i = 0; i < 50 && Time::Scale() == 1; ++i) Play(0.1);
    ASSERT_LT(Time::Scale(), 1);
    Touch();
    PlayUntil(RaceStateEnum::ScoreBoard);
    EXPECT_EQ(Time::Scale(), 1);
}

TEST_F(RaceCameraManagerTest, AReplayEndsWithTheFirstTouchOrAfterFiveSeconds)
{
    for (const bool isTouched : {true, false}) {
        Enter({.speed = 900});
        StartRace();
        Tap("スキップ");
        PlayUntil(RaceStateEnum::Replay);
        Play(0.5);
        Touch();    // too early to count
        Play(0.2);  // until the replay is visible
        const double begin = Time::Now();
        if (isTouched) PressEnter();  // counts as a touch
        PlayUntil(RaceStateEnum::ScoreBoard);
        EXPECT_NEAR(Time::Now() - begin, isTouched ? 0.3 : 5.2, 0.3);
    }
}

// The slug that leads when the replay begins may only come in third.
TEST_F(RaceCameraManagerTest, AReplayShowsWhoWins)
{
    constexpr int kWonFromTheNearLane = 802;
    MasterRaceCardModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"racecourseId", kWonFromTheNearLane}});
    Enter({.raceCardId = 1, .speed = 475});
    StartRace();
    Tap("スキップ");
    PlayUntil(RaceStateEnum::Replay);
    const auto winner = GameRacerModel::Get()->FindById(RaceResultModel::Get()->FindByOrder(1)->Id());
    while (winner->presentPosition.x < GameDataManager::Instance()->_goalPosition - 1) app.Tick(0.05);
    EXPECT_TRUE(IsSeen(*winner));
}
