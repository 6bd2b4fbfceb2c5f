#include "Months.h"

#include "../Dice.h"
#include "Breeding.h"
#include "Care.h"
#include "Racing.h"
#include "shared/Ages.h"
#include "shared/Racing.h"

namespace server {
namespace {
constexpr int kStarters = 3;

// Whether any slug can race, now or later.
bool HasHope(Player& player, int now)
{
    return player.racers.FindWhere([&](const Racer& racer) {
        const bool isRaised = IsFoal(racer.racerClass) || IsRunning(racer.racerClass);
        return racer.racerClass == RacerClass::FETUS || (isRaised && !Racing::IsTooOldForDebut(racer, now));
    });
}

// No win for two years, and no young starter that might change this.
bool IsInDrought(Player& player, int now)
{
    constexpr int kLongest = 24, kStillYoung = 48;
    const bool hasWon = player.records.FindWhere([&](const RaceRecord& record) {
        return record.order == 1 && record.month > now - kLongest;
    });
    const bool hasStarter = player.racers.FindWhere([&](const Racer& racer) {
        return racer.baseRacer > 0 && racer.baseRacer <= kStarters && racer.AgeIn(now) < kStillYoung;
    });
    return now >= kLongest && !hasWon && !hasStarter;
}

// The owner's icon is the face of a slug. If that slug has left, chooses another one.
void KeepFace(Player& player)
{
    int& face = player.TheOwner().iconRacerId;
    if (player.racers.Find(face)) return;
    if (const Racer* racer = player.racers.FindWhere([](const Racer& each) { return IsRunning(each.racerClass); }))
        face = racer->id;
}

// In the second spring, the first foal is still small. So this sends one of the slugs that the player could have chosen
// at the start.
void SendOldFriend(Player& player)
{
    constexpr int kSecondSpring = 14;
    const auto isHere = [&](int base) {
        return player.racers.FindWhere([=](const Racer& racer) { return racer.baseRacer == base; });
    };
    int starter = 1;
    while (isHere(starter)) ++starter;
    if (player.TheOwner().month == kSecondSpring && starter <= kStarters)
        player.SendRacer(player.world.master.racers.Get(starter),
                         "はじめの日に会った子です。\n1年かけて、若返って来ました。\n新しい名前を、ください。");
}

// If the player has at least two racers and none that may race is in good form, gives good form to the one that is
// nearest to it. So the player never has to wait for all of them. Racers that are too young count, too.
void KeepSomebodyInForm(Player& player)
{
    const int now = player.TheOwner().month;
    const auto isGood = [](int form) { return Rules::FormPercent(form) >= Care::kGoodForm; };
    const auto stepsToGood = [&](const Racer& racer) {
        int steps = 0;
        while (steps < Rules::kForms && !isGood(Rules::FormAfter(racer.condition, steps))) ++steps;
        return steps;
    };
    Racer* next = nullptr;
    int racers = 0;
    for (Racer& racer : player.racers.All()) {
        racers += IsRunning(racer.racerClass) && !Racing::IsTooOldForDebut(racer, now);
        if (!Racing::MayRace(racer, now)) continue;
        if (isGood(racer.condition)) return;
        if (!next || stepsToGood(racer) < stepsToGood(*next)) next = &racer;
    }
    if (next && racers > 1) next->condition = Rules::FormAfter(next->condition, stepsToGood(*next));
}
}

std::vector<int> Months::Advance(Player& player)
{
    Owner& owner = player.TheOwner();
    if (owner.grasslandContractMonth + kContract <= owner.month) throw Refusal(Why::GrasslandContractEnded);
    if (owner.stableContractMonth + kContract <= owner.month) throw Refusal(Why::StableContractEnded);

    const int before = owner.month++;
    std::vector<int> retired;
    const bool isNewYear = owner.month % kYear == 0;
    for (Racer& racer : player.racers.All()) {
        // The game normally shows each birth, which names the foal. If that was missed, the foal is born here.
        if (owner.month > racer.birthMonth && Breeding::IsDue(racer, owner.month)) Breeding::GiveBirth(player, racer);
        Care::PassMonth(player.world, owner.month, racer);
        if (isNewYear && Rules::MustRetire(racer.racerClass, racer.AgeIn(before))) retired.push_back(racer.id);
    }
    for (const int id : retired) player.Leave(id);
    KeepSomebodyInForm(player);
    KeepFace(player);

    player.runCards.Clear();
    player.TheDiary().boughtBroodmares.clear();
    DrawWeather(player);
    SendOldFriend(player);
    HelpLonelyFarm(player);
    return retired;
}

void Months::HelpLonelyFarm(Player& player)
{
    const int now = player.TheOwner().month;
    const bool isComing = player.inbox.FindWhere([&](const InboxEntry& entry) {
        return entry.kind == InboxKind::Racers && entry.relationId <= kStarters && entry.status == InboxStatus::NotReceived;
    });
    if (!isComing && (!HasHope(player, now) || IsInDrought(player, now)))
        player.SendRacer(player.world.master.racers.Get(Dice::Roll(1, kStarters)), "雨の朝、牧場の前にいました。");
}

void Months::DrawWeather(Player& player)
{
    // For each month, the chances in tenths of sunny, cloudy and rainy weather.
    static const std::vector<int> kSeasons[] = {{5, 3, 2}, {6, 3, 1}, {5, 3, 2}, {4, 3, 3}, {5, 3, 2}, {1, 3, 6},
                                                {4, 3, 3}, {6, 2, 2}, {4, 3, 3}, {5, 3, 2}, {5, 4, 1}, {5, 4, 1}};
    static const std::vector<int> kGoings[] = {{7, 3, 0, 0}, {5, 4, 1, 0}, {0, 2, 5, 3}};
    const int month = player.TheOwner().month % kYear;
    player.weather.Clear();
    for (const Place& place : player.world.master.places) {
        const auto weather = Dice::Weighted(kSeasons[month]);
        player.weather.Add({.id = place.id, .placeId = place.id, .weather = static_cast<int>(weather) + 1,
                            .going = static_cast<int>(Dice::Weighted(kGoings[weather])) + 1});
    }
}

Months::Bonus Months::Greet(Player& player, Moment now)
{
    Diary& diary = player.TheDiary();
    const int today = Clock::LocalDay(now), seen = Clock::LocalDay(Clock::Read(player.TheOwner().lastDaily));
    player.TheOwner().lastDaily = Clock::Text(now);
    if (diary.loginDays > 0 && seen == today) return {};
    diary.loginsInARow = seen == today - 1 ? diary.loginsInARow + 1 : 1;
    ++diary.loginDays;

    Bonus bonus;
    const auto& daily = player.world.master.dailyBonuses;
    if (!daily.empty()) {
        const DailyBonus& row = daily[static_cast<std::size_t>(diary.loginsInARow - 1) % daily.size()];
        player.Send(ItemId::FriendPoint, row.friendPoints, row.description);
        player.Send(ItemId::Gold, row.gold, row.description);
        bonus.daily = row.id;
    }
    // After the last day, the presents start again. Then they only lie in the inbox: the game shows no screen for them.
    const auto& bonuses = player.world.master.totalBonuses;
    const int lastDay = static_cast<int>(bonuses.size());
    if (lastDay == 0) return bonus;
    const bool isFirstRound = diary.loginDays <= lastDay;
    if (const TotalBonus* row = bonuses.Find((diary.loginDays - 1) % lastDay + 1)) {
        constexpr int kRacer = 3;
        const std::string words = isFirstRound ? row->description : "毎日のログインのごほうびです。";
        if (row->relation == kRacer) player.SendRacer(player.world.master.racers.Get(row->relationId), words);
        else player.Send(row->relationId, row->amount, words);
        if (isFirstRound) bonus.total = row->id;
    }
    return bonus;
}
}
