/*
 * Provides the ground for tests of race displays and cameras: a held race card, twelve slugs, a
 * camera and a playback. Hold fills the shared models, Run simulates the race and sets the
 * playback going, and RaceReplay then writes positions, blocks and ranking back into those models
 * in every frame, where the displays find them. The order is Hold, then PlaceCourse if figures are
 * needed, then Run. The objects of the slugs are children of the replay's host in the order of
 * their ids, and everything here finds them by id - 1.
 */
#pragma once

#include "data/CourseShapeModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/animation/Animator.h"
#include "engine/draw/World.h"
#include "framework/state/GameDataManager.h"
#include "race/course/PlaceCourse.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/presentation/RaceCommentaryPhaseStateProcessor.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceResult.h"
#include "race/sim/RaceUtils.h"
#include "racer/GameRacerView.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "support/GameTest.h"

// Plays back a race that was simulated.
class RaceReplay : public Component {
public:
    void OnFrame() override
    {
        // Until the race has started, the time stands still and whatever a test has set stays as
        // it is.
        if (!RaceStateProcessor::DidStart()) return;
        time += Time::Delta();
        // At 1.3 s this is step 6, and the slugs are moved on by the remaining 0.1 s below. After
        // the last recorded step the index stays there while that remainder goes on growing.
        const int step = std::min(static_cast<int>(time / kStep), race.steps.Count() - 1);
        GameRacerModel::Get()->UpdateSkipPosition(race.steps, step);
        for (const auto& racer : GameRacerModel::Get()->FindAll()) {
            racer->UpdatePresentPosition(static_cast<float>(time - step * kStep));
            // The block is taken from the start of the step, so it can change up to one step later
            // than the position that is shown.
            racer->CurrentBlockId = RaceUtils::GetCurrentBlock(racer->prevRunningParameter.position.x);
        }
        // Ranks by the positions just updated, so it has to follow the loop.
        GameDataManager::Instance()->_realTimeRankingList = RaceUtils::GetRannkingList();
        MoveObjects();
    }
    // Tests also call this themselves, after Hold or before the start, when OnFrame does not yet
    // move anything.
    void MoveObjects() const
    {
        const bool isClockwise = UserHoldRaceModel::Get()->First()->MasterRaceCard()->RacecoursePlaceEntity()->IsClockwise();
        for (const auto& racer : GameRacerModel::Get()->FindAll()) {
            // A field that has not been played yet may still have block 0. The blocks count from
            // 1, and the global position is asked for right below.
            if (racer->CurrentBlockId == 0) racer->CurrentBlockId = 1;
            const auto object = Host()->Child(static_cast<std::size_t>(racer->Id() - 1));
            object->SetWorldPosition(racer->GetGlobalPosition(isClockwise, false));
            object->SetWorldEulerAngles(racer->GetGlobalRotation(isClockwise));
        }
    }

    // Seconds from one recorded step to the next. OnFrame, Run and FurthestAt all turn time into a
    // step with it, so it has to agree with the simulation.
    static constexpr double kStep = 0.2;
    SimulatedRace race;
    // Seconds since the start. Tests change it to skip a part of the race or to begin again.
    double time = 0;
};

