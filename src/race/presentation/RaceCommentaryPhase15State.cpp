#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "data/RaceResultModel.h"
#include "framework/state/GameDataManager.h"
#include "framework/text/Lines.h"
#include "race/sim/GameRacerModel.h"

namespace {
// For a second racer less than `margin` metres behind the winner {0}: `withThird` if the third is as near, or `ofTwo`.
struct CloseFinish { float margin; const char* withThird; Lines ofTwo; };
const CloseFinish kCloseFinishes[] = {
    {0.2f, "誰が勝ったのか全くわかりません！",
     {"体勢変わったか、これは非常にきわどい！", "２匹並んでゴールイン！\nさぁ、勝ったのはどっちだ！？"}},
    {0.4f, "ゴールイン！\n最後とどいたか、踏ん張ったのか！？", {"２匹そろってゴールイン！\nどちらが勝ったかわかりません！"}},
    {0.8f, "一団となったままゴールイン！\n{0}が体勢有利か！？", {"クビの上げ下げゴールイン！\nさぁ、勝ったのはどっちだ！？"}},
};
const Lines kGreatWin{
    "勝ったのは{0}！\n他なめを寄せ付けない圧倒的な勝利でした！",
    "先頭{0}でゴールイン！\nこれはアッパレ、見事な勝利です！",
    "今、{0}がゴールイン！\n恐れ入りました！",
};

// By the winner's places with 600 and with 200 metres to go; 0 if unknown.
const char* WonFrom(int place600, int place200)
{
    if (place600 == 1 && place200 == 1) return "これは鮮やか！\n{0}が逃げ切りました！";
    if (place600 >= 1 && place600 <= 6) return "好位から抜け出しゴールイン！\n勝ったのは{0}です！";
    if (place600 >= 1 && place600 <= 9) return "今、{0}がゴールイン！\n見事に差しきりました！";
    return "スゴイ脚で{0}が\n前をとらえました！";
}
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase15State::Say()
{
    const auto results = RaceResultModel::Get();
    const int winnerId = results->FindByOrder(1)->Id();
    const std::string winner = GameRacerModel::Get()->FindById(winnerId)->Name();
    const float margin = results->FindByOrder(2)->GoaledMargin();
    const float marginOfThird = margin + results->FindByOrder(3)->GoaledMargin();

    for (const auto& finish : kCloseFinishes) {
        if (margin >= finish.margin) continue;
        return {marginOfThird < finish.margin ? Format(finish.withThird, {winner}) : finish.ofTwo.Draw()};
    }
    if (margin >= 10) return {kGreatWin.Draw(winner)};
    const auto race = GameDataManager::Instance();
    return {Format(WonFrom(race->_remain600mOrder[winnerId], race->_remain200mOrder[winnerId]), {winner})};
}
