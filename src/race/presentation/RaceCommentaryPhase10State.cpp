#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "framework/state/GameDataManager.h"
#include "framework/text/Lines.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceUtils.h"

namespace {
// {0} is the leader, {1} the last.
const Lines kStraightOnly{
    "先頭は{0}！\nこのまま決まるのか？",
    "各なめが仕掛けてくる！\n{0}ねばる！",
    "{1}届くか？\n追い上げはきびしいか？",
    "さぁ、この直線の先には\n栄光のゴールが！",
    "このままいくのか？\nドキドキです！",
};
const Lines kCorner{
    "先頭は{0}\n先頭は{0}",
    "{0}が\n先頭だ",
    "{0}\nそのままいくのか",
    "{1}は\nその位置で大丈夫か",
    "{1}\n届くのか",
    "スゴイ展開になった",
    "各なめ、きました",
    "くるか？\nくるのか？",
    "スムーズにまがる",
    "まもなく直線",
    "さぁ、どうなんだ？\nこれは、どうなんだ？",
    "このまま最後までいくのか？",
    "ええのんか？\nホンマにええのんか？",
    "おっとどっこい、\n最終コーナー！",
    "あぁ、興奮しすぎで、\nひっくりかえりそうです！",
    "まわるまわる、\nグルグルまわる！",
    "おっと、これは、\n作戦通りなのか？",
    "いよいよ運命の最終コーナー！",
    "きました！\nついにきました！",
    "最後のコーナーをまわり、\nさぁ、栄光のゴールへ！",
    "まもなく直線、\n各なめきました！",
    "こ、これは、\nどうなのか？",
    "この展開、\nまだわからない！",
    "さぁ、先頭が直線に向いた！",
    "まもなく、直線をむかえます！",
};
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase10State::Say()
{
    const std::string leader = Leader()->Name(), last = GameRacerModel::Get()->FindLastRacer()->Name();
    const bool isStraightOnly = GameDataManager::Instance()->_isStraightOnlyCourse;
    if (Count() > 1) return {(isStraightOnly ? kStraightOnly : kCorner).Draw(leader, last)};
    return {"先頭" + leader + (isStraightOnly ? "で\nさぁ、勝負どころ！" : "で\n最終コーナーをまわる")};
}

RaceCommentaryPhaseEnum RaceCommentaryPhase10State::Next()
{
    if (!HasJustSpoken() || Count() == 1) return Phase::None;
    const auto race = GameDataManager::Instance();
    const bool isOver = race->_isStraightOnlyCourse || RaceUtils::IsTopRacerThroughXXXm(race->_distanceToLastStraight);
    return isOver ? Phase::Phase11 : Phase::None;
}
