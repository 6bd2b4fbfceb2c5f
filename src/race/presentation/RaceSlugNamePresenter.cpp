#include "race/presentation/RaceSlugNamePresenter.h"

#include "engine/Tween.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<RaceSlugNamePresenter> kType;

constexpr Vector3 kHudOffset(0, 3, 0);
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
}

void RaceSlugNamePresenter::OnLate()
{
    const auto cameras = RaceCameraManager::Find();
    if (!cameras || !_targetGameObject) return;
    const Vector3 seen = cameras->CurrentCamera->WorldToScreen(_targetGameObject->WorldPosition() + kHudOffset);
    const bool isRaceSeen = Camera::Shown().back() == cameras->CurrentCamera;  // and nobody from near
    RacerInfo->SetActive(isRaceSeen && seen.z > 0);
    RacerInfo->SetAnchoredPosition(Vector2(seen));
}
