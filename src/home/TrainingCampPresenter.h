/*
 * Fills in for the camp what HomePresenter leaves open: the exit button, the name label, the way
 * out and the shop panel for more room.
 */
#pragma once

#include "home/HomePresenter.h"
#include "ways/ShopView.h"

// The training camp, where those live who race.
class TrainingCampPresenter : public HomePresenter {
protected:
    Handle<Button> WayOut() const override { return FarmButton; }
    Handle<Text> NameLabel() const override { return StableNameValue; }
    std::string HomeName() const override;
    void Leave() const override;
    void Extend() const override { ShopView::CreateExtendStable(); }

private:
    FIELD(Handle<Button>, FarmButton);
    FIELD(Handle<Text>, StableNameValue);
};
