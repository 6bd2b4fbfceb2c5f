#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseMonoBehaviour.h"

// Shows the farm or the camp that the player has rented, and how long the contract lasts.
class RentedFacilityPresenter : public BaseMonoBehaviour {
public:
    void ShowGrassland();
    void ShowStable();

private:
    void Show(const struct Facility& facility);

    FIELD(Handle<Image>, ItemIcon);
    FIELD(Handle<Text>, ItemNameText, DescriptionText);
};
