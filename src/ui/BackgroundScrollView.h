#pragma once

#include "engine/Component.h"

// Lets a picture of many equal tiles drift behind a screen, without end. It stands out of the screen by a tile.
class BackgroundScrollView : public Component {
public:
    BackgroundScrollView();
    void OnStart() override;
    void OnFrame() override;

private:
    FIELD(Handle<Object>, scrollGameObject);
    FIELD(float, x_speed, y_speed);  // tiles in a second
    FIELD(float, width, height);     // of the picture, in tiles

    Vector2 _place{0, 0};
};
