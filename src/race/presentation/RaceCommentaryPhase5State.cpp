#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "data/UserHoldRaceModel.h"
#include "framework/state/GameDataManager.h"
#include "framework/text/Format.h"
#include "race/presentation/RaceCommentaryManager.h"
#include "race/sim/RaceUtils.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecourseModel.h"

namespace {
// The longer the race, the longer the opening.
std::string Opening()
{
    const int distance = UserHoldRaceModel::Get()->First()->MasterRaceCard()->RacecourseEntity()->Distance();
    if (distance > 2000) return "それでは、先頭から見ていきましょう\n先頭に立ちましたのは\n{0}番{1}";
    if (distance > 1600) return "さて、先頭に立つのは\n{0}番{1}";
    return "先頭は\n{0}番{1}";
}
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase5State::Say()
{
    RaceCommentaryManager::InitializeRacerIdList();
    const auto racer = RaceCommentaryManager::NextRacer();
    const bool isStillInFront = std::exchange(GameDataManager::Instance()->_previousTopRacer, racer) == racer;
    if (!std::exchange(_hasNamedLeader, true)) return {Format(Opening(), {racer->Id(), racer->Name()}), 0, racer};
    const std::string again = "もう一度先頭からみてみましょう\n";
    return {again + (isStillInFront ? "先頭は依然" : "このあたりで先頭は") + racer->Name(), 0, racer};
}

RaceCommentaryPhaseEnum RaceCommentaryPhase5State::Next()
{
    const auto race = GameDataManager::Instance();
    if (RaceUtils::IsTopRacerThroughXXXm(race->_distanceTo3rdCorner)) return Phase::Phase9;
    return RaceUtils::IsBackStraight() || race->_isStraightOnlyCourse ? Phase::Phase6 : Phase::Phase8;
}
