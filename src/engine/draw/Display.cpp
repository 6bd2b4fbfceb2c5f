#include "engine/draw/Display.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <iterator>

#include "engine/Log.h"
#include "engine/Stream.h"
#include "engine/device/Toast.h"
#include "engine/draw/FramePainter.h"
#include "engine/draw/World.h"
#include "engine/ui/Screen.h"

void Display::SetScale(float scale)
{
    const int width = static_cast<int>(std::lround(kWidth * scale));
    const int height = static_cast<int>(std::lround(kHeight * scale));
    if (width == _frame.Width() && height == _frame.Height()) return;
    _frame = Frame(width, height);
    // Both sides are rounded. A picture of the whole window must fill the longer one, too.
    _scale = std::max(static_cast<float>(width) / kWidth, static_cast<float>(height) / kHeight);
    ResizeSoftWorld();
}

void Display::SetWorldDetail(float part)
{
    if (part != std::exchange(_worldDetail, part)) ResizeSoftWorld();
}

void Display::ResizeSoftWorld()
{
    const auto part = [this](int length) {
        return _worldDetail < 1 ? static_cast<int>(std::lround(static_cast<float>(length) * _worldDetail)) : 1;
    };
    _softWorld = Frame(part(_frame.Width()), part(_frame.Height()));
    _softPicture = nullptr;
}

// Paints the world at a lower resolution, scaled up to the frame. Empty if the scene has no world.
std::vector<Stamp> Display::PaintSoftWorld()
{
    const PixelRect all{0, 0, _softWorld.Width(), _softWorld.Height()};
    FramePainter painter(_drawings, all, _scale * _worldDetail);
    if (!World::Paint(painter)) return {};
    const bool isNew = !_softWorld.Show(painter.TakeStamps()).empty();
    if (isNew || !_softPicture) {
        const std::uint32_t* const pixels = _softWorld.Pixels();
        _softPicture = std::make_shared<const Bitmap>(all, std::vector(pixels, pixels + all.Width() * all.Height()));
    }
    // Reaches over the frame by one of its pixels: LayScaled leaves out the outermost ones, which have no neighbour.
    const Vector2 window(_frame.Width(), _frame.Height()), pixel = window / Vector2(all.Width(), all.Height());
    const Scaling scaling{-pixel, (window + 2.0f * pixel) / Vector2(all.Width(), all.Height())};
    return {{.bitmap = _softPicture, .scaling = scaling, .clip = {0, 0, _frame.Width(), _frame.Height()}}};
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
    _changes.clear();
    try {
        std::vector<Stamp> stamps = _worldDetail < 1 ? PaintSoftWorld() : std::vector<Stamp>();
        FramePainter painter(_drawings, {0, 0, _frame.Width(), _frame.Height()}, _scale);
        if (stamps.empty() && !World::Paint(painter)) painter.Picture({0, 0, kWidth, kHeight}, _meadow, {}, false);
        Screen::Paint(painter);
        Toast::Get().Paint(painter);
        std::ranges::move(painter.TakeStamps(), std::back_inserter(stamps));
        _changes = _frame.Show(std::move(stamps));
    } catch (...) {
        Log::Exception(std::current_exception());  // the player keeps seeing the last frame
    }
    _drawingSeconds = std::chrono::duration<double>(std::chrono::steady_clock::now() - begin).count();
}

void Display::SavePng(const std::string& path)
{
    _frame.SavePng(path);
    ForgetPicture(path);
}

void Display::SavePngOnWorker(const std::string& path)
{
    streams::OnWorker([frame = _frame, path] { frame.SavePng(path); }, [this, path](std::exception_ptr error) {
        if (error) Log::Exception(error);
        ForgetPicture(path);
    });
}

// An older picture of that name may be cached.
void Display::ForgetPicture(const std::string& path) { _drawings.ForgetPicture(path.substr(0, path.rfind('.'))); }
