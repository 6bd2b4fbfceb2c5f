/*
 * Searches the whole stage by tag, not just its own children, and overwrites the colours of
 * graphics and standees, alpha included.
 */
#include "ui/childAlphaControl.h"

#include "engine/App.h"
#include "engine/draw/World.h"
#include "engine/ui/Graphic.h"

namespace {
const ComponentType<childAlphaControl> kType;
}

void childAlphaControl::OnFrame()
{
    for (const auto& child : App::Current().stage().FindAllByTag("AlphaControl")) {
        for (const auto& graphic : child->GetAll<Graphic>()) graphic->color = _color;
        for (const auto& standee : child->GetAll<Standee>()) standee->color = _color;
    }
}
