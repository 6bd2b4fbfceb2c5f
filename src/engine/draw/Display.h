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
    void SetMeadow(Sprite meadow) { _meadow = std::move(meadow); }  // behind the canvases of a scene without a world

    void Draw() override;
    const Frame& frame() const { return _frame; }
    PixelRect TakeChange() { return std::exchange(_change, {}); }   // what was drawn anew since the last call
    void Photograph(std::string path) { _photo = std::move(path); }  // this frame, once it is drawn, as PATH.png

private:
    void PaintWorld(Painter& painter) const;
    void SavePhoto();

    float _scale = 1;
    Sprite _meadow;
    std::string _photo;
    Drawings _drawings;
    Frame _frame{kWidth, kHeight};
    PixelRect _change;
};
