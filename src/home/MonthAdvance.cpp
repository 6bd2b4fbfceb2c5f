/*
 * Ends the month. Run goes through checks that can stop the attempt with a question or another
 * screen before the server is asked to advance. The report and the notices about retirement come
 * after that request, because they are about the month that has just begun. A stopped attempt
 * keeps no place: the next one starts at the first check again.
 */
#include "home/MonthAdvance.h"

#include "data/GameRaceCardModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/device/Reports.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "store/master/MasterAdustEventsModel.h"
#include "ui/ActionChecker.h"
#include "ui/Ask.h"
#include "ui/CommentaryManager.h"
#include "ui/DrevaltValidation.h"
#include "ways/ShopView.h"
#include "ways/WorldLevelManager.h"

namespace {
constexpr int kFirstMonth = 0, kLastMonth = 11;
constexpr int kCohortOfYears = 5;

const char* ContractWarning(const UserEntity& owner)
{
    // Warns when exactly one month is left: 1 and 1 give the joint message, 1 and 3 that of the
    // farm, 3 and 1 that of the stable, 2 and 3 an empty string.
    const bool isFarmEnding = owner.GrasslandMonthsLeft() == 1, isStableEnding = owner.StableMonthsLeft() == 1;
    if (isFarmEnding && isStableEnding) return "10060109";
    return isFarmEnding ? "10060101" : isStableEnding ? "10060102" : "";
}

bool IsFarmEmpty()
{
    const auto slugs = UserRacerModel::Get();
    return slugs->FindAllRacer().empty() && slugs->FindAllFoal().empty() && slugs->FindAllBroodMare().empty();
}

// If both contracts have run out, this renews that of the farm. The next try to end the month asks for the other.
void RenewContract()
{
    if (UserModel::Player()->GrasslandMonthsLeft() <= 0) ShopView::CreateUpdateGrasslandContract();
    else ShopView::CreateUpdateStableContract();
}

// Explains how to get a slug again, until the player says no. After that the month may end without a slug.
Routine ExplainNoSlug()
{
    const auto advisor = CommentaryManager::Instance();
    bool isAsked = true;
    while (isAsked) {
        advisor->ShowWindow(CommentaryWindowTypeEnum::YesNoButton, "01120101");
        advisor->AddMessage({"01120102", "01120103", "01120104"});
        // FirstOf gives the index of the event that came first. Yes is 0, so only yes repeats the
        // explanation.
        isAsked = co_await FirstOf({advisor->OnClickYesEvent().AsUnit(), advisor->OnClickNoEvent().AsUnit()}) == 0;
        advisor->ShowWindow(false);
    }
    co_await Tell("01120105");
    // Lets the next attempt pass the check for an empty farm in Run, which clears the mark once a
    // month has ended.
    GlobalValue::_isDisplayNoSlugMessage = true;
}

Routine TellWhoMustRetireThisYear()
{
    const int month = UserModel::Player()->InGameMonth();
    // Only the first and the last month of a year bring notices, with a different text for each.
    // The player confirms them racer by racer.
    if (month != kFirstMonth && month != kLastMonth) co_return;
    for (const auto& racer : UserRacerModel::Get()->FindThisYearForceRetireRacerList())
        co_await TellUntilOk(month == kFirstMonth ? "04010102" : "04010104", {racer->Name()});
}

void ReportTime()
{
    OfferWall::Get().SetCohort(kCohortOfYears, UserModel::GetCohortValueYear());
    const auto event = MasterAdustEventsModel::Get()->FindByRelation(
        AdustEventsRelationEnum::GameTime, std::to_string(UserModel::Player()->ElapsedGameTime()));
    if (event) Attribution::Get().Report(event->Token());
}
}

Routine MonthAdvance::Run(Handle<Component> screen)
{
    if (!DrevaltValidation::EnoughActivePoint(GameConstants::Value::ApNextMonth)) co_return;
    GameRaceCardModel::Get()->DeleteAll();

    if (!DrevaltValidation::FacilitiesContract()) co_return RenewContract();
    if (UserRacerModel::Get()->IsBirthDue())
        co_return WorldLevelManager::Instance()->ExecuteLoadBirthWorld();  // foals are born before the month ends
    if (IsFarmEmpty() && !GlobalValue::_isDisplayNoSlugMessage) {
        // Runs on the screen by itself, so this attempt ends at once instead of waiting for the
        // explanation.
        screen->Start(ExplainNoSlug());
        co_return;
    }

    // Remembered before the month changes, since the answer is needed again after the request and
    // may be different by then.
    const bool canBreed = ActionChecker::CanPregnancy();
    if (const std::string warning = ContractWarning(*UserModel::Player()); !warning.empty()) co_await TellUntilOk(warning);
    if (ActionChecker::CanStable() && !co_await AskYesNo("01060104")) co_return;
    if (canBreed && !co_await AskYesNo("01040103")) co_return;

    const auto retired = co_await HttpClient::AdvanceMonthApi();
    // No value means that the request did not succeed. An empty list is a success in which nobody
    // retired.
    if (!retired) co_return;
    ReportTime();
    GlobalValue::_isDisplayNoSlugMessage = false;
    co_await TellWhoMustRetireThisYear();
    if (!canBreed) {
        ActionChecker::UpdateCanActionFlag();
        if (!retired->empty()) WorldLevelManager::ExecuteLoadRetireWorldReturnToGarden();
    }
    co_await Seconds(1);  // meanwhile the button ignores taps: a double click would end two months
}
