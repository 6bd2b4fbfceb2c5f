#pragma once

#include "engine/Routine.h"

// A list row that is filled by a routine. A list starts the routines of all its rows at once.
class IListNodeItemPresenter {
public:
    virtual ~IListNodeItemPresenter() = default;
    virtual Routine Initialize() = 0;
};
