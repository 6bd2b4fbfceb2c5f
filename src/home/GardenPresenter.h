/*
 * Fills in what HomePresenter leaves open for the farm: the base class wires the header, the name
 * and the buttons, and calls these overrides wherever the two homes differ.
 */
#pragma once

#include "home/HomePresenter.h"
#include "ways/ShopView.h"

// The farm, where broodmares and foals live.
class GardenPresenter : public HomePresenter {
public:
    void OnStart() override;

protected:
    Handle<Button> WayOut() const override { return TrainingButton; }
    Handle<Text> NameLabel() const override { return FarmNameValue; }
    std::string HomeName() const override;
    void Leave() const override;
    void Extend() const override { ShopView::CreateExtendGrassland(); }

private:
    Routine FollowSeason() const;
    static void NameNewcomer();

    FIELD(Handle<Button>, TrainingButton);
    FIELD(Handle<Text>, FarmNameValue);
};
