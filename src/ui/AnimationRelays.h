#pragma once

#include "engine/Component.h"
#include "engine/Stream.h"

// Moments of an animation for the screen that waits for them.

// The trainer's whip comes down.
class TrainerEventTrigger : public Component {
public:
    void TrainerHit() { _trainerHit.Next(); }
    const Subject<> _trainerHit;
};

// The bamboo tube of the hot spring strikes its stone.
class HotSpringEventTrigger : public Component {
public:
    void OnHitBambooTube() { _onHitBambooTube.Next(); }
    const Subject<> _onHitBambooTube;
};

// The press photographs the winner.
class NewsPaperEventTrigger : public Component {
public:
    void OnCameraFlash() { _onCameraFlash.Next(); }
    const Subject<> _onCameraFlash;
};
