/*
 * Shows the slots of the battle team and leads to the screens for registering, details and
 * battles. Each slot takes its number from its object's name and looks its racer up anew whenever
 * it is needed, so no row is kept that could grow old. A watch on the holder's id redraws the
 * slot, and another one shows or hides the button to a waiting battle.
 */
#include "raceflow/BattleSelectSlugPresenter.h"

#include "data/UserBattleModel.h"
#include "framework/ExNumber.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "raceflow/BattleWords.h"
#include "ui/Ask.h"

namespace {
const ComponentType<BattleSelectSlugPresenter> kType;
const ComponentType<BattleSelectSlugListNodePresenter> kNode;
}

void BattleSelectSlugPresenter::OnStart()
{
    Start(Tell("07010101"));
    Watch(this, [] { return static_cast<bool>(UserBattleModel::FindWaiting()); }).Subscribe(this, [this](bool isWaiting) {
        WaitingBattleButton->Host()->SetActive(isWaiting);
    });
    ExCustomTrigger::OnClick(WaitingBattleButton).Subscribe(this, [] { CommonView::CreateBattleEntryWindow(); });
}

BattleRegisterTypeEnum BattleSelectSlugListNodePresenter::Slot() const
{
    return static_cast<BattleRegisterTypeEnum>(ExNumber::ToInt(Host()->Name(), 0));
}

Row<UserBattleRacerEntity> BattleSelectSlugListNodePresenter::Racer() const
{
    return UserBattleRacerModel::FindByBattleRacerType(Slot());
}

void BattleSelectSlugListNodePresenter::OnStart()
{
    MonthValue->text = ExBattleRegisterTypeEnum::TypeName(Slot());
    // An empty slot counts as 0, so filling, emptying and swapping a slot all change the watched
    // value.
    Watch(this, [this] { return Racer() ? Racer()->UserRacerId() : 0; }).Subscribe(this, [this] { Show(Racer()); });

    // Both buttons open the same screen, which offers candidates whether the slot is empty or
    // taken.
    for (const auto& button : {RegisterButton, ChangeButton})
        ExCustomTrigger::OnClick(button).Subscribe(this, [this] {
            CommonView::CreateBattleRegisterSlug(static_cast<int>(Slot()));
        });
    ExCustomTrigger::OnClick(SlugDetailButton).Subscribe(this, [this] { CommonView::CreateBattleSlugDetail(Racer()->Id()); });
    ExCustomTrigger::OnClick(ExecuteButton).Subscribe(this, [this] { CommonView::CreateBattleMain(Racer()->Id()); });
}

void BattleSelectSlugListNodePresenter::Show(const Row<UserBattleRacerEntity>& racer)
{
    Register->SetActive(static_cast<bool>(racer));
    UnRegister->SetActive(!racer);
    // An empty slot stops here, as the lines below read from the row.
    if (!racer) return;
    SlugIcon.Initialize(racer);
    NameValue->text = racer->Name();
    AvailableCountValue->text = Format(BattleWords::Record, {racer->TotalRaces(), racer->TotalWins()});
}
