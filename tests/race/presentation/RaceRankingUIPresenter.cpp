/*
 * Checks the strip of icons that shows the ranking during a race, and the map beside it. The tests
 * set up a card, a ranking or a camera position, open the HUD, and read icon positions and the
 * direction arrow. Wherever a test sets the ranking or turns a slug by hand, the replay is
 * disabled first, because its OnFrame writes both anew while the race runs.
 */
#include "race/presentation/RaceRankingUIPresenter.h"

#include "engine/StreamSources.h"
#include "engine/Templates.h"
#include "engine/ui/Image.h"
#include "race/presentation/RaceScreenTest.h"

struct RaceRankingUIPresenterTest : RaceScreenTest {
    void Open()
    {
        screen = Templates::Load("Prefabs/ForRaceScene/RaceUI/Hud")->Clone();
        Play(0.1);
    }
    // The x position of that slug's icon on the strip.
    float At(int id) const
    {
        // Icons are children in the order of the ids, so slug 1 is child 0, whatever its rank.
        return screen->FindDescendant("Icons")->Child(static_cast<std::size_t>(id - 1))->AnchoredPosition().x;
    }
    void Rank(std::vector<int> ranking) { GameDataManager::Instance()->_realTimeRankingList = std::move(ranking); }

    Handle<Object> screen;
};

TEST_F(RaceRankingUIPresenterTest, EverybodySlidesToHisPlaceWhenTheGateHasOpened)
{
    replay->SetEnabled(false);
    Open();
    RaceStateProcessor::ChangeState(RaceStateEnum::Ready);
    // Slug 3 leads here, but until the start the icons stand in the order of their numbers. That
    // makes the places of 1 and 2 the first and second place of the strip.
    Rank({3, 1, 2, 4, 5, 6, 7, 8, 9, 10, 11, 12});
    Play(1);
    const float first = At(1), second = At(2);
    EXPECT_LT(first, second);
    RaceStateProcessor::ChangeState(RaceStateEnum::Started);
    Play(0.3);
    EXPECT_TRUE(At(3) > first && At(3) < second + 50);  // still moving
    Play(1);
    EXPECT_EQ(At(3), first);
    EXPECT_EQ(At(1), second);
}

TEST_F(RaceRankingUIPresenterTest, TheLeaderStandsOnTheSideToWhichTheyAreSeenToRun)
{
    // The race is simulated once, for the card the fixture holds. Its steps are played for both
    // cards below, while Hold exchanges the course and the field.
    Run();
    for (const int raceCardId : {101, 518})  // clockwise, and counterclockwise
        for (const float outward : {-10.0f, 10.0f}) {
            Hold(raceCardId);
            // Hold has made a new field, and LookFrom reads the position of the leader's object,
            // so the objects must be moved first.
            replay->MoveObjects();
            LookFrom(outward);
            Open();
            Play(1.5);
            Photograph(outward < 0 ? "race/strip" : "race/strip_turned");
            const auto leader = replay->Host()->Child(0);
            const Camera& camera = *cameras->CurrentCamera;
            // A slug runs towards the negative of its Right, and its Forward points outward across
            // the course. Projecting a point one metre ahead tells whether it runs to the left in
            // the picture, independently of how the strip finds out.
            const Vector3 ahead = leader->WorldPosition() - leader->Right();
            const bool isLeft = camera.WorldToScreen(ahead).x < camera.WorldToScreen(leader->WorldPosition()).x;
            EXPECT_EQ(screen->FindDescendant("LeftDirectionIcon")->IsActive(), isLeft);
            EXPECT_EQ(screen->FindDescendant("RankingIconImage")->Get<Image>()->isMirrored, !isLeft);
            // The picture is 640 wide, so 320 is its middle. Running left, the leader's icon is in
            // the left half.
            EXPECT_EQ(At(GameDataManager::Instance()->_realTimeRankingList[0]) < 320, isLeft);

            LookFrom(-outward);  // the strip turns only in bends
            Play(0.1);
            EXPECT_EQ(screen->FindDescendant("LeftDirectionIcon")->IsActive(), isLeft);
            // One degree is enough to count as a bend. With the replay running, its next frame
            // would set the old angle again.
            leader->SetWorldEulerAngles(leader->WorldEulerAngles() + Vector3(0, 1, 0));
            replay->SetEnabled(false);
            Play(0.1);
            EXPECT_NE(screen->FindDescendant("LeftDirectionIcon")->IsActive(), isLeft);
            replay->SetEnabled(true);
            // Removes the HUD at once, so that the next round opens a fresh one and not a second
            // beside it.
            screen->DestroyNow();
        }
}

TEST_F(RaceRankingUIPresenterTest, TurnsWithTheCameraThatTakesOverWhenTheLeaderLeavesABend)
{
    Run();
    replay->MoveObjects();
    replay->SetEnabled(false);
    LookFrom(-10);
    Open();
    const auto arrow = screen->FindDescendant("LeftDirectionIcon");
    const bool wasLeft = arrow->IsActive();
    const auto leader = replay->Host()->Child(0);
    // The camera changes sides in answer to the same turn that lets the strip decide. Skip(1)
    // drops the value reported on subscribing, so it stays put until the leader turns. The strip
    // must judge by the new camera, as it gets no second turn to correct itself.
    Watch(&*replay, [leader] { return leader->Forward().z; }).Skip(1).Subscribe(replay, [this] { LookFrom(10); });
    leader->SetWorldEulerAngles(leader->WorldEulerAngles() + Vector3(0, 1, 0));
    Play(0.1);
    EXPECT_NE(arrow->IsActive(), wasLeft);
}

TEST_F(RaceRankingUIPresenterTest, StripAndMapLeaveBeforeTheLastStraight)
{
    const auto sees = [&](const char* part) { return screen->FindDescendant(part)->IsActiveInHierarchy(); };
    for (const bool isStraightOnly : {false, true}) {
        Hold(518);
        // Must come after Hold, which computes this flag from the course and would overwrite it.
        GameDataManager::Instance()->_isStraightOnlyCourse = isStraightOnly;
        // The block in which strip and map go: of four blocks the third, or the fourth if the
        // course counts as straight only. The playback starts 20 m before it.
        const int blocks = CourseShapeModel::Get()->CountTotalBlock(), leaves = isStraightOnly ? blocks : blocks - 1;
        const auto before = CourseShapeModel::Get()->FindByBlockId(leaves - 1);
        Run(before->TotalLength() - 20);
        LookFrom(-10);
        Open();
        EXPECT_TRUE(sees("Icons") && sees("MiniMapImage"));
        Play(4);
        EXPECT_FALSE(sees("Icons") || sees("MiniMapImage"));
        screen->DestroyNow();
        // Run only moves the time forward, so the second round would otherwise begin where the
        // first ended.
        replay->time = 0;
    }
}
