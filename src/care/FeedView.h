#pragma once

#include "framework/BaseView.h"

// The family of the feeding screen, which opens nothing further.
class FeedView : public BaseView {};
