#pragma once

#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "ways/BreedView.h"

// The list of a broodmare's children, at the end of her details.
class BroodmareDetailPresenter : public BaseViewPresenter<BreedView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<ScrollView>, BreedListScrollView);
};
