#pragma once

#include <string>

#include "engine/device/OnDevice.h"

class Painter;

// A short message above everything, which disappears by itself.
class Toast : public OnDevice<Toast> {
public:
    void Show(std::string text);
    std::string Shown() const;  // empty when there is none
    void Paint(Painter& painter) const;

private:
    std::string _text;
    double _end = 0;
};
