#pragma once

#include "engine/draw/World.h"

class Course;

// The starting gate: twelve numbered doors, which fold down when the starter beside them drops his flag.
class StartGate : public Scenery {
public:
    void Paint(View& view) const override;

    FIELD(float, open);  // 0 is closed; at 1 the doors lie on the ground

private:
    struct Door { Vector3 foot, outward, up; };  // `foot` of the inner post; the other two span the door
    Door DoorOf(const Course& course, int number) const;
    void PaintDoor(View& view, const Door& door, int number) const;
};
