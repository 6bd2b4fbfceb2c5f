#pragma once

#include <string>

#include "engine/device/Device.h"

// A web page over a part of the screen, on a phone. Here it opens in the browser, and that part stays empty.
class WebView : public OnDevice<WebView> {
public:
    virtual void Load(const std::string& address) { Device::Get().OpenAddress(address); }
    // Distances from the screen's edges, in pixels.
    virtual void SetMargins(int left, int top, int right, int bottom)
    {
        DeviceCalls::Note("web view margins", left, top, right, bottom);
    }
    virtual void SetVisible(bool isVisible) { DeviceCalls::Note("web view visible", isVisible); }
    virtual void SetBackground(bool hasBackground) { DeviceCalls::Note("web view background", hasBackground); }
    virtual void GoBack() {}
    virtual void GoForward() {}
    virtual void Reload() {}
    virtual bool CanGoBack() const { return false; }
    virtual bool CanGoForward() const { return false; }
    virtual void Close() { DeviceCalls::Note("web view closed"); }
};
