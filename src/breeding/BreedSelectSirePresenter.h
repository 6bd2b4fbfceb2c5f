#pragma once

#include "breeding/SireGridProperty.h"
#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/BreedView.h"

// The choice of the father: the player looks for one, or lets the farm recommend one.
class BreedSelectSirePresenter : public BaseViewPresenter<BreedView> {
public:
    void OnStart() override;

protected:
    virtual SireGridProperty::Type Use() const { return SireGridProperty::Type::Breed; }

    FIELD(Handle<SireGridProperty>, SireGrid);

private:
    void InitializeCommentary();
    Routine NotValidSire() const;
    Routine Recommend() const;

    FIELD(Handle<Button>, FarmRecommendButton);
    FIELD(Handle<Object>, FarmRecommendButtonBlock, UserBroodmareInfo2);
};
