#pragma once

#include "data/CourseShapeModel.h"
#include "engine/Files.h"
#include "engine/Json.h"
#include "engine/Templates.h"
#include "engine/animation/Animator.h"
#include "engine/draw/Display.h"
#include "engine/space/Camera.h"
#include "race/scene/Course.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceGameLogic.h"
#include "racer/GameRacerView.h"
#include "racer/SlugRunner.h"
#include "store/master/MasterRacecourseInfoModel.h"
#include "store/master/MasterRacerColorModel.h"

// A race of twelve on one of the game's own courses, as one sees it at any moment through a camera. Needs a running App.
class RaceDay {
public:
    RaceDay(int racecourseId, RacecourseWeatherEnum weather)
    {
        HaveMaster<MasterRacecoursePlaceModel>("racecourse_places");
        HaveMaster<MasterRacecourseModel>("racecourses");
        HaveMaster<MasterRacecourseInfoModel>("racecourse_info");
        HaveMaster<MasterRacerColorModel>("racer_colors");
        const auto blocks = MasterRacecourseInfoModel::Get()->FindAllByRacecourseTypeId(racecourseId);
        CourseShapeModel::Get()->InitializeCourseShape(blocks);
        _isClockwise = blocks.front()->RacecourseEntity()->IsClockwise();
        _race = Field()->SimulateRace(false);

        App::Current().service<Display>();
        camera = Object::Make("Camera")->Add<Camera>();
        auto place = Object::MakeApart("Course");
        course = place->Add<Course>();
        course->placeId = blocks.front()->RacecourseEntity()->Id();
        course->weather = weather;
        Object::Place(std::move(place));
        for (const auto& racer : GameRacerModel::Get()->FindAll()) racers.push_back(MakeRacer(racer));
        GoTo(0);
    }

    // So many seconds after the start.
    void GoTo(double seconds)
    {
        constexpr double kStep = RaceGameLogic::DELTIME_INTERVAL;
        const int step = std::min(static_cast<int>(seconds / kStep), _race.steps.Count() - 1);
        GameRacerModel::Get()->UpdateSkipPosition(_race.steps, step);
        for (const auto& racer : GameRacerModel::Get()->FindAll()) {
            racer->UpdatePresentPosition(static_cast<float>(seconds - step * kStep));
            const auto& object = racers[static_cast<std::size_t>(racer->Id() - 1)];
            object->SetWorldPosition(course->At(racer->presentPosition));
            object->SetWorldEulerAngles(racer->GetGlobalRotation(_isClockwise));
        }
    }
    double SecondsUntil(float leadersRun) const
    {
        for (int step = 0; step < _race.steps.Count(); ++step)
            for (const auto& racer : _race.steps.At(step))
                if (racer.nextRunningParameter.position.x >= leadersRun) return step * RaceGameLogic::DELTIME_INTERVAL;
        return 0;
    }

    // Beside the leader, so many metres ahead of it and outward from the rail, at this height.
    void Look(float ahead, float outward, float height, float fieldOfView, Vector2 target)
    {
        const float leader = GameRacerModel::Get()->FindFirstRacer()->presentPosition.x;
        camera->Host()->SetWorldPosition(course->At({leader + ahead, outward}) + Vector3(0, height, 0));
        camera->Host()->TurnTo(course->At({leader + target.x, target.y}));
        camera->fieldOfView = fieldOfView;
    }

    Handle<Camera> camera;
    Handle<Course> course;
    std::vector<Handle<Object>> racers;

private:
    template <class Model>
    static void HaveMaster(const std::string& key)
    {
        Model::Get()->UpdateAndAdd(*Json::Read(Files::ReadText(Files::AssetsPath() + "/master/" + key + ".json")));
    }

    static std::shared_ptr<GameRacerModel> Field()
    {
        ValueList rows;
        for (int id = 1; id <= 12; ++id)
            rows.push_back(ValueMap{{"id", id}, {"rt", id == 7 ? "pc" : "h"}, {"str", 1 + id % 4}, {"sp", 100 + 7 * id % 60},
                                    {"st", 180}, {"ac", 100 + 11 * id % 70}, {"spr", 120}, {"cnst", 1 + id * 5 % 3},
                                    {"gsi", 6}, {"cpi", 1 + id * 3 % 8}, {"ci1", id * 5 % 8}, {"ci2", id * 5 % 8},
                                    {"eyi", 1 + id * 7 % 8}, {"ebi", 1 + id % 6}, {"ni", 1 + id % 6}, {"mi", 1 + id * 3 % 8}});
        const auto field = GameRacerModel::Get();
        field->InitializeField(rows);
        field->CalcRealParameterValues();
        return field;
    }

    static Handle<Object> MakeRacer(const Row<GameRacerEntity>& racer)
    {
        const auto object = Object::Make("Racer");
        Object::Make("Jockey", object)->Add<Jockey>();
        const auto slug = Templates::Load("Slugs/Prefabs/RacerSlug")->Clone(object);
        slug->SetName("slug");
        GameRacerView::InitializeRacerAppearance(slug, racer);
        slug->Get<Animator>()->SetTrigger("Run");
        return object;
    }

    bool _isClockwise = false;
    SimulatedRace _race;
};
