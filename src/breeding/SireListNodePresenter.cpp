/*
 * Fills one line of the list and then waits for taps on its button, again and again.
 */
#include "breeding/SireListNodePresenter.h"

#include "breeding/ProposeSire.h"
#include "data/UserRacerEntity.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"

namespace {
const ComponentType<SireListNodePresenter> kType;
}

void SireListNodePresenter::Show(const Row<UserRacerEntity>& sire)
{
    SlugIconProperty.Initialize(sire);
    SireNameValue->text = sire->Name();
    HometownValue->text = sire->HomeTownToString();
    NumberOfPossibleValue->text = Format("あと{0}回({1}%)", {sire->SeedCount(), sire->Energy()});
    Repeat(this, [this, id = sire->Id()] { return OnClickSireSelectButton(id); });
}

Routine SireListNodePresenter::OnClickSireSelectButton(int sireId) const
{
    // The tap and the proposal are awaited in turn within one routine, so this round listens for
    // no further tap while the proposal runs.
    co_await ExCustomTrigger::OnClick(SireSelectButton);
    co_await ProposeSire(sireId);
}
