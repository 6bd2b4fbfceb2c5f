#pragma once

#include <deque>
#include <memory>
#include <string>
#include <string_view>

#include "engine/App.h"

// What the game asks of the device it runs on, each kind behind its own small class: `Toast::Get().Show(text)`. As they
// stand here, they do what any computer can and else say that it is not available. `App::Use` puts another in place.
template <class T>
class OnDevice : public Service {
public:
    static std::unique_ptr<T> MakeDefault() { return std::make_unique<T>(); }
    static T& Get() { return App::Current().service<T>(); }
};

// The latest calls that only a phone could carry out, for tests and curious developers: "offer wall event なめ G1 1".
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
