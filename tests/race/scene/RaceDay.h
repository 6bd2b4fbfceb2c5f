/*
 * Builds a race on a given course without the game's scenes and shows it at any moment. The
 * constructor loads the master tables, sets up the course, simulates the whole race and makes the
 * objects. GoTo then picks the recorded step for a time and moves the slugs, and Look places the
 * camera relative to the leader of that moment, so it has to be called after GoTo. The racers and
 * the course shape are shared models, so a second RaceDay takes them over from the first.
 */
#pragma once

#include "data/CourseShapeModel.h"
#include "engine/Files.h"
#include "engine/Json.h"
#include "engine/Templates.h"
#include "engine/animation/Animator.h"
#include "engine/draw/Display.h"
#include "engine/space/Camera.h"
#include "framework/enums/GameColor.h"
#include "race/course/PlaceCourse.h"
#include "race/course/StartGate.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceGameLogic.h"
#include "race/sim/RaceUtils.h"
#include "racer/GameRacerView.h"
#include "racer/SlugRunner.h"
#include "store/master/MasterRacecourseInfoModel.h"
#include "store/master/MasterRacerColorModel.h"

// Shows a race of twelve on one of the game's courses at any moment, seen by a camera. Needs a running App.
class RaceDay {
public:
    RaceDay(int racecourseId, RacecourseWeatherEnum weather)
    {
        HaveMaster<MasterRacecoursePlaceModel>("racecourse_places");
        HaveMaster<MasterRacecourseModel>("racecourses");
        HaveMaster<MasterRacecourseInfoModel>("racecourse_info");
        HaveMaster<MasterRacerColorModel>("racer_colors");
        const auto blocks = MasterRacecourseInfoModel::Get()->FindAllByRacecourseTypeId(racecourseId);
        // The shape must be known before the race is simulated on it, and the master tables before
        // the shape.
        CourseShapeModel::Get()->InitializeCourseShape(blocks);
        // All blocks belong to the same course, so the first can answer for it. At least one is
        // needed.
        _isClockwise = blocks.front()->RacecourseEntity()->IsClockwise();
        _race = Field()->SimulateRace(false);

        App::Current().service<Display>();
        camera = Object::Make("Camera")->Add<Camera>();
        course = PlaceCourse(blocks.front()->RacecourseEntity()->Id(), weather);
        gate = Object::Make("StartGate")->Add<StartGate>();
        const auto field = Object::Make("Racer");
        // GoTo takes a racer's object from place id - 1, so they have to be added in the order of
        // their ids.
        for (const auto& racer : GameRacerModel::Get()->FindAll()) racers.push_back(MakeRacer(racer, field));
        // The objects were made without a position and get their places in the gate here.
        GoTo(0);
    }

    // Shows the moment so many seconds after the start.
    void GoTo(double seconds)
    {
        constexpr double kStep = RaceGameLogic::DELTIME_INTERVAL;
        // At most the last recorded step. The moment is worked out from the time alone, not from
        // the one shown before, so GoTo can also go back.
        const int step = std::min(static_cast<int>(seconds / kStep), _race.steps.Count() - 1);
        GameRacerModel::Get()->UpdateSkipPosition(_race.steps, step);
        for (const auto& racer : GameRacerModel::Get()->FindAll()) {
            racer->UpdatePresentPosition(static_cast<float>(seconds - step * kStep));
            // Taken from the position within the step, so the block changes just when the slug
            // passes its border.
            racer->CurrentBlockId = RaceUtils::GetCurrentBlock(racer->presentPosition.x);
            const auto& object = racers[static_cast<std::size_t>(racer->Id() - 1)];
            object->SetWorldPosition(racer->GetGlobalPosition(_isClockwise, false));
            object->SetWorldEulerAngles(racer->GetGlobalRotation(_isClockwise));
        }
    }
    // Finds the first step at whose end one of the slugs has run that far, and returns the time at
    // which that step begins. If the leader passes 330 m during step 100, the result is 100 steps,
    // a little before the leader is there. If no slug gets that far, it is 0.
    double SecondsUntil(float leadersRun) const
    {
        for (int step = 0; step < _race.steps.Count(); ++step)
            for (const auto& racer : _race.steps.At(step))
                if (racer.nextRunningParameter.position.x >= leadersRun)
                    return static_cast<float>(step) * RaceGameLogic::DELTIME_INTERVAL;
        return 0;
    }

