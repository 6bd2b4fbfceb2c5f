#pragma once

#include "engine/Component.h"

// Dust, slime and stars. They fly whenever their object is switched on, and again at each `Play`.
class Particles : public Component {
public:
    void Play();
    void Stop() { _begin = -1; }
    bool IsPlaying() const;
    double Age() const;  // since they began to fly, in seconds of game time

    void OnEnable() override { Play(); }
    void OnDisable() override { Stop(); }

    FIELD(float, duration);
    FIELD(bool, loops);

private:
    double _begin = -1;
};
