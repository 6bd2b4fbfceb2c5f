#pragma once

#include "engine/Component.h"

// Scrolls a picture of many equal tiles behind a screen, without end. It must be larger than the screen by one tile.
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
