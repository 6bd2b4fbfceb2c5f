#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "framework/state/GameDataManager.h"
#include "framework/text/Lines.h"
#include "race/sim/RaceUtils.h"

namespace {
const Lines kStraightOnly{
    "正直にまっすぐに生きる\n人生そうありたいものです",
    "この長い直線は\nあなたの心につながっています！",
    "ストレートにこのまま\nいってしまうのか？",
    "直線レースならではの\n面白い展開！",
    "長い長いストレート\n目が離せない！",
};
const Lines kCorner{
    "各なめ、このあたりから上がっていきます",
    "一気にペースが上がる",
    "どうなんだ、どうなんだ",
    "エンジンがかかったか",
    "各なめ、カーブをまわる",
    "レースが動く",
    "グイグイきます",
    "ここからくるのか",
    "はたしてどうなるか",
    "ペースはどうなのか",
    "おーっと、\n各なめペースが上がってきた！",
    "このあたり\n各なめ上がってきます",
    "このままいくのか？",
    "どんどんやってくる！",
    "はやくなってきたか？",
    "あぁ、ゾクゾクします！",
    "緊張してきました！",
    "手に汗握る展開です！",
    "みんなガンバレ！\nみんなガンバレ！",
    "最終コーナーまであと少し",
    "ドキドキが止まりません！",
    "このあたりで仕掛けるのか？",
    "ゆるやかに弧を描きます",
    "騎手も仕掛けてきたか？",
    "先頭は大丈夫か？",
    "もうすぐ最終コーナー",
    "後ろの方は大丈夫か？",
    "このあたり\nつまってきました",
    "さぁ、まもなく最終コーナー",
    "第3コーナーのカーブを\nゆるやかに回ります",
    "誰が勝ってもおかしくない展開",
    "スゴイ、スゴイ！",
    "さぁ、回って回って",
    "もう、まばたきのタイミングが\nわかりません！",
    "チャンネルはそのまま！",
    "クーっ、これはたまりませんね",
    "シビれます\nこれはシビれます！",
    "あぁ、実況アナウンサーをやってて良かった",
    "こうやってみなみんな\n大人になってゆくのでしょうか？",
    "なめのひたむきな姿が\n初恋の人を思い出させます",
    "さぁ、回るは、\n第3コーナー！",
    "おっと、これはどうなんだ？\nこの展開はどうなのか？",
    "各なめ、ゆるやかに、\n回っていきます",
    "実況一筋、\nなめ実況一筋なんですよ！",
    "おならだと思っても\nちがうときがありますからね",
};
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase9State::Say()
{
    const bool isStraightOnly = GameDataManager::Instance()->_isStraightOnlyCourse;
    if (Count() > 1) return {(isStraightOnly ? kStraightOnly : kCorner).Draw()};
    return {isStraightOnly ? "さぁ、この長い直線、\nどこで仕掛けてくるのか？" : "さぁ、第3コーナーのカーブに入ります"};
}

RaceCommentaryPhaseEnum RaceCommentaryPhase9State::Next()
{
    if (!HasJustSpoken() || Count() == 1) return Phase::None;
    const auto race = GameDataManager::Instance();
    const bool isOver = race->_isStraightOnlyCourse || RaceUtils::IsTopRacerThroughXXXm(race->_distanceTo4thCorner);
    return isOver ? Phase::Phase10 : Phase::None;
}
