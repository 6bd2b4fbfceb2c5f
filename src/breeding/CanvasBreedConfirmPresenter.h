#pragma once

#include "breeding/DrugShelf.h"
#include "data/UserRacerEntity.h"
#include "framework/BaseViewPresenter.h"
#include "ways/BreedView.h"

// The pair and the adviser's opinion of it. The player may add a drug, confirms, and sees the mating.
class CanvasBreedConfirmPresenter : public BaseViewPresenter<BreedView> {
public:
    void OnStart() override;

protected:
    virtual Routine Mate() const;  // called if both are able to mate
    virtual void BackToMainScene() const;
    Routine LoadBreedAnimationRoutine(int itemId) const;

    FIELD(Handle<Button>, BreedPedigreeButton, ExecuteBreedButton);
    FIELD(Handle<Object>, ExecuteBreedButtonBlock, BackButton);

    Row<UserRacerEntity> UserSire, UserBroodmare;

private:
    Routine OnClickBreedPedigreeButton(int sireId) const;
    Routine OnClickExecuteBreedButton() const;
    Routine OfferEnergy() const;
    RoutineOf<bool> Breed(Row<MasterItemEntity> drug) const;

    FIELD(Handle<DrugShelf>, SelectDrug);
};
