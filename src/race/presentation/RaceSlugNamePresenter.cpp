/*
 * Hangs a plate with the player's name over a slug and lets plate and name pulse. OnStart fills in
 * the name once; after that OnLate moves the plate to where the object given to SetUp appears in
 * the race camera's picture, and hides it when that place is not in view.
 */
#include "race/presentation/RaceSlugNamePresenter.h"

#include <algorithm>

#include "engine/Tween.h"
#include "engine/ui/Screen.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<RaceSlugNamePresenter> kType;

constexpr Vector3 kHudOffset(0, 3, 0);
constexpr float kSeconds = 0.7f;

template <class Part>
void Glow(Handle<Part> part, float alpha)
{
    part->color = part->color.WithAlpha(0);  // each round begins with this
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
    // Before SetUp there is nothing to follow, so the plate stays as it is.
    if (!cameras || !_targetGameObject) return;
    const Vector3 seen = cameras->CurrentCamera->WorldToScreen(_targetGameObject->WorldPosition() + kHudOffset);
    const bool isRaceSeen = Camera::Shown().back() == cameras->CurrentCamera;  // false during a close-up
    const bool isInPicture = seen.z > 0 && seen.x > 0 && seen.x < Screen::kSize.x;
    RacerInfo->SetActive(isRaceSeen && isInPicture);
    // Near the edge, where the leader of the last straight runs, the whole name stays readable.
    const float half = Plate->Host()->Size().x / 2;
    // A plate 200 wide keeps x at least 100 from either side. Clamping needs a plate no wider than
    // the screen.
    RacerInfo->SetAnchoredPosition({std::clamp(seen.x, half, Screen::kSize.x - half), seen.y});
}
