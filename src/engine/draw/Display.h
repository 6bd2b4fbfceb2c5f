#pragma once

#include <memory>
#include <string>

#include "engine/App.h"
#include "engine/draw/Drawings.h"
#include "engine/draw/Frame.h"

// What the player sees: the world of the scene, and the canvases over it. Needs no window; one can show its frames.
class Display : public Service {
public:
    static std::unique_ptr<Display> MakeDefault() { return std::make_unique<Display>(); }

    static constexpr int kWidth = 640, kHeight = 1136;  // in units, at any size

    void SetScale(float scale);        // pixels to a unit
    void SetWorldDetail(float part);   // of that, for what lies behind the canvases: letters and frames stay sharp
    void SetMeadow(Sprite meadow) { _meadow = std::move(meadow); }  // behind the canvases of a scene without a world

    void Draw() override;
    const Frame& frame() const { return _frame; }
    double DrawingSeconds() const { return _drawingSeconds; }  // that the last frame took
    PixelRect TakeChange() { return std::exchange(_change, {}); }   // what was drawn anew since the last call
    void SavePng(const std::string& path);  // of the last frame; can be shown as a sprite. Throws std::system_error

private:
    void ResizeSoftWorld();
    std::vector<Stamp> PaintSoftWorld();
    void ForgetFiguresOfLastScene();

    float _scale = 1, _worldDetail = 1;
    double _drawingSeconds = 0;
    std::string _scene;
    Sprite _meadow;
    Drawings _drawings;
    Frame _frame{kWidth, kHeight};
    PixelRect _change;
    Frame _softWorld{1, 1};
    std::shared_ptr<const Bitmap> _softPicture;  // a copy of it, as long as it stays the same
};
