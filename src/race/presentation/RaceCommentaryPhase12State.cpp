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
    .sideBySide{"内{1}\n外{2}\nお互い譲らない！", "２匹並んだ！\n内に{1}\n外から{2}"},
    .closer{"{3}の脚色もいい！", "ジリジリと{3}も\n追い上げてくる！"},
    .charger{"{3}も\nスゴい脚でやってきた！", "{3}も\n飛んできた！"},
    .favouriteBehind{"{4}は\nまだ後方！", "１番人気{4}！\nこの位置で大丈夫か！？"},
    .safe{
        "やっぱり{0}か？\n{0}で決まりなのか？",
        "{0}がいく！\n脚色はいいぞ！",
        "なんと{0}が、\nこのままいってしまいそうだ！",
        "後ろはまだこない！\n後ろの方はどうなんだ？",
    },
    .doubtful{
        "まだ{0}が先頭！\n{0}が前でがんばる！",
        "このままか？\nまだこのままもつのか？",
        "まだ直線は長いぞ、\nこのままいけるのか？",
        "このままいってしまうのか！\nどうなんだ？",
    },
    .always{"先頭は{0}！", "{0}です！"},
    .rivalEvery = 3,
};
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase12State::Say() { return kLines.Draw(Count()); }

RaceCommentaryPhaseEnum RaceCommentaryPhase12State::Next()
{
    return RaceUtils::IsTopRacerThroughRemainXXXm(200) ? Phase::Phase13 : Phase::None;
}
