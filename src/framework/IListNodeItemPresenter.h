#pragma once

#include "engine/Routine.h"

// A row that fills itself in its own time: lists start all of theirs at once.
class IListNodeItemPresenter {
public:
    virtual ~IListNodeItemPresenter() = default;
    virtual Routine Initialize() = 0;
};
