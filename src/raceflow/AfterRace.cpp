/*
 * Leads the player from the result screen to the next world, as a chain of routines that wait for
 * clicks, messages and requests. OnClickNextButton sets the order: result text, congratulation,
 * awakening skills, request for a review, and at last ProceedRoutine, which picks the world. A
 * battle jumps straight to that last part, and the tutorial leaves before the skills. The state of
 * the game and the player's racer decide the branches.
 */
#include "data/UserBattleModel.h"
#include "data/UserModel.h"
#include "data/UserRacerAwakeningSkillModel.h"
#include "data/UserRacerEntity.h"
#include "engine/device/Device.h"
#include "engine/device/Reports.h"
#include "framework/AppDefine.h"
#include "framework/AudioManager2.h"
#include "framework/ExGameObject.h"
#include "framework/Privacy.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "raceflow/AwakeningSkills.h"
#include "raceflow/RaceResultPresenter.h"
#include "raceflow/RaceResultUtils.h"
#include "racer/GameRacerView.h"
#include "store/master/MasterRaceCardEntity.h"
#include "ui/Ask.h"
#include "ui/BackKey.h"
#include "ui/CommentaryManager.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"
#include "ui/OpenPage.h"
#include "ways/TutorialLevelManager.h"
#include "ways/WorldLevelManager.h"

// From the result of a race to the next world.
namespace {
constexpr const char *kClassUp = "03130102", *kTripleCrown = "03130103", *kHallOfFame = "03130104";

// The farmer's messages about a victory. A new class is news in the first years only.
std::vector<std::string> NewsOf(const UserRacerEntity& racer, RaceGradeEnum grade)
{
    constexpr int kYearsOfClassUp = 5;
    const bool isClassUp = racer.ClassId() != racer.PreviousClassId();
    // A new class hides all other news of this race. From the sixth year on it is passed over, and
    // the G1 checks below get their turn.
    if (isClassUp && UserModel::Player()->InGameYear() <= kYearsOfClassUp) return {kClassUp};
    std::vector<std::string> news;
    if (grade != RaceGradeEnum::G1) return news;
    // Both can apply, so the list holds two entries at most; Congratulate relies on that.
    if (RaceResultUtils::IsTripleCrown()) news.push_back(kTripleCrown);
    if (RaceResultUtils::IsDendo()) news.push_back(kHallOfFame);
    return news;
}

Routine PlayFanfare()
{
    co_await Seconds(0.3);
    AudioManager2::Instance()->PlaySE("se_29");
}
}

Routine RaceResultPresenter::OnClickNextButton()
{
    co_await ExCustomTrigger::OnClick(NextButton);
    if (UserBattleModel::FindHeld()) co_return co_await ProceedRoutine();  // a battle changes nothing on the farm
    co_await TellInDialog(_player->ResultText(_raceCard->GetPrizeMoneyText(_player->RealOrder())));
    if (_player->Order() == 1) co_await Congratulate();

    if (UserModel::Player()->GameStateType() == GameStateEnum::TUTORIAL_PHASE5) {
        TutorialLevelManager::Instance()->ExecuteLoadTrainingWorld();
        co_return WorldLevelManager::PlayCampMusic();
    }
    if (!UserRacerAwakeningSkillModel::Get()->FindAllSkillByUserRacerId(_player->RacerId()).empty()) {
        // Hidden while the skills are shown. OnClickNextButtonAgain has to bring it back if a
        // request fails later.
        NextButton->Host()->SetActive(false);
        co_await AwakeningSkillRoutine(_player->RacerId());
    }
    co_await RequestReviewRoutine();
    co_await ProceedRoutine();
}

Routine RaceResultPresenter::Congratulate()
{
    const auto racer = _player->UserRacer();
    const auto news = NewsOf(*racer, _raceCard->RaceGradeType());
    if (news.empty()) co_return;

    // Started without waiting, so that the second message and the effect can join while the first
    // message is open. Awaiting it here would hold the effect back until the player has pressed
    // OK.
    const Running telling = Start(TellUntilOk(news[0], {racer->Name()}));
    if (news.size() > 1) CommentaryManager::Instance()->AddMessage({news[1]});
    // Compares the text of the message id. NewsOf returns a new class only as the single entry, so
    // looking at the first is enough.
    const Handle<Object> effect = news[0] == kClassUp ? CelebrateClassUp(racer) : nullptr;
    co_await telling;
    ExGameObject::SafeDestroy(effect);
}

