/*
 * Keeps the fixed data of the game in memory as tables of plain rows that are looked up by id.
 * Each row type has an `id`, which MasterTable searches, and a Describe(), which ties its fields
 * to the columns of a JSON file. Master owns the tables, together with the document made from the
 * same files and its hash. Find() leaves an unknown id to the caller, while Get() turns it into a
 * Refusal.
 */
#pragma once

#include <algorithm>
#include <array>
#include <string>
#include <string_view>
#include <vector>

#include "../Refusal.h"
#include "Columns.h"
#include "Kinds.h"
#include "Rows.h"

namespace server {
// Rows of assets/master, with the fields that rules need. Their names there are the keys in Describe().

struct BaseRacer {
    int id = 0;
    std::string name;
    int rarity = 1, hometown = 0, speed = 0, stamina = 0, acceleration = 0, spirit = 0, constitution = 1, distance = 1,
        growthSpeed = 1, instability = 0, temper = 0, flexibility = 1, power = 0, dexterity = 0, weight = 450;
    Looks looks;
    int sireId = 0, broodmareId = 0, strategy = 0, age = 0;
    Sex sex = Sex::None;
    RacerClass racerClass = RacerClass::None;
    // Filled from three separate columns, skillId1 to skillId3, in this order.
    std::array<int, 3> skills{};

    void Describe(Columns& column);
};

struct BaseFactor {
    // The row has an id of its own, so the factors of a racer are found by searching for racerId
    // and not with Find().
    int id = 0, racerId = 0, factorId = 0;
    void Describe(Columns& column);
};

struct RaceCard {
    static constexpr int kForBattles = 2;  // the `useType` of battles; other races have 0

    int id = 0;
    std::string name;
    RacerClass racerClass = RacerClass::None;
    Grade grade = Grade::None;
    int racecourseId = 0, month = 0, ageConditionId = 0, useType = 0;
    Sex sex = Sex::None;
    // The first prize is at index 0; Prize() takes places that count from 1.
    std::array<int, 5> prizes{};

    // A debut race exists in an ordinary and an early class, so comparing with one of them would
    // miss the other.
    bool IsDebut() const
    {
        return racerClass == RacerClass::BEFORE_DEBUT || racerClass == RacerClass::BEFORE_DEBUT_EARLY;
    }
    RacerClass LateClass() const;  // the ordinary class that belongs to a class for young slugs
    // Order 1 gives prizes[0] and order 5 gives prizes[4]. Others, such as 0 or 6, give 0, so a
    // caller may pass any place without checking it.
    int Prize(int order) const { return order >= 1 && order <= 5 ? prizes[order - 1] : 0; }
    void Describe(Columns& column);
};

struct AgeCondition {
    // Both limits are in months.
    int id = 0, from = 0, to = 0;
    void Describe(Columns& column);
};

struct PrizeItem {
    int id = 0, raceCardId = 0, order = 0, itemId = 0;
    void Describe(Columns& column);
};

struct Racecourse {
    int id = 0, placeId = 0, distance = 0;
    void Describe(Columns& column);
};

struct Place {
    int id = 0;
    bool hasTightTurn = false;
    void Describe(Columns& column);
};

struct Distance {
    int id = 0, from = 0;
    void Describe(Columns& column);
};

struct Hometown {
    int id = 0;
    std::string name;
    void Describe(Columns& column);
};

struct GrowthPoint {
    // `percent` is the column `increase`. Several rows can share a growth speed, each for another
    // month.
    int id = 0, growthSpeed = 0, month = 0, percent = 0;
    void Describe(Columns& column);
};

struct Effect {
    int id = 0, speed = 0, stamina = 0, acceleration = 0, spirit = 0, exhaustion = 0, weight = 0, condition = 0;
    void Describe(Columns& column);
};

struct TrainingMenu {
    int id = 0, effectId = 0, typeId = 0;
    int Months() const;  // how many months of training it takes up
    void Describe(Columns& column);
};

struct Facility {
    // Used as it is for stables, and as the base of Grassland, which adds a limit for broodmares.
    int id = 0, racers = 0, cost = 0;
    void Describe(Columns& column);
};

struct Grassland : Facility {
    int broodmares = 0;
    // Not virtual: the right one is chosen by the row type of the table, so a Grassland must not
    // be described through a Facility.
    void Describe(Columns& column);
};

struct EnergyRecovery {
    int id = 0, sireRarity = 0, materialRarity = 0, energy = 0, gold = 0;
    void Describe(Columns& column);
};

struct SirePrice {
    int id = 0, rarity = 0, price = 0;
    void Describe(Columns& column);
};

struct SaleSlot {
    int id = 0, slot = 0, racerId = 0;
    void Describe(Columns& column);
};

struct MasterItem {
    int id = 0;
    std::string name, drugEffect;
    // Items with the same `group` can stand in for each other when Player takes one. `most` is the
    // largest amount that Player::Give() lets a player hold, `lifeTime` counts days, and `cost` is
    // in the `currency` below.
    int group = 0, relationId = 0, cost = 0, most = 0, effectId = 0, lifeTime = 0, atStart = 0;
    ItemCategory category = ItemCategory::None;
    ItemRelation relation = ItemRelation::Item;
    Currency currency = Currency::Free;
    // With ItemLimit::Expire, each gift sets a new end time from `lifeTime`.
    ItemLimit limit = ItemLimit::NoLimit;

