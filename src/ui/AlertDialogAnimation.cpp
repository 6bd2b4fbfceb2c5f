/*
 * Sets the scale to zero in x and y on creation, so that the tween started on enabling has
 * something to grow from; OutBack overshoots a little before it settles.
 */
#include "ui/AlertDialogAnimation.h"

#include "engine/Tween.h"

namespace {
const ComponentType<AlertDialogAnimation> kType;  // templates know it by its name
constexpr float kSeconds = 0.4f;
}

void AlertDialogAnimation::OnCreate() { Host()->SetScale({0, 0, 1}); }
void AlertDialogAnimation::OnEnable() { Tween::Scale(Host(), {1, 1, 1}, kSeconds, Ease::OutBack); }
