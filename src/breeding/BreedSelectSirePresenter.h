#pragma once

#include "breeding/SireGridProperty.h"
#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/BreedView.h"

// Who is to be the father? The player looks for himself, or leaves it to the farm.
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
