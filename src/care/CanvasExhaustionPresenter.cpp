/*
 * Shows the rests as cards and starts Choose on a tap. The cards are hidden while Rest::Take runs,
 * and come back only if no rest was taken.
 */
#include "care/CanvasExhaustionPresenter.h"

#include "care/Rest.h"
#include "engine/ui/Button.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/Ask.h"

namespace {
const ComponentType<CanvasExhaustionPresenter> kType;
}

void CanvasExhaustionPresenter::OnStart()
{
    UserRacerInfo1->SetName(std::to_string(GlobalValue::selectedRacerId));
    ShowRests();
    Start(Tell("02070101"));
    for (const auto& card : Rests->GetBelow<RestCard>())
        ExCustomTrigger::OnClick(card->Host()->Get<Button>()).Subscribe(this, [=, this] { Start(Choose(card)); });
}

void CanvasExhaustionPresenter::ShowRests() const
{
    for (const auto& card : Rests->GetBelow<RestCard>()) card->Show();
}

Routine CanvasExhaustionPresenter::Choose(Handle<RestCard> card) const
{
    // Stored before the rest begins, because CanvasEffectResultPresenter picks its message and the
    // slug's clothes by it.
    GameDataManager::Instance()->_selectExhaustionRecovery = card->recovery;
    Rests->SetActive(false);
    const bool isResting = co_await Rest::Take(card->recovery);
    if (isResting) co_return;
    Rests->SetActive(true);
    // The cards are filled again, so that they show the state after the attempt.
    ShowRests();
}
