#pragma once

#include "framework/BaseView.h"

// The view of the feeding screen, which opens no other screens.
class FeedView : public BaseView {};
