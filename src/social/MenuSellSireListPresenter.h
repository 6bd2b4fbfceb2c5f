#pragma once

#include "breeding/SireGridProperty.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

// The player parts with sires, up to ten at a time. When none is left, there is nothing to see here.
class MenuSellSireListPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    static int GetTotalPrice();
    void AutoSelectSire() const;  // those who are missed the least
    void ShowChoice() const;
    Routine Welcome();
    Routine OnClickExecuteSellSireButton();
    Routine NoSireRoutine();

    FIELD(Handle<SireGridProperty>, SireGrid);
    FIELD(Handle<Text>, SelectedSireCount, TotalSellValue);
    FIELD(Handle<Button>, ExecuteSellSireButton, ResetButton, AutoCollectionButton);
    FIELD(Handle<Object>, ExecuteSellSireButtonBlock);
};
