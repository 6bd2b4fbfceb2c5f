#include "race/presentation/RaceLeaderViewPresenter.h"

#include <cmath>

#include "engine/App.h"
#include "engine/StreamSources.h"
#include "framework/Format.h"
#include "framework/GameDataManager.h"
#include "framework/RaceCameraEnum.h"
#include "race/course/TurfVisionRenderedChecker.h"
#include "race/presentation/FollowTargetByRace.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<RaceLeaderViewPresenter> kType;

constexpr float kRunOut = 15;  // metres behind the goal

// From the side from which one sees the player's slug, so that both run the same way. Other cameras than these look at the
// field, or have it in a view from afar beside them.
struct Side { RaceCameraEnum live; const char* camera; };
constexpr Side kSides[] = {
    {RaceCameraEnum::FollowInCamera, "LeaderInCamera"},
    {RaceCameraEnum::FollowOutCamera, "LeaderOutCamera"},
    {RaceCameraEnum::StraightCamera, "LeaderInCamera"},
};

int Ahead()
{
    const auto field = GameRacerModel::Get();
    return static_cast<int>(std::lround(field->FindFirstRacer()->presentPosition.x - field->FindPlayer()->presentPosition.x));
}

// Then one sees him there.
bool IsBigScreenNear(const Camera& live)
{
    const auto screen = App::Current().stage().FindComponent<TurfVisionRenderedChecker>();
    return screen && screen->IsNear(live);
}

float ToGoal(const GameRacerEntity& racer) { return GameDataManager::Instance()->_goalPosition - racer.presentPosition.x; }
}

// He keeps his name and his lead when others pass him behind the goal.
void RaceLeaderViewPresenter::OnStart()
{
    Watch(this, [] { return GameRacerModel::Get()->FindFirstRacer(); })
        .Where([](const auto& leader) { return ToGoal(*leader) > 0; })
        .Subscribe(this, [this](const auto& leader) { LeaderValue->text = leader->Name(); });
    Watch(this, [] { return Ahead(); })
        .Where([](int) { return ToGoal(*GameRacerModel::Get()->FindFirstRacer()) > 0; })
        .Subscribe(this, [this, pattern = AheadValue->text](int metres) { AheadValue->text = Format(pattern, {metres}); });
    CutInPresenter::OnStart();
}

Handle<Camera> RaceLeaderViewPresenter::WantedCamera() const
{
    const auto cameras = RaceCameraManager::Find();
    if (!cameras || !cameras->CurrentCamera) return nullptr;
    const std::string& live = cameras->CurrentCamera->Host()->Name();
    const auto side = std::ranges::find_if(kSides, [&](const Side& each) { return live == NameOf(each.live); });
    if (side == std::end(kSides)) return nullptr;

    const auto leader = GameRacerModel::Get()->FindFirstRacer();
    const auto rig = cameras->CurrentCamera->Host()->GetInParents<FollowTargetByRace>();
    if (leader->IsPlayer() || ToGoal(*leader) < -kRunOut || !rig || !rig->ShowsOne()) return nullptr;
    if (IsBigScreenNear(*cameras->CurrentCamera)) return nullptr;
    const auto camera = cameras->Host()->FindDescendant(side->camera);
    return camera ? camera->Get<Camera>() : nullptr;
}
