/*
 * Turns a win of the player's slug into cleared missions and reports to the offer wall.
 * CheckMission leaves at once unless the slug came first, then goes from the checks for any win to
 * those by grade. For a G1 it settles the counts over all the player's slugs, the titles of this
 * one slug, and the mission of the race itself. The records must already hold the race just run.
 * CheckAchievement stands apart: it looks only at total earnings, whatever the place.
 */
#include "raceflow/RaceMissions.h"

#include "data/GameUserAchievementModel.h"
#include "data/GameUserMissionModel.h"
#include "data/RaceResultModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserModel.h"
#include "data/UserRacerEntity.h"
#include "data/UserWeeklyMissionModel.h"
#include "engine/device/Reports.h"
#include "framework/GameConstants.h"
#include "framework/Privacy.h"
#include "raceflow/RaceResultUtils.h"
#include "store/master/MasterRaceCardEntity.h"

namespace {
using Records = UserRaceRecordModel::Records;
using enum MissionEnum;

// Pairs a G1 race with the mission for winning it. The list of all G1 races is drawn from the same
// table, so a new row extends both.
struct G1Race { RaceCardEnum race; MissionEnum mission; };
constexpr G1Race kG1Races[] = {
    {RaceCardEnum::NamenameHai, WinRaceNamenameHai},
    {RaceCardEnum::NRATankyoriKinen, WinRaceNRATankyoriKinen},
    {RaceCardEnum::NamenameOukaSyo, WinRaceNamenameOukasyo},
    {RaceCardEnum::NamenameSatsukiSyo, WinRaceNamenameSatsukisyo},
    {RaceCardEnum::NamenameTaisyoSpring, WinRaceNamenameTaisyoSpring},
    {RaceCardEnum::NRA3SaiMileHai, WinRaceNRA3SaiMilehai},
    {RaceCardEnum::NamenameDarby, WinRaceNamenameDarby},
    {RaceCardEnum::NamenameOaks, WinRaceNamenameOaks},
    {RaceCardEnum::NRAMileZyoouHai, WinRaceNRAMileZyoouhai},
    {RaceCardEnum::NRAMileKinen, WinRaceNRAMileKinen},
    {RaceCardEnum::NamenameGrandPrix, WinRaceNamenameGrandPrix},
    {RaceCardEnum::NamenameTankyoriStakes, WinRaceNamanameTankyoriStakes},
    {RaceCardEnum::NamenameSyuukaSyo, WinRaceNamenameSyukasyo},
    {RaceCardEnum::NamenameKikkaSyo, WinRaceNamenameKikkasyo},
    {RaceCardEnum::NamenameTaisyoAutumn, WinRaceNamenameTaisyoAutumn},
    {RaceCardEnum::NamenameMileHai, WinRaceNamenameMilehai},
    {RaceCardEnum::NamenameZyoouHai, WinRaceNamenameZyoouhai},
    {RaceCardEnum::NamenameWorldCup, WinRaceNamenameWorldCup},
    {RaceCardEnum::Namename2SaiStakes, WinRaceNamename2SaiStakes},
    {RaceCardEnum::NRA2SaiFillyStakes, WinRaceNRA2SaiFillyStakes},
    {RaceCardEnum::NRAGrandPrix, WinRaceNRAGrandPrix},
};
// Built at compile time from the table above, so the two cannot drift apart. With 21 rows, winning
// all G1 takes 21 different races.
constexpr auto kAllG1 = [] {
    std::array<RaceCardEnum, std::size(kG1Races)> races{};
    for (std::size_t i = 0; i < races.size(); ++i) races[i] = kG1Races[i].race;
    return races;
}();
constexpr std::array kSixCrown{RaceCardEnum::NamenameOukaSyo, RaceCardEnum::NamenameSatsukiSyo,
                               RaceCardEnum::NamenameDarby, RaceCardEnum::NamenameOaks,
                               RaceCardEnum::NamenameSyuukaSyo, RaceCardEnum::NamenameKikkaSyo};
constexpr std::array kTaisyo{RaceCardEnum::NamenameTaisyoSpring, RaceCardEnum::NamenameTaisyoAutumn};
constexpr std::array kGrandPrix{RaceCardEnum::NamenameGrandPrix, RaceCardEnum::NRAGrandPrix};

void Clear(MissionEnum mission) { GameUserMissionModel::Get()->ClearMission(mission); }

// Clears only the highest mission that is reached.
void ClearByCount(const Records& wins, MissionEnum ten, MissionEnum hundred, MissionEnum thousand)
{
    // The tests must run from the top: 137 wins clear only the mission for a hundred, but would
    // stop at the one for ten if that were asked first.
    if (wins.size() >= 1000) Clear(thousand);
    else if (wins.size() >= 100) Clear(hundred);
    else if (wins.size() >= 10) Clear(ten);
}

bool CheckMission(const Records& wins, RaceResultUtils::Races races, MissionEnum mission)
{
    // GetCount counts the races of the list that were won, not the wins: the spring race of
    // kTaisyo won twice is 1 of 2 and clears nothing. A result of true says that the set is
    // complete, not that it has just become so.
    if (RaceResultUtils::GetCount(wins, races) < std::ssize(races)) return false;
    Clear(mission);
    return true;
}

void Report(const char* title)
{
    if (!Privacy::IsOptOut()) OfferWall::Get().Report(GameConstants::OfferWall::Racer, title, 1);
}

void CheckRaceOfTheWeek(int raceCardId)
{
    const auto week = UserWeeklyMissionModel::Get()->First();
    const auto mission = GameUserMissionModel::Get()->FindThisWeekRace();
    // Nothing happens if the week has no row, its race is another one, or its mission is not
    // found.
    if (!week || week->RaceCardId() != raceCardId || !mission) return;
    // A mission whose status is already past Opened is left as it is.
    if (mission->MissionStatusType() <= MissionStatusEnum::Opened) Clear(WinRace);
}

void CheckFarm(const Records& wins)
{
    ClearByCount(wins, WinRaceG1TenTimes, WinRaceG1HundredTimes, WinRaceG1ThousandTimes);
    if (CheckMission(wins, kAllG1, WinRaceAllG1)) Report("全G1制覇");
    // Opting out stops only what goes to the offer wall; the missions above are cleared
    // regardless.
    if (Privacy::IsOptOut()) return;
    // The number of different races, so at most 21. ClearByCount above takes the number of wins
    // instead: one race won three times is 3 there and 1 here.
    const int different = RaceResultUtils::GetCount(wins, kAllG1);
    OfferWall::Get().SetCohort(GameConstants::OfferWall::TotalG1Wins, std::to_string(different) + " 勝");
}

void CheckCrowns(const Records& wins, SexEnum sex)
{
    const auto check = [&](RaceResultUtils::Races races, MissionEnum mission) {
        if (CheckMission(wins, races, mission)) Report("三冠達成");
    };
    // A slug of neither sex is treated like a male and can win only this crown.
    if (sex == SexEnum::Male || sex == SexEnum::Neither)
        check(RaceResultUtils::kOsunameTripleCrown, MakeTripleCrownOsuname);
    if (sex == SexEnum::Female) {  // may win either crown
        check(RaceResultUtils::kOsunameTripleCrown, MakeTripleCrownMesuname);
        // The two checks do not exclude each other, so a female that has completed both crowns
        // clears both missions.
        check(RaceResultUtils::kMesunameTripleCrown, MakeTripleCrownMesuname);
    }
}

void CheckRacer(const Row<UserRacerEntity>& racer)
{
    const auto wins = RaceResultUtils::G1Wins(racer->Id());
    CheckCrowns(wins, racer->SexType());
    CheckMission(wins, kSixCrown, MakeSixCrownName);
    CheckMission(wins, kTaisyo, WinRaceNamenameTaisyoSpringAndAutumn);
    CheckMission(wins, kGrandPrix, WinRaceGrandPrixSpringAndAutumn);
    if (RaceResultUtils::GetCount(wins, kAllG1) == 3) Report("殿堂入り");
}
}

