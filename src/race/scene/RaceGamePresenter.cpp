/*
 * Leads through a race from the simulation to the world that follows it. RaceRoutine is the
 * thread: it simulates the race, reports the result, then shows title, run, replay and score
 * board, and announces each stage through RaceStateProcessor, which the other presenters follow.
 * Two buttons step in: SkipRace jumps ahead within the routine, while LeaveForResult stops it and
 * goes straight to the result. The steps build on each other, so their order matters.
 */
#include "race/scene/RaceGamePresenter.h"

#include "data/RaceResultModel.h"
#include "data/UserBattleModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/App.h"
#include "engine/StreamSources.h"
#include "engine/Templates.h"
#include "engine/ui/Canvas.h"
#include "framework/ReportStep.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/RaceResultHttpClient.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/presentation/RaceCommentaryManager.h"
#include "race/presentation/RaceCommentaryWindowPresenter.h"
#include "race/presentation/RaceScoreBoardPresenter.h"
#include "race/presentation/RaceSlugNamePresenter.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/presentation/RaceTitlePresenter.h"
#include "race/scene/RaceEffects.h"
#include "race/scene/RaceGatePresenter.h"
#include "race/scene/RacePlayback.h"
#include "race/scene/RaceRecording.h"
#include "race/scene/RaceSkillPresenter.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceResult.h"
#include "race/sim/RaceUtils.h"
#include "racer/GameRacerView.h"
#include "store/master/MasterRaceCardEntity.h"
#include "ui/AlertDialog.h"
#include "ui/FadeManager.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<RaceGamePresenter> kType;

constexpr float kFadeInSeconds = 0.2f;
constexpr double kBeforeStart = 2, kAfterGoal = 1;

// Searches the stage anew at each call, so it also finds what has been loaded or cloned since.
template <class T>
Handle<T> InWorld() { return App::Current().stage().FindComponent<T>(); }

void MeasureCourse()
{
    const auto race = GameDataManager::Instance();
    race->_distanceTo3rdCorner = RaceUtils::GetDistanceTo3rdCorner();
    race->_distanceTo4thCorner = RaceUtils::GetDistanceTo4thCorner();
    race->_distanceToLastStraight = RaceUtils::GetDistanceToLastStraight();
    race->_isStraightOnlyCourse = RaceUtils::IsStraightOnlyCourse();
    // The flag lives outside this presenter, and SkipRace sets it, so each race has to clear it.
    race->isSkipped = false;
}
}

void RaceGamePresenter::OnStart()
{
    // First, because the routine started below uses the card at once.
    _card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    MeasureCourse();
    ExCustomTrigger::OnClick(SkipButton).Subscribe(this, [this] { SkipRace(); });
    ExCustomTrigger::OnClick(GoalButton).Subscribe(this, [this] { LeaveForResult(); });
    _race = Start(RaceRoutine());
    WorldLevelManager::Instance()->OfferTitleOnFailure(_race);
}

Routine RaceGamePresenter::RaceRoutine()
{
    const auto canvas = Host()->Get<Canvas>();
    canvas->SetEnabled(false);
    // RunRace has finished before the first wait for the server, so the outcome is fixed by then.
    const bool isReported = co_await Report(RunRace());
    if (!isReported) {
        // The screen is still dark and would hide the dialog.
        co_await FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);
        co_await Until([] { return !InWorld<AlertDialog>(); });  // the player has read why
        co_return WorldLevelManager::Instance()->ExecuteReLoadTitle();
    }

    const auto playback = Host()->Get<RacePlayback>();
    const auto cameras = Templates::Load("Prefabs/ForRaceScene/Cameras/RaceCameraManager")->Clone()->Get<RaceCameraManager>();
    cameras->FollowRace();
    playback->PlaceRacers();
    // Recording begins before the title and ends after the score board, so it spans the whole
    // show.
    RaceRecording::Start();
    RaceStateProcessor::ChangeState(RaceStateEnum::Title);
    co_await ShowTitle();

    canvas->SetEnabled(true);
    // After PlaceRacers, as the plate needs the slug it hangs over.
    PlaceNamePlate();
    co_await FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);
    RaceStateProcessor::ChangeState(RaceStateEnum::Ready);
    const auto commentary = InWorld<RaceCommentaryManager>();
    commentary->Initialize();
    co_await Seconds(kBeforeStart);
    co_await Host()->Get<RaceGatePresenter>()->OpenGate();

    RaceStateProcessor::ChangeState(RaceStateEnum::Started);
    commentary->RaceStart();
    StartRace();
    co_await RaceStateProcessor::Reached(RaceStateEnum::Goaled);
    co_await Seconds(kAfterGoal);
    // The last words of the commentary may take longer than the second after the goal.
    co_await Until([] { return InWorld<RaceCommentaryWindowPresenter>()->IsSilent(); });
    co_await FadeManager::Instance()->ExecuteFadeOut();

    canvas->SetEnabled(false);
    _namePlate->Destroy();
    Host()->Get<RaceSkillPresenter>()->Stop();
    // Set before the slugs run again, since RaceEffects drops its strides from this state on.
    RaceStateProcessor::ChangeState(RaceStateEnum::Replay);
    playback->GoToFinish();
    co_await cameras->ReplayCameraRoutine();
    playback->Stop();

    RaceStateProcessor::ChangeState(RaceStateEnum::ScoreBoard);
    co_await InWorld<RaceScoreBoardPresenter>()->ScoreBoardRoutine();
    RaceRecording::Stop(*_card);
    RaceStateProcessor::ChangeState(RaceStateEnum::End);
    LeadOn();
}

