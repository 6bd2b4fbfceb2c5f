#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "framework/state/GameDataManager.h"
#include "framework/text/Lines.h"
#include "race/sim/GameRacerModel.h"

namespace {
// How the leader enters the home straight: alone, narrowly before two others, or together with them.
struct HomeStraight { Lines alone, narrowly, together, otherwise; };
const HomeStraight kStraightOnly{
    .alone{"先頭{0}！\nまだ先頭は変わらない！", "{0}が\n先頭をゆずらない！"},
    .narrowly{"横にひろがるも\n{0}がわずかに先頭"},
    .together{"さぁ、最後のたたきあい！\nまだわからない！"},
    .otherwise{"さぁ、{0}を先頭に\n勝負どころへ！", "直線コースは仕掛けどころが\nむずかしいぞ！"},
};
const HomeStraight kAfterCorner{
    .alone{"先頭{0}のまま\n直線へ", "{0}が\n先頭のまま直線に入りました"},
    .narrowly{"横一杯にひろがった\n{0}がわずかに先頭"},
    .together{"さぁ、直線のたたきあい！"},
    .otherwise{
        "先頭は{0}だ\n{0}が先頭",
        "{0}が先頭で\n直線に入る！",
        "{0}がきた！\n直線、{0}が先頭！",
        "さぁ、{0}を先頭に\n直線に入ってきた！",
        "さぁ、最後はどうなるのか？",
    },
};

const Lines& Fitting(const HomeStraight& lines, float leadOverSecond, float leadOverThird)
{
    if (leadOverSecond >= 8) return lines.alone;
    if (leadOverThird > 2) return lines.otherwise;
    return leadOverSecond >= 1 ? lines.narrowly : lines.together;
}
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase11State::Say()
{
    const auto race = GameDataManager::Instance();
    const auto field = GameRacerModel::Get();
    const auto leader = race->_previousTopRacer = Leader();
    const Lines& lines = Fitting(race->_isStraightOnlyCourse ? kStraightOnly : kAfterCorner,
                                 Gap(leader, field->FindSecondRacer()), Gap(leader, field->FindThirdRacer()));
    return {lines.Draw(leader->Name()), 3};
}
