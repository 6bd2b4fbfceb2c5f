/*
 * Turns a sideways drag into a shift of the camera. The watched value is the finger's x, or -1
 * while dragging is not possible; two values in a row give the distance, which Move applies.
 */
#include "home/TrophyRoomCameraControl.h"

#include <algorithm>

#include "engine/Input.h"
#include "engine/StreamSources.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<TrophyRoomCameraControl> kType;
constexpr float kMoveSpeed = 1 / 300.0f;  // metres for each unit of the window
constexpr float kFarthest = 1.15f;        // to either side
}

void TrophyRoomCameraControl::OnStart()
{
    Watch(this, [this] {
        const bool isMoving = Input::IsHeld() && _isEnable && !LevelManager2::Instance()->ExistChildInStackObject();
        return isMoving ? Input::Position().x : -1;
    }).Pairwise()
        .Where([](const auto& way) { return way.first >= 0 && way.second >= 0; })
        .Subscribe(this, [this](const auto& way) { Move(way.second - way.first); });
}

void TrophyRoomCameraControl::Move(float way) const
{
    Vector3 place = Host()->WorldPosition();
    // Minus, as the camera goes against the finger: 30 units to the right move it 0.1 metres to
    // the left.
    place.x = std::clamp(place.x - way * kMoveSpeed, -kFarthest, kFarthest);
    Host()->SetWorldPosition(place);
}
