#include "ui/Bobbing.h"

#include "engine/Tween.h"

namespace {
const ComponentType<Bobbing> kType;
constexpr float kHeight = 8, kSeconds = 0.5f;
}

void Bobbing::OnCreate()
{
    Tween::AnchoredPosition(Host(), Host()->AnchoredPosition() + Vector2(0, kHeight), kSeconds, Ease::InOutQuad).Swing();
}
