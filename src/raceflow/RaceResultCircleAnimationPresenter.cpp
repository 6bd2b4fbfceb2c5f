/*
 * Starts two independent tweens on the ring of its own host, one for the radius and one for the
 * offset angle.
 */
#include "raceflow/RaceResultCircleAnimationPresenter.h"

#include "engine/Tween.h"

namespace {
const ComponentType<RaceResultCircleAnimationPresenter> kType;

void Swing(Handle<SimpleCircleLayoutGroup> ring, float SimpleCircleLayoutGroup::* value, float to, float seconds)
{
    // The lambdas copy the handle and the member pointer, because the tween still uses them after
    // this call has returned.
    Tween::Value(ring, [=] { return ring.get()->*value; }, [=](float now) { ring.get()->*value = now; }, to, seconds,
                 Ease::InOutQuad)
        .Swing();
}
}

void RaceResultCircleAnimationPresenter::OnStart()
{
    const auto ring = Host()->Get<SimpleCircleLayoutGroup>();
    Swing(ring, &SimpleCircleLayoutGroup::radius, RadiusAnimationSize, RadiusAnimationSpeed);
    Swing(ring, &SimpleCircleLayoutGroup::offsetAngle, OffsetAngleAnimationSize, OffsetAngleAnimationSpeed);
}
