#pragma once

#include "breeding/NamingPresenter.h"

class UserRacerPregnancyHistoryEntity;

// The foal is there: the adviser is delighted, the player names it, and its first way leads to the farm.
class FoalBirthPresenter : public NamingPresenter {
public:
    void OnStart() override;

private:
    Routine Introduce(Row<UserRacerPregnancyHistoryEntity> birth, Row<UserRacerEntity> foal);
    int NameSize() const override { return 36; }
    void GoOn(const Row<UserRacerEntity>& foal) const override;
};
