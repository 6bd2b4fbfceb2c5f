#pragma once

#include <string>

#include "engine/device/OnDevice.h"

// The computer or phone that the game runs on.
class Device : public OnDevice<Device> {
public:
    bool isReachable = true;  // has a network; always true, as the game's server may run on this machine

    virtual std::string ModelName() const { return "PC"; }
    std::string SystemName() const;  // with its version
    virtual bool HasStore() const { return false; }  // an app store, which asks players for reviews
    virtual bool OpenAddress(const std::string& address);  // in the browser; false if that fails
    virtual void OpenNotificationSettings() { DeviceCalls::Note("notification settings"); }
    virtual void KeepAwake(bool isAwake) { DeviceCalls::Note("keep awake", isAwake); }
    virtual bool SaveScreenshot(const std::string& path);  // saves this frame once it is drawn; false without a display
};

// The player's real computer. Tests use a plain Device, so that they open no browser.
class Desktop : public Device {
public:
    bool OpenAddress(const std::string& address) override;
    void KeepAwake(bool isAwake) override;
    bool SaveScreenshot(const std::string& path) override;
};
