#pragma once

// Lowers the resolution of the world on a slow machine, so that the game keeps its speed.
class Detail {
public:
    // Returns the resolution for the next frame, from 0.4 to 1. Call it once a frame, with the last one's drawing time.
    float After(double drawingSeconds);

private:
    void Set(float part);

    float _part = 1;
    int _strain = 0;  // slow frames minus those that had time for a higher resolution
};
