/*
 * Waits for the Ready state, then watches WantedCamera and answers each change by stopping the
 * slide under way and starting Show. `_place`, read once at the start, is where the picture rests,
 * and the place outside is measured from it.
 */
#include "race/presentation/CutInPresenter.h"

#include "engine/StreamSources.h"
#include "engine/Tween.h"
#include "race/presentation/RaceStateProcessor.h"

namespace {
constexpr float kSeconds = 0.4f;
}

void CutInPresenter::OnStart()
{
    _place = CutIn->AnchoredPosition();
    RaceStateProcessor::Reached(RaceStateEnum::Ready).Subscribe(this, [this] {
        Watch(this, [this] { return WantedCamera(); }).Subscribe(this, [this](Handle<Camera> camera) {
            _sliding.Stop();
            _sliding = Start(Show(camera));
        });
    });
}

Routine CutInPresenter::Show(Handle<Camera> camera)
{
    const Vector2 outside = _place - Vector2(CutIn->Size().x * 1.2f, 0);
    if (camera) {
        Picture->camera = camera;
        // Only a hidden picture begins outside: one that is still leaving turns back from where it
        // is.
        if (!CutIn->IsActive()) CutIn->SetAnchoredPosition(outside);
        CutIn->SetActive(true);
        co_await Tween::AnchoredPosition(CutIn, _place, kSeconds, Ease::OutCubic);
    } else if (CutIn->IsActive()) {
        co_await Tween::AnchoredPosition(CutIn, outside, kSeconds, Ease::InCubic);
        CutIn->SetActive(false);
    }
}
