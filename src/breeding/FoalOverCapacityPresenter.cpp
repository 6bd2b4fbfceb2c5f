/*
 * Deals with too many foals each time its canvas becomes enabled. Unless the farm is already the
 * largest, the player is first offered a larger one, and a yes opens the shop. Otherwise the
 * adviser names the number of surplus foals and the screen for giving them away opens.
 */
#include "breeding/FoalOverCapacityPresenter.h"

#include "data/SlugOver.h"
#include "data/UserModel.h"
#include "engine/ui/Canvas.h"
#include "ui/Ask.h"
#include "ui/CommentaryManager.h"
#include "ways/ShopView.h"

namespace {
const ComponentType<FoalOverCapacityPresenter> kType;

bool IsFarmTheLargest()
{
    return UserModel::Player()->GrasslandId() == static_cast<int>(GrasslandEnum::Colossal);
}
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
    const bool isLargest = IsFarmTheLargest();
    // On the largest farm the question is never asked, as the left side already decides.
    const bool wantsLargerFarm = !isLargest && co_await AskYesNo("01060106");
    if (wantsLargerFarm) {
        ShopView::CreateFoalOverGrassland();
        co_return;
    }
    const std::string count = std::to_string(SlugOver::Count().foals);
    // The largest farm gets a message of its own before 10070101; a player who declined a larger
    // farm hears 10070101 alone.
    const auto told = Start(TellUntilOk(isLargest ? "10070001" : "10070101", {count}));
    if (isLargest) CommentaryManager::Instance()->AddMessage({"10070101"});
    co_await told;
    CommonView::CreateOverSellFoalUI("OverSellBirthFoal", false);
}
