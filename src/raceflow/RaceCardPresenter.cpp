/*
 * Prepares the held race and runs the screen on which the player picks a strategy and starts.
 * OnCreate sets up the field first, because OnStart and the routines read the player's racer from
 * GameRacerModel. The strategy lives in that racer: the proposal and the buttons both write it
 * through ChooseStrategy, and the advice reads it back to select its text.
 */
#include "raceflow/RaceCardPresenter.h"

#include "data/UserRaceRecordModel.h"
#include "data/UserRacerModel.h"
#include "engine/device/Recorder.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "race/sim/GameRacerModel.h"
#include "raceflow/RaceField.h"
#include "store/master/MasterJockeyModel.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<RaceCardPresenter> kType;
constexpr Vector2 kAboveTheButtons{0, 262};
}

void RaceCardPresenter::OnCreate() { RaceField::EnterHeldRace(); }

void RaceCardPresenter::OnStart()
{
    const auto player = GameRacerModel::Get()->FindPlayer();
    // Without a player's racer nothing below is connected, so the buttons get no handlers here.
    if (!player) return;
    UserRacerInfoHeader->SetName(std::to_string(player->racerId()));
    const auto owned = UserRacerModel::Get()->FindById(player->racerId());
    if (owned) player->UpdateField({{"ir", owned->IsResting()}});

    Start(ProposeStrategy());
    const auto buttons = Strategy->Host()->GetBelow<Button>();
    for (int i = 0; i < std::ssize(buttons); ++i)
        ExCustomTrigger::OnClick(buttons[i]).Subscribe(this, [this, i] {
            // Strategy ids start at 1 and follow the order of the buttons below Strategy, so
            // reordering those would change what each one sets.
            ChooseStrategy(i + 1);
            ShowCommentary();
        });
    OfferRecording();
    // Only the first click counts, so the race is not loaded twice.
    ExCustomTrigger::OnClick(ExecuteRaceStartButton).First().Subscribe(this, [] {
        CommentaryManager::Instance()->ShowWindow(false);
        WorldLevelManager::Instance()->ExecuteLoadRace();
    });
}

// The card's table shows the strategy of the slug's last race. Then the best one is set, until the player chooses.
Routine RaceCardPresenter::ProposeStrategy() const
{
    const auto player = GameRacerModel::Get()->FindPlayer();
    const int best = static_cast<int>(player->GetBestStrategy());
    Strategy->chosen = best;
    const auto& career = UserRaceRecordModel::Get()->CareerOf(player->racerId());
    // A slug without a career has no last strategy, so the best one stands from the start.
    ChooseStrategy(career.empty() ? best : career.back()->raceStrategyId());
    co_await NextFrame();  // the table has been filled
    ChooseStrategy(best);
}

void RaceCardPresenter::ChooseStrategy(int strategy)
{
    GameRacerModel::Get()->FindPlayer()->UpdateField({{"str", strategy}});
}

void RaceCardPresenter::OfferRecording()
{
    // Both choices are cleared on entry, so a recording chosen for an earlier race does not carry
    // over.
    GlobalValue::_isRecordRace = GlobalValue::_isRecordVoice = false;
    Recorder::Get().AskForVoice();
    RecButton->Host()->SetActive(Recorder::Get().IsSupported());
    ExCustomTrigger::OnClick(RecButton).Subscribe(this, [] { RaceView::CreateRecUI(); });
}

void RaceCardPresenter::ShowCommentary()
{
    // Stops the advice still waiting for a touch; otherwise two routines would wait at once, and
    // the older could close the newer text.
    _advice.Stop();
    _advice = Start(Advise());
}

// The window covers half of the card, so a touch closes it.
Routine RaceCardPresenter::Advise() const
{
    const auto player = GameRacerModel::Get()->FindPlayer();
    const auto advisor = CommentaryManager::Instance();
    // Read before ShowWindow opens it. A window that was already open stays where it is; only a
    // newly opened one is moved.
    const bool isOpen = advisor->IsShowWindow();
    advisor->ShowWindow(CommentaryWindowTypeEnum::WindowOnlyWithTransPanelWithoutArrow,
                        Format("{0}{1}", {player->Jockey()->ResourceId(), static_cast<int>(player->Strategy()) + 1}));
    if (!isOpen) advisor->MovePosition(kAboveTheButtons);
    co_await advisor->OnTouchScreenEvent();
    co_await ExCustomTrigger::OnScreenTouch(ExecuteRaceStartButton);
    advisor->ShowWindow(false);
}
