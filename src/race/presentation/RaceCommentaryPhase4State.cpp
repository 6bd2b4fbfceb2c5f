#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "framework/state/GameDataManager.h"
#include "framework/text/Lines.h"
#include "race/sim/GameRacerModel.h"

namespace {
const Lines kLines{
    "さて、何がいきますか\nまずは{0}が先頭\nその後ろに{1}が\nつけました",
    "さて、先行争いですが\nまずは{0}が行きます\n続いて{1}",
    "まずは{0}が\n先手を奪いました\nそのあとに{1}が\n続きます",
};
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase4State::Say()
{
    const auto leader = Leader(), second = GameRacerModel::Get()->FindSecondRacer();
    GameDataManager::Instance()->_previousTopRacer = leader;
    return {kLines.Draw(leader->Name(), second->Name()), 1};
}
