/*
 * Puts a part at the first point of its way, then moves and scales it to where the layout had it.
 * OnStart stores that place, so Finish must come after it.
 */
#include "race/presentation/TitleEntrance.h"

#include "engine/Tween.h"

namespace {
const ComponentType<TitleEntrance> kType;
}

TitleEntrance::TitleEntrance()
{
    fromScale = {1, 1, 1};
    ease = Ease::InOutQuad;
}

void TitleEntrance::OnStart()
{
    _place = Host()->AnchoredPosition();
    std::vector<Vector2> places;
    for (const Vector3 place : way) places.push_back(_place + Vector2(place));
    places.push_back(_place);

    Host()->SetAnchoredPosition(places[0]);
    Host()->SetScale(fromScale);
    Tween::Sequence(Host()).ThenWait(begin).Then(Tween::Scale(Host(), {1, 1, 1}, seconds, ease));
    Tween move = Tween::Sequence(Host()).ThenWait(begin);
    // Two points make two moves of half the time each. An empty way makes none, and nothing is
    // divided by zero.
    for (std::size_t i = 1; i < places.size(); ++i)
        move = move.Then(Tween::AnchoredPosition(Host(), places[i], seconds / static_cast<float>(way.size()), ease));
}

void TitleEntrance::Finish()
{
    // First, or the running tweens would move it away again.
    Tween::KillAll(Host());
    Host()->SetAnchoredPosition(_place);
    Host()->SetScale({1, 1, 1});
}
