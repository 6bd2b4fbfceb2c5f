#pragma once

#include "engine/Component.h"

// A particle effect: dust, slime, stars. It starts whenever its object becomes active, and again at each `Play`.
class Particles : public Component {
public:
    void Play();
    void Stop() { _begin = -1; }
    bool IsPlaying() const;
    double Age() const;  // seconds of game time since the start

    void OnEnable() override { Play(); }
    void OnDisable() override { Stop(); }

    FIELD(float, duration);
    FIELD(bool, loops);

private:
    double _begin = -1;
};
