#include "racer/SlugTag.h"

#include <cmath>

#include "framework/GameDataManager.h"

namespace {
const ComponentType<SlugTag> kType;

constexpr float kGap = 1;
}

void SlugTag::OnLate()
{
    WorldTag::OnLate();
    bool isFree = false;
    while (!isFree) {
        isFree = true;
        for (const auto& plate : GameDataManager::Instance()->SlugHudList) {
            const auto other = plate ? plate->Get<SlugTag>() : nullptr;
            if (!other || !other->IsNearer(*this) || !Touches(*other)) continue;
            const Vector2 place = Host()->AnchoredPosition();
            Host()->SetAnchoredPosition({place.x, other->Host()->AnchoredPosition().y + other->SizeOnScreen().y + kGap});
            isFree = false;
        }
    }
}

bool SlugTag::IsNearer(const SlugTag& other) const { return distance < other.distance; }

bool SlugTag::Touches(const SlugTag& other) const
{
    const Vector2 way = other.Host()->AnchoredPosition() - Host()->AnchoredPosition();
    const Vector2 size = SizeOnScreen(), otherSize = other.SizeOnScreen();
    return std::abs(way.x) < (size.x + otherSize.x) / 2 && way.y < size.y && -way.y < otherSize.y;
}

Vector2 SlugTag::SizeOnScreen() const { return Host()->Size() * Host()->Scale().x; }
