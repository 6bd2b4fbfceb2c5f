#include "racer/SlugTag.h"

#include <algorithm>
#include <optional>

#include "engine/Time.h"
#include "engine/draw/Display.h"
#include "engine/ui/Box.h"
#include "framework/state/GameDataManager.h"

namespace {
const ComponentType<SlugTag> kType;

constexpr float kStep = 4, kMostAside = 48, kNear = 28, kMostUp = 160, kHaste = 12;

bool DoTouch(const Area& one, const Area& other)
{
    return one.x < other.x + other.width && other.x < one.x + one.width && one.y < other.y + other.height &&
           other.y < one.y + one.height;
}
}

// The tag glides to its place, which may change while the camera turns.
void SlugTag::OnLate()
{
    WorldTag::OnLate();
    const Vector2 overHead = Host()->AnchoredPosition(), size = face * metre;
    _face = {overHead.x - size.x / 2, overHead.y - size.y, size.x, size.y};
    const Vector2 place = FindPlace(overHead);
    _room = RoomAt(place);
    const bool isOverHead = place.y >= overHead.y;  // lower down, the bubble's tip would point at another slug
    Host()->Find("Tag")->Get<Box>()->shape = isOverHead ? BoxShape::SpeechBelow : BoxShape::Round;
    _way += (place - overHead - _way) * std::min(kHaste * Time::Delta(), 1.0f);
    Host()->SetAnchoredPosition(overHead + _way);
}

// Tries over the head or a little higher, then below the face, and last so high that the tag may seem to be another's.
Vector2 SlugTag::FindPlace(Vector2 overHead) const
{
    const auto others = Others();
    const auto isFree = [&](Vector2 place) {
        const Area room = RoomAt(place);
        return room.x >= 0 && room.x + room.width <= Display::kWidth &&
               std::ranges::none_of(others, [&](const Area& other) { return DoTouch(room, other); });
    };
    const Area room = RoomAt(overHead);
    const float half = room.width / 2, inWindow = std::clamp(overHead.x, half, Display::kWidth - half);
    const float middle = std::clamp(inWindow, overHead.x - kMostAside, overHead.x + kMostAside);
    // Counts `up`, not the position: when the camera flies through a slug, the position is so large that adding a step
    // would not change it, and the loop would never end.
    const auto findFrom = [&](float lowest, float height) -> std::optional<Vector2> {
        for (float up = 0; up <= height; up += kStep)
            for (float aside = 0; aside <= kMostAside; aside += kStep)
                for (const float x : {middle - aside, middle + aside})
                    if (isFree({x, lowest + up})) return Vector2(x, lowest + up);
        return std::nullopt;
    };
    if (const auto place = findFrom(overHead.y, kNear)) return *place;
    if (const auto place = findFrom(_face.y - room.height, 0)) return *place;
    return findFrom(overHead.y + kNear, kMostUp - kNear).value_or(Vector2(middle, overHead.y));
}

std::vector<Area> SlugTag::Others() const
{
    std::vector<Area> areas;
    for (const auto& plate : GameDataManager::Instance()->SlugHudList) {
        const auto other = plate ? plate->Get<SlugTag>() : nullptr;
        if (!other || other.get() == this) continue;
        areas.push_back(other->_face);
        if (other->distance < distance) areas.push_back(other->_room);
    }
    return areas;
}

Area SlugTag::RoomAt(Vector2 place) const
{
    const Vector2 size = Host()->Size() * Host()->Scale().x;
    return {place.x - size.x / 2, place.y, size.x, size.y};
}
