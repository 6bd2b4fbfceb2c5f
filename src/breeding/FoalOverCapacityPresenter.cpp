#include "breeding/FoalOverCapacityPresenter.h"

#include "data/UserModel.h"
#include "engine/ui/Canvas.h"
#include "home/SlugOver.h"
#include "shop/ShopView.h"
#include "ui/Ask.h"

namespace {
const ComponentType<FoalOverCapacityPresenter> kType;

bool IsFarmTheLargest() { return static_cast<GrasslandEnum>(UserModel::Player()->GrasslandId()) == GrasslandEnum::Colossal; }
}

void FoalOverCapacityPresenter::OnStart()
{
    const auto canvas = Host()->Get<Canvas>();
    Watch(this, [canvas] { return canvas->IsEnabled(); })
        .Where([](bool isOnTop) { return isOnTop; })
        .Subscribe(this, [this] { Start(MakeRoom()); });
}

Routine FoalOverCapacityPresenter::MakeRoom()
{
    if (IsFarmTheLargest()) {
        co_await TellUntilOk("10070001");
    } else {
        const bool wantsLargerFarm = co_await AskYesNo("01060106");
        if (wantsLargerFarm) {
            ShopView::CreateFoalOverGrassland();
            co_return;
        }
    }
    co_await TellUntilOk("10070101", {std::to_string(SlugOver::Count().foals)});
    CommonView::CreateOverSellFoalUI("OverSellBirthFoal", false);
}
