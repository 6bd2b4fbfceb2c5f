#pragma once

#include "breeding/NamingPresenter.h"

// A foal that came as a present gets a name of its own.
class MailReceiveRacerNamePresenter : public NamingPresenter {
public:
    void OnStart() override;

private:
    void ChangeCrownName() override;
    void GoOn(const Row<UserRacerEntity>& foal) const override;
};
