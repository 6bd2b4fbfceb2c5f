#pragma once

#include <vector>

#include "engine/Component.h"
#include "engine/Ease.h"
#include "engine/Vector.h"

// Moves a part of a title board to its place, `begin` seconds after the board has appeared.
class TitleEntrance : public Component {
public:
    TitleEntrance();
    void OnStart() override;
    void Finish();  // jumps to its place

    FIELD(float, begin, seconds);
    FIELD(std::vector<Vector3>, way);  // the points it passes, relative to its place
    FIELD(Vector3, fromScale);
    FIELD(Ease, ease);                 // for each part of the way

private:
    Vector2 _place{0, 0};
};
