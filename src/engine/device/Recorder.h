#pragma once

#include <string>

#include "engine/device/OnDevice.h"

// Records a race as a video, with the player's voice if wanted. Not available here: screens hide their record button.
class Recorder : public OnDevice<Recorder> {
public:
    virtual bool IsSupported() const { return false; }
    virtual bool IsVoiceSupported() const { return false; }  // and the player has allowed the microphone
    virtual void AskForVoice() { DeviceCalls::Note("recorder: ask for voice"); }
    virtual void StartVoice() { DeviceCalls::Note("recorder: start voice"); }
    virtual void StopVoice() { DeviceCalls::Note("recorder: stop voice"); }
    virtual void Start() { DeviceCalls::Note("recorder: start"); }
    virtual void Stop() { DeviceCalls::Note("recorder: stop"); }
    virtual void SetMetadata(const std::string& key, const std::string& value)
    {
        DeviceCalls::Note("recorder: metadata", key, value);
    }
    virtual void ShowLast() { DeviceCalls::Note("recorder: show last"); }  // the last video, to share it
    virtual void ShowView() { DeviceCalls::Note("recorder: show view"); }
};
