/*
 * Prepares an energy recovery: shows the sire that receives it, puts the icons of the givers into
 * their places and, once confirmed, has the server carry it out. The list of givers lives in
 * GlobalValue, since it is chosen on another screen opened from here; a watch on it redraws the
 * icons. Each button routine handles a single click and is run again by Repeat, so an early
 * co_return just means waiting for the next click.
 */
#include "breeding/EnergySelectElementSirePresenter.h"

#include "breeding/GoToLottery.h"
#include "breeding/SireIconPresenter.h"
#include "data/UserItemModel.h"
#include "data/UserRacerModel.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "store/master/BaseCalculation.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<EnergySelectElementSirePresenter> kType;

Row<UserRacerEntity> Sire() { return UserRacerModel::Get()->FindById(GlobalValue::_selectEnergyRecoveryBaseSireId); }

std::string Question()
{
    // The new balance is only worked out for the question: with 5000 gold and a price of 1200, it
    // names 3800.
    const std::int64_t gold = UserItemModel::Get()->FindGoldQuantity()->amount();
    const std::string after = BaseCalculation::MoneyText(gold - GlobalValue::_energyRecoveryNeedGold, true, true);
    return Format("父なめ「{0}」\nのムラムラエネルギーを回復します。\nよろしいですか？\n\n所有Ｇ\n{1}\n⇨ {2}",
                  {Sire()->Name(), BaseCalculation::MoneyText(gold, true, true), StringUtil::Emphasize(after)});
}
}

void EnergySelectElementSirePresenter::OnStart()
{
    // The id of the receiving sire is read right after this, so the reset must leave
    // `_selectEnergyRecoveryBaseSireId` as it is.
    GlobalValue::ResetEnergyRecoveryParameters();
    UserSireInfo->SetName(Format("player_{0}", {GlobalValue::_selectEnergyRecoveryBaseSireId}));
    OriginalBreedCountValue->text = Format("もともとの子作り可能回数： {0}回", {Sire()->SeedCount()});
    // The lambda returns a copy of the list, so the watch can compare it with the one seen before.
    Watch(this, [] { return GlobalValue::_energyRecoveryElementOrderHolderList; }).Subscribe(this, [this] {
        ShowChosen();
    });
    for (const auto& place : ElementSireButtons->GetBelow<Button>())
        ExCustomTrigger::OnClick(place).Subscribe(this, [] {
            EnergyRecoveryView::CreateEnergySelectElementSireList();
        });
    Repeat(this, [this] { return OnClickExecuteRecoveryButton(); });
    Repeat(this, [this] { return OnClickGachaButton(); });
    Start(TellUntilOk("09020102"));
}

void EnergySelectElementSirePresenter::ShowChosen() const
{
    const auto& chosen = GlobalValue::_energyRecoveryElementOrderHolderList;
    ExecuteRecoveryButtonBlock->SetActive(chosen.empty());
    std::size_t place = 0;
    for (const auto& icon : ElementSireButtons->GetBelow<SireIconPresenter>()) {
        // Places are filled in the order of choice. With three givers, places 0 to 2 show an icon
        // and those from 3 on are hidden, as is a place whose sire is not found.
        const auto sire = place < chosen.size() ? UserRacerModel::Get()->FindById(chosen[place]) : nullptr;
        icon->Host()->SetActive(static_cast<bool>(sire));
        if (sire) icon->Show(sire);
        ++place;
    }
}

Routine EnergySelectElementSirePresenter::OnClickExecuteRecoveryButton() const
{
    co_await ExCustomTrigger::OnClick(ExecuteRecoveryButton);
    // Comes before the question, so nobody is asked to confirm a price he cannot pay.
    if (!DrevaltValidation::EnoughMoney(GlobalValue::_energyRecoveryNeedGold)) co_return;
    const bool yes = co_await AskYesNoDialog(Question());
    if (!yes) co_return;
    const auto recovery =
        co_await HttpClient::RecoverEnergyApi(Sire()->Id(), GlobalValue::_energyRecoveryElementOrderHolderList);
    // After a failed call the screen and the choice stay, and the button can be pressed again.
    if (!recovery) co_return;
    LevelManager2::Instance()->ResetSelectedFooterUI();
    WorldLevelManager::Instance()->ExecuteLoadEnergyRecoveryWorld();
}

Routine EnergySelectElementSirePresenter::OnClickGachaButton() const
{
    co_await ExCustomTrigger::OnClick(GachaButton);
    co_await GoToLottery();
}