// For tests of the displays and cameras of a race, without its world. The player's slug is number 7, the favourite.
struct RaceScreenTest : GameTest {
    RaceScreenTest()
    {
        // The state processors outlive a single test, so they are reset before anything listens to
        // them.
        RaceStateProcessor::Initialize();
        RaceCommentaryPhaseStateProcessor::Initialize();
        Have<UserModel>(R"([{"id": 1, "egt": 40}])");
        // Row 17 is the player's own slug. Hold refers to it with the same number when it enters
        // slug 7.
        Have<UserRacerModel>(R"([{"id": 17, "n": "イナズマドロン"}])");
        Object::Make("Meadow")->Add<Backdrop>()->picture = Sprite("worlds/meadow");
        replay = Object::Make("Racer")->Add<RaceReplay>();
        // Made in the order of the ids, on which the lookup by id - 1 relies.
        for (int id = 1; id <= 12; ++id) Object::Make(std::to_string(id) + "_" + std::to_string(id), replay->Host());
        const auto manager = Object::Make("RaceCameraManager");
        cameras = manager->Add<RaceCameraManager>();
        cameras->CurrentCamera = Object::Make("FollowInCamera", manager)->Add<Camera>();
        Hold(101);
    }
    // Prepares the race of that card: its course, and twelve slugs in the gate.
    void Hold(int raceCardId, RacecourseWeatherEnum weather = RacecourseWeatherEnum::Sunny)
    {
        // The state of the race is stored as JSON text within the row, so it is written to a
        // string first.
        const std::string state = Json::Write(ValueMap{{"rc4", raceCardId}, {"rcp1", 1}, {"rwp", static_cast<int>(weather)}});
        UserHoldRaceModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"tsi", state}});
        // The distances below are asked for without naming a course, so its shape has to be set up
        // before them.
        CourseShapeModel::Get()->InitializeCourseShape(UserHoldRaceModel::Get()->First()->MasterRacecourseInfoList());
        const auto game = GameDataManager::Instance();
        game->_distanceTo3rdCorner = RaceUtils::GetDistanceTo3rdCorner();
        game->_distanceTo4thCorner = RaceUtils::GetDistanceTo4thCorner();
        game->_distanceToLastStraight = RaceUtils::GetDistanceToLastStraight();
        game->_isStraightOnlyCourse = RaceUtils::IsStraightOnlyCourse();

        constexpr const char* kNames[] = {"ヌメリスター", "カタツムリダマシ", "シオコショウ", "ナメクジラ", "ツユノアトサキ",
                                          "アメアガリ", "イナズマドロン", "ペタペタ", "キャベツマキ", "オオナメタロウ",
                                          "ギンイロノミチ", "ユックリズム"};
        ValueList racers;
        // The factors 5, 7 and 11 share no divisor with 12, so the remainders give twelve
        // different values, mixed but the same in every run. For slug 7, 5 * 7 % 12 is 11, which
        // makes its speed 510, the highest. Its popularity is (7 + 5) % 12 + 1 = 1, while slug 6
        // comes last with 12.
        for (int id = 1; id <= 12; ++id)
            racers.push_back(ValueMap{{"n", kNames[id - 1]}, {"rt", id == 7 ? "h" : "pc"}, {"ri", id == 7 ? 17 : id},
                                      {"str", (id - 1) % 4 + 1}, {"di", 1}, {"fi", 3}, {"ci", 11},
                                      {"sp", 400 + 10 * (5 * id % 12)}, {"st", 500 + 10 * (7 * id % 12)},
                                      {"ac", 400 + 10 * (11 * id % 12)}, {"spr", 300 + 10 * id},
                                      {"popularity", (id + 5) % 12 + 1}});
        GameRacerModel::Get()->InitializeField(racers);
        GameRacerModel::Get()->CalcRealParameterValues();
    }

    // Simulates the race, and starts the playback when the leader has run so many metres.
    void Run(float metres = 0)
    {
        // The race is simulated in full before anything is shown. The leader has to cover the
        // given metres within the recorded steps, since the search below has no other end. It
        // advances step by step, so the playback begins up to 0.2 s after that point.
        replay->race = GameRacerModel::Get()->SimulateRace(false);
        RaceResult::Write(replay->race);
        // Displays get to see the gate before the start. Started comes last, because from then on
        // OnFrame moves the time.
        RaceStateProcessor::ChangeState(RaceStateEnum::Ready);
        replay->MoveObjects();
        while (FurthestAt(replay->time) < metres) replay->time += RaceReplay::kStep;
        RaceStateProcessor::ChangeState(RaceStateEnum::Started);
    }

    // Adds the course and the figures of the slugs.
    void PlaceCourse() const
    {
        // The leading colons below call the free function, which this method of the same name
        // hides.
        const auto race = UserHoldRaceModel::Get()->First();
        ::PlaceCourse(race->MasterRaceCard()->RacecoursePlaceEntity()->Id(), race->RaceCourseWeatherType());
        for (const auto& racer : GameRacerModel::Get()->FindAll()) {
            // The figure becomes a child of the slug's object, so it follows when the replay moves
            // that object. Call this once, or there will be two figures in each place.
            const auto slug = Templates::Load("Slugs/Prefabs/RacerSlug")->Clone(replay->Host()->Child(static_cast<std::size_t>(racer->Id() - 1)));
            GameRacerView::InitializeRacerAppearance(slug, racer);
            slug->Get<Animator>()->SetTrigger("Run");
        }
    }

    // Places the camera beside the leader: so many metres outward, or inward if negative.
    void LookFrom(float outward)
    {
        const auto leader = replay->Host()->Child(static_cast<std::size_t>(GameRacerModel::Get()->FindFirstRacer()->Id() - 1));
        const auto camera = cameras->CurrentCamera->Host();
        // Forward of a slug points outward. The camera is 7 m up and looks at a point 3 m above
        // the leader, so from 10 m away it looks down by 4 m. The slug objects must have been
        // moved before, as their positions are read here.
        camera->SetWorldPosition(leader->WorldPosition() + leader->Forward() * outward + Vector3(0, 7, 0));
        camera->TurnTo(leader->WorldPosition() + Vector3(0, 3, 0));
        cameras->CurrentCamera->fieldOfView = 44;
    }

    Handle<RaceReplay> replay;
    Handle<RaceCameraManager> cameras;

private:
    float FurthestAt(double time) const
    {
        float furthest = 0;
        // Looks at the start of the step that contains the time, as OnFrame does for the block.
        for (const auto& racer : replay->race.steps.At(static_cast<int>(time / RaceReplay::kStep)))
            furthest = std::max(furthest, racer.prevRunningParameter.position.x);
        return furthest;
    }
};
