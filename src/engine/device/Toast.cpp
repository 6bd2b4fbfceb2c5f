#include "engine/device/Toast.h"

#include "engine/Time.h"

void Toast::Show(std::string text)
{
    constexpr double kSeconds = 2;
    _text = std::move(text);
    _end = Time::RealSinceStart() + kSeconds;
    DeviceCalls::Note("toast", _text);
}

std::string Toast::Shown() const { return Time::RealSinceStart() < _end ? _text : ""; }
