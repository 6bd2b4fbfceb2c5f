#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "data/UserHoldRaceModel.h"
#include "data/UserRaceRecordModel.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterRaceCardEntity.h"

namespace {
struct Introduction { int raceCardId; const char* line; };
constexpr Introduction kIntroductions[] = {
    {352, "ベテランが集う春の中距離G1、\n「なめなめ杯」！"},
    {355, "春の訪れを告げる電撃の6ハロン、\n「NRA短距離記念」！"},
    {419, "初々しい乙女たちの三冠緒戦、\n「なめなめ桜花賞」！"},
    {420, "猛々しい若なめたちの一冠目、\n「なめなめ皐月賞」！"},
    {445, "長距離で争う伝統の一戦、\n春の「なめなめ大賞」！"},
    {517, "若なめのマイル王は一体誰なのか！\n「NRA3歳マイル杯」！"},
    {518, "世代の頂点へ一生に一度の晴れ舞台！\n「なめなめダービー」！"},
    {519, "いざ、同世代の乙女たちの頂点へ！\n「なめなめオークス」！"},
    {544, "マイルを舞台に女の戦いが始まります！\n「NRAマイル女王杯」！"},
    {638, "さぁ、春のマイル王決定戦、\n「NRAマイル記念」！"},
    {639, "今年も、みんなの夢が走ります！\n「なめなめグランプリ」！"},
    {946, "一瞬たりとも目を離せない電撃の6ハロン、\n「なめなめ短距離ステークス」！"},
    {1024, "夏を越して成長を遂げた乙女たちの戦い、\n「なめなめ秋華賞」！"},
    {1025, "さぁ、ラスト一冠は誰の手に！\n「なめなめ菊花賞」！"},
    {1051, "中距離の猛者が集まった伝統の一戦、\n秋の「なめなめ大賞」！"},
    {1148, "古都の秋を彩るマイル王決定戦、\n「なめなめマイル杯」！"},
    {1149, "さぁ、メスなめの頂点を目指せ！\n「なめなめ女王杯」！"},
    {1150, "世界を相手に、いざ出陣！\n「なめなめワールドカップ」！"},
    {1221, "2歳王者の称号は誰の手に！\n「なめなめ2歳ステークス」！"},
    {1222, "まだ幼さが残る少女たちの戦い！\n「NRA2歳メスなめステークス」！"},
    {1248, "一年を締めくくるお祭りレース！\n「NRAグランプリ」！"},
};

// The last race of a triple crown. Its line is used if the player's slug has won both races `before` it.
struct ThirdCrown { int raceCardId; int before[2]; const char* line; };
constexpr ThirdCrown kThirdCrowns[] = {
    {1024, {419, 519}, "もちろん目指すは三冠達成！\n運命の「なめなめ秋華賞」！"},
    {1025, {420, 518}, "三冠達成か！？ それとも阻止か！？\n運命の「なめなめ菊花賞」！"},
};

bool HasWon(int userRacerId, int raceCardId)
{
    return std::ranges::any_of(UserRaceRecordModel::Get()->CareerOf(userRacerId), [=](const auto& race) {
        return race->raceCardId() == raceCardId && race->IsWin();
    });
}

std::string Introduce(int raceCardId)
{
    const int userRacerId = GameRacerModel::Get()->FindPlayer()->racerId();
    for (const auto& crown : kThirdCrowns)
        if (crown.raceCardId == raceCardId && HasWon(userRacerId, crown.before[0]) && HasWon(userRacerId, crown.before[1]))
            return crown.line;
    for (const auto& introduction : kIntroductions)
        if (introduction.raceCardId == raceCardId) return introduction.line;
    return "各なめゲートに収まりました";
}
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase1State::Say()
{
    return {Introduce(UserHoldRaceModel::Get()->First()->MasterRaceCard()->Id())};
}
