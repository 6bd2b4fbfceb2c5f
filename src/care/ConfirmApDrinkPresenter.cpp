#include "data/UserItemModel.h"
#include "framework/BaseViewPresenter.h"
#include "social/MenuUserItemListPresenter.h"
#include "ui/CommonView.h"

namespace {
// Shows the drink that is offered: one that expires, if the player has any.
class ConfirmApDrinkPresenter : public BaseViewPresenter<CommonView> {
    void OnStart() override
    {
        const auto items = UserItemModel::Get();
        const auto limited = items->FindAllExpireItem(ItemGroupEnum::ApDrink);
        Drink->Show(limited.empty() ? items->FindByItemId(static_cast<int>(ItemEnum::ApDrink)) : limited.front());
    }

    FIELD(Handle<MenuUserItemListNodePresenter>, Drink);
};
const ComponentType<ConfirmApDrinkPresenter> kType;
}
