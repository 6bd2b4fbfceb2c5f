#pragma once

#include <array>
#include <string>
#include <vector>

#include "../Player.h"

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
    int misfit = 0, power = 0, dexterity = 0;  // have done their work when the game gets it
    int talent = 0;  // of a rival, among its like
    int oddsTimesTen = 0;
    bool isLateStart = false, isExplosiveRun = false, isRocketStart = false, isQuickRun = false;
    std::vector<int> skills;
    bool isPlayers = false, isRested = false;

    std::array<int*, 4> Abilities() { return {&speed, &stamina, &acceleration, &spirit}; }
    int BestStrategy() const;  // as the game suggests it: run from the front, second, third, or last
    double Strength(int common) const;  // how the crowd sees it, when all get so much on top of each ability
    void Describe(Columns& column);
};

// A rival whom the player has met: how good it is among its like, and its form. A stranger may be anything.
struct KnownRival { BaseRacer racer; int talent = 0, condition = 0; };

namespace Field {
constexpr std::size_t kSize = 12;
constexpr int kLowestRivalForm = 8, kBestRivalForm = 14;

// So many percent of what the rivals are better or worse than the player's slug, less its head start, are evened out.
// The crowd may doubt what it sees, and gives odds that lie nearer to each other.
struct Openness { int percent = 0, headStart = 0, doubt = 0; };

// A race as the farm finds it today.
struct Occasion {
    const World& world;
    const RaceCard& card;
    int going = 1;  // the state of the ground, 1 to 4
    int fame = 0;   // of the farm: `Racing::Fame`
    Openness openness = {};
};

// Rivals who suit the race and the farm's fame, the player's slug among them, and the odds, in the order of their gates.
// Those whom the player knows may be among them.
std::vector<Entrant> Make(const Occasion& race, const Entrant& own, const std::vector<KnownRival>& known = {});
std::vector<Entrant> MakeRivals(const World& world, const RaceCard& card, int jockeyOfPlayer, int strength,
                                const std::vector<KnownRival>& known = {});
void SetOdds(const World& world, const RaceCard& card, std::vector<Entrant>& field, int doubt = 0);
void Strengthen(std::vector<Entrant>& field, const Balance& balance);  // after the odds, so that nobody runs dry
std::string HeldRace(const std::vector<Entrant>& field, int raceCardId, int going, int weather);  // for the game
int Popularity(const std::vector<Entrant>& field);  // of the player's slug; 1 is the favourite

// A slug of the player's, with the luck of the day.
Entrant Enter(const Racer& racer, int jockeyId, int ageInYears, std::vector<int> skills);
}
