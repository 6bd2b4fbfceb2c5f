#pragma once

// On a slow machine the world gets coarser, never the game slower.
class Detail {
public:
    // How fine the next picture of the world should be, of the finest one. Asked once a frame, with what the last one took.
    float After(double drawingSeconds);

private:
    void Set(float part);

    float _part = 1;
    int _strain = 0;  // slow frames less those that leave room for a finer picture
};
