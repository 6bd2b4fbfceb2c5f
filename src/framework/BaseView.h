#pragma once

#include "framework/BaseMonoBehaviour.h"

// Makes and finds the screens of one family. It keeps nothing of them, so one serves all; it stands in no scene, with
// the exception of a few that are a screen's own.
class BaseView : public BaseMonoBehaviour {};
