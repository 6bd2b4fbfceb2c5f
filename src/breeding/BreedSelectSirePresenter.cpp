/*
 * Runs the screen on which a father is chosen for the broodmare in GlobalValue::selectedRacerId.
 * OnStart fills the grid of sires and waits for the farm's button. It then either has the adviser
 * speak or, if no sire can mate, offers the lottery.
 */
#include "breeding/BreedSelectSirePresenter.h"

#include <algorithm>

#include "breeding/GoToLottery.h"
#include "data/GameRacerPedigreeModel.h"
#include "framework/ExNumber.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "ui/Ask.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<BreedSelectSirePresenter> kType;

// One sire with a seed left is enough. Without sires the answer is false.
bool CanAnySireMate()
{
    const auto sires = UserRacerModel::Get()->FindAllSire();
    return std::ranges::any_of(sires, [](const auto& sire) { return sire->SeedCount() > 0; });
}
}

void BreedSelectSirePresenter::OnStart()
{
    // The id travels as the object's name, as BroodmareDetailPresenter also reads it.
    UserBroodmareInfo2->SetName(std::to_string(GlobalValue::selectedRacerId));
    SireGrid->Initialize(Use());
    Repeat(this, [this] { return Recommend(); });
    InitializeCommentary();
}

void BreedSelectSirePresenter::InitializeCommentary()
{
    const bool canMate = CanAnySireMate();
    FarmRecommendButtonBlock->SetActive(!canMate);
    if (canMate) Start(Tell("04010101"));
    else Repeat(this, [this] { return NotValidSire(); });
}

Routine BreedSelectSirePresenter::NotValidSire() const
{
    const bool yes = co_await AskYesNo("04010103");
    if (yes) co_await GoToLottery();
    else LevelManager2::Instance()->ClearLastStackObject(1);
}

Routine BreedSelectSirePresenter::Recommend() const
{
    co_await ExCustomTrigger::OnClick(FarmRecommendButton);
    const auto advice = co_await HttpClient::RecommendSireApi(GlobalValue::selectedRacerId);
    // Without an answer there is nothing to confirm, and the screen stays as it is.
    if (!advice) co_return;
    GameRacerPedigreeModel::Get()->UpdateAndAdd((*advice)["il"]);
    // An id that is no number becomes 0. If no sire has the id, no confirmation opens.
    const auto sire = UserRacerModel::Get()->FindById(ExNumber::ToInt(advice->NeedText("id"), 0));
    if (sire) BreedView::CreateBreedConfirm(advice->NeedText("bs"), sire->Name(), sire->Id());
}
