#pragma once

#include "framework/BasePresenter.h"

// The gate in which all stand before the race.
class RaceGatePresenter : public BasePresenter {
public:
    Routine OpenGate() const;  // when the starter has dropped his flag
    void DiableGate() const;   // it would stand in the way of the next lap
};
