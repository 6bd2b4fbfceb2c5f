#include "engine/draw/Display.h"

#include <chrono>
#include <cmath>

#include "engine/Log.h"
#include "engine/device/Toast.h"
#include "engine/draw/FramePainter.h"
#include "engine/draw/World.h"
#include "engine/ui/Screen.h"

void Display::SetScale(float scale)
{
    if (scale == _scale) return;
    _scale = scale;
    _frame = Frame(static_cast<int>(std::lround(kWidth * scale)), static_cast<int>(std::lround(kHeight * scale)));
}

void Display::ForgetFiguresOfLastScene()
{
    const std::string& scene = App::Current().stage().ActiveSceneName();
    if (scene != std::exchange(_scene, scene)) _drawings.figures.Clear();
}

void Display::Draw()
{
    const auto begin = std::chrono::steady_clock::now();
    ForgetFiguresOfLastScene();
    try {
        FramePainter painter(_drawings, {0, 0, _frame.Width(), _frame.Height()}, _scale);
        if (!World::Paint(painter)) painter.Picture({0, 0, kWidth, kHeight}, _meadow, {}, false);
        Screen::Paint(painter);
        Toast::Get().Paint(painter);
        _change = _change.Join(_frame.Show(painter.TakeStamps()));
    } catch (...) {
        Log::Exception(std::current_exception());  // the player keeps seeing the last frame
    }
    _drawingSeconds = std::chrono::duration<double>(std::chrono::steady_clock::now() - begin).count();
}

void Display::SavePng(const std::string& path) { Save(_frame, path); }

void Display::SaveWorldPng(const std::string& path)
{
    ForgetFiguresOfLastScene();  // nobody may be looking at the window
    Frame photo(_frame.Width(), _frame.Height());
    FramePainter painter(_drawings, {0, 0, photo.Width(), photo.Height()}, _scale);
    World::Paint(painter);
    photo.Show(painter.TakeStamps());
    Save(photo, path);
}

void Display::Save(const Frame& frame, const std::string& path)
{
    frame.SavePng(path);
    _drawings.ForgetPicture(path.substr(0, path.rfind('.')));  // an older one of that name may have been shown
}
