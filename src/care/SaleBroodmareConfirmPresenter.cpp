/*
 * Shows the price of one broodmare from the shop and carries out her purchase. The host object's
 * name holds her id, from which the start finds her entry; the buying routine then relies on it.
 * Each tap passes through funds, free places and a question before the request, and a success ends
 * on the farm.
 */
#include "care/SaleBroodmareConfirmPresenter.h"

#include "data/SlugOver.h"
#include "data/UserModel.h"
#include "engine/device/Reports.h"
#include "framework/ExNumber.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "shop/GoldChange.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterBaseRacerModel.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<SaleBroodmareConfirmPresenter> kType;
constexpr int kSevenYears = 7 * GameConstants::Value::MonthsInYear;  // she was born in a January
}

void SaleBroodmareConfirmPresenter::OnStart()
{
    LevelManager2::BlockingUI();
    // A name that is not a number becomes 0.
    _baseSaleBroodmare = MasterBaseRacerModel::Get()->FindById(ExNumber::ToInt(Host()->Name(), 0));
    // Without an entry the buying loop is not started, so the routine below can use it unchecked.
    if (!_baseSaleBroodmare) return;
    const int price = _baseSaleBroodmare->AmountSaleBroodmare();
    BuyButtonText->text = Format("{0}で購入", {BaseCalculation::MoneyText(price, true, true)});
    Repeat(this, [this] { return OnClickBuyButton(); });
}

Routine SaleBroodmareConfirmPresenter::OnClickBuyButton()
{
    co_await ExCustomTrigger::OnClick(BuyButton);
    const std::string name = _baseSaleBroodmare->Name();
    const int price = _baseSaleBroodmare->AmountSaleBroodmare();
    if (!DrevaltValidation::EnoughMoney(price)) co_return;
    // The count is the surplus over the places: 0 means exactly full, so there is no room for one
    // more; at -1 one place is free.
    if (SlugOver::Count().broodmares >= 0)
        co_return co_await TellInDialog("牧場がいっぱいです。\n牧場を拡張してください。", HorizontalAlign::Left);
    // Negative, as the gold is spent; sales pass a positive amount.
    if (!co_await AskYesNoDialog(Format("母なめ「{0}」を\n購入しますか？", {name}) + GoldChange(-price))) co_return;

    // Blocked from now on: even without an answer, she may have been bought.
    BuyButtonBlock->SetActive(true);
    // The age is in months: in in-game month 4, seven years and 4 months are sent.
    const int age = kSevenYears + UserModel::Player()->InGameMonth();
    // After a failure the block stays on the button, so she cannot be bought twice from this
    // screen.
    if (!co_await HttpClient::PurchaseSaleBroodmareApi(_baseSaleBroodmare->Id(), age)) co_return;
    // Reported only once the server has confirmed the purchase.
    OfferWall::Get().Report(GameConstants::OfferWall::BuyBroodmare, name, 1);
    co_await TellInDialog(Format("母なめ「{0}」を\n購入しました。", {name}), HorizontalAlign::Left);
    LevelManager2::Instance()->ResetSelectedFooterUI();
    WorldLevelManager::Instance()->ExecuteLoadGarden();
}
