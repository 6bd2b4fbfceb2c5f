#include "breeding/FoalBirthPresenter.h"

#include "breeding/RarityMessage.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "engine/animation/Animator.h"
#include "framework/ExGameObject.h"
#include "framework/ExNumber.h"
#include "framework/Format.h"
#include "framework/GameConstants.h"
#include "home/SlugOver.h"
#include "home/WorldLevelManager.h"
#include "ui/Ask.h"

namespace {
const ComponentType<FoalBirthPresenter> kType;

// Until it has one of its own, it bears its mother's name and the year.
std::string GiveFirstName(const UserRacerPregnancyHistoryEntity& birth)
{
    const std::string name = Format("{0}の{1:00}", {birth.BroodmareName(), UserModel::Player()->InGameYear() + 1});
    UserRacerModel::Get()->UpdateAndSave(ValueMap{{"id", birth.FetusId()}, {"n", name}});
    return name;
}
}

void FoalBirthPresenter::OnStart()
{
    const auto birth = UserRacerPregnancyHistoryModel::Get()->FindById(ExNumber::ToInt(Host()->Name(), 0));
    const auto foal = UserRacerModel::Get()->FindById(birth->FetusId());
    ShowFoal(foal, GiveFirstName(*birth),
             {Format(GameConstants::String::Sire, {birth->SireName()}),
              Format(GameConstants::String::Broodmare, {birth->BroodmareName()}),
              Format(GameConstants::String::BroodmareSireName, {birth->BroodmareSireName()})});
    AskForName();
    UI_NameChangeCanvas->SetActive(false);
    if (const auto slug = ExGameObject::SafeFind("FoalSlug")) slug->Get<Animator>()->Play("birth");
    Start(Introduce(birth, foal));
}

Routine FoalBirthPresenter::Introduce(Row<UserRacerPregnancyHistoryEntity> birth, Row<UserRacerEntity> foal)
{
    const bool isDaughter = foal->SexType() == SexEnum::Female;
    co_await TellUntilOk(isDaughter ? "04110102" : "04110101", {birth->BroodmareName()});
    co_await TellUntilOk(RarityMessage(static_cast<RarityEnum>(foal->RarityId())));
    UI_NameChangeCanvas->SetActive(true);
    co_await Tell("04120101", {birth->BroodmareName()});
}

// To its brothers and sisters that are still to be born, and then to the farm, if that has room.
Routine FoalBirthPresenter::GoOn(Row<UserRacerEntity> foal) const
{
    const auto worlds = WorldLevelManager::Instance();
    if (UserRacerModel::Get()->ExsistFetus()) worlds->ExecuteLoadBirthWorld();
    else if (SlugOver::Count().foals > 0) BreedView::CreateFoalOverCapacity();
    else worlds->ExecuteLoadGarden(foal, true, true, true, false);
    co_return;
}
