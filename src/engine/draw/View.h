#pragma once

#include <functional>
#include <initializer_list>
#include <span>
#include <vector>

#include "engine/draw/Painter.h"

class Camera;

// Paints the world as one camera sees it. `Lay…` and `Hang` paint at once; `Finish` then paints what was given to
// `Stand`, farthest first. Places and lengths are in metres; on the screen, they are in units of the window.
class View {
public:
    View(Painter& painter, const Camera& camera);

    Vector3 Eye() const { return _eye; }
    Vector3 Right() const { return _right; }
    bool Sees(Vector3 from, Vector3 to) const;   // false if both ends are off the same side, or behind it
    Vector3 FromCamera(Vector3 place) const;     // relative to the camera: right, up and ahead
    Vector2 OnScreen(Vector3 fromCamera) const;
    float Unit(float distance) const { return _isFlat ? _focus : _focus / distance; }  // of a metre at that distance
    float BackdropShift() const;  // how far the camera's turn moves a backdrop to the right; 0 if it looks along z
    Area Upright(Vector3 foot, Vector2 size) const;  // on the screen, of something at `foot` that faces the camera

    // The haze at that distance, with `weatherPart` of the weather: for Painter::BeginVeil.
    Color Veil(float distance, float weatherPart = 1) const;

    void LayGround(Color color);                              // all below the horizon
    void Lay(std::span<const Vector3> corners, Color color);  // a flat polygon anywhere: a track, a rail, a board
    void Lay(std::initializer_list<Vector3> corners, Color color) { Lay({corners.begin(), corners.size()}, color); }
    void LayOval(Vector3 middle, Vector3 along, Vector2 size, Color color);  // shadows, puddles

    // Paints a figure on an upright board between two places, in perspective: numbers, signs, banners.
    void Hang(Vector3 from, Vector3 to, float height, const Figure& figure);

    void Stand(float distance, std::function<void()> paint);  // painted by Finish
    void Stand(Vector3 foot, float height, const Figure& figure);
    void Finish();

    Painter& painter;
    Color air{1, 1, 1, 1};      // the colour of distant haze
    Color weather{0, 0, 0, 0};  // a veil over everything
    float nearest = 0;          // runners closer to the camera are not painted

private:
    struct Standing { float distance; std::function<void()> paint; };

    Vector3 _eye, _right, _up, _forward;
    bool _isFlat;
    float _focus;
    std::vector<Standing> _standing;
};
