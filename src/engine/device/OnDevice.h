#pragma once

#include <deque>
#include <memory>
#include <string>
#include <string_view>

#include "engine/App.h"

// The base class for services of the device, one class for each kind: `Toast::Get().Show(text)`. They do what any
// computer can do, and report all else as not available. `App::Use` replaces one of them.
template <class T>
class OnDevice : public Service {
public:
    static std::unique_ptr<T> MakeDefault() { return std::make_unique<T>(); }
    static T& Get() { return App::Current().service<T>(); }
};

// Records the latest calls that only a phone could carry out, for tests and debugging: "offer wall event なめ G1 1".
class DeviceCalls : public OnDevice<DeviceCalls> {
public:
    std::deque<std::string> all;

    template <class... Parts>
    static void Note(std::string_view what, const Parts&... parts)
    {
        std::string call(what);
        ((call += " " + Text(parts)), ...);
        Get().Keep(std::move(call));
    }

private:
    static std::string Text(std::string_view text) { return std::string(text); }
    static std::string Text(const char* text) { return text; }
    static std::string Text(bool isOn) { return isOn ? "on" : "off"; }
    static std::string Text(int number) { return std::to_string(number); }
    void Keep(std::string call);
};
