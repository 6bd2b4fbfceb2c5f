#include "raceflow/JockeyComment.h"

#include <algorithm>
#include <cmath>
#include <map>

#include "data/RaceResultModel.h"
#include "data/UserBattleModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacerEntity.h"
#include "framework/ConditionEnum.h"
#include "framework/Format.h"
#include "framework/GameDataManager.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceAgain.h"
#include "shared/Racing.h"
#include "store/master/MasterRaceCardEntity.h"

namespace {
// The last digits of the id; those of one digit are for races like any other.
enum Comment {
    Won = 6, WonNarrowly = 61, WonEasily, WonFromBehind, WonGreatRace,
    FavouriteLost = 7, LostNarrowly = 71, LostWithHonour, LostBadly, TooHeavy, Exhausted, OutOfForm, LostTheLead,
    OffDistance, WrongStrategy, LateStart = 70,
    OutsiderLost = 8, SoftGround = 81, WinnerInForm, BoxedIn, WinnerInTopForm, TooFarBack, OuterGate,
};
constexpr float kNarrow = 1.5f, kEasy = 10;  // metres: less than a length, more than five
constexpr int kPodium = 3, kLastPrize = 5, kHalfOfTheField = 6, kAmongTheLast = 10;  // places
constexpr int kMiddleGate = 6, kOuterGate = 9;
constexpr int kMuchTooHeavy = 10;  // kilograms: a race takes off some of them, so a few are no fault

// The slug's first G1, G2 or G3.
bool IsGreatDay(int racerId)
{
    const RaceGradeEnum grade = UserHoldRaceModel::Get()->First()->MasterRaceCard()->RaceGradeType();
    const auto isLikeIt = [=](const auto& race) { return race->IsWin() && race->RaceGradeType() == grade; };
    return grade != RaceGradeEnum::None &&
           std::ranges::count_if(UserRaceRecordModel::Get()->CareerOf(racerId), isLikeIt) == 1;
}

// Before the end. A race that was left before its result has been forgotten: 0.
int PlaceOf(int gate, const std::map<int, int>& places)
{
    const auto place = places.find(gate);
    return place == places.end() ? 0 : place->second;
}

Comment OfVictory(const RaceResultEntity& player)
{
    const auto second = RaceResultModel::Get()->FindByOrder(2);
    const float lead = second ? second->GoaledMargin() : 0;
    if (IsGreatDay(player.RacerId())) return WonGreatRace;
    if (lead <= 0) return Won;  // a dead heat
    if (PlaceOf(player.Id(), GameDataManager::Instance()->_remain600mOrder) >= kHalfOfTheField) return WonFromBehind;
    if (lead > kEasy) return WonEasily;
    return lead <= kNarrow ? WonNarrowly : Won;
}

int FormOf(const GameRacerEntity& racer)
{
    return ExConditionEnum::GetValue(static_cast<ConditionEnum>(racer.ConditionId()));
}

// In a battle it runs as on the day when it was registered, however long it waits.
bool ShouldHaveWaited(const GameRacerEntity& racer)
{
    return !UserBattleModel::FindHeld() && FormOf(racer) < Rules::kGoodForm;
}

// Points that soft ground has taken from each of its abilities, and not from the winner's. Between neighbours it slows
// nobody.
int LostInMud(const GameRacerEntity& racer, const GameRacerEntity& winner)
{
    constexpr int kTenthsForPower = 2;  // groundTenths in server/balance.json
    const auto ground = UserHoldRaceModel::Get()->First()->RaceCourseConditionType();
    const int softness = static_cast<int>(ground) - static_cast<int>(RaceCourseConditionEnum::Firm);
    return UserBattleModel::FindHeld() ? 0 : softness * (winner.Power() - racer.Power()) * kTenthsForPower / 10;
}

// Whoever is in top form hops in the paddock: there it can be seen before the next race.
Comment OfForm(const GameRacerEntity& racer, const GameRacerEntity& winner)
{
    if (ShouldHaveWaited(racer)) return OutOfForm;
    return winner.ConditionId() == Rules::kFormPeak ? WinnerInTopForm : WinnerInForm;
}

// What cost most of the race. A narrow one would have been won without it; of a clear defeat it is at least the half.
// None when there is no such thing, or when the race is forgotten: whoever closed the game before its end has lost the
// skills that were seen in it.
Comment ReasonOf(const GameRacerEntity& racer, float behindWinner)
{
    constexpr float kSame = 0.01f;
    if (std::abs(LeadIf({}) + behindWinner) > kSame) return {};

    const auto card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    const auto winner = GameRacerModel::Get()->FindById(RaceResultModel::Get()->FindByOrder(1)->Id());
    const int tooSlow = racer.GetDistanceAdjustment(*card), inMud = LostInMud(racer, *winner);
    const int bestStrategy = static_cast<int>(racer.GetBestStrategy());
    constexpr int kSenkou = static_cast<int>(StrategyEnum::Senkou);
    const struct { Comment reason; bool isSo; Otherwise otherwise; } doubts[] = {
        {LostTheLead, true, {.isTireless = true}},
        {LateStart, racer.isLateStart(), {.fields = {{"ils", false}}}},
        {OfForm(racer, *winner), FormOf(*winner) > FormOf(racer), {.fields = {{"ci", winner->ConditionId()}}}},
        {OffDistance, tooSlow > 0, {.more = {tooSlow, 0, 0, 0}}},
        {WrongStrategy, racer.Strategy() != racer.GetBestStrategy(), {.fields = {{"str", bestStrategy}}}},
        {TooHeavy, racer.Overweight() >= kMuchTooHeavy, {.fields = {{"w", racer.weight() - racer.Overweight()}}}},
        {SoftGround, inMud > 0, {.more = {inMud, inMud, inMud, inMud}}},
        {BoxedIn, true, {.hasFreeWay = true}},
        {OuterGate, racer.Id() >= kOuterGate, {.gate = kMiddleGate}},
        {TooFarBack, racer.Strategy() >= StrategyEnum::Sashi, {.fields = {{"str", kSenkou}}}},
    };
    Comment reason{};
    float most = behindWinner <= kNarrow ? 0 : -behindWinner / 2;
    for (const auto& [comment, isSo, otherwise] : doubts) {
        const float lead = isSo ? LeadIf(otherwise) : -behindWinner;
        if (lead > most) reason = comment, most = lead;
    }
    return reason;
}

Comment OfDefeat(const RaceResultEntity& player)
{
    const auto racer = GameRacerModel::Get()->FindPlayer();
    const auto ownSlug = player.UserRacer();
    const int place = player.RealOrder(), popularity = racer->Popularity();
    float behindWinner = 0;
    for (const auto& finisher : RaceResultModel::Get()->FindAll())
        if (finisher->Order() <= player.Order()) behindWinner += finisher->GoaledMargin();

    const bool hasLed = PlaceOf(player.Id(), GameDataManager::Instance()->_remain200mOrder) == 1;
    const bool isFavourite = popularity <= kHalfOfTheField;
    const bool isHonourable = place <= std::clamp(popularity, kPodium, kLastPrize), isNarrow = behindWinner <= kNarrow;
    const bool mightHaveWon = popularity == 1 || hasLed || isNarrow;
    const Comment reason = mightHaveWon || (isFavourite && !isHonourable) ? ReasonOf(*racer, behindWinner) : Comment{};
    if (reason != Comment{}) return reason;
    if (isNarrow) return LostNarrowly;
    if (racer->Overweight() >= kMuchTooHeavy) return TooHeavy;
    if (ownSlug && ownSlug->IsMaxExhaustion()) return Exhausted;
    if (isHonourable) return LostWithHonour;
    if (place >= kAmongTheLast) return ShouldHaveWaited(*racer) ? OutOfForm : LostBadly;
    return isFavourite ? FavouriteLost : OutsiderLost;
}
}

std::string JockeyComment()
{
    constexpr int kJockeys = 5000;
    const auto player = RaceResultModel::Get()->FindPlayer();
    const int comment = player->RealOrder() == 1 ? OfVictory(*player) : OfDefeat(*player);
    return Format("{0}{1}", {player->JockeyId() + kJockeys, comment});
}
