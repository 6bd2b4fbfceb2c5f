#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "framework/BasePresenter.h"

// Whether the coming race is recorded, and the player's voice with it. There is no voice without a picture.
class RaceRecOptionPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    FIELD(Handle<Toggle>, RecordSwitch, VoiceSwitch);
    FIELD(Handle<Object>, Voice);  // its line; not on every device
    FIELD(Handle<Button>, OkButton);
};
