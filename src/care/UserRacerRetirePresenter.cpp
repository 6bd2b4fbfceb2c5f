/*
 * Leads one racer from the retire button through a chain of questions: it becomes a parent, or is
 * sold if it is female and released if not. The steps are routines that wait for each other and
 * return early when the player declines or a request fails, after which the button waits for the
 * next click. They share the racer in selectUserRacer, which OnStart finds once by the number in
 * the host's name. To make a parent or release a racer, the server must agree before anything
 * changes on the screen.
 */
#include "care/UserRacerRetirePresenter.h"

#include <algorithm>

#include "care/SellSlug.h"
#include "data/SlugOver.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "framework/ExNumber.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "racer/GameRacerView.h"
#include "racer/WorldCamera.h"
#include "ui/Ask.h"
#include "ui/CommentaryManager.h"
#include "ui/DrevaltValidation.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ways/ShopView.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<UserRacerRetirePresenter> kType;
// Two above the fade plane, so that the message can be read while the screen is dark.
constexpr int kBeforeTheCurtain = static_cast<int>(SortingOrderEnum::FadePlane) + 2;

// Closes the racer's details if they were opened in the camp. Over the list of slugs that must leave, they stay open.
void RentLargerFarm()
{
    if (WorldCamera::IsZoomedIn()) {
        WorldCamera::Find()->ZoomOut();
        LevelManager2::Instance()->ClearStackRootObject();
    }
    ShopView::CreateExtendGrassland();
}

bool HasWonG1(int racerId)
{
    // The records are chosen by grade alone, so the racer must be matched here. One win is enough,
    // and no records give false.
    return std::ranges::any_of(UserRaceRecordModel::Get()->FindAllByRaceGradeType(RaceGradeEnum::G1),
                               [=](const auto& race) { return race->userRacerId() == racerId && race->IsWin(); });
}
}

void UserRacerRetirePresenter::OnStart()
{
    selectUserRacer = UserRacerModel::Get()->FindById(ExNumber::ToInt(Host()->Name(), 0));
    // Without a racer the button gets no handler, so the routines below can use selectUserRacer
    // without a check.
    if (selectUserRacer) Repeat(this, [this] { return OnClickRetireButton(); });
}

Routine UserRacerRetirePresenter::OnClickRetireButton()
{
    co_await ExCustomTrigger::OnClick(RetireButton);
    const bool isYoung = selectUserRacer->IsBeforePeakGrowthSpeed();
    if (!co_await AskYesNo(isYoung ? "01110102" : "01110101", {selectUserRacer->Name()})) co_return;

    if (IsFemale() && SlugOver::Count().broodmares >= 0) {
        const bool wantsLargerFarm = co_await AskYesNo("01110111");
        if (wantsLargerFarm) RentLargerFarm();
        else co_await ConfirmSellFemale();
        // The round ends here on either answer. After a visit to the shop the player has to click
        // the retire button again.
        co_return;
    }
    GlobalValue::selectedRacerId = selectUserRacer->Id();  // the messages are about this slug
    const auto month = static_cast<MonthEnum>(UserModel::Player()->InGameMonth());
    co_await ConfirmRetire(UserRacerModel::Get()->FindRetireMessageByUserRacer(HasWonG1(selectUserRacer->Id()), month));
}

Routine UserRacerRetirePresenter::ConfirmRetire(RetireMessageId message)
{
    const bool becomesParent = co_await AskYesNo(message.confirm, {message.name, message.name});
    // A no does not keep the racer yet: it leads on to the sale of a female or to the question
    // about release.
    if (!becomesParent) co_return co_await (IsFemale() ? ConfirmSellFemale() : ConfirmRelease(message));
    // The money is checked before the request, and only for messages that ask for gold.
    if (message.isNeedGold && !DrevaltValidation::EnoughMoney(GameConstants::Value::PriceToSire)) co_return;
    co_await ConvertRacerToParent(message);
}

// Shown while the screen is dark. Then the camp is loaded again, without the racer.
Routine UserRacerRetirePresenter::ConvertRacerToParent(RetireMessageId message)
{
    const int id = selectUserRacer->Id();
    const auto change = co_await (IsFemale() ? HttpClient::BroodmareRacerToParentApi(id)
                                             : HttpClient::SireRacerToParentApi(id, true));
    // Nothing has been darkened or shown so far, so a failure needs no tidying up.
    if (!change) co_return;

    co_await FadeManager::Instance()->ExecuteFadeOut();
    // The message waits for an OK button, so input has to work although the screen is dark.
    LevelManager2::SetActiveEventSystem(true);
    const auto effect = CommonView::Instantiate("Prefabs/Effects/Canvas - NewParentEffect");
    GameRacerView::InitializeSlugAppearance(effect, selectUserRacer);
    GameRacerView::LetSlugBeam(effect);
    // Started without waiting, so that the sorting order can be raised while the message is open.
    // Waiting here first would leave it behind the curtain, where the player could not see what to
    // confirm.
    const auto told = Start(
        TellUntilOk(message.yes, {message.name}, CommentaryWindowTypeEnum::OkButtonWithoutSemitransPanel));
    CommentaryManager::Instance()->SetSortingOrder(kBeforeTheCurtain);
    co_await told;
    // The effect was created in this routine and has to be removed by it, once the player has
    // confirmed.
    effect->Destroy();
    WorldLevelManager::Instance()->ExecuteLoadTraining(nullptr, static_cast<bool>(SlugOver::Count()));
}

Routine UserRacerRetirePresenter::ConfirmSellFemale()
{
    if (co_await SellSlug(selectUserRacer)) WorldLevelManager::ExecuteLoadSellingWorldReturnToTraining();
}

Routine UserRacerRetirePresenter::ConfirmRelease(RetireMessageId message)
{
    if (!co_await AskYesNo(message.no, {message.name})) co_return;
    if (!co_await HttpClient::RetireApi(selectUserRacer->Id())) co_return;
    // Replaces the whole list, and must be set before the world that follows is loaded.
    GlobalValue::_retireUserRacerList = {selectUserRacer};
    WorldLevelManager::ExecuteLoadRetireWorldReturnToTraining();
}
