#include "race/presentation/RaceSlugNamePresenter.h"

#include "engine/StreamSources.h"
#include "engine/Tween.h"
#include "framework/Format.h"
#include "framework/GameDataManager.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<RaceSlugNamePresenter> kType;

constexpr Vector3 kAboveEyes(0, 3, 0);
constexpr float kSeconds = 0.7f;

template <class Part>
void Glow(Handle<Part> part, float alpha)
{
    Tween::Sequence(part).Then(Tween::Alpha(part, alpha, kSeconds)).Then(Tween::Alpha(part, 0, kSeconds)).Loop();
}
}

void RaceSlugNamePresenter::OnStart()
{
    NameValue->text = GameRacerModel::Get()->FindPlayer()->Name();
    Glow(Plate, 0.7f);
    Glow(NameValue, 1);
    ShowPlace();
}

// As it was on the line: behind the goal all run out.
void RaceSlugNamePresenter::ShowPlace()
{
    const auto player = GameRacerModel::Get()->FindPlayer();
    const auto isRunning = [player] { return player->presentPosition.x < GameDataManager::Instance()->_goalPosition; };
    const std::string pattern = PlaceValue->text;
    Watch(this, [player] { return player->PresentOrder; }).Where([=](int) { return isRunning(); })
        .Subscribe(this, [=, this](int place) { PlaceValue->text = Format(pattern, {place}); });
}

void RaceSlugNamePresenter::OnLate()
{
    const auto cameras = RaceCameraManager::Find();
    if (!_targetGameObject || !cameras || !cameras->CurrentCamera) return;
    const Vector3 seen = cameras->CurrentCamera->WorldToScreen(_targetGameObject->WorldPosition() + kAboveEyes);
    const bool isRaceSeen = Camera::Shown().back() == cameras->CurrentCamera;  // and nobody from near
    RacerInfo->SetActive(isRaceSeen && seen.z > 0);  // never for one behind the camera
    RacerInfo->SetAnchoredPosition({seen.x, seen.y});
}
