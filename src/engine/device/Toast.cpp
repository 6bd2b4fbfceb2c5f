/*
 * Keeps one message and the time when it ends; nothing has to clear it, as `Shown` compares that
 * time with the clock at each call. A new message replaces the current one and starts its own two
 * seconds.
 */
#include "engine/device/Toast.h"

#include <algorithm>

#include "engine/Time.h"
#include "engine/draw/Painter.h"

void Toast::Show(std::string text)
{
    constexpr double kSeconds = 2;
    _text = std::move(text);
    _end = Time::RealSinceStart() + kSeconds;
    DeviceCalls::Note("toast", _text);
}

std::string Toast::Shown() const { return Time::RealSinceStart() < _end ? _text : ""; }

void Toast::Paint(Painter& painter) const
{
    const std::string text = Shown();
    if (text.empty()) return;
    constexpr float kWindow = 640, kHeight = 44, kSides = 24;
    TextLook letters{.size = 20, .color = Color::Rgb(0xfbe8ba), .horizontal = HorizontalAlign::Center};
    // A text 100 wide gives a pill 148 wide at x = 246; from 592 on, the pill fills the window's
    // 640.
    const float width = std::min(kWindow - 2 * kSides, MeasureText(text, letters).x) + 2 * kSides;
    const Area pill{(kWindow - width) / 2, 940, width, kHeight};
    painter.Box(pill, {.face = Color::Rgb(0x3f2a0b).WithAlpha(0.85f), .radius = kHeight / 2});
    painter.Text({pill.x + kSides, pill.y, width - 2 * kSides, kHeight}, text, letters);
}
