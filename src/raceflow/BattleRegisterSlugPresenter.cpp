/*
 * Offers the player's slugs for one slot of the battle team and registers the chosen one. The
 * screen reads the slot from its own name, gathers the candidates and hands the slot to each line
 * of the list. Each line then asks, calls the server and follows the model of battle racers, which
 * tells who holds the slot now. With no candidate, the player gets a message and goes back.
 */
#include "raceflow/BattleRegisterSlugPresenter.h"

#include "data/UserBattleRacerModel.h"
#include "data/UserRacerModel.h"
#include "framework/ExNumber.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "raceflow/BattleWords.h"
#include "ui/Ask.h"
#include "ui/FillList.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<BattleRegisterSlugPresenter> kType;
const ComponentType<BattleRegisterSlugListNodePresenter> kNode;

// The slugs of the highest class, without the one that holds the slot already.
std::vector<Row<UserRacerEntity>> FindCandidates(BattleRegisterTypeEnum slot)
{
    const auto present = UserBattleRacerModel::FindByBattleRacerType(slot);
    auto racers = UserRacerModel::Get()->FindAllByBattleRegisterType(slot);
    std::erase_if(racers, [&](const auto& racer) {
        // An empty slot gives a null row, so present is tested before its id is read.
        return racer->RacerClassType() != RacerClassEnum::HIGHEST_CLASS || (present && present->UserRacerId() == racer->Id());
    });
    return racers;
}

std::string Question(const std::string& name, BattleRegisterTypeEnum slot)
{
    const std::string question = Format(BattleWords::Register, {name, ExBattleRegisterTypeEnum::Name(slot)});
    const auto present = UserBattleRacerModel::FindByBattleRacerType(slot);
    // The warning is added only when the slot's holder has stopped racing, because that one could
    // not be registered again.
    if (!present || present->StillRaces()) return question;
    return question + Format(BattleWords::ReplacesForEver, {present->Name()});
}

Routine SendBack()
{
    co_await Tell("07040102");
    LevelManager2::Instance()->ClearLastStackObject(1);
}
}

void BattleRegisterSlugPresenter::OnStart()
{
    // Only the part after the last underscore counts: a name that ends in "_3" gives slot 3.
    const auto slot =
        static_cast<BattleRegisterTypeEnum>(ExNumber::ToInt(ExString::SubStringAfterLast(Host()->Name(), "_"), 0));
    MonthValue->text = ExBattleRegisterTypeEnum::TypeName(slot);
    const auto candidates = FindCandidates(slot);
    // The lines must have their racer before OfferFor runs, since its watch reads _racer.
    for (const auto& line : FillList<BattleRegisterSlugListNodePresenter>(ScrollView, candidates)) line->OfferFor(slot);
    Start(candidates.empty() ? SendBack() : Tell("07040101", {ExBattleRegisterTypeEnum::Name(slot)}));
}

void BattleRegisterSlugListNodePresenter::Show(const Row<UserRacerEntity>& racer)
{
    _racer = racer;
    SlugIcon.Initialize(racer);
    NameValue->text = racer->Name();
    AvailableCountValue->text = std::to_string(racer->BattleCount()) + "回";
    ExCustomTrigger::OnClick(SlugDetailButton).Subscribe(this, [racer] {
        CommonView::CreateRacerDetail(racer->Id(), RaceRacerTypeEnum::PLAYER, false);
    });
}

// Ties the line to the slot. The holder was left out of the list, so a line becomes the selected
// one when its slug is registered while the screen is open. It then hides its button, and shows it
// again if another slug takes the slot.
void BattleRegisterSlugListNodePresenter::OfferFor(BattleRegisterTypeEnum slot)
{
    Watch(this, [this, slot] {
        const auto present = UserBattleRacerModel::FindByBattleRacerType(slot);
        return present && present->UserRacerId() == _racer->Id();
    }).Subscribe(this, [this](bool isPresent) {
        Selected->SetActive(isPresent);
        ExecuteButton->Host()->SetActive(!isPresent);
    });
    Repeat(this, [this, slot] { return Register(slot); });
}

// One pass from tap to call. The question is built after the tap, so it names whoever holds the
// slot at that moment.
Routine BattleRegisterSlugListNodePresenter::Register(BattleRegisterTypeEnum slot) const
{
    co_await ExCustomTrigger::OnClick(ExecuteButton);
    const bool yes = co_await AskYesNoDialog(Question(_racer->Name(), slot));
    if (yes) co_await HttpClient::RegisterBattleUserRacerApi(_racer->Id(), static_cast<int>(slot));
}
