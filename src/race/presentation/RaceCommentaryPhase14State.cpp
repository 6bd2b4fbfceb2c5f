#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "race/presentation/LeadLines.h"
#include "race/sim/RaceUtils.h"

namespace {
const LeadLines kLines{
    .newLeader{"ここで{0}が\n{1}をとらえた！", "ここで{0}が\n{1}をかわした！"},
    .breaksAway{"{0}だ！\n{0}が\n突き抜けた！", "{0}です！\n{0}が\n止まらない！"},
    .allTogether{"これは大接戦！\n横一線！", "前はゴチャついたまま\nゴールへ向かう！"},
    .sideBySide{"内{1}\n外{2}\n譲らない！", "２匹並んだ！\n{1}か？\n{2}か？"},
    .closer{"{3}、とどくか！？", "{3}がきた！\n{3}がきた！"},
    .charger{"ここで{3}！\n前をとらえるか！？", "後ろから\n{3}が\n突っ込んできた！"},
    .favouriteBehind{"{4}は\nちょっと伸びないか！？", "{4}はまだこない！"},
    .safe{
        "あと残りわずか！\nこれで決まりか？",
        "あと残りわずか！\n{0}で決まりか？",
        "{0}が止まらない！\n{0}が止まりません！",
        "このまま{0}で、\n決まってしまうのか？",
        "なんとドラマチック！\n{0}が魅せる！",
    },
    .doubtful{
        "これは大興奮！\n{0}、のこれるか？",
        "さぁ、どうなんだ？\nこのまま決まってしまうのか？",
        "あと少し、あと少しだ！\nさぁ、このままいくのか？",
    },
    .always{"先頭は{0}！", "{0}です！"},
    .rivalEvery = 2,
};
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase14State::Say() { return kLines.Draw(Count()); }

RaceCommentaryPhaseEnum RaceCommentaryPhase14State::Next()
{
    return RaceUtils::IsTopRacerThroughRemainXXXm(20) ? Phase::Phase15 : Phase::None;
}
