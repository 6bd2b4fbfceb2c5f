/*
 * Waits for a click, opens the details and then hides the root canvas, again and again through
 * Repeat, with copies of button and callback kept in the lambda.
 */
#include "racer/DetailButtonRoutine.h"

#include "framework/touch/ExCustomTrigger.h"
#include "ui/LevelManager2.h"

namespace {
Routine OpenDetails(Handle<Button> button, std::function<void()> open)
{
    co_await ExCustomTrigger::OnClick(button);
    open();
    LevelManager2::Instance()->SetActiveRootObjectCanvas(false);
}
}

void OpenDetailsByButton(Handle<Object> panel, Handle<Button> button, std::function<void()> open)
{
    if (button && open) Repeat(&*panel, [=] { return OpenDetails(button, open); });
}
