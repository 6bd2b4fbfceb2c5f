#pragma once

#include "breeding/SireGridProperty.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

// The sale of sires, up to ten at a time. The screen closes when none is left.
class MenuSellSireListPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    static int GetTotalPrice();
    void AutoSelectSire() const;  // up to rank B+
    void ShowChoice() const;
    Routine Welcome();
    Routine OnClickExecuteSellSireButton();
    Routine NoSireRoutine();

    FIELD(Handle<SireGridProperty>, SireGrid);
    FIELD(Handle<Text>, SelectedSireCount, TotalSellValue);
    FIELD(Handle<Button>, ExecuteSellSireButton, ResetButton, AutoCollectionButton);
    FIELD(Handle<Object>, ExecuteSellSireButtonBlock);
};
