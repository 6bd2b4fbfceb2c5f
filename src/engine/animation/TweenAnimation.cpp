/*
 * Plays one tween on the host object, built from the fields the first time it is needed and kept
 * in `_tween` from then on. Later calls to Play resume that tween, so `Make` runs just once and
 * `swings` takes precedence over `rounds`.
 */
#include "engine/animation/TweenAnimation.h"

namespace {
const ComponentType<TweenAnimation> kType;
}

TweenAnimation::TweenAnimation()
{
    ease = Ease::OutQuad;
    rounds = 1;
}

Handle<TweenAnimation> TweenAnimation::Find(Handle<Object> object, const std::string& id)
{
    for (const auto& animation : object->GetAll<TweenAnimation>())
        if (animation->id == id) return animation;
    return nullptr;
}

void TweenAnimation::OnStart()
{
    if (playsAtStart && !_tween) Play();
}

void TweenAnimation::Play()
{
    if (_tween) _tween->Resume();
    else _tween = swings ? Make().Swing() : Make().Times(rounds);
}

void TweenAnimation::Pause()
{
    // Makes sure that `_tween` holds a value: an animation that never played is created here and
    // paused at once.
    Play();
    _tween->Pause();
}

Tween TweenAnimation::Make() const
{
    switch (moves) {
    case TweenKind::Position: return Tween::Position(Host(), to, seconds, ease);
    case TweenKind::AnchoredPosition: return Tween::AnchoredPosition(Host(), Vector2(to), seconds, ease);
    case TweenKind::Scale: return Tween::Scale(Host(), to, seconds, ease);
    case TweenKind::EulerAngles: return Tween::EulerAngles(Host(), to, seconds, ease);
    case TweenKind::Path: return Tween::Path(Host(), path, seconds, ease);
    }
    throw std::logic_error("a tween that moves nothing");
}
