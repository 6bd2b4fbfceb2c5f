/*
 * Drives a canvas group's alpha in each late update: 0 while a dialog is seen, then falling from 1
 * to 0 within a quarter of a second.
 */
#include "ui/DialogVeil.h"

#include "engine/Time.h"
#include "ui/AlertDialog.h"

namespace {
const ComponentType<DialogVeil> kType;
constexpr float kSeconds = 0.25f;
}

void DialogVeil::OnCreate() { _look = Host()->Get<CanvasGroup>(); }

void DialogVeil::OnLate()
{
    const bool isSeen = AlertDialog::IsAnySeen();  // an open dialog has its own dark background
    if (std::exchange(_wasSeen, isSeen)) _lifted = 0;
    else _lifted = std::min(_lifted + Time::Delta() / kSeconds, 1.0f);
    // The square makes the start slow: halfway, alpha is still 1 - 0.25 = 0.75.
    _look->alpha = isSeen ? 0 : 1 - _lifted * _lifted;
}
