#pragma once

#include <vector>

#include "engine/Component.h"
#include "engine/Ease.h"
#include "engine/Vector.h"

// How a part of a title board comes to its place, some time after the board has appeared.
class TitleEntrance : public Component {
public:
    TitleEntrance();
    void OnStart() override;
    void Finish();  // it stands there at once

    FIELD(float, begin, seconds);
    FIELD(std::vector<Vector3>, way);  // from where and by way of what, seen from its place
    FIELD(Vector3, fromScale);
    FIELD(Ease, ease);                 // for each part of the way

private:
    Vector2 _place{0, 0};
};
