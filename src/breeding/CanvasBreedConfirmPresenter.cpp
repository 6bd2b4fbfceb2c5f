/*
 * Takes a chosen pair from the adviser's verdict to the mating. OnStart reads the verdict and the
 * sire from the screen's name, then waits for the two buttons. The button to breed leads through
 * the checks of energy and age to Mate, which settles the drug, has Breed ask and call the server,
 * and plays the animation only after a success. UserSire and UserBroodmare are set once in OnStart
 * and used by all later steps.
 */
#include "breeding/CanvasBreedConfirmPresenter.h"

#include "breeding/MatingMusic.h"
#include "data/GameUserAchievementModel.h"
#include "data/UserRacerModel.h"
#include "engine/space/Camera.h"
#include "framework/ExNumber.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "racer/GameRacerView.h"
#include "racer/UserRacerGameObjectUtil.h"
#include "ui/ActionChecker.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"
#include "ways/EnergyRecoveryView.h"

using namespace GameConstants;

namespace {
const ComponentType<CanvasBreedConfirmPresenter> kType;

// Searches within the verdict, so longer codes that contain one of these two count as well.
bool KeepsApart(const std::string& verdict)
{
    return verdict.find("04020105") != verdict.npos || verdict.find("04020120") != verdict.npos;
}
}

// The screen's name ends with the adviser's message and the sire: "Canvas - BreedConfirm_040201012_57".
void CanvasBreedConfirmPresenter::OnStart()
{
    // In the example above, name becomes "040201012_57", verdict "040201012" and sireId 57.
    const std::string name = ExString::SubStringAfter(Host()->Name(), "_");
    const std::string verdict = ExString::SubstringBefore(name, "_");
    const int sireId = ExNumber::ToInt(ExString::SubStringAfterLast(name, "_"), 0);
    UserSire = UserRacerModel::Get()->FindById(sireId);
    UserBroodmare = UserRacerModel::Get()->FindSelectRacerById();

    ExecuteBreedButtonBlock->SetActive(KeepsApart(verdict));
    Repeat(this, [=, this] { return OnClickBreedPedigreeButton(sireId); });
    Repeat(this, [this] { return OnClickExecuteBreedButton(); });
    Start(Tell(verdict, {GlobalValue::_breedSlugName}));
}

Routine CanvasBreedConfirmPresenter::OnClickBreedPedigreeButton(int sireId) const
{
    co_await ExCustomTrigger::OnClick(BreedPedigreeButton);
    const auto plan = co_await HttpClient::PreBreedInfo(sireId, GlobalValue::selectedRacerId, 0);
    // The pedigree screen shows what the server sent last, so it opens only after an answer.
    if (plan) CommonView::CreatePedigree();
}

Routine CanvasBreedConfirmPresenter::OnClickExecuteBreedButton() const
{
    co_await ExCustomTrigger::OnClick(ExecuteBreedButton);
    // Either row can be null if the id was not found. The steps below use both without another
    // check.
    if (!UserSire || !UserBroodmare) co_return;
    // A sire without a seed cannot mate, so the player is offered energy for him before her age is
    // looked at.
    if (UserSire->SeedCount() < 1) co_return co_await OfferEnergy();
    if (DrevaltValidation::BreedableBroodmareAge(UserBroodmare->Age())) co_await Mate();
}

// If a check or the server refuses, the player has already been told why.
Routine CanvasBreedConfirmPresenter::Mate() const
{
    const std::string offer = DialogMessage::ConfirmUseDrug + StringUtil::Size(DialogMessage::AttentionUseDrug, 18);
    const bool wantsDrug = co_await AskYesNoDialog(offer, HorizontalAlign::Left);
    // While the shelf is open, its own back button takes over; this one would leave the whole
    // screen.
    BackButton->SetActive(!wantsDrug);
    Row<MasterItemEntity> drug;
    if (wantsDrug) drug = co_await SelectDrug->Choose();
    // A player who asked for a drug but took none does not reach Breed. With wantsDrug false, drug
    // is null and Breed runs without one.
    const bool hasMated = (drug || !wantsDrug) && co_await Breed(drug);
    // Both lines run on success and on refusal alike, so that after a refusal the screen can be
    // used again.
    SelectDrug->Host()->SetActive(false);
    BackButton->SetActive(true);
    // Item 0 stands for a mating without a drug.
    if (hasMated) co_await LoadBreedAnimationRoutine(drug ? drug->Id() : 0);
}