// Simulates the whole race at once. Everything that follows only plays it back.
ValueMap RaceGamePresenter::RunRace() const
{
    // Each step works on the racers that the one before has changed: skills, start, then the real
    // values, with which the race is simulated.
    const auto field = GameRacerModel::Get();
    field->UpdatePropertyBySkills(*_card);
    field->UpdatePropertyInStart();
    field->CalcRealParameterValues();
    SimulatedRace race = field->SimulateRace(_card->HasSlope());
    // Write must come before the race is moved into the playback, and before PostBody, which is
    // given nothing but the id of the card.
    RaceResult::Write(race);
    Host()->Get<RacePlayback>()->Begin(std::move(race));
    return RaceResult::PostBody(_card->Id());
}

// Called before anything is shown: closing the game during the race does not undo its result.
RoutineOf<bool> RaceGamePresenter::Report(ValueMap result) const
{
    // A battle reports only its id and the player's place; the prepared body is not sent.
    if (const auto battle = UserBattleModel::FindHeld()) {
        const int place = RaceResultModel::Get()->FindPlayer()->Order();
        const auto reply = co_await HttpClient::SaveRaceResultApi(battle->Id(), place);
        // An empty reply counts as failure, here and below, and RaceRoutine then returns to the
        // title.
        co_return static_cast<bool>(reply);
    }
    if (UserModel::Player()->GameStateType() != GameStateEnum::TUTORIAL_PHASE4) {
        const auto reply = co_await RaceResultHttpClient::SaveRaceResultApi(result);
        co_return static_cast<bool>(reply);
    }
    // In this phase of the tutorial the age and the class of the racer go along with the result.
    const auto racer = UserRacerModel::Get()->FindById(GameRacerModel::Get()->FindPlayer()->racerId());
    // Not ClassId: if the reply is lost, the race is run again, and by then the slug has already left its class.
    const auto reply = co_await RaceResultHttpClient::Phase5(result, racer->AgeMonth(), racer->PreviousClassId());
    if (reply) ReportStep("レース完了");
    co_return static_cast<bool>(reply);
}

void RaceGamePresenter::PlaceNamePlate()
{
    const auto player = GameRacerModel::Get()->FindPlayer();
    const auto& racers = Host()->Get<RacePlayback>()->Racers();
    _namePlate = Templates::Load("Prefabs/ForRaceScene/RaceSlugName")->Clone();
    _namePlate->SetName(std::to_string(player->racerId()));  // by which it is found when the course becomes a backdrop
    // Ids count from 1, the list from 0: racer 3 is at index 2. An id outside the list throws.
    _namePlate->Get<RaceSlugNamePresenter>()->SetUp(racers.at(static_cast<std::size_t>(player->Id() - 1)));
}

// A race without a title board goes on at once.
Routine RaceGamePresenter::ShowTitle() const
{
    co_await GameRacerView::LoadRaceTitleRoutine(_card->Id());
    // Asked only after loading, which is what may bring the board into the world.
    if (const auto title = InWorld<RaceTitlePresenter>()) co_await title->RaceTitleRoutine();
}

void RaceGamePresenter::StartRace()
{
    Host()->Get<RaceEffects>()->StartRunning();
    Host()->Get<RaceSkillPresenter>()->Begin();
    SkipWaits->SetActive(false);
    // When SkipRace has already offered the result, this offers it again, which merely sets the
    // same values.
    Watch(this, [this] { return Host()->Get<RacePlayback>()->IsInLastBlock(); })
        .Where([](bool isLast) { return isLast; })
        .Subscribe(this, [this] { OfferResult(); });
}

// The winner is celebrated, all others see how far they were behind.
void RaceGamePresenter::LeadOn() const
{
    const auto worlds = WorldLevelManager::Instance();
    // Order 1 is the winner; from 2 on, the result follows.
    if (RaceResultModel::Get()->FindPlayer()->Order() > 1) return worlds->ExecuteLoadRaceResult();
    Host()->Destroy();  // now: its OnDestroy stops all sounds, the cheers too
    // Uses the local variable only, because the host has been destroyed by now.
    worlds->Go(worlds->LoadVictoryWorld());
}

void RaceGamePresenter::SkipRace()
{
    GameDataManager::Instance()->isSkipped = true;
    // RaceRoutine is not stopped. It goes on waiting for the goal, which now comes sooner, and
    // then shows replay and score board as usual.
    Host()->Get<RacePlayback>()->GoToLastBlock();
    Host()->Get<RaceSkillPresenter>()->Stop();
    InWorld<RaceCommentaryManager>()->Skip();
    Start(RaceCameraManager::Find()->SkipCameraRoutine());
    OfferResult();
}

// A G1 race, or one that is recorded, cannot be left early.
void RaceGamePresenter::OfferResult() const
{
    // One button takes the place of the other, so a race can be skipped only once.
    SkipButton->Host()->SetActive(false);
    GoalButton->Host()->SetActive(true);
    GoalWaits->SetActive(_card->RaceGradeType() == RaceGradeEnum::G1 || GlobalValue::_isRecordRace);
}

void RaceGamePresenter::LeaveForResult()
{
    // First of all: the routine waits for Goaled or any later state, so the ScoreBoard set below
    // would wake it, and it would go on to the replay.
    _race.Stop();
    Host()->Get<RaceSkillPresenter>()->Stop();
    Host()->Get<RacePlayback>()->Stop();
    RaceStateProcessor::ChangeState(RaceStateEnum::ScoreBoard);
    RaceCommentaryPhaseStateProcessor::ChangePhase(RaceCommentaryPhaseEnum::PhaseForceGoal);
    WorldLevelManager::Instance()->ExecuteLoadRaceResult();
}
