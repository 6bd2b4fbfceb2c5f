#pragma once

#include "framework/BaseMonoBehaviour.h"

// Creates and finds the screens of one group. It has no state, so one instance serves all of them. Most views are not
// attached to an object; a few belong to a single screen.
class BaseView : public BaseMonoBehaviour {};
