#pragma once

#include "engine/draw/Sprite.h"
#include "framework/BaseMonoBehaviour.h"

// Buttons of which one is chosen, such as tabs. A tap chooses another one; watch `chosen` to hear of it.
class Choices : public BaseMonoBehaviour {
public:
    Choices();
    void OnStart() override;

    FIELD(int, chosen);  // counted from 1, as most enumerations; 0: none

private:
    FIELD(Sprite, chosenLook, otherLook);
    FIELD(std::string, sound);
};
