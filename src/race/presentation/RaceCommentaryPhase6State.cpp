#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "framework/state/GameDataManager.h"
#include "framework/text/Lines.h"
#include "race/presentation/RaceCommentaryManager.h"
#include "race/sim/RaceUtils.h"

namespace {
// {0} is the racer's number, {1} its name.
const Lines kQuickRun{"おっと、{1}が\nかかり気味にあがっていきます！", "{1}があがっていく\nこれはかかっているのか？"};
const Lines kFavourite{"ここにいました\n１番人気の{1}", "注目の{0}番{1}は\nこの位置にいます", "そして、{0}番{1}\nどういったレースをみせるのか？"};
const Lines kNext{
    "{0}番{1}",
    "それから\n{0}番{1}",
    "{0}番{1}は\nこの位置",
    "さらに\n{0}番{1}",
    "そして\n{0}番{1}",
    "{0}番{1}は\nここにいます",
    "調子はどうか\n{0}番{1}",
    "{0}番{1}なども\n見えます",
    "このあたりに\n{0}番{1}",
    "{0}番{1}と\n続きます",
};
const Lines kLast{"最後方から\n{0}番{1}\nといった展開です", "シンガリ追走は\n{0}番{1}\nといった展開です"};
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase6State::Say()
{
    const auto racer = RaceCommentaryManager::NextRacer();
    const Lines& lines = racer->isQuickRun()         ? kQuickRun
                         : racer->Popularity() == 1  ? kFavourite
                         : Count() == MostComments() ? kLast
                                                     : kNext;
    return {lines.Draw(racer->Id(), racer->Name()), 0, racer};
}

// Ends early when the leader leaves the back straight.
RaceCommentaryPhaseEnum RaceCommentaryPhase6State::Next()
{
    const auto race = GameDataManager::Instance();
    if (RaceUtils::IsTopRacerThroughXXXm(race->_distanceTo3rdCorner)) return Phase::Phase9;
    if (!RaceUtils::IsBackStraight() && !race->_isStraightOnlyCourse) return Phase::Phase8;
    return IsCommentComplete() ? Phase::Phase7 : Phase::None;
}
