/*
 * Offers a way to refill action points, chosen by what the player has: a drink of his own, else
 * one for gems, else a question for those with too few gems. The offers run as routines that ask
 * first, then call the server, and celebrate only if it succeeded. A refusal or a failed call ends
 * them quietly.
 */
#include "home/ActionPointDrink.h"

#include "data/GameUserMissionModel.h"
#include "data/UserItemModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/Fills.h"
#include "framework/DrevaltLocalNotification.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "net/HttpClient.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterItemModel.h"
#include "ui/Ask.h"
#include "ui/CommonView.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"
#include "ui/UserInfoHeaderPresenter.h"

namespace {
const Fills kOffer{DrevaltValidation::offerDrink, OfferActionPointDrink};

Routine ChooseOffer()
{
    if (ExUserItemModel::GetTotalAmount(UserItemModel::Get()->FindAllByGroupId(ItemGroupEnum::ApDrink)) > 0)
        return DrevaltValidation::UseDrink();
    const int gem = UserVirtualCurrencyModel::Player()->TotalGemAmount();
    const int cost = MasterItemModel::Get()->FindById(static_cast<int>(ItemEnum::ApDrink))->Cost();
    // Having exactly the cost is enough: with 50 gems and a cost of 50 the purchase is offered,
    // and 0 would be left.
    return gem >= cost ? DrevaltValidation::UseBuyDrink(gem, cost) : DrevaltValidation::BuyPulltab();
}

// Lets the flame in the header flare up. Meanwhile the player cannot tap anything.
Routine EnjoyDrink()
{
    // Nothing between here and the matching call may return early, or the player could no longer
    // tap anything.
    LevelManager2::SetActiveEventSystem(false);
    co_await Seconds(0.5);
    // Without a header there is no flame, but the pauses stay the same.
    if (const auto header = LevelManager2::Instance()->HeaderUI()) header->Get<UserInfoHeaderPresenter>()->DoApAnimation();
    co_await Seconds(2);
    LevelManager2::SetActiveEventSystem(true);
    co_await TellUntilOk("10040102");
}
}

void OfferActionPointDrink()
{
    const auto binder = CommonView::GetEnoughActivePointBinder();
    // The routine is started on the binder and destroys it when the offer is over, whether the
    // player accepted or not.
    StartRoutine(&*binder, [binder]() -> Routine {
        co_await ChooseOffer();
        binder->Destroy();
    });
}

Routine DrevaltValidation::UseDrink()
{
    const auto drink = CommonView::CreateConfirmApDrink();
    // The server is called only after a yes. The result is kept, because the drink on show must go
    // in either case, before the routine may return.
    const bool isUsed = co_await AskYesNo("10040101") && co_await HttpClient::RecoverActivePointApi();
    drink->Destroy();
    if (!isUsed) co_return;
    DrevaltLocalNotification::Instance()->CancelNotification(DrevaltLocalNotification::DEFAULT_ID);
    GameUserMissionModel::Get()->ClearMission(MissionEnum::UseDrink);
    co_await EnjoyDrink();
}

Routine DrevaltValidation::UseBuyDrink(int gem, int cost)
{
    const std::string left = StringUtil::Emphasize(BaseCalculation::GemText(gem - cost, true));
    // Each condition guards the next: the server is asked to sell only after a yes and with enough
    // gems. The question shows the gems before and after, so 120 at a cost of 50 reads as 120⇒70.
    const bool isBought = co_await AskYesNoDialog(Format("ヤル気ドリンクを購入して\n使用しますか？\nプルタブ {0}⇒{1}",
                                                         {BaseCalculation::GemText(gem, true), left})) &&
                          EnoughGem(cost) && co_await HttpClient::RecoverActivePointByPtApi();
    if (isBought) co_await EnjoyDrink();
}

Routine DrevaltValidation::BuyPulltab() { co_await AskYesNo("10040106"); }
