#pragma once

#include <functional>
#include <initializer_list>
#include <span>
#include <vector>

#include "engine/draw/Painter.h"

class Camera;

// The world as one camera sees it: what lies on the ground in the order of the calls, then what stands, farthest first.
// Places and lengths are metres of the world; on the screen they become units of the window.
class View {
public:
    View(Painter& painter, const Camera& camera);

    Vector3 Eye() const { return _eye; }
    Vector3 Right() const { return _right; }
    bool Sees(Vector3 from, Vector3 to) const;   // anything of what reaches from here to there, whatever its height
    Vector3 From(Vector3 place) const;           // to the right, up, and away from the camera
    Vector2 OnScreen(Vector3 fromCamera) const;
    float Unit(float distance) const { return _isFlat ? _focus : _focus / distance; }  // how large a metre is there
    float Aside() const;  // how far a land that lay before the camera has moved on the screen since that has turned
    Area Upright(Vector3 foot, Vector2 size) const;  // of what stands there with its face to the camera

    // What the air between here and there mixes into things, of the weather only a part: for Painter::BeginVeil.
    Color Veil(float distance, float weatherPart = 1) const;

    void LayGround(Color color);                              // all below the horizon
    void Lay(std::span<const Vector3> corners, Color color);  // flat, but wherever it is: a track, a rail, a board
    void Lay(std::initializer_list<Vector3> corners, Color color) { Lay({corners.begin(), corners.size()}, color); }
    void LayOval(Vector3 middle, Vector3 along, Vector2 size, Color color);  // shadows, puddles

    // At once, on an upright board between these places, with all its perspective: numbers, signs, banners.
    void Hang(Vector3 from, Vector3 to, float height, const Figure& figure);

    void Stand(float distance, std::function<void()> paint);  // painted by Finish
    void Stand(Vector3 foot, float height, const Figure& figure, float lean = 0);
    void Finish();

    Painter& painter;
    Color air{1, 1, 1, 1};      // what distance mixes into everything
    Color weather{0, 0, 0, 0};  // a veil over everything
    float nearest = 0;          // who runs closer by is left out

private:
    struct Standing { float distance; std::function<void()> paint; };

    Vector3 _eye, _right, _up, _forward;
    bool _isFlat;
    float _focus;
    std::vector<Standing> _standing;
};
