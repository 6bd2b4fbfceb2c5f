#pragma once

#include "engine/Component.h"

// The tube at the hot spring: it fills slowly, tips over, pours, and strikes back on its stone, as its animator plays.
class BambooTube : public Component {
public:
    void OnFrame() override;

private:
    FIELD(Handle<Object>, Stream);  // from its mouth into the pool
};