    void Describe(Columns& column);
};

struct ItemSet {
    int id = 0, group = 0, itemId = 0, amount = 0;
    void Describe(Columns& column);
};

struct ShopItem {
    int id = 0, group = 0, price = 0;
    Currency currency = Currency::Free;
    void Describe(Columns& column);
};

struct Jockey {
    int id = 0;
    void Describe(Columns& column);
};

struct Mission {
    int id = 0, group = 0, itemId = 0, amount = 0;
    bool isOffered = true;
    std::string name;
    void Describe(Columns& column);
};

struct DailyBonus {
    int id = 0, friendPoints = 0, gold = 0;
    std::string description;
    void Describe(Columns& column);
};

struct TotalBonus {
    int id = 0, relation = 0, relationId = 0, amount = 0;
    std::string description;
    void Describe(Columns& column);
};

// Two of them make the name of a slug.
struct NamePart {
    int id = 0;
    std::string name;
    void Describe(Columns& column);
};

struct ForbiddenWord {
    int id = 0;
    std::string word;
    void Describe(Columns& column);
};

struct Constant {
    int id = 0;
    std::string key, value;
    void Describe(Columns& column);
};

struct AssetVersion {
    int id = 0, category = 0, version = 0;
    std::string fileName, clientVersion, hash;
    void Describe(Columns& column);
};

// A vector that can also be searched by id. Row needs a public member `id`. Pointers and
// references to rows stay valid only while no row is added, which Master does in its constructor
// alone.
template <class Row>
class MasterTable : public std::vector<Row> {
public:
    // Goes through the rows in order: the first one with this id wins, and an unknown id gives
    // null.
    const Row* Find(int id) const
    {
        const auto found = std::ranges::find(*this, id, &Row::id);
        return found == this->end() ? nullptr : &*found;
    }
    // The default reason suits ids that should exist, such as those in the server's own data.
    // Where the id may be wrong for another reason, the caller names it, as Player does with
    // Why::NoItem.
    const Row& Get(int id, Why otherwise = Why::ServerFailed) const
    {
        if (const Row* row = Find(id)) return *row;
        throw Refusal(otherwise);
    }
};

// The master data, which are the same for all players and never change while the server runs.
class Master {
public:
    // Does all the loading, and throws if the file of a table cannot be read.
    Master(const std::string& folder, const std::string& bundleFolder);

    MasterTable<BaseRacer> racers;
    MasterTable<BaseFactor> factors;
    // Longer than the JSON file: a battle card for each further racecourse is appended.
    MasterTable<RaceCard> raceCards;
    MasterTable<AgeCondition> ageConditions;
    MasterTable<PrizeItem> prizeItems;
    MasterTable<Racecourse> racecourses;
    MasterTable<Place> places;
    MasterTable<Distance> distances;
    MasterTable<Hometown> hometowns;
    MasterTable<GrowthPoint> growth;
    MasterTable<Effect> effects;
    MasterTable<TrainingMenu> trainings;
    MasterTable<Facility> stables;
    MasterTable<Grassland> grasslands;
    MasterTable<EnergyRecovery> energyRecoveries;
    MasterTable<SirePrice> sirePrices;
    MasterTable<SaleSlot> saleSlots;
    MasterTable<MasterItem> items;
    MasterTable<ItemSet> itemSets;
    MasterTable<ShopItem> shopItems;
    MasterTable<Jockey> jockeys;
    MasterTable<Mission> missions;
    MasterTable<DailyBonus> dailyBonuses;
    MasterTable<TotalBonus> totalBonuses;
    MasterTable<NamePart> nameParts;
    MasterTable<ForbiddenWord> forbiddenWords;
    MasterTable<Constant> constants;
    // Contains all bundles, also those without a folder, which the document leaves out.
    MasterTable<AssetVersion> assets;

    // Throws a runtime_error, not a Refusal, for a key that does not exist.
    int Number(std::string_view constant) const;
    const std::string& Document() const { return _document; }  // all tables, for the game
    const std::string& Hash() const { return _hash; }          // changes with them

private:
    std::string MeasureBundles(const std::string& bundleFolder);
    std::string AddBattleCards(std::string cards);
    // Takes the text from MeasureBundles() and calls AddBattleCards() itself.
    void WriteDocument(const std::string& folder, const std::string& versions);

    std::string _document, _hash;
};
}
