/*
 * Starts the rest at the spa at once, and takes the screen off the stack if the slug does not
 * bathe.
 */
#include "care/ExhaustionHotSpringPresenter.h"

#include "care/Rest.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<ExhaustionHotSpringPresenter> kType;
}

void ExhaustionHotSpringPresenter::OnStart() { Start(Offer()); }

Routine ExhaustionHotSpringPresenter::Offer() const
{
    const bool isBathing = co_await Rest::Take(ExhaustionRecoveryEnum::Spa);
    if (!isBathing) LevelManager2::Instance()->ClearLastStackObject(1);
}
