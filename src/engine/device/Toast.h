#pragma once

#include <string>

#include "engine/device/OnDevice.h"

// A short notice above everything, which goes by itself. The display draws it.
class Toast : public OnDevice<Toast> {
public:
    void Show(std::string text);
    std::string Shown() const;  // empty when there is none

private:
    std::string _text;
    double _end = 0;
};
