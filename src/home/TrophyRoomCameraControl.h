#pragma once

#include "engine/Component.h"

// Lets the player look along the shelves. The room follows his finger.
class TrophyRoomCameraControl : public Component {
public:
    void OnStart() override;
    void EnableCameraMove(bool isEnable) { _isEnable = isEnable; }

private:
    void Move(float way) const;

    bool _isEnable = true;
};
