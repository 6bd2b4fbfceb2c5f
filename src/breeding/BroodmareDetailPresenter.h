#pragma once

#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "ways/BreedView.h"

// The details of a broodmare end with her children.
class BroodmareDetailPresenter : public BaseViewPresenter<BreedView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<ScrollView>, BreedListScrollView);
};
