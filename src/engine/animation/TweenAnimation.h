#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/Component.h"
#include "engine/Tween.h"

enum class TweenKind { Position, AnchoredPosition, Scale, EulerAngles, Path };

// A tween that a template defines and a screen plays.
class TweenAnimation : public Component {
public:
    TweenAnimation();

    static Handle<TweenAnimation> Find(Handle<Object> object, const std::string& id);  // on that object

    void Play();  // starts or resumes it; does nothing once it has ended
    void Pause();

    void OnStart() override;

    FIELD(std::string, id);
    FIELD(TweenKind, moves);
    FIELD(Vector3, to);
    FIELD(std::vector<Vector3>, path);  // instead of `to`
    FIELD(float, seconds);
    FIELD(Ease, ease);
    FIELD(int, rounds);   // 0: without end
    FIELD(bool, swings);  // back and forth, without end
    FIELD(bool, playsAtStart);

private:
    Tween Make() const;
    std::optional<Tween> _tween;
};
