/*
 * Leaves one graphic as touch target: a child with the reserved name, or else a new transparent
 * image of the object's size.
 */
#include "ui/CollisionGraphic.h"

#include "engine/ui/Image.h"

namespace {
const ComponentType<CollisionGraphic> kType;
constexpr const char* kName = "TargetCollisionGraphic";

Handle<Object> AddArea(Object& host)
{
    const auto area = Object::Make(kName, &host);
    area->placement().isOnCanvas = true;
    area->SetSize(host.Size());
    area->Add<Image>()->color = Color(0, 0, 0, 0);
    return area;
}
}

void CollisionGraphic::OnCreate()
{
    // This has to come first, as it also turns off an area that is already there.
    for (const auto& graphic : Host()->GetBelow<Graphic>()) graphic->isTouchTarget = false;
    const auto own = Host()->Find(kName);
    (own ? own : AddArea(*Host()))->Get<Graphic>()->isTouchTarget = true;
}
