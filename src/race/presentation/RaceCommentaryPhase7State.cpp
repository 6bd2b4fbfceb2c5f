#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "framework/state/GameDataManager.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceUtils.h"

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
    const auto race = GameDataManager::Instance();
    if (RaceUtils::IsTopRacerThroughXXXm(race->_distanceTo3rdCorner)) return Phase::Phase9;
    return RaceUtils::IsBackStraight() && !race->_isStraightOnlyCourse ? Phase::Phase5 : Phase::Phase8;
}
