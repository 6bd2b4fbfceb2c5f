#pragma once

#include "home/MainView.h"

// The screens that lie over a home. One that the game does not have yet is said to be on its way.
namespace HomeScreens {
bool Open(const CanvasTemplate& screen);  // false when it is not there: the home can be seen again
void TellNotReady();
}
