#pragma once

// On a slow machine the picture gets coarser, never the game slower.
class Detail {
public:
    // How fine the next picture should be, of the finest one. Asked once a frame, with what the last one took.
    float After(double drawingSeconds);

private:
    void Set(float part);

    float _part = 1;
    float _strain = 0;  // slow frames count against many easy ones
};