Routine CanvasBreedConfirmPresenter::OfferEnergy() const
{
    const bool yes = co_await AskYesNoDialog(DialogMessage::EnergyRecovery);
    // Comes before the answer is looked at, so this screen closes with a no as well.
    LevelManager2::Instance()->ClearLastStackObject(1);
    if (!yes) co_return;
    // The energy screens read the receiving sire from here, so it is set before they open.
    GlobalValue::_selectEnergyRecoveryBaseSireId = UserSire->Id();
    EnergyRecoveryView::CreateEnergySelectElementSire();
}

RoutineOf<bool> CanvasBreedConfirmPresenter::Breed(Row<MasterItemEntity> drug) const
{
    const bool yes = co_await AskYesNoDialog(
        Format("父: {0}\n母: {1}\nクスリ: {2}\n\nこれでよろしいですか？",
               {UserSire->Name(), UserBroodmare->Name(), drug ? drug->Name() : "使わない"}));
    if (!yes) co_return false;
    const auto mating = co_await HttpClient::BreedingApi(UserSire->Id(), UserBroodmare->Id(), drug ? drug->Id() : 0);
    if (!mating) co_return false;
    // Counts only once the server has accepted the mating, not when the drug is picked.
    if (drug) GameUserAchievementModel::Get()->ClearAchievement(AchievementEnum::UseDrug);
    co_return true;
}

// Plays the mating in front of the farm. The other slugs are hidden meanwhile.
Routine CanvasBreedConfirmPresenter::LoadBreedAnimationRoutine(int itemId) const
{
    LevelManager2::SetActiveHeaderUI(false);
    CommonView::CreateDummyUI();
    PlayMatingMusic();
    co_await Seconds(1);
    const auto camera = Camera::Main();
    // Hangs the pair on the camera; without a main camera it gets no parent.
    const auto pair = BreedView::GetBreedAnimationObject(itemId)->Clone(camera ? camera->Host() : nullptr);
    GameRacerView::InitializeSlugAppearance(pair->FindDescendant("Sire"), UserSire);
    GameRacerView::InitializeSlugAppearance(pair->FindDescendant("Broodmare"), UserBroodmare);

    co_await Seconds(1);
    // The list is kept, so that the same slugs that are hidden here are shown again below.
    const auto others = UserRacerGameObjectUtil::Get();
    for (const auto& slug : others) slug->SetActive(false);
    for (const char* lover : {"Sire", "Broodmare"}) GameRacerView::LetSlugBeam(pair->FindDescendant(lover));
    // Only a drug brings fumes, so the handle may be null and is tested before Destroy.
    const auto fumes = itemId == 0 ? nullptr : CommonView::Instantiate("Prefabs/UI/Canvas - Mating");
    co_await Seconds(3);
    pair->DestroyNow();
    if (fumes) fumes->Destroy();
    for (const auto& slug : others) slug->SetActive(true);
    LevelManager2::SetActiveHeaderUI(true);
    LevelManager2::Instance()->ClearLastStackObject(1);  // the empty screen of CreateDummyUI
    co_await TellUntilOk("04100101");
    BackToMainScene();
}

// Virtual, as is Mate, so that a derived screen can end elsewhere. Here the stacked screens are
// cleared before the footer and the root canvas come back.
void CanvasBreedConfirmPresenter::BackToMainScene() const
{
    ActionChecker::UpdateCanActionFlag();
    LevelManager2::Instance()->ClearStackRootObject();
    LevelManager2::SetActiveFooterUI(true);
    LevelManager2::Instance()->SetActiveRootObjectCanvas(true);
}
