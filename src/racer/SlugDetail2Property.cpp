/*
 * Fills the part of a slug's panel with hometown, skills and pedigree button, and for the player's
 * own slugs also parents and crowns. Each Initialize takes one kind of row, puts the skills into
 * numbered places through InitializeSkill, and ends by starting the button's routine. That routine
 * belongs to the panel, not to the property.
 */
#include "racer/SlugDetail2Property.h"

#include "data/UserBattleRacerModel.h"
#include "data/UserRacerAwakeningSkillModel.h"
#include "data/UserRacerEntity.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "racer/Labels.h"
#include "store/master/MasterBaseRacerEntity.h"
#include "store/master/MasterHometownModel.h"
#include "store/master/MasterRacerSkillEntity.h"
#include "ui/CommonView.h"

namespace {
// One round waits for a click, then for the answer of the server, and opens the pedigree only if
// the request succeeded. Repeat then starts the next round, so a failed request can be tried again
// with another click.
Routine OnClickPedigreeButton(Handle<Button> button, int id, DataModelEnum dataModel, RaceRacerTypeEnum raceRacerType,
                              int header)
{
    co_await ExCustomTrigger::OnClick(button);
    if (co_await HttpClient::PedigreeApi(id, dataModel)) CommonView::CreatePedigree(header, raceRacerType);
}

std::string NameOfHometown(const AnySlug& racer)
{
    const auto hometown = racer.MasterHometown();
    return hometown ? hometown->Name() : "";
}

void Show(const Handle<Image>& image, bool isShown)
{
    if (image) image->Host()->SetActive(isShown);
}
}

void SlugDetail6Property::StartPedigreeButton(Handle<Object> panel, int id, DataModelEnum dataModel,
                                              RaceRacerTypeEnum raceRacerType, int header)
{
    // Copied to a local, so that the lambda captures the button itself and not `this`.
    const Handle<Button> button = PedigreeButton;
    if (button) Repeat(&*panel, [=] { return OnClickPedigreeButton(button, id, dataModel, raceRacerType, header); });
}

void SlugDetail6Property::Initialize(const Row<UserRacerEntity>& userRacer, Handle<Object> parentGameObject)
{
    SetText(HometownValue, NameOfHometown(*userRacer));
    // Counts each skill, even one that InitializeSkill passes over, whose place then stays as it
    // was.
    int number = 0;
    for (const auto& skill : UserRacerSkillModel::Get()->FindAllSkillByUserRacerId(userRacer->Id()))
        InitializeSkill(skill->MasterRacerSkill(), ++number);
    StartPedigreeButton(parentGameObject, userRacer->Id(), DataModelEnum::USER, RaceRacerTypeEnum::PLAYER, userRacer->Id());
}

void SlugDetail6Property::Initialize(const Row<MasterBaseRacerEntity>& masterRacer, Handle<Object> parentGameObject)
{
    SetText(HometownValue, NameOfHometown(*masterRacer));
    InitializeSkill(masterRacer->MasterRacerSkill1(), 1);
    InitializeSkill(masterRacer->MasterRacerSkill2(), 2);
    InitializeSkill(masterRacer->MasterRacerSkill3(), 3);
    StartPedigreeButton(parentGameObject, masterRacer->Id(), DataModelEnum::MASTER, RaceRacerTypeEnum::MASTER,
                        masterRacer->Id());
}

void SlugDetail6Property::Initialize(const Row<UserBattleRacerEntity>& userBattleRacer, Handle<Object> parentGameObject)
{
    // The pedigree is requested by the id of the slug itself, but the panel looks it up by the id
    // of the battle row. Hometown and skills are left as they are.
    StartPedigreeButton(parentGameObject, userBattleRacer->UserRacerId(), DataModelEnum::USER, RaceRacerTypeEnum::BATTLE,
                        userBattleRacer->Id());
}

void SlugDetail6Property::InitializeSkill(const Row<MasterRacerSkillEntity>& masterSkill, int number)
{
    // The places are children of Skills named "1", "2" and so on. Without a master row with a
    // positive id, or without a place of that number, nothing changes.
    const auto place = Skills && masterSkill && masterSkill->Id() > 0 ? Skills->Find(std::to_string(number)) : nullptr;
    if (!place) return;
    // The first skill shown takes away the sign for having none.
    if (NoSkill) NoSkill->SetActive(false);
    place->SetActive(true);
    place->Find("Value")->Get<Text>()->text = masterSkill->Name();
}

// Replaces the base's method for this kind of row without calling it, so hometown and button are
// set up here again.
void SlugDetail2Property::Initialize(const Row<UserRacerEntity>& userRacer, Handle<Object> parentGameObject)
{
    SetText(HometownValue, userRacer->HomeTownToString());
    SetText(SireNameValue, userRacer->SireNameText());
    SetText(BroodmareNameValue, userRacer->BroodmareNameText());
    Show(TripleCrownImage, userRacer->IsSankan());
    Show(SextupleCrownImage, userRacer->IsRokkan());
    Show(HallOfFameCrownImage, userRacer->IsDendo());
    Show(RentalImage, userRacer->RacerClassType() == RacerClassEnum::RENTAL_SIRE);
    // Skills must be active before this call, or its places aren't filled.
    if (Skills && Skills->IsActive()) ShowSkills(userRacer->Id());
    StartPedigreeButton(parentGameObject, userRacer->Id(), DataModelEnum::USER, RaceRacerTypeEnum::PLAYER, userRacer->Id());
}

// Skills that have not awakened leave their places empty. One that awakens in the current race stays a surprise.
void SlugDetail2Property::ShowSkills(int userRacerId)
{
    auto skills = UserRacerSkillModel::Get()->FindAllSkillByUserRacerId(userRacerId);
    for (const auto& awakening : UserRacerAwakeningSkillModel::Get()->FindAllSkillByUserRacerId(userRacerId)) {
        // The two lists hold different rows, so they are matched by the id of the skill.
        const auto isSame = [&](const auto& skill) { return skill->racerSkillId() == awakening->racerSkillId(); };
        const auto known = std::ranges::find_if(skills, isSame);
        // Taken out before the places are counted, so no gap gives it away. With three activated
        // skills of which the second is just awakening, the third moves up to place 2.
        if (known != skills.end() && (*known)->activated()) std::erase_if(skills, isSame);
    }
    int number = 0;
    for (const auto& skill : skills) {
        // Counts before the check, which is what leaves a gap for a skill that isn't activated.
        ++number;
        if (skill->activated()) InitializeSkill(skill->MasterRacerSkill(), number);
    }
}
