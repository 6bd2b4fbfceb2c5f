/*
 * Handles the sell button in a slug's details: waits for a tap, sells through `SellSlug` and loads
 * the farewell.
 */
#include "care/SlugSellingPresenter.h"

#include "care/SellSlug.h"
#include "data/UserRacerModel.h"
#include "framework/ExNumber.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<SlugSellingPresenter> kType;
}

void SlugSellingPresenter::OnStart()
{
    // Checked once: a button hidden by now gets no handler, even if shown later.
    if (SellButton->Host()->IsActive()) Repeat(this, [this] { return OnClickSellButton(); });
}

Routine SlugSellingPresenter::OnClickSellButton() const
{
    co_await ExCustomTrigger::OnClick(SellButton);
    // The host's name holds the id; if no slug is found, the tap does nothing.
    const auto slug = UserRacerModel::Get()->FindById(ExNumber::ToInt(Host()->Name(), 0));
    if (slug && co_await SellSlug(slug)) WorldLevelManager::ExecuteLoadSellingWorldReturnToGarden();
}
