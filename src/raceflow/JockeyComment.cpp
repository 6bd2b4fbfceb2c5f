#include "raceflow/JockeyComment.h"

#include <algorithm>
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
#include "shared/Racing.h"
#include "store/master/MasterRaceCardEntity.h"

namespace {
// The last digits of the id; those of one digit are for races like any other.
enum Comment {
    Won = 6, WonNarrowly = 61, WonEasily, WonFromBehind, WonGreatRace,
    FavouriteLost = 7, LostNarrowly = 71, LostWithHonour, LostBadly, TooHeavy, Exhausted, OutOfForm, LostTheLead,
    OffDistance, WrongStrategy, LateStart = 70,
    OutsiderLost = 8, SoftGround = 81, WinnerInForm,
};
constexpr float kNarrow = 1.5f, kEasy = 10;  // metres: less than a length, more than five
constexpr float kLostByLeading = 5;          // whoever leads tires in the end
constexpr int kPodium = 3, kLastPrize = 5, kHalfOfTheField = 6, kAmongTheLast = 10;  // places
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
bool ShouldHaveWaited(const GameRacerEntity& racer) { return !UserBattleModel::FindHeld() && FormOf(racer) < Rules::kGoodForm; }

// From behind, though it had rather led. The other way round it loses nothing.
bool IsHeldBack(const GameRacerEntity& racer)
{
    return racer.GetBestStrategy() <= StrategyEnum::Senkou && racer.Strategy() >= StrategyEnum::Sashi;
}

// How soft the ground was. Between neighbours it slows nobody.
int Softness()
{
    const auto ground = UserHoldRaceModel::Get()->First()->RaceCourseConditionType();
    return UserBattleModel::FindHeld() ? 0 : static_cast<int>(ground) - static_cast<int>(RaceCourseConditionEnum::Firm);
}

// What cost a slug that many believed in the most, beside the winner; none when that does not explain its defeat.
Comment ReasonOf(const GameRacerEntity& favourite, float behindWinner)
{
    const auto card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    const auto winner = GameRacerModel::Get()->FindById(RaceResultModel::Get()->FindByOrder(1)->Id());
    // In metres, as they were lost in a thousand races.
    const struct { Comment reason; float metres; } costs[] = {
        {LateStart, favourite.isLateStart() ? 8.f : 0.f},
        {ShouldHaveWaited(favourite) ? OutOfForm : WinnerInForm, 0.6f * (FormOf(*winner) - FormOf(favourite))},
        {OffDistance, 0.5f * favourite.GetDistanceAdjustment(*card)},
        {WrongStrategy, IsHeldBack(favourite) ? 4.f : 0.f},
        {SoftGround, 0.15f * Softness() * (winner->Power() - favourite.Power())},
    };
    constexpr float kNoticed = 1.5f;
    const auto [reason, metres] = *std::ranges::max_element(costs, {}, [](const auto& cost) { return cost.metres; });
    return metres >= std::max(kNoticed, behindWinner / 2) ? reason : Comment{};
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
    if (hasLed && behindWinner <= kLostByLeading) return LostTheLead;
    if (behindWinner <= kNarrow) return LostNarrowly;
    if (racer->Overweight() >= kMuchTooHeavy) return TooHeavy;
    const bool isFavourite = popularity <= kHalfOfTheField;
    const bool isHonourable = place <= std::clamp(popularity, kPodium, kLastPrize);
    const bool wasToWin = popularity == 1;
    const Comment reason = wasToWin || (isFavourite && !isHonourable) ? ReasonOf(*racer, behindWinner) : Comment{};
    if (reason != Comment{}) return reason;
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
