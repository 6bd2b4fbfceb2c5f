#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "ui/Ask.h"
#include "ui/BackButtonPresenter.h"

namespace {
// Keeps the player at the sale of sires as long as he has too many.
class SellSireBackButtonPresenter : public BackButtonPresenter {
    void DoWhenButtonDown() override
    {
        if (UserRacerModel::Get()->HasTooManySires()) Refuse(GameConstants::DialogMessage::OverSire);
        else BackButtonPresenter::DoWhenButtonDown();
    }
};
const ComponentType<SellSireBackButtonPresenter> kType;
}
