/*
 * Shows the currently chosen jockey and, on a click of the go button, asks for a yes, enters the
 * race and leads on to the race card. The choice is shared through GameDataManager's
 * _selectJockey: it starts as the first of the top-ride list, and a watch redraws the node when
 * its id changes. The click routine is repeated, so an early return simply goes back to waiting
 * for a click. Asking, entering and showing the card are virtual, so a derived presenter can
 * replace those steps and keep the rest of the sequence.
 */
#include "raceflow/JockeySelectPresenter.h"

#include <algorithm>

#include "data/GameUserAchievementModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "framework/AudioManager2.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "store/master/MasterItemEntity.h"
#include "store/master/MasterJockeyModel.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<JockeySelectPresenter> kType;

// The trainer's messages. Two star jockeys have their own.
struct Words { const char *question, *thanks; };
Words WordsFor(int jockeyId)
{
    switch (jockeyId) {
    case 44: return {"03050103", "03050104"};
    case 45: return {"03050105", "03050106"};
    default: return {"03050101", "03050102"};
    }
}

// Runs once the race has been entered. Ids above 43 are left out of the test for having used every
// jockey.
void CheckAchievement(int hiredJockeyId)
{
    constexpr int kLastOrdinary = 43, kNovice = 1, kManyRides = 1000;
    // Adds one for the jockey just hired, on top of the stored records. With 999 records for
    // jockey 1, hiring him again gives 1000 and reaches the limit below.
    const auto ridesOf = [=](int jockeyId) {
        const auto records = UserRaceRecordModel::Get()->FindAllByJockeyId(jockeyId);
        return std::ssize(records) + (jockeyId == hiredJockeyId ? 1 : 0);
    };
    const bool haveAllRidden = std::ranges::all_of(MasterJockeyModel::Get()->FindAll(), [&](const auto& jockey) {
        return jockey->Id() > kLastOrdinary || ridesOf(jockey->Id()) > 0;
    });
    const auto achievements = GameUserAchievementModel::Get();
    if (haveAllRidden) achievements->ClearAchievement(AchievementEnum::RequestAllJockeyRide);
    if (hiredJockeyId == kNovice && ridesOf(kNovice) >= kManyRides)
        achievements->ClearAchievement(AchievementEnum::WinRaceByNoviceThousandTimes);
}
}

void JockeySelectPresenter::OnStart()
{
    RaceJockeySelect->SetName(std::to_string(GlobalValue::selectedRacerId));
    const int favourite = UserRaceRecordModel::Get()->FindTopRideJockeyIDList().front().jockeyId;
    GameDataManager::Instance()->_selectJockey = MasterJockeyModel::Get()->FindById(favourite);
    // The watched function dereferences _selectJockey, so the line above must have set it first.
    Watch(this, [] { return GameDataManager::Instance()->_selectJockey->Id(); }).Subscribe(this, [this](int jockeyId) {
        RaceJockeyListNode->Show(MasterJockeyModel::Get()->FindById(jockeyId));
    });
    ExCustomTrigger::OnClick(ChangeJockeyButton).Subscribe(this, [] { RaceView::CreateRaceJockeyChangeUI(); });
    Repeat(this, [this] { return OnClickExecuteGoJockeyButton(); });
}

void JockeySelectPresenter::ShowButtons(bool isShown) const
{
    ExecuteGoJockeyButton->Host()->SetActive(isShown);
    ChangeJockeyButton->Host()->SetActive(isShown);
}

RoutineOf<bool> JockeySelectPresenter::Ask(std::string messageId, std::string jockey) const
{
    return AskYesNo(messageId, {jockey});
}

Stream<Unit> JockeySelectPresenter::EnterRace() const { return HttpClient::HoldRaceApi().AsUnit(); }

void JockeySelectPresenter::ShowRaceCard() const
{
    WorldLevelManager::Instance()->ExecuteLoadRaceCard(RaceView::CreateRaceCardUI);
}

// If a check or the server refuses, the player has already been told why.
Routine JockeySelectPresenter::OnClickExecuteGoJockeyButton() const
{
    co_await ExCustomTrigger::OnClick(ExecuteGoJockeyButton);
    const auto jockey = MasterJockeyModel::Get()->FindSelectedRaceJockey();
    if (!jockey || !DrevaltValidation::EnoughItemOrCost(jockey->GetMasterItemEntity()->Id())) co_return;

    // Hidden before the question, so that neither button can be pressed while the answer or the
    // server is awaited. They come back only if the race was not entered; after a success they
    // stay hidden while the card loads.
    ShowButtons(false);
    const auto [question, thanks] = WordsFor(jockey->Id());
    const bool yes = co_await Ask(question, jockey->Name());
    // The && stops at a no, so the server is asked only after a yes.
    if (yes && co_await EnterRace()) {
        co_await CelebrateHire(jockey, thanks);
        co_return ShowRaceCard();
    }
    ShowButtons(true);
}

Routine JockeySelectPresenter::CelebrateHire(Row<MasterJockeyEntity> jockey, std::string thanks) const
{
    CheckAchievement(jockey->Id());
    if (!jockey->GetMasterItemEntity()->IsCostTypeFree()) {
        UserVirtualCurrencyModel::Player()->IsPlaySE = false;  // the sound is played here, whatever the currency
        AudioManager2::Instance()->PlaySE("se_41");
    }
    // The race is already entered here, so the way back is closed before the stamp and the thanks
    // are shown.
    BackButton->Host()->SetActive(false);
    co_await Seconds(0.8);
    co_await RaceJockeyListNode->StampAnimationRoutine();
    co_await TellUntilOk(thanks, {jockey->Name()});
}
