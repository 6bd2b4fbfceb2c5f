#pragma once

#include <array>
#include <string>
#include <vector>

#include "../data/Player.h"

namespace server {
// The twelve slugs of a race.
struct Entrant {
    int racerId = 0;
    std::string name;
    int jockeyId = kApprentice, weight = 450, idealWeight = 450;
    int speed = 0, stamina = 0, acceleration = 0, spirit = 0;
    int age = 0;
    Sex sex = Sex::None;
    int constitution = 1, growthSpeed = 1, condition = 11, distance = 1, flexibility = 1, strategy = 0;
    Looks looks;
    int misfit = 0, power = 0, dexterity = 0;  // only used here, not sent to the game
    int talent = 0;  // of a rival: its strength relative to the field
    int oddsTimesTen = 0;
    bool isLateStart = false, isExplosiveRun = false, isRocketStart = false, isQuickRun = false;
    std::vector<int> skills;
    bool isPlayers = false, isRested = false;

    std::array<int*, 4> Abilities() { return {&speed, &stamina, &acceleration, &spirit}; }
    int BestStrategy() const;  // as the game suggests it: 1 to run in front, to 4 to run last
    double Strength(int common) const;  // its overall strength; `common` is added to each ability
    void Describe(Columns& column);
};

// A rival that the player has met before, with its talent and its form. For strangers, both are random.
struct KnownRival { BaseRacer racer; int talent = 0, condition = 0; };

namespace Runners {
constexpr std::size_t kSize = 12;
constexpr int kLowestRivalForm = 8, kBestRivalForm = 14;

// How open a race is. The rivals' abilities are moved by `percent` toward a strength that is `headStart` below that of
// the player's slug, and by `closeness`, also in percent, toward each other.
struct Openness { int percent = 0, headStart = 0, closeness = 0; };

// A race, and the conditions for it today.
struct Occasion {
    const World& world;
    const RaceCard& card;
    int going = 1;  // the state of the ground, 1 to 4
    int fame = 0;   // of the farm: `Racing::Fame`
    Openness openness = {};
};

// The whole field with its odds, in the order of the gates: the player's slug, and rivals that suit the race and the
// farm's fame. Some of them may be `known`.
std::vector<Entrant> Make(const Occasion& race, const Entrant& own, const std::vector<KnownRival>& known = {});
std::vector<Entrant> MakeRivals(const World& world, const RaceCard& card, int jockeyOfPlayer, int strength,
                                const std::vector<KnownRival>& known = {});
void SetOdds(const World& world, const RaceCard& card, std::vector<Entrant>& field);
// Raises all abilities equally, so that no slug runs out of stamina. Call it after SetOdds.
void Strengthen(std::vector<Entrant>& field, const Balance& balance);
std::string HeldRace(const std::vector<Entrant>& field, int raceCardId, int going, int weather);  // for the game
int Popularity(const std::vector<Entrant>& field);  // of the player's slug; 1 is the favourite

// The player's slug as an entrant. Draws at random whether it starts late, and whether special runs succeed.
Entrant Enter(const Racer& racer, int jockeyId, int ageInYears, std::vector<int> skills);
}
}
