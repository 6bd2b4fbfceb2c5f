#pragma once

#include "engine/draw/World.h"

class Course;

// The gate's twelve doors across the start of the course, each with its number, and the starter beside it. They fold
// down when he drops his flag.
class StartGate : public Scenery {
public:
    void Paint(View& view) const override;

    FIELD(float, open);  // from 0 to 1: the doors lie on the ground

private:
    struct Door { Vector3 foot, outward, up; };  // its inner post, as wide and as high as it is
    Door DoorOf(const Course& course, int number) const;
    void PaintDoor(View& view, const Door& door, int number) const;
};