    // Places the camera at `from`, looking at `to`. Both are metres ahead of the leader, outward from the rail, and up.
    void Look(Vector3 from, Vector3 to, float fieldOfView)
    {
        const float leader = GameRacerModel::Get()->FindFirstRacer()->presentPosition.x;
        // x is added to the distance the leader has run and follows the course around a bend, y
        // goes across it, and z is added as height. With the leader at 330 m, {2, 37, 11.6f} is
        // 332 m along, 37 m outward and 11.6 m up.
        const auto at = [&](Vector3 place) { return course->At({leader + place.x, place.y}) + Vector3(0, place.z, 0); };
        camera->Host()->SetWorldPosition(at(from));
        camera->Host()->TurnTo(at(to));
        camera->fieldOfView = fieldOfView;
    }

    Handle<Camera> camera;
    Handle<Course> course;
    Handle<StartGate> gate;
    std::vector<Handle<Object>> racers;

private:
    template <class Model>
    static void HaveMaster(const std::string& key)
    {
        // The result of reading is used unchecked, so the file has to exist and hold valid JSON.
        Model::Get()->UpdateAndAdd(*Json::Read(Files::ReadText(Files::AssetsPath() + "/master/" + key + ".json")));
    }

    static std::shared_ptr<GameRacerModel> Field()
    {
        // Pairs of colour numbers, chosen by id % 7. Slug 7 gets the first pair alone, while
        // others share: 1 and 8 both have {1, 1}.
        constexpr struct { int first, second; } kColors[] = {{0, 0}, {1, 1}, {1, 3}, {3, 3}, {3, 5}, {5, 5}, {1, 5}};
        ValueList rows;
        // The remainders spread the values without chance, so pictures can be compared from run to
        // run. The remainder is taken before the sum: slug 9 gets 100 + 63 % 60 = 103 as its
        // speed. Slug 7 is the player.
        for (int id = 1; id <= 12; ++id)
            rows.push_back(ValueMap{
                {"id", id}, {"rt", id == 7 ? "h" : "pc"}, {"str", 1 + id % 4}, {"sp", 100 + 7 * id % 60}, {"st", 180},
                {"ac", 100 + 11 * id % 70}, {"spr", 120}, {"cnst", 1 + id * 5 % 3}, {"gsi", 6}, {"cpi", 1 + id * 3 % 8},
                {"ci1", kColors[id % 7].first}, {"ci2", kColors[id % 7].second}, {"eyi", 1 + id * 7 % 8},
                {"ebi", 1 + id % 6}, {"ni", 1 + id % 6}, {"mi", 1 + id * 3 % 8}});
        const auto field = GameRacerModel::Get();
        field->InitializeField(rows);
        // Works out the values the simulation runs on from the rows just entered, so it must come
        // before SimulateRace.
        field->CalcRealParameterValues();
        return field;
    }

    static Handle<Object> MakeRacer(const Row<GameRacerEntity>& racer, Handle<Object> field)
    {
        // GoTo moves this outer object. Jockey and slug are its children and come along.
        const auto object = Object::Make(std::to_string(racer->Id()), field);
        Object::Make("Jockey", object)->Add<Jockey>();
        const auto slug = Templates::Load("Slugs/Prefabs/RacerSlug")->Clone(object);
        slug->SetName("slug");
        GameRacerView::InitializeRacerAppearance(slug, racer);
        slug->Get<Animator>()->SetTrigger("Run");
        // Marks the player's slug among the twelve.
        if (racer->IsPlayer()) slug->Get<SlugRunner>()->halo = GameColor::Cream;
        return object;
    }

    bool _isClockwise = false;
    // Kept as long as the object lives, because GoTo and SecondsUntil look up its steps at each
    // call.
    SimulatedRace _race;
};
