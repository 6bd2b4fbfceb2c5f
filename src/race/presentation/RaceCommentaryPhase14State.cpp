#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "race/presentation/LeadLines.h"
#include "race/sim/RaceUtils.h"

namespace {
const LeadLines kLines{
    .newLeader{"ここで{0}が\n{1}をとらえた！", "ここで{0}が\n{1}をかわした！"},
    .breaksAway{"{0}だ！\n{0}が\n突き抜けた！", "{0}です！\n{0}が\n止まらない！"},
    .allTogether{"これは大接戦！\n横一線！", "前はゴチャついたまま\nゴールへ向かう！"},
    .sideBySide{"内{2}\n外{3}\n譲らない！", "２匹並んだ！\n{2}か？\n{3}か？"},
    .closer{"{4}、とどくか！？", "{4}がきた！\n{4}がきた！"},
    .charger{"ここで{5}！\n前をとらえるか！？", "後ろから\n{5}が\n突っ込んできた！"},
    .favouriteBehind{"{6}は\nちょっと伸びないか！？", "{6}はまだこない！"},
    .always{
        "先頭は{0}！",
        "{0}です！",
        "あと残りわずか！\n{0}で決まりか？",
        "{0}が止まらない！\n{0}が止まりません！",
        "このまま{0}で、\n決まってしまうのか？",
        "これは大興奮！\n{0}、のこれるか？",
        "なんとドラマチック！\n{0}が魅せる！",
        "あと残りわずか！\nこれで決まりか？",
        "さぁ、どうなんだ？\nこのまま決まってしまうのか？",
        "あと少し、あと少しだ！\nさぁ、このままいくのか？",
    },
};
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase14State::Say() { return {kLines.Draw()}; }

RaceCommentaryPhaseEnum RaceCommentaryPhase14State::Next()
{
    return RaceUtils::IsTopRacerThroughRemainXXXm(20) ? Phase::Phase15 : Phase::None;
}
