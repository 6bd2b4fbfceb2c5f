#pragma once

#include <deque>
#include <string>

#include "engine/draw/Painter.h"
#include "engine/draw/World.h"

// Sits on the back of the slug beside it, which paints it. Its place is how far it moves from that of an ordinary slug.
class Jockey : public Component {};

// A slug in a world through which a camera moves: painted once, then only scaled and leaned. It goes to its object's
// left, and leaves a trail.
class SlugRunner : public Scenery {
public:
    SlugRunner();

    void OnLate() override;
    void Paint(View& view) const override;

    FIELD(float, length);     // in metres
    FIELD(float, nose);       // how far before its object its head reaches
    FIELD(float, closeUp);    // how many times larger than usual it is going to be seen: painted before
    FIELD(float, weariness);  // from 0 to 1: it sinks down, pants and sweats
    FIELD(Color, halo);       // round it

private:
    struct Parts { Figure body, eyes, closedEyes, wearyEyes, rider; };  // on canvases that lie over each other

    Vector3 Ahead() const;
    void Dress() const;
    void PaintTrail(View& view) const;
    void PaintParts(View& view, Vector3 seen) const;
    Parts HaloOf(const Parts& parts) const;
    Handle<Jockey> Rider() const;

    Vector3 _up{0, 1, 0};        // leans into turns
    float _weariness = 0;        // as it is seen
    std::deque<Vector3> _trail;  // where it has been, the newest first
    mutable std::string _look;
    mutable Parts _right, _left;  // as it looks there
    mutable Parts _rightHalo, _leftHalo;
};
