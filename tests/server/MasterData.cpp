/*
 * Checks the JSON tables of the master folder against each other: ids that must lead to a row
 * elsewhere, ids that must be unique, racecourses whose blocks must join, races for the slugs of
 * each age, and rows that must exist under fixed ids. The tables are read once, on first use, and
 * shared by the tests as plain JSON rows. Keys are therefore spelled as in the files, and a
 * missing table or key throws. No server takes part.
 */
#include <gmock/gmock.h>

#include <algorithm>
#include <boost/json.hpp>
#include <cmath>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <map>
#include <numbers>
#include <set>
#include <utility>

namespace server {
namespace json = boost::json;

namespace {
using Rows = std::vector<json::object>;

const std::map<std::string, Rows>& Tables()
{
    // The lambda runs on the first call only. The file name without its ending becomes the table
    // name, so racers.json is "racers". Each file in the folder must be an array of objects; an
    // empty array leaves no table, and Table() then throws for it.
    static const auto tables = [] {
        std::map<std::string, Rows> read;
        for (const auto& file : std::filesystem::directory_iterator(ASSETS "/master")) {
            std::ifstream text(file.path());
            const auto rows = json::parse(std::string(std::istreambuf_iterator<char>(text), {}));
            for (const auto& row : rows.as_array()) read[file.path().stem()].push_back(row.as_object());
        }
        return read;
    }();
    return tables;
}

const Rows& Table(const std::string& name) { return Tables().at(name); }
// The conversion throws if the number does not fit the type exactly, so 2.5 is not cut down to 2.
int Int(const json::object& row, const char* key) { return row.at(key).to_number<int>(); }
double Real(const json::object& row, const char* key) { return row.at(key).to_number<double>(); }

// The id must exist, because the result of the search is used without a check. Callers pass ids
// whose targets are tested in EveryIdLeadsSomewhere.
const json::object& Find(const std::string& table, int id)
{
    return *std::ranges::find_if(Table(table), [&](const json::object& row) { return Int(row, "id") == id; });
}

bool Has(const std::string& table, const char* key, int value)
{
    return std::ranges::any_of(Table(table), [&](const json::object& row) { return Int(row, key) == value; });
}
}

TEST(MasterData, EveryIdLeadsSomewhere)
{
    // Each line says that a key of one table must be found in another, by id unless a fourth value
    // names a different key. To allow 0 for none, the fourth value has to be written too.
    // racecourses and racecourse_info point at each other, so a course without blocks fails as
    // well as a block without a course.
    const struct {
        const char *table, *key, *target;
        const char* targetKey = "id";
        bool mayBeNone = false;
    } references[] = {
        {"racers", "rarityId", "racer_rarities"},
        {"racers", "hometownId", "hometowns"},
        {"racers", "distanceId", "racer_distances"},
        {"racers", "growthSpeedId", "racer_growth_speeds", "growthSpeedId"},
        {"racers", "colorId1", "racer_colors"},
        {"racers", "colorId2", "racer_colors"},
        {"racers", "sireId", "racers", "id", true},
        {"racers", "broodmareId", "racers", "id", true},
        {"racers", "skillId1", "racer_skills", "id", true},
        {"racer_inbreed_factor_sets", "racerId", "racers"},
        {"racer_condition_cycle", "effectId", "effects"},
        {"racer_skill_conflicts", "racerSkillId", "racer_skills"},
        {"racer_skill_conflicts", "racerSkillConflictId", "racer_skills"},
        {"knicks", "baseHometownId", "hometowns"},
        {"knicks", "knicksHometownId", "hometowns"},
        {"race_cards", "racecourseId", "racecourses"},
        {"race_cards", "raceAgeConditionId", "race_age_conditions"},
        {"race_prize_items", "raceCardId", "race_cards"},
        {"race_prize_items", "costId", "items"},
        {"racecourses", "racecoursePlaceId", "racecourse_places"},
        {"racecourses", "id", "racecourse_info", "racecourseId"},
        {"racecourse_info", "racecourseId", "racecourses"},
        {"jockeys", "jockeySkillId", "jockey_skills", "id", true},
        {"jockeys", "id", "items", "relationId"},
        {"items", "effectId", "effects", "id", true},
        {"training_menus", "effectId", "effects"},
        {"item_group_sets", "itemId", "items"},
        {"shop_items", "groupId", "item_group_sets", "groupId"},
        {"shop_promotion", "shopItemId", "shop_items"},
        {"sale_racer_time_slots", "racerId", "racers"},
        {"sire_sell_prices", "rarityId", "racer_rarities"},
        {"missions", "rewardItemId", "items"},
    };
    for (const auto& [table, key, target, targetKey, mayBeNone] : references) {
        for (const auto& row : Table(table)) {
            const int id = Int(row, key);
            // Where none is not allowed, 0 is looked up like any other id and fails unless such a
            // row exists.
            if (id == 0 && mayBeNone) continue;
            EXPECT_TRUE(Has(target, targetKey, id)) << table << " " << Int(row, "id") << ": " << key << " " << id;
        }
    }
    // The table that relationId points into depends on the row: relation 3 means a racer, any
    // other value an item.
    for (const auto& row : Table("login_total_bonuses"))
        EXPECT_TRUE(Has(Int(row, "relation") == 3 ? "racers" : "items", "id", Int(row, "relationId"))) << row;
}

// Tickets are drawn when they are taken from the inbox, and bought items do not come through it.
TEST(MasterData, TheShopSellsNoTickets)
{
    constexpr int kTicket = 4;
    for (const auto& goods : Table("item_group_sets"))
        EXPECT_NE(Int(Find("items", Int(goods, "itemId")), "category"), kTicket) << goods;
}

TEST(MasterData, NoIdTwice)
{
    for (const auto& [name, rows] : Tables()) {
        std::set<int> ids;
        for (const auto& row : rows) EXPECT_TRUE(ids.insert(Int(row, "id")).second) << name << " " << Int(row, "id");
    }
}

// Follows each course as a slug runs it: a straight begins at its point, a turn lies around it.
TEST(MasterData, EveryCourseIsOnePiece)
{
    for (const auto& course : Table("racecourses")) {
        const int id = Int(course, "id");
        const bool isClockwise =
            Find("racecourse_places", Int(course, "racecoursePlaceId")).at("isClockwise").as_bool();
        const bool isStraightOnly = Int(course, "inOutId") == 3;

        // x, z and heading describe the end of the block before. After the last block x and z must
        // be at the origin, where the goal lies for all courses. They begin as NAN, which is near
        // nothing, so a course without blocks can't pass.
        double x = NAN, z = NAN, heading = NAN, distance = 0;
        double blockLength = 0, lengthBefore = 0;
        int number = 0, ordinaryStraights = 0;
        for (const auto& block : Table("racecourse_info")) {
            if (Int(block, "racecourseId") != id) continue;
            SCOPED_TRACE(testing::Message() << "course " << id << ", block " << Int(block, "blockNumber"));
            // The walk follows the order of the table, so the blocks of a course must be stored as
            // 1, 2, 3 and so on. A gap ends the test, as the positions after it would mean
            // nothing.
            ASSERT_EQ(Int(block, "blockNumber"), ++number);

            const bool isStraight = block.at("straight").as_bool();
            const double length = Real(block, "length"), degree = Real(block, "degree");
            const auto radians = [](double degrees) { return degrees * std::numbers::pi / 180; };
            // For a straight, the point is its start and degree its direction. For a turn, the
            // point is the centre, length the radius, startDegree the angle at which the slug
            // enters the circle, and degree how far it goes round.
            double startX = Real(block, "pointX"), startZ = Real(block, "pointZ"), startHeading = degree;
            if (!isStraight) {
                const double start = Real(block, "startDegree");
                startX += length * std::cos(radians(start));
                startZ += length * std::sin(radians(start));
                // A slug runs at right angles to the radius. Entering at 90 degrees, the top of
                // the circle, it heads for 0 when running clockwise and for 180 otherwise.
                startHeading = isClockwise ? start - 90 : start + 90;
            }
            if (number > 1) {
                EXPECT_NEAR(startX, x, 0.01);
                EXPECT_NEAR(startZ, z, 0.01);
                // Headings may differ by full circles: -180 after a turn and 180 on the next
                // straight are 360 apart, and the remainder is 0.
                EXPECT_NEAR(std::remainder(startHeading - heading, 360), 0, 0.01);
            }

            // An arc is its radius times the angle in radians: radius 100 and 90 degrees give
            // about 157.08. The exchange keeps the previous length, so after the loop lengthBefore
            // belongs to the last block but one.
            lengthBefore = std::exchange(blockLength, isStraight ? length : length * radians(degree));
            distance += blockLength;
            if (isStraight) {
                x = startX + length * std::cos(radians(degree));
                z = startZ + length * std::sin(radians(degree));
                heading = degree;
                // Counts the straights in a row up to the end. A turn sets the count back to 0,
                // and so does a straight with a degree from 230 to 310, for example 270.
                ordinaryStraights = degree < 230 || degree > 310 ? ordinaryStraights + 1 : 0;
            } else {
                // A clockwise turn lessens the angle: entered at 90 with a degree of 180, it ends
                // at -90 with heading -180.
                const double end = Real(block, "startDegree") + (isClockwise ? -degree : degree);
                x = Real(block, "pointX") + length * std::cos(radians(end));
                z = Real(block, "pointZ") + length * std::sin(radians(end));
                heading = isClockwise ? end - 90 : end + 90;
                ordinaryStraights = 0;
            }
        }
        EXPECT_NEAR(distance, Int(course, "distance"), 0.01) << "course " << id;
        if (!isStraightOnly) EXPECT_LT(lengthBefore, 80) << "course " << id << ": the ranking strip leaves there";
        // The last bend is measured up to this straight.
        EXPECT_EQ(ordinaryStraights, isStraightOnly ? 2 : 1) << "course " << id;
        // All courses of a place share its goal board.
        EXPECT_NEAR(std::hypot(x, z), 0, 0.01) << "course " << id;
    }
}

TEST(MasterData, EverySlugFindsARaceInEveryMonth)
{
    // The same conditions as in Farm::FindRace, on the raw rows: a card is open to its own class
    // and the one 6 below, and sex 0 admits both.
    const auto isOpen = [](const json::object& card, int month, int racerClass, int age, int sex) {
        const auto& ages = Find("race_age_conditions", Int(card, "raceAgeConditionId"));
        const int cardClass = Int(card, "racerClassId"), cardSex = Int(card, "sexId");
        return Int(card, "month") == month && (cardClass == racerClass || cardClass == racerClass + 6) &&
               (cardSex == 0 || cardSex == sex) && Int(card, "raceUseType") == 0 && Int(ages, "minMonth") <= age &&
               age <= Int(ages, "maxMonth");
    };
    // Slugs are born in March, and race from 29 months on, without a win only until 44.
    for (int age = 29; age <= 120; ++age) {
        // March is 2 when January is 0. At 29 months this gives 31 % 12 = 7, which is August.
        const int month = (2 + age) % 12;
        // Up to 44 months all classes from 1 to 6 need a race, from 45 months on only 3 to 6.
        for (int racerClass = age < 45 ? 1 : 3; racerClass <= 6; ++racerClass)
            for (const int sex : {1, 2})
                EXPECT_TRUE(std::ranges::any_of(Table("race_cards"), [&](const json::object& card) {
                    return isOpen(card, month, racerClass, age, sex);
                })) << "class " << racerClass << ", " << age << " months, sex " << sex;
    }

    for (const auto& card : Table("race_cards")) EXPECT_LT(Int(card, "month"), 12) << card;  // January is 0

    // When a new player runs the first race, in March with a slug of three years, only two places are installed.
    for (const auto& card : Table("race_cards")) {
        // Stands for month 2, class 1, 36 months and sex 1. Each card that fits is checked, not
        // only the first, so a new card for such a slug must also lie at place 2 or 4.
        if (!isOpen(card, 2, 1, 36, 1)) continue;
        EXPECT_THAT(Int(Find("racecourses", Int(card, "racecourseId")), "racecoursePlaceId"), testing::AnyOf(2, 4));
    }
}

TEST(MasterData, HoldsWhatTheGameCallsByName)
{
    // These ids are needed whether or not another table refers to them, so renumbering such a row
    // breaks something even if all references between the tables are adjusted.
    const struct { const char* table; std::vector<int> ids; } named[] = {
        {"race_cards", {303, 352, 355, 419, 420, 445, 517, 518, 519, 544, 638, 639, 946, 1024,
                        1025, 1051, 1148, 1149, 1150, 1221, 1222, 1248, 1249, 1250, 1251, 1252}},
        {"racecourses", {901}},
        {"items", {1, 2, 3, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21}},
        {"racer_skills", {9, 20, 23, 28}},
        {"racers", {1, 2, 3}},
        {"jockeys", {1}},
    };
    for (const auto& [table, ids] : named)
        for (const int id : ids) EXPECT_TRUE(Has(table, "id", id)) << table << " " << id;

    for (int mission = 1; mission <= 67; ++mission) EXPECT_TRUE(Has("missions", "id", mission)) << mission;
    // Several rows may share a time slot, or a material below; one of each is enough.
    for (int slot = 1; slot <= 16; ++slot) EXPECT_TRUE(Has("sale_racer_time_slots", "timeSlotId", slot)) << slot;
    for (int material = 1; material <= 4; ++material)
        EXPECT_TRUE(Has("training_menus", "trainingCourseMaterialId", material)) << material;
}
}
