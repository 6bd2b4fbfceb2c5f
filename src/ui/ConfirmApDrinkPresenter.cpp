/*
 * Shows, once on creation, how the drink would raise the player's active points to the maximum,
 * and its stock; later changes of the points do not reach the text.
 */
#include "ui/ConfirmApDrinkPresenter.h"

#include "data/UserModel.h"
#include "framework/Format.h"
#include "store/master/MasterGameConstantModel.h"
#include "store/master/MasterItemModel.h"

namespace {
const ComponentType<ConfirmApDrinkPresenter> kType;
}

void ConfirmApDrinkPresenter::OnCreate()
{
    PointsText->text = Format("ヤル気 {0} ⇒ {1}", {UserModel::Player()->ActivePoints(), MasterGameConstantModel::MAX_ACTIVE_POINT()});
    Stock->Show(*MasterItemModel::Get()->FindById(static_cast<int>(ItemEnum::ApDrink)));
}
