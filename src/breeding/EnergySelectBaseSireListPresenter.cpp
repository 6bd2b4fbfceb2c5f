/*
 * Fills the grid with the sires that can be given energy and lets the adviser speak. With fewer
 * than two sires the screen closes itself after the message.
 */
#include "breeding/EnergySelectBaseSireListPresenter.h"

#include "ui/Ask.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<EnergySelectBaseSireListPresenter> kType;
}

void EnergySelectBaseSireListPresenter::OnStart()
{
    SireGrid->Initialize(SireGridProperty::Type::RecoverEnergy);
    SireGrid->HideSelectButtons();
    Start(Advise());
}

Routine EnergySelectBaseSireListPresenter::Advise() const
{
    const auto count = UserRacerModel::Get()->FindAllSaleSire().size();
    if (count >= 2) co_return co_await Tell("09020101");
    // None and one get different messages, but both then bring the footer back.
    co_await Tell(count == 0 ? "09020104" : "09020105");
    LevelManager2::SetActiveFooterUI(true);
    LevelManager2::Instance()->ClearLastStackObject(1);
}
