#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "race/presentation/LeadLines.h"
#include "race/sim/RaceUtils.h"

namespace {
const LeadLines kLines{
    .newLeader{"{1}をかわして\n{0}が\n先頭に踊り出た！", "ここで{0}が\n抜け出した！"},
    .breaksAway{
        "さらに{0}が\n後続を突き放す！",
        "さぁ、{0}\nこのままいくのか！？",
        "{0}が先頭、\n先頭は{0}です！",
        "おーっと、\n{0}が止まらない！",
        "{0}です！\nこのまま逃げ切れるか？",
    },
    .allTogether{"前は接戦！\n一歩も譲らない！", "これは混戦！\n誰が抜け出すか！？"},
    .sideBySide{"内{2}\n外{3}\nお互い譲らない！", "２匹並んだ！\n内に{2}\n外から{3}"},
    .closer{"{4}の脚色もいい！", "ジリジリと{4}も\n追い上げてくる！"},
    .charger{"{5}も\nスゴい脚でやってきた！", "{5}も\n飛んできた！"},
    .favouriteBehind{"{6}は\nまだ後方！", "１番人気{6}！\nこの位置で大丈夫か！？"},
    .always{
        "先頭は{0}！",
        "{0}です！",
        "まだ{0}が先頭！\n{0}が前でがんばる！",
        "やっぱり{0}か？\n{0}で決まりなのか？",
        "{0}がいく！\n脚色はいいぞ！",
        "なんと{0}が、\nこのままいってしまいそうだ！",
        "このままか？\nまだこのままもつのか？",
        "後ろはまだこない！\n後ろの方はどうなんだ？",
        "まだ直線は長いぞ、\nこのままいけるのか？",
        "このままいってしまうのか！\nどうなんだ？",
    },
};
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase12State::Say() { return {kLines.Draw()}; }

RaceCommentaryPhaseEnum RaceCommentaryPhase12State::Next()
{
    return RaceUtils::IsTopRacerThroughRemainXXXm(200) ? Phase::Phase13 : Phase::None;
}
