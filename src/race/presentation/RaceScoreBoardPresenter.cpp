/*
 * Runs the scoreboard of the course. During the race ChangeRankingBoard flashes the numbers of the
 * front runners. ScoreBoardRoutine gives the picture to the board's own camera and runs ViewResult
 * beside its wait for a touch, so the player can leave before the result is confirmed. Both
 * displays write to NumberList.
 */
#include "race/presentation/RaceScoreBoardPresenter.h"

#include "data/RaceResultModel.h"
#include "data/UserHoldRaceModel.h"
#include "framework/AudioManager2.h"
#include "framework/state/GameDataManager.h"
#include "framework/touch/ExCustomTrigger.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/presentation/RaceStateProcessor.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "ui/FadeManager.h"

namespace {
const ComponentType<RaceScoreBoardPresenter> kType;

constexpr float kCloseFinish = 0.8f;  // metres
constexpr int kFlashCount = 2;
constexpr double kFirstSeconds = 2, kFlashOnSeconds = 2, kFlashOffSeconds = 1, kResultFlashSeconds = 1;

using Texts = std::vector<Handle<Text>>;

void Clear(const Texts& texts)
{
    for (const auto& text : texts) text->text.clear();
}
}

void RaceScoreBoardPresenter::OnStart()
{
    Clear(NumberList);
    Clear(MarginList);
    ConfirmObj->SetActive(false);
    const auto heldRace = UserHoldRaceModel::Get()->First();
    RaceName->text = heldRace->MasterRaceCard()->RacecoursePlaceEntity()->Name();
    Condition->text = ExRaceCourseConditionEnum::Name(heldRace->RaceCourseConditionType());
    Weather->text = ExRacecourseWeatherEnum::Name(heldRace->RaceCourseWeatherType());

    RaceStateProcessor::Reached(RaceStateEnum::Started).Subscribe(this, [this] { Start(ChangeRankingBoard()); });
    // ChangeRankingBoard tests for the goal once per round, so without this the old numbers could
    // stay for up to 2 s.
    RaceStateProcessor::Reached(RaceStateEnum::Goaled).Subscribe(this, [this] { Clear(NumberList); });
}

Routine RaceScoreBoardPresenter::ChangeRankingBoard()
{
    co_await Seconds(kFirstSeconds);
    while (!RaceStateProcessor::DidGoal()) {
        const auto& ranking = GameDataManager::Instance()->_realTimeRankingList;
        // at() throws if the board has more rows than the ranking has racers.
        for (std::size_t i = 0; i < NumberList.size(); ++i) NumberList[i]->text = std::to_string(ranking.at(i));
        co_await Seconds(kFlashOnSeconds);
        Clear(NumberList);
        co_await Seconds(kFlashOffSeconds);
    }
}

Routine RaceScoreBoardPresenter::ScoreBoardRoutine()
{
    if (const auto cameras = RaceCameraManager::Find()) cameras->DisableAllRaceCamera();
    ScoreBoardCamera->SetActive(true);
    co_await FadeManager::Instance()->ExecuteFadeIn(0.2f);
    AudioManager2::Instance()->StopBGM();
    AudioManager2::Instance()->StopAllSE();

    const Running view = Start(ViewResult());
    MayGoOn->SetActive(true);
    co_await ExCustomTrigger::OnScreenTouch(this);
    // Keeps ViewResult from going on, and from playing its sound, once the player has touched the
    // screen.
    view.Stop();
    co_await FadeManager::Instance()->ExecuteFadeOut();
}

// Numbers of a close finish blink before it is confirmed.
Routine RaceScoreBoardPresenter::ViewResult()
{
    co_await Seconds(kFirstSeconds);
    const auto top = RaceResultModel::Get()->FindTop(static_cast<int>(NumberList.size()));
    const auto showNumbers = [=, this] {
        for (std::size_t i = 0; i < top.size(); ++i) NumberList[i]->text = std::to_string(top[i]->Id());
    };
    Texts close;
    // A margin belongs to the racer behind, so the first entry of MarginList is that of the
    // second. With 0.5 m for the second and 2 m for the third, only the first two numbers blink.
    for (std::size_t i = 1; i < top.size(); ++i) {
        MarginList[i - 1]->text = top[i]->goaledMarginToString();
        if (top[i]->GoaledMargin() <= kCloseFinish) close.insert(close.end(), {NumberList[i - 1], NumberList[i]});
    }
    // Two rounds of 1 s on and 1 s off delay the confirmation by 4 s; without a close finish there
    // is no delay.
    for (int i = 0; i < kFlashCount && !close.empty(); ++i) {
        showNumbers();
        co_await Seconds(kResultFlashSeconds);
        Clear(close);
        co_await Seconds(kResultFlashSeconds);
    }
    // Blinking ends with the close numbers blank, so they are written once more; without a close
    // finish this is the first showing.
    showNumbers();
    ConfirmObj->SetActive(true);
    Confirm->text = "確";
    const bool isG1 = UserHoldRaceModel::Get()->First()->MasterRaceCard()->RaceGradeType() == RaceGradeEnum::G1;
    AudioManager2::Instance()->PlaySE(isG1 ? "se_32" : "se_31", true, 1, true);
}