void RaceMissions::CheckMission()
{
    const auto player = RaceResultModel::Get()->FindPlayer();
    if (player->Order() > 1) return;
    const auto raceCard = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    CheckRaceOfTheWeek(raceCard->Id());
    ClearByCount(UserRaceRecordModel::Get()->FindAllWhere([](const auto& record) { return record.IsWin(); }),
                 WinRaceTenTimes, WinRaceHundredTimes, WinRaceThousandTimes);

    // G3 and G2 have just this mission and the counts above; the return below keeps them out of
    // the G1 checks.
    if (raceCard->RaceGradeType() == RaceGradeEnum::G3) Clear(WinRaceG3);
    if (raceCard->RaceGradeType() == RaceGradeEnum::G2) Clear(WinRaceG2);
    if (raceCard->RaceGradeType() != RaceGradeEnum::G1) return;
    CheckFarm(RaceResultUtils::G1Wins());
    CheckRacer(player->UserRacer());
    // Matches the race just run, not earlier wins; a G1 race that is not in the table clears
    // nothing here.
    for (const auto& [race, mission] : kG1Races)
        if (static_cast<int>(race) == raceCard->Id()) Clear(mission);
}

void RaceMissions::CheckAchievement()
{
    // 100,000,000 units of 10,000 make 1,000,000,000,000 gold, so TotalEarnings must be counted in
    // the same units.
    constexpr std::int64_t kTrillionGold = 100'000'000;  // in units of 10,000
    if (UserModel::Player()->TotalEarnings() >= kTrillionGold)
        GameUserAchievementModel::Get()->ClearAchievement(AchievementEnum::Win1TrillionGold);
}
