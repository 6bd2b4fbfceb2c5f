#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "Columns.h"
#include "Kinds.h"

namespace server {
// The rows of a player, in the form in which they are stored and sent to the game. Months count from January of the
// first year. Times are texts in the format of Clock::Text.

// A slug's face and body.
struct Looks {
    int eye = 1, eyebrow = 1, nose = 1, mouth = 1, color1 = 1, color2 = 1, pattern = 1;

    void Describe(Columns& column);
};

struct Owner {
    int id = 0;
    std::string name, invitationId, crownName;
    bool isPrefixCrownName = true;
    GameStateEnum state = GameState::TutorialStart;
    int actionPoints = 0;
    std::string actionPointTime;
    int month = 0;  // that the farm's calendar shows
    int iconRacerId = 0;
    int grassland = 1, grasslandContractMonth = 0, stable = 1, stableContractMonth = 0;
    std::string lastLogin;  // before the current login
    std::string lastActive, lastDaily, encouragedUntil;
    int friendLimit = 0;
    bool hasEnded = false;

    int logins = 0, wins = 0, topGradeWins = 0, born = 0, grown = 0, hallOfFame = 0;
    std::int64_t earnings = 0;
    int trainings = 0, restsOfOneMonth = 0, restsOfTwoMonths = 0, hotSprings = 0;

    void Describe(Columns& column);
};

// A slug in any stage of its life.
struct Racer {
    int id = 0;
    std::string name;
    int rarity = 1, birthMonth = 0, hometown = 0;
    Sex sex = Sex::None;
    RacerClass racerClass = RacerClass::None, previousClass = RacerClass::None;
    int idealWeight = 450, weight = 450, condition = 5, exhaustion = 0;
    int energy = 0;         // a mating takes 100
    int returnMonth = 0;    // when a rest is over
    int trainingMonth = 0;  // when it may train again
    int growthSpeed = 1;
    int speed = 0, stamina = 0, acceleration = 0, spirit = 0;
    int speedLimit = 0, staminaLimit = 0, accelerationLimit = 0, spiritLimit = 0;
    int instability = 0, power = 0, dexterity = 0, temper = 0;
    int constitution = 1, distance = 1, flexibility = 1;
    int baseRacer = 0;     // from which it was made; 0 if bred on the farm
    int parentSource = 0;  // its mother, if bred on the farm
    int sireId = 0, broodmareId = 0;
    std::string sireName, broodmareName;
    Looks looks;
    bool isTrained = false, isRaced = false;  // this month
    bool isNew = false, isHungry = false;
    bool isNamed = false;  // by the player
    bool isRested = false;  // until its next race
    int battleCount = 0, battleWins = 0;
    bool hasWonG1 = false, hasTripleCrown = false, hasSixCrowns = false, isInHallOfFame = false;

    int AgeIn(int month) const { return month - birthMonth; }
    int SumOfLimits() const { return speedLimit + staminaLimit + accelerationLimit + spiritLimit; }
    int AverageLimit() const { return SumOfLimits() / 4; }
    void Describe(Columns& column);
};

struct Item {
    int id = 0, itemId = 0, amount = 0, group = 0;
    ItemLimit limit = ItemLimit::NoLimit;
    std::string endTime;
    int relationId = 0;

    void Describe(Columns& column);
};

struct Gems {
    int id = 0, paid = 0, free = 0;
    bool isSuccess = true;

    void Describe(Columns& column);
};

// A skill of a slug; also one that awakens in the present race.
struct Skill {
    int id = 0;
    std::string owner;
    int racerId = 0, skillId = 0;
    bool isActive = false;

    void Describe(Columns& column);
};

struct InbreedFactor {
    int id = 0;
    std::string owner;
    int racerId = 0, factorId = 0;

    void Describe(Columns& column);
};

// The fourteen ancestors of a slug: parents, grandparents and great-grandparents. Not sent to the game.
struct Pedigree {
    int id = 0;  // the slug's
    std::vector<std::string> names;
    std::vector<int> hometowns, factors;
    int generation = 0;  // how many in a row were bred on the farm

