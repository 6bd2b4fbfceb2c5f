#include "ui/ConfirmApDrinkPresenter.h"

#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "framework/Format.h"
#include "store/master/MasterGameConstantModel.h"

namespace {
const ComponentType<ConfirmApDrinkPresenter> kType;
}

void ConfirmApDrinkPresenter::OnCreate()
{
    PointsText->text = Format("ヤル気 {0} ⇒ {1}", {UserModel::Player()->ActivePoints(), MasterGameConstantModel::MAX_ACTIVE_POINT()});

    constexpr auto kDrink = ItemEnum::ApDrink;
    const auto amount = ExUserItemModel::GetTotalAmount(UserItemModel::Get()->FindAllByGroupId(kDrink));
    Stock->ShowOwned(static_cast<int>(kDrink), amount);
}
