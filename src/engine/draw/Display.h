#pragma once

#include <memory>
#include <string>

#include "engine/App.h"
#include "engine/draw/Drawings.h"
#include "engine/draw/Frame.h"

// Draws what the player sees: the scene's world, and the canvases over it. A Window can show it, but is not needed.
class Display : public Service {
public:
    static std::unique_ptr<Display> MakeDefault() { return std::make_unique<Display>(); }

    static constexpr int kWidth = 640, kHeight = 1136;  // in units, whatever the size in pixels

    void SetScale(float scale);        // pixels per unit
    void SetWorldDetail(float part);   // resolution of the world, from 0 to 1; the canvases stay sharp
    void SetMeadow(Sprite meadow) { _meadow = std::move(meadow); }  // behind the canvases of a scene without a world

    void Draw() override;
    const Frame& frame() const { return _frame; }
    double DrawingSeconds() const { return _drawingSeconds; }  // that the last frame took
    const std::vector<PixelRect>& changes() const { return _changes; }  // since the frame before
    void SavePng(const std::string& path);  // of the last frame; can be shown as a sprite. Throws std::system_error
    void SavePngOnWorker(const std::string& path);  // the same while the game goes on; logs a failure

private:
    void ResizeSoftWorld();
    std::vector<Stamp> PaintSoftWorld();
    void ForgetFiguresOfLastScene();
    void ForgetPicture(const std::string& path);

    float _scale = 1, _worldDetail = 1;
    double _drawingSeconds = 0;
    std::string _scene;
    Sprite _meadow;
    Drawings _drawings;
    Frame _frame{kWidth, kHeight};
    std::vector<PixelRect> _changes;
    Frame _softWorld{1, 1};
    std::shared_ptr<const Bitmap> _softPicture;  // a copy of _softWorld, reused while that does not change
};
