/*
 * Loads the master tables from the JSON files of a folder and joins those files into one document
 * with a hash. Each Describe() pairs the keys of a file with the fields of a row. The constructor
 * fills the tables first, then measures the bundles, and writes the document last, because the
 * later steps read and change the rows of the earlier ones. Apart from asset versions and race
 * cards, files enter the document as they were read, including columns that no Describe() names.
 */
#include "Master.h"

#include <filesystem>
#include <fstream>
#include <iterator>

#include "../Bundle.h"
#include "shared/Racing.h"
#include "store/cipher/Encrypt.h"

namespace server {
namespace fs = std::filesystem;

// The strings have to match the keys in the JSON file, whereas the members can be renamed freely.
// Looks and skills are grouped in the struct but are flat columns in the file.
void BaseRacer::Describe(Columns& column)
{
    column("id", id);
    column("name", name);
    column("rarityId", rarity);
    column("hometownId", hometown);
    column("speed", speed);
    column("stamina", stamina);
    column("acceleration", acceleration);
    column("spirit", spirit);
    column("constitutionId", constitution);
    column("distanceId", distance);
    column("growthSpeedId", growthSpeed);
    column("instability", instability);
    column("temper", temper);
    column("flexibilityId", flexibility);
    column("power", power);
    column("dexterity", dexterity);
    column("weight", weight);
    column("colorId1", looks.color1);
    column("colorId2", looks.color2);
    column("eyeId", looks.eye);
    column("eyebrowId", looks.eyebrow);
    column("noseId", looks.nose);
    column("mouthId", looks.mouth);
    column("colorPatternId", looks.pattern);
    column("sireId", sireId);
    column("broodmareId", broodmareId);
    column("strategyId", strategy);
    column("age", age);
    column("sexId", sex);
    column("racerClassId", racerClass);
    column("skillId1", skills[0]);
    column("skillId2", skills[1]);
    column("skillId3", skills[2]);
}

void BaseFactor::Describe(Columns& column)
{
    column("id", id);
    column("racerId", racerId);
    column("inbreedFactorId", factorId);
}

// Classes for young slugs are numbered kToEarlyClass above the ordinary ones, so subtracting it
// leads back. A number up to and including kToEarlyClass is already ordinary and is returned
// unchanged.
RacerClass RaceCard::LateClass() const
{
    const int number = static_cast<int>(racerClass);
    return static_cast<RacerClass>(number > Rules::kToEarlyClass ? number - Rules::kToEarlyClass : number);
}

// Serves for writing too: AddBattleCards() turns its new cards into text, so each field that such
// a card must show to the game needs its column here.
void RaceCard::Describe(Columns& column)
{
    column("id", id);
    column("name", name);
    column("racerClassId", racerClass);
    column("raceGradeId", grade);
    column("racecourseId", racecourseId);
    column("month", month);
    column("raceAgeConditionId", ageConditionId);
    column("raceUseType", useType);
    column("sexId", sex);
    column("firstPrizeMoney", prizes[0]);
    column("secondPrizeMoney", prizes[1]);
    column("thirdPrizeMoney", prizes[2]);
    column("fourthPrizeMoney", prizes[3]);
    column("fifthPrizeMoney", prizes[4]);
}

void AgeCondition::Describe(Columns& column)
{
    column("id", id);
    column("minMonth", from);
    column("maxMonth", to);
}

void PrizeItem::Describe(Columns& column)
{
    column("id", id);
    column("raceCardId", raceCardId);
    column("rank", order);
    // Here `costId` is the id of an item; in the items and shop items the same key holds a
    // currency.
    column("costId", itemId);
}

void Racecourse::Describe(Columns& column)
{
    column("id", id);
    column("racecoursePlaceId", placeId);
    column("distance", distance);
}

void Place::Describe(Columns& column)
{
    column("id", id);
    column("hasTightTurn", hasTightTurn);
}

void Distance::Describe(Columns& column)
{
    column("id", id);
    column("min", from);
}

void Hometown::Describe(Columns& column)
{
    column("id", id);
    column("name", name);
}

void GrowthPoint::Describe(Columns& column)
{
    column("id", id);
    column("growthSpeedId", growthSpeed);
    column("month", month);
    column("increase", percent);
}

void Effect::Describe(Columns& column)
{
    column("id", id);
    column("speedStep", speed);
    column("staminaStep", stamina);
    column("accelerationStep", acceleration);
    column("spiritStep", spirit);
    column("exhaustionStep", exhaustion);
    column("weightStep", weight);
    column("conditionStep", condition);
}

int TrainingMenu::Months() const
{
    // The one type that takes two months: typeId 3 gives 2, and every other typeId gives 1.
    constexpr int kAllOut = 3;
    return typeId == kAllOut ? 2 : 1;
}

void TrainingMenu::Describe(Columns& column)
{
    column("id", id);
    column("effectId", effectId);
    column("trainingTypeId", typeId);
}

void Facility::Describe(Columns& column)
{
    column("id", id);
    column("racerLimit", racers);
    column("cost", cost);
}

void Grassland::Describe(Columns& column)
{
    // This Describe() hides the one of the base, which is not virtual. Without this call, id,
    // racers and cost would not be bound to their columns.
    Facility::Describe(column);
    column("broodmareLimit", broodmares);
}

void EnergyRecovery::Describe(Columns& column)
{
    column("id", id);
    column("sireRarityId", sireRarity);
    column("materialRarityId", materialRarity);
    column("energy", energy);
    column("goldFee", gold);
}

void SirePrice::Describe(Columns& column)
{
    column("id", id);
    column("rarityId", rarity);
    column("sellPrice", price);
}

void SaleSlot::Describe(Columns& column)
{
    column("id", id);
    column("timeSlotId", slot);
    column("racerId", racerId);
}

void MasterItem::Describe(Columns& column)
{
    column("id", id);
    column("name", name);
    column("category", category);
    column("drugEffect", drugEffect);
    column("groupId", group);
    column("relation", relation);
    column("relationId", relationId);
    column("cost", cost);
    column("maxQty", most);
    column("effectId", effectId);
    column("lifeTime", lifeTime);
    column("defaultQty", atStart);
    column("costId", currency);
    column("limitType", limit);
}

void ItemSet::Describe(Columns& column)
{
    column("id", id);
    column("groupId", group);
    column("itemId", itemId);
    column("qty", amount);
}

void ShopItem::Describe(Columns& column)
{
    column("id", id);
    column("groupId", group);
    column("price", price);
    column("costId", currency);
}

void Jockey::Describe(Columns& column) { column("id", id); }

void Mission::Describe(Columns& column)
{
    column("id", id);
    column("missionGroupId", group);
    column("rewardItemId", itemId);
    column("rewardQty", amount);
    column("enable", isOffered);
    column("name", name);
}

void DailyBonus::Describe(Columns& column)
{
    column("id", id);
    column("friendPointQuantity", friendPoints);
    column("goldQuantity", gold);
    column("description", description);
}

void TotalBonus::Describe(Columns& column)
{
    column("id", id);
    column("relation", relation);
    column("relationId", relationId);
    column("quantity", amount);
    column("description", description);
}

void NamePart::Describe(Columns& column)
{
    column("id", id);
    column("name", name);
}

void ForbiddenWord::Describe(Columns& column)
{
    column("id", id);
    column("ngName", word);
}

void Constant::Describe(Columns& column)
{
    column("id", id);
    column("key", key);
    column("value", value);
}

// For a bundle that has a folder, MeasureBundles() replaces the version and hash that were read
// here.
void AssetVersion::Describe(Columns& column)
{
    column("id", id);
    column("category", category);
    column("fileName", fileName);
    column("clientVersion", clientVersion);
    column("version", version);
    column("hash", hash);
}

namespace {
std::string ReadFile(const fs::path& path)
{
    // Binary mode keeps the bytes as they are on the disk, which matters because they go into the
    // document and its hash.
    std::ifstream file(path, std::ios::binary);
    // Leaves the constructor of Master as an exception, so there is no Master with a table
    // missing.
    if (!file) throw std::runtime_error("cannot read " + path.string());
    return {std::istreambuf_iterator<char>(file), {}};
}
}

Master::Master(const std::string& folder, const std::string& bundleFolder)
{
    // The row type is deduced from the table, so a file is parsed as whatever its member in Master
    // holds.
    const auto read = [&]<class Row>(const char* name, MasterTable<Row>& table) {
        // Assigns to the vector inside the table, since a MasterTable cannot be assigned from a
        // plain vector.
        static_cast<std::vector<Row>&>(table) = RowText::ReadList<Row>(ReadFile(folder + '/' + name + ".json"));
    };
    read("racers", racers);
    read("racer_inbreed_factor_sets", factors);
    read("race_cards", raceCards);
    read("race_age_conditions", ageConditions);
    read("race_prize_items", prizeItems);
    read("racecourses", racecourses);
    read("racecourse_places", places);
    read("racer_distances", distances);
    read("hometowns", hometowns);
    read("racer_growth_speeds", growth);
    read("effects", effects);
    read("training_menus", trainings);
    read("stables", stables);
    read("grasslands", grasslands);
    read("energy_recoveries", energyRecoveries);
    read("sire_sell_prices", sirePrices);
    read("sale_racer_time_slots", saleSlots);
    read("items", items);
    read("item_group_sets", itemSets);
    read("shop_items", shopItems);
    read("jockeys", jockeys);
    read("missions", missions);
    read("login_continuation_bonuses", dailyBonuses);
    read("login_total_bonuses", totalBonuses);
    read("random_rival_racer_names", nameParts);
    read("random_rival_racer_names_ng_pairs", forbiddenWords);
    read("game_constants", constants);
    read("asset_versions", assets);
    // The argument is evaluated before the call, so the versions are final when the document is
    // put together. Both steps need the tables filled above.
    WriteDocument(folder, MeasureBundles(bundleFolder));
}

// Sets version and hash of the bundles that can be downloaded, and returns their rows. Bundles without a folder ship
// with the game.
std::string Master::MeasureBundles(const std::string& bundleFolder)
{
    RowList versions;
    // By reference, because the rows in `assets` shall get the measured values as well as the
    // returned text.
    for (AssetVersion& asset : assets) {
        const std::string bundle = bundleFolder + '/' + asset.fileName;
        if (!fs::is_directory(bundle)) continue;
        asset.version = Bundle::Version(bundle);
        // Taken from the packed bundle, so it follows the content of the folder and not the number
        // in the JSON file.
        asset.hash = Encrypt::SHA1Key(Bundle::Pack(bundle));
        versions.Add(asset);
    }
    return versions.Text();
}

// Adds a battle card for every other course: a copy of the first card, whose id differs by as much as the course's id.
std::string Master::AddBattleCards(std::string cards)
{
    // A copy and not a reference, because emplace_back() below may move the rows. There has to be
    // at least one battle card in the table.
    const RaceCard first = *std::ranges::find(raceCards, RaceCard::kForBattles, &RaceCard::useType);
    // Opens the list again by cutting its last bracket and whatever follows it, such as a line
    // break. The bracket is put back at the end.
    cards.resize(cards.rfind(']'));
    for (const Racecourse& course : racecourses) {
        if (course.id == first.racecourseId) continue;
        RaceCard& card = raceCards.emplace_back(first);
        // If the first card had id 900 and course 1, course 4 would get card 903. Different
        // courses thus get different ids, but the file must not use those ids for other cards.
        card.id += course.id - first.racecourseId;
        card.racecourseId = course.id;
        // The comma can always come first, because the list already contains the card that is
        // copied.
        cards += ',' + RowText::Write(card);
    }
    return cards + ']';
}

void Master::WriteDocument(const std::string& folder, const std::string& versions)
{
    std::vector<fs::path> files;
    for (const auto& entry : fs::directory_iterator(folder))
        if (entry.path().extension() == ".json") files.push_back(entry.path());
    // A directory is listed in no particular order. Sorting makes the same files give the same
    // document, and so the same hash.
    std::ranges::sort(files);
    for (const auto& file : files) {
        const std::string name = file.stem();
        _document += (_document.empty() ? "{\"" : ",\"") + name + "\":";
        // AddBattleCards() also appends to `raceCards`, so this must run once only; a second run
        // would add the same cards again. A JSON file without a table in Master still reaches the
        // game through the last case.
        _document += name == "asset_versions" ? versions : name == "race_cards" ? AddBattleCards(ReadFile(file)) : ReadFile(file);
    }
    _document += "}";
    // Has to come after the closing brace, so that it covers the document exactly as Document()
    // returns it.
    _hash = Encrypt::SHA1Key(_document);
}

// Constants are kept as text and converted at each call. An unknown key throws, and so does a
// value that does not begin with a number or does not fit an int.
int Master::Number(std::string_view constant) const
{
    for (const auto& [id, key, value] : constants)
        if (key == constant) return std::stoi(value);
    throw std::runtime_error("no constant " + std::string(constant));
}
}
