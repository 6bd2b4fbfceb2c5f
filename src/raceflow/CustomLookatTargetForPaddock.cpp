/*
 * Turns its object in each late update towards the slug selected in GameDataManager. Without a
 * selection, a paddock or the slug's object, it leaves the direction as it is.
 */
#include "raceflow/CustomLookatTargetForPaddock.h"

#include <utility>

#include "engine/App.h"
#include "engine/Damping.h"
#include "framework/state/GameDataManager.h"
#include "race/sim/GameRacerEntity.h"
#include "raceflow/PaddockRacerPresenter.h"

namespace {
const ComponentType<CustomLookatTargetForPaddock> kType;
}

void CustomLookatTargetForPaddock::OnLate()
{
    const auto shown = GameDataManager::Instance()->_selectPaddockRacer;
    const auto paddocks = App::Current().stage().FindComponents<PaddockRacerPresenter>();
    const auto racer = shown && !paddocks.empty() ? paddocks.front()->RacerObject(shown->Id()) : nullptr;
    if (!racer) return;
    // The exchange gives false just once, so the first turn is made in full and later ones in
    // part.
    const float part = std::exchange(_hasBegun, true) ? 1 - GapLeft(m_FollowSpeed) : 1;
    Host()->TurnTo(racer->WorldPosition() + Vector3(0, aim, 0), part);
}
