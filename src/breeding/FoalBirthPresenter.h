#pragma once

#include "breeding/NamingPresenter.h"

class UserRacerPregnancyHistoryEntity;

// The screen after a birth: the adviser introduces the foal, and the player names it.
class FoalBirthPresenter : public NamingPresenter {
public:
    void OnStart() override;

private:
    Routine Introduce(Row<UserRacerPregnancyHistoryEntity> birth, Row<UserRacerEntity> foal);
    int NameSize() const override { return 36; }
    void GoOn(const Row<UserRacerEntity>& foal) const override;
};