Handle<Object> RaceResultPresenter::CelebrateClassUp(const Row<UserRacerEntity>& racer)
{
    CommentaryManager::Instance()->SetWindowType(CommentaryWindowTypeEnum::OkButtonWithoutSemitransPanel);
    const auto effect = RaceView::CreateClassUpAnimation();
    GameRacerView::InitializeSlugAppearance(effect, racer);
    GameRacerView::LetSlugBeam(effect);
    // Runs on its own, so the effect is returned without waiting for the sound's delay of 0.3 s.
    Start(PlayFanfare());
    return effect;
}

// Asks for a review once only: after the farm's very first G1 victory.
Routine RaceResultPresenter::RequestReviewRoutine()
{
    const auto wins = RaceResultUtils::G1Wins();
    if (wins.empty()) co_return;
    // Reported after each race once there is a G1 win, whether or not the question below is asked.
    if (!Privacy::IsOptOut()) OfferWall::Get().SetUserLevel(static_cast<int>(wins.size()));
    // The count alone would not do: it stays at 1 until the second win. A G2 race, or third place
    // in a G1, after that first win must not ask again, hence the tests of this race's grade and
    // place.
    const bool isFirst = wins.size() == 1 && _raceCard->RaceGradeType() == RaceGradeEnum::G1 && _player->RealOrder() == 1;
    if (!isFirst || !Device::Get().HasStore()) co_return;

    RequestReviewGameObject->SetActive(true);
    CommentaryManager::Instance()->ShowWindow(CommentaryWindowTypeEnum::WindowOnlyWithoutSemitransPanel, "10500101");
    // The back key must not answer while input is locked or a system window is open.
    const auto mayGoBack = [] {
        return LevelManager2::Instance()->IsEnableEventSystem() && !GlobalValue::_isSystemWindowShown;
    };
    const auto back = OnBackKey(RequestReviewNoButton->Host(), mayGoBack);
    // The answer is the position in this list: 0 is yes, 1 is no and 2 the back key, so the last
    // two both just close the window.
    const int answer = co_await FirstOf({ExCustomTrigger::OnClick(RequestReviewYesButton).AsUnit(),
                                         ExCustomTrigger::OnClick(RequestReviewNoButton).AsUnit(), back});
    if (answer == 0) OpenPage(AppDefine::STORE_LINK());
    RequestReviewGameObject->SetActive(false);
}

// If a request fails, the player has been told why. The next button then tries again.
Routine RaceResultPresenter::ProceedRoutine()
{
    const auto worlds = WorldLevelManager::Instance();
    const GameStateEnum state = UserModel::Player()->GameStateType();
    if (state == GameStateEnum::ENDING) co_return worlds->ExecuteLoadEndingWorld();
    // A failed request waits for the button and is sent again from here, so the result text and
    // the congratulation are not repeated.
    if (state == GameStateEnum::RACE_RESULT)
        while (!co_await HttpClient::UpdateGameStateHomeApi()) co_await OnClickNextButtonAgain();

    const auto racer = _player->UserRacer();
    // The racer can be missing, and then this branch is skipped. At 99 it still goes on to
    // training, at 100 it does not.
    if (racer && racer->Exhaustion() >= 100) {
        GlobalValue::selectedRacerId = racer->Id();
        co_return worlds->ExecuteLoadExhaustion(racer);
    }
    // The day is checked before each attempt, and without a change no request is sent. This
    // follows the exhaustion branch, which therefore leaves without fetching the daily info.
    while (DrevaltValidation::IsChangedDayForDailyTime() && !co_await HttpClient::GetDailyInfoApi())
        co_await OnClickNextButtonAgain();
    worlds->ExecuteLoadTraining(racer);
    WorldLevelManager::PlayCampMusic();
}

Routine RaceResultPresenter::OnClickNextButtonAgain()
{
    NextButton->Host()->SetActive(true);
    co_await ExCustomTrigger::OnClick(NextButton);
}
