/*
 * Introduces a newborn foal and hands over to NamingPresenter, which calls GoOn once the foal has
 * its name. The screen object is named after the id of the pregnancy record, from which OnStart
 * finds the foal. OnStart hides the naming canvas, and Introduce shows it again when the adviser's
 * first talk is over.
 */
#include "breeding/FoalBirthPresenter.h"

#include "breeding/RarityMessage.h"
#include "data/SlugOver.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "engine/animation/Animator.h"
#include "framework/ExGameObject.h"
#include "framework/ExNumber.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "ui/Ask.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<FoalBirthPresenter> kType;

// A foal is called after its mother and the year, until the player names it.
void GiveFirstName(const UserRacerPregnancyHistoryEntity& birth)
{
    // The year has at least two digits: in game year 4 the foal of Hana is called "Hanaの05".
    const std::string name = Format("{0}の{1:00}", {birth.BroodmareName(), UserModel::Player()->InGameYear() + 1});
    UserRacerModel::Get()->UpdateAndAdd(ValueMap{{"id", birth.FetusId()}, {"n", name}});
    UserRacerModel::Get()->TrySave();
}
}

void FoalBirthPresenter::OnStart()
{
    const auto birth = UserRacerPregnancyHistoryModel::Get()->FindById(ExNumber::ToInt(Host()->Name(), 0));
    const auto foal = UserRacerModel::Get()->FindById(birth->FetusId());
    GiveFirstName(*birth);
    ShowFoal(foal,
             {Format(GameConstants::String::Sire, {birth->SireName()}),
              Format(GameConstants::String::Broodmare, {birth->BroodmareName()}),
              Format(GameConstants::String::BroodmareSireName, {birth->BroodmareSireName()})});
    // Fills the input field with a random name, not the first name given above, so the player can
    // submit at once.
    ProposeName();
    UI_NameChangeCanvas->SetActive(false);
    // The birth animation is skipped if the scene has no such slug.
    if (const auto slug = ExGameObject::SafeFind("FoalSlug")) slug->Get<Animator>()->Play("birth");
    Start(Introduce(birth, foal));
}

Routine FoalBirthPresenter::Introduce(Row<UserRacerPregnancyHistoryEntity> birth, Row<UserRacerEntity> foal)
{
    const bool isDaughter = foal->SexType() == SexEnum::Female;
    // Started without waiting, so that the message about the foal's rarity can be added while this
    // one is still open. Waiting here first would add it too late.
    const auto told = Start(TellUntilOk(isDaughter ? "04110102" : "04110101", {birth->BroodmareName()}));
    CommentaryManager::Instance()->AddMessage({RarityMessage(static_cast<RarityEnum>(foal->RarityId()))});
    co_await told;
    UI_NameChangeCanvas->SetActive(true);
    co_await Tell("04120101", {birth->BroodmareName()});
}

// On to the next foal that is still to be born. After the last one to the farm, if that has room.
void FoalBirthPresenter::GoOn(const Row<UserRacerEntity>& foal) const
{
    const auto worlds = WorldLevelManager::Instance();
    // The order matters: foals still to be born come first, even if the farm is already too full.
    // Room is checked only after the last birth.
    if (UserRacerModel::Get()->ExsistFetus()) worlds->ExecuteLoadBirthWorld();
    else if (SlugOver::Count().foals > 0) BreedView::CreateFoalOverCapacity();
    else worlds->ExecuteLoadGarden(foal);
}
