#pragma once

#include <deque>
#include <string>

#include "engine/draw/Painter.h"
#include "engine/draw/World.h"

// The rider of the slug beside it, which paints it. Its position is the offset from the saddle of an ordinary slug.
class Jockey : public Component {};

// A slug for worlds with a moving camera. Its parts are painted once, then only scaled and leaned. It heads to the left
// of its object, and leaves a trail.
class SlugRunner : public Scenery {
public:
    SlugRunner();

    void OnLate() override;
    void Paint(View& view) const override;

    FIELD(float, length);     // in metres
    FIELD(float, nose);       // metres from its object to the tip of its head
    FIELD(float, closeUp);    // how many times larger than usual it will be seen: its pictures are prepared for that
    FIELD(float, weariness);  // from 0 to 1: it sinks down, pants and sweats
    FIELD(Color, halo);       // colour around it; none if transparent

private:
    struct Parts { Figure body, eyes, closedEyes, wearyEyes, rider; };  // all on canvases of the same size

    Vector3 Ahead() const;
    void Dress() const;
    void PaintTrail(View& view) const;
    void PaintParts(View& view, Vector3 seen) const;
    Parts HaloOf(const Parts& parts) const;
    Handle<Jockey> Rider() const;

    Vector3 _up{0, 1, 0};        // leans into turns
    float _weariness = 0;        // as shown: follows `weariness` slowly
    std::deque<Vector3> _trail;  // where it has been, the newest first
    // What Dress has painted, and `_look`, which tells when that is outdated.
    mutable std::string _look;
    mutable Parts _right, _left;  // facing that way
    mutable Parts _rightHalo, _leftHalo;
};