    void Describe(Columns& column);
};

struct Pregnancy {
    int id = 0;
    std::string owner;
    int fetusId = 0;
    std::string name;
    Sex sex = Sex::None;
    int hometown = 0, rarity = 1;
    Looks looks;
    int sireId = 0, broodmareId = 0, broodmareSireId = 0;
    std::string sireName, broodmareName, broodmareSireName;
    int month = 0;  // of the mating

    void Describe(Columns& column);
};

struct RaceRecord {
    int id = 0;
    std::string owner;
    int racerId = 0, month = 0, ageInMonths = 0;
    std::string racerName;  // kept when the slug leaves the farm
    RacerClass racerClass = RacerClass::None;
    int raceCardId = 0, jockeyId = 0, weather = 0, going = 0, strategy = 0;
    bool isLateStart = false, isRocketStart = false, isQuickRun = false, isExplosiveRun = false;
    int popularity = 0, order = 0;
    double time = 0, margin = 0;

    void Describe(Columns& column);
};

struct RacerJockey {
    int id = 0;
    std::string owner;
    int racerId = 0, jockeyId = 0, races = 0;

    void Describe(Columns& column);
};

struct Weather {
    int id = 0, placeId = 0, weather = 1, going = 1;

    void Describe(Columns& column);
};

// The race that was entered, or its result, as a text that only the game reads.
struct RaceState {
    int id = 0;
    std::string owner, text;

    void Describe(Columns& column);
};

struct RunCard {
    int id = 0, raceCardId = 0;

    void Describe(Columns& column);
};

struct InboxEntry {
    int id = 0;
    std::string owner;
    InboxKind kind = InboxKind::Items;
    int relationId = 0, amount = 1;
    bool isDisposable = true, isRental = false;
    InboxStatus status = InboxStatus::NotReceived;
    std::string message, endTime, created, updated;

    void Describe(Columns& column);
};

struct CompletedMission {
    int id = 0, missionId = 0;
    bool isReceived = false;

    void Describe(Columns& column);
};

// A friend, or an open friend request. The profile is in World::neighbours.
struct FriendLink {
    int id = 0;
    std::string owner, code;
    FriendStatus status = FriendStatus::NOT_FRIENDS;

    void Describe(Columns& column);
};

// A slug in the battle team: a copy made when it was registered.
struct BattleRacer {
    int id = 0;
    std::string owner;
    int racerId = 0, slot = 0, age = 0, jockeyId = kApprentice, strategy = 0, wins = 0, races = 0;
    Racer racer;

    void Describe(Columns& column);
};

struct Battle {
    int id = 0, battleRacerId = 0, invitationId = 0, joined = 0;
    bool hasResult = false;
    int order = 0;  // of the player's slug
    int sex = 0, age = 0, rank = 0, color = 0, jockey = 0, racecourseId = 0, weather = 0, going = 0, hour = 0,
        minute = 0;
    std::string created, start, hostName;
    std::vector<std::string> members;  // JSON objects

    void Describe(Columns& column);
};

// What the server remembers of a player and does not tell.
struct Diary {
    int id = 0;
    std::string login;  // the current one
    int loginsInARow = 0, loginDays = 0;
    int freeDrawDay = 0;
    int heldRacerId = 0, heldCardId = 0, heldJockeyId = 0, heldPopularity = 0;
    int heldRecordId = 0;  // 0 until that race was run
    std::vector<int> boughtBroodmares;  // this month

    void Describe(Columns& column);
};

// A slug of another farm that has run against the player's. Its abilities come from a base racer.
struct Rival {
    int id = 0, baseRacer = 0;
    std::string name;
    Looks looks;
    int birthMonth = 0, bestMonth = 0, lastRace = -1;  // its form is best in `bestMonth`, and lowest half a year later
    int talent = 0;
    RacerClass racerClass = RacerClass::None;
    int wins = 0;  // against the player's slugs

    int AgeIn(int month) const { return month - birthMonth; }
    void Describe(Columns& column);
};

// The last milestone of a kind for which the player has had a letter.
struct Celebration {
    int id = 0;
    std::string of;
    int number = 0;
    std::vector<std::string> slugs;  // named in letters so far

    void Describe(Columns& column);
};
}
