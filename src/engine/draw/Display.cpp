#include "engine/draw/Display.h"

#include <cmath>
#include <functional>
#include <map>

#include "engine/Log.h"
#include "engine/device/Toast.h"
#include "engine/draw/Backdrop.h"
#include "engine/draw/FramePainter.h"
#include "engine/ui/Screen.h"

void Display::SetScale(float scale)
{
    if (scale == _scale) return;
    _scale = scale;
    _frame = Frame(static_cast<int>(std::lround(kWidth * scale)), static_cast<int>(std::lround(kHeight * scale)));
}

void Display::Draw()
{
    try {
        FramePainter painter(_drawings, {0, 0, _frame.Width(), _frame.Height()}, _scale);
        PaintWorld(painter);
        Screen::Paint(painter);
        Toast::Get().Paint(painter);
        _change = _change.Join(_frame.Show(painter.TakeStamps()));
    } catch (...) {
        Log::Exception(std::current_exception());  // the player keeps seeing the last frame
    }
}

void Display::SavePng(const std::string& path)
{
    _frame.SavePng(path);
    _drawings.ForgetPicture(path.substr(0, path.rfind('.')));  // an older one of that name may have been shown
}

void Display::PaintWorld(Painter& painter) const
{
    std::multimap<float, Sprite, std::greater<>> farthestFirst;
    for (const auto& backdrop : App::Current().stage().FindComponents<Backdrop>())
        if (backdrop->IsOn()) farthestFirst.emplace(backdrop->Host()->WorldPosition().z, backdrop->picture);
    if (farthestFirst.empty()) farthestFirst.emplace(0, _meadow);
    for (const auto& [distance, picture] : farthestFirst) painter.Picture({0, 0, kWidth, kHeight}, picture, {}, false);
}
