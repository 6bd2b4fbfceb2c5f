#pragma once

#include <vector>

#include "engine/draw/Drawings.h"
#include "engine/draw/Frame.h"

// Turns calls of Painter into stamps for a frame, with bitmaps from the cache.
class FramePainter : public Painter {
public:
    // Paints into `window`, a part of the frame, with `scale` pixels per unit.
    FramePainter(Drawings& drawings, const PixelRect& window, float scale);

    void Box(const Area& area, const BoxLook& look) override;
    void Text(const Area& area, const std::string& text, const TextLook& look) override;
    void Picture(const Area& area, const Sprite& sprite, Color tint, bool isMirrored) override;
    void PreparePicture(Vector2 size, const Sprite& sprite, bool isMirrored) override;
    void Fill(const Area& area, Color color) override;
    void Shape(std::span<const Vector2> corners, Color color) override;
    void Moving(const Area& area, const Figure& figure, float lean) override;
    void Prepare(const Figure& figure, float times) override;
    void BeginMove(Vector2 offset, Vector2 scale, float degrees, Vector2 around) override;
    void BeginClip(const Area& area) override;
    void BeginAlpha(float alpha) override;
    void BeginVeil(Color veil) override;
    void End() override;

    std::vector<Stamp> TakeStamps();

private:
    struct State {
        Turn turn;
        Vector2 origin{0, 0};
        PixelRect clip;
        float alpha = 1;
        Color veil{0, 0, 0, 0};

        Vector2 ToPixels(Vector2 place) const { return origin + turn * place; }
    };

    State& Begin();
    std::uint32_t Seen(Color color) const;  // with veil and alpha applied, premultiplied
    PixelRect PixelsOf(const Area& area) const;  // rounded to whole pixels; ignores rotation
    void Add(Drawing drawing, const Area& area, float alpha = 1);

    Drawings& _drawings;
    std::vector<State> _states;
    std::vector<Stamp> _stamps;
};
