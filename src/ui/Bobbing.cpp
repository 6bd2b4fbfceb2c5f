/*
 * Tweens the object between its place at creation and a point 8 higher, back and forth.
 */
#include "ui/Bobbing.h"

#include "engine/Tween.h"

namespace {
const ComponentType<Bobbing> kType;
constexpr float kHeight = 8, kSeconds = 0.5f;
}

void Bobbing::OnCreate()
{
    const Vector2 top = Host()->AnchoredPosition() + Vector2(0, kHeight);
    Tween::AnchoredPosition(Host(), top, kSeconds, Ease::InOutQuad).Swing();
}
