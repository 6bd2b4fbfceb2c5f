#include "framework/GameDataManager.h"
#include "race/presentation/RaceCommentaryPhaseStates.h"
#include "race/sim/GameRacerModel.h"

RaceCommentaryPhaseState::Comment RaceCommentaryPhase7State::Say()
{
    const float length = Gap(Leader(), GameRacerModel::Get()->FindLastRacer());
    if (length >= 25) return {"かなり縦長の展開となりました"};
    if (length >= 20) return {"やや縦長の展開となっております"};
    if (length >= 15) return {"淀みのないペースで進みます"};
    return {"このあたり、一団となって進みます"};
}

RaceCommentaryPhaseEnum RaceCommentaryPhase7State::Next()
{
    if (IsAtLastCorner()) return Phase::Phase9;
    const bool beginsAnew = HasTimeForAll() && !GameDataManager::Instance()->_isStraightOnlyCourse;
    return beginsAnew ? Phase::Phase5 : Phase::Phase8;
}
