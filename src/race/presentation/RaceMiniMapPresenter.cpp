/*
 * Shows the map once the race is ready, then waits in a routine until the end is near, slides the
 * map out and switches it off.
 */
#include "race/presentation/RaceMiniMapPresenter.h"

#include "engine/Tween.h"
#include "race/presentation/NearTheEnd.h"
#include "race/presentation/RaceStateProcessor.h"

namespace {
const ComponentType<RaceMiniMapPresenter> kType;
constexpr float kSeconds = 0.5f;
}

void RaceMiniMapPresenter::OnStart()
{
    RaceStateProcessor::Reached(RaceStateEnum::Ready).Subscribe(this, [this] {
        MiniMapImage->SetActive(true);
        Start(InvisibleMiniMap());
    });
}

Routine RaceMiniMapPresenter::InvisibleMiniMap()
{
    co_await Until(IsNearTheEnd);
    // 1.2 widths to the right: a map 200 wide moves by 240.
    const Vector2 outside = MiniMapImage->AnchoredPosition() + Vector2(MiniMapImage->Size().x * 1.2f, 0);
    co_await Tween::AnchoredPosition(MiniMapImage, outside, kSeconds, Ease::InQuad);
    MiniMapImage->SetActive(false);
}
