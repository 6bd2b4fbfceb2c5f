/*
 * Tells whether touches may reach canvases, judged by the stage's EventSystem, if any.
 */
#include "engine/ui/EventSystem.h"

#include "engine/App.h"

namespace {
const ComponentType<EventSystem> kType;
}

bool EventSystem::LetsTouchesPass()
{
    const auto system = App::Current().stage().FindComponent<EventSystem>();
    return !system || system->IsEnabled();
}
