#pragma once

#include "engine/Component.h"

// The tube at the hot spring: it fills slowly, tips over, and strikes back on its stone, as its animator says.
class BambooTube : public Component {
public:
    void OnFrame() override;
};
