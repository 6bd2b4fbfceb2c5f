/*
 * Swings the start gate open by raising its open value to 1 and plays a sound during the swing;
 * the gate can also be switched off altogether. The gate is looked up on the current stage for
 * each call.
 */
#include "race/scene/RaceGatePresenter.h"

#include "engine/App.h"
#include "engine/Tween.h"
#include "framework/AudioManager2.h"
#include "race/course/StartGate.h"

namespace {
const ComponentType<RaceGatePresenter> kType;

constexpr float kGateSeconds = 0.35f;
constexpr double kFlagSeconds = 0.2, kGateSoundSeconds = 0.3;

Handle<StartGate> Gate() { return App::Current().stage().FindComponent<StartGate>(); }
}

Routine RaceGatePresenter::OpenGate() const
{
    co_await Seconds(kFlagSeconds);
    const auto gate = Gate();
    // The tween is not awaited, so the sound comes 0.3 s into a swing of 0.35 s, which is 0.5 s
    // after the call.
    Tween::Value(gate, [gate] { return gate->open; }, [gate](float open) { gate->open = open; }, 1, kGateSeconds, Ease::InQuad);
    co_await Seconds(kGateSoundSeconds);
    AudioManager2::Instance()->PlaySE("se_38");
}

void RaceGatePresenter::DiableGate() const { Gate()->Host()->SetActive(false); }
