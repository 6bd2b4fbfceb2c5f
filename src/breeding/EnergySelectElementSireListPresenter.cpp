/*
 * Lets the player choose the giving sires. Confirming sends nothing: it only closes this screen,
 * and the choice stays in GlobalValue for the screen beneath.
 */
#include "breeding/EnergySelectElementSireListPresenter.h"

#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<EnergySelectElementSireListPresenter> kType;
}

void EnergySelectElementSireListPresenter::OnStart()
{
    SireGrid->Initialize(SireGridProperty::Type::RecoverEnergyElements);
    // The block lies active while the list is empty and follows every change between empty and
    // filled, wherever it is made.
    Watch(this, [] { return GlobalValue::_energyRecoveryElementOrderHolderList.empty(); })
        .Subscribe(this, [this](bool isNobodyChosen) { ExecuteSelectSireButtonBlock->SetActive(isNobodyChosen); });
    ExCustomTrigger::OnClick(ResetButton).Subscribe(this, GlobalValue::ResetEnergyRecoveryParameters);
    ExCustomTrigger::OnClick(ExecuteSelectSireButton).Subscribe(this, [] {
        LevelManager2::Instance()->ClearLastStackObject(1);
    });
}
