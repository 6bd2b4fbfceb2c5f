/*
 * Lets the player choose sires and sell them together. The choice lives in the global
 * _selectedMenuSireList, and the watch in OnStart redraws the count, the price and the button's
 * block from it, whoever changed it. With no sire left the screen closes itself, which is checked
 * at the start and after a sale.
 */
#include "social/MenuSellSireListPresenter.h"

#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "store/master/BaseCalculation.h"
#include "ui/Ask.h"
#include "ui/BackButtonPresenter.h"

using GameConstants::Value::MaxSireSelectable;
using GlobalValue::_selectedMenuSireList;

namespace {
const ComponentType<MenuSellSireListPresenter> kType;
// The highest RarityId that the automatic choice takes, itself included; sires above it have to be
// picked by hand.
constexpr int kBestToSpare = static_cast<int>(RarityEnum::BPlus);
}

void MenuSellSireListPresenter::OnStart()
{
    // The list is global and may still hold ids from an earlier visit, so it is emptied before the
    // grid and the watch use it.
    _selectedMenuSireList.clear();
    SireGrid->Initialize(SireGridProperty::Type::MenuSellSire);
    Watch(this, [] { return _selectedMenuSireList; }).Subscribe(this, [this] { ShowChoice(); });
    ExCustomTrigger::OnClick(ResetButton).Subscribe(this, [] { _selectedMenuSireList.clear(); });
    ExCustomTrigger::OnClick(AutoCollectionButton).Subscribe(this, [this] { AutoSelectSire(); });
    Repeat(this, [this] { return OnClickExecuteSellSireButton(); });
    Start(Welcome());
}

int MenuSellSireListPresenter::GetTotalPrice()
{
    int total = 0;
    // Each id must still have a racer in the model, as the price is read from there. An empty
    // choice gives 0.
    for (const int id : _selectedMenuSireList) total += UserRacerModel::Get()->FindById(id)->SellPrice();
    return total;
}

void MenuSellSireListPresenter::AutoSelectSire() const
{
    // The automatic choice replaces the present one and does not add to it. The grid's sort order
    // decides who gets in: were the limit 10 and 12 sires fit, the first 10 would be taken.
    _selectedMenuSireList.clear();
    for (const auto& sire : UserRacerModel::Get()->FindAllSaleSireSortBy(SireGrid->GetSortEnum()))
        if (sire->RarityId() <= kBestToSpare && _selectedMenuSireList.size() < MaxSireSelectable)
            _selectedMenuSireList.push_back(sire->Id());
}

void MenuSellSireListPresenter::ShowChoice() const
{
    SelectedSireCount->text = Format("{0}/{1}匹", {static_cast<int>(_selectedMenuSireList.size()), MaxSireSelectable});
    TotalSellValue->text = BaseCalculation::MoneyText(GetTotalPrice(), true, true);
    ExecuteSellSireButtonBlock->SetActive(_selectedMenuSireList.empty());
}

Routine MenuSellSireListPresenter::Welcome()
{
    co_await NoSireRoutine();
    // There may be sires of which none is for sale or rental, and that case gets "09020107".
    co_await Tell(UserRacerModel::Get()->FindAllSaleOrRentalSire().empty() ? "09020107" : "09020106");
}

Routine MenuSellSireListPresenter::OnClickExecuteSellSireButton()
{
    co_await ExCustomTrigger::OnClick(ExecuteSellSireButton);
    // The total is worked out once, so the sum sent is the one the player agreed to.
    const int total = GetTotalPrice();
    const bool yes = co_await AskYesNoDialog(
        Format("選択中の父なめを売却します。\nよろしいですか？\n売却父なめ数： {0}\n売却総額： {1}",
               {static_cast<int>(_selectedMenuSireList.size()), BaseCalculation::MoneyText(total, true, true)}));
    // The request is made only after a yes, since || does not evaluate its right side otherwise.
    if (!yes || !co_await HttpClient::SellApi(_selectedMenuSireList, total)) co_return;

    // Emptied before the next wait, so that the ids just sold are not looked up for their prices
    // again.
    _selectedMenuSireList.clear();
    co_await TellInDialog("選択された父なめを売却しました。");
    co_await NoSireRoutine();
}

// Closes the screen if no sire is left. Its end stops this routine at NextFrame, so that the caller does not go on.
Routine MenuSellSireListPresenter::NoSireRoutine()
{
    if (!UserRacerModel::Get()->FindAllSire().empty()) co_return;
    co_await TellInDialog("売却できる父なめがいません。");
    BackButtonPresenter::Of(Host())->DoWhenButtonDown();
    co_await NextFrame();
}
