#pragma once

#include <string>

#include "engine/device/OnDevice.h"

// The machine itself.
class Device : public OnDevice<Device> {
public:
    bool isReachable = true;  // by some network; the game's own server may stand on this machine, so it always is

    virtual std::string ModelName() const { return "PC"; }
    std::string SystemName() const;  // with its version
    virtual bool HasStore() const { return false; }  // that sells games, and asks players what they think of them
    virtual bool OpenAddress(const std::string& address);  // in the browser; false when that is not possible
    virtual void OpenNotificationSettings() { DeviceCalls::Note("notification settings"); }
    virtual void KeepAwake(bool isAwake) { DeviceCalls::Note("keep awake", isAwake); }
    virtual bool SaveScreenshot(const std::string& path);  // of this frame, when it is drawn; false without a display
};

// The same on a player's desk. Tests do without, so that they open no browser.
class Desktop : public Device {
public:
    bool OpenAddress(const std::string& address) override;
    void KeepAwake(bool isAwake) override;
    bool SaveScreenshot(const std::string& path) override;
};
