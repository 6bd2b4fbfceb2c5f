/*
 * Plays the game month after month like a sensible owner, through taps on the screen, and fails if
 * there is no way on. The free functions read the models and judge the farm: who may train, race,
 * mate or leave, and what can be paid. Deeds() turns these judgements into a list of wishes in
 * order of urgency, and Act() taps the first one that is wise, not yet used up this month and
 * within reach. PlayYears() repeats this, touches the screen when nothing can be tapped, and
 * prints a line for each year. The counters in _taps, kept by thing and selected slug, are what
 * stops a wish from being repeated, so they must be cleared when a new month begins.
 */
#include <algorithm>
#include <deque>
#include <iomanip>
#include <iostream>
#include <map>
#include <regex>
#include <set>
#include <sstream>

#include "data/DailyGachaModel.h"
#include "data/GameUserFriendModel.h"
#include "data/GameUserMissionModel.h"
#include "data/SaleBroodmareModel.h"
#include "data/SlugOver.h"
#include "data/UserBattleModel.h"
#include "data/UserInboxModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/Time.h"
#include "engine/draw/Display.h"
#include "engine/ui/EventSystem.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Text.h"
#include "framework/GameConstants.h"
#include "framework/enums/RaceCardEnum.h"
#include "framework/enums/RarityEnum.h"
#include "net/FarmTest.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterMissionModel.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterStableModel.h"
#include "store/master/MasterTipsModel.h"
#include "ui/WorldLoader.h"

using namespace GameConstants::Value;

namespace {
using Slug = Row<UserRacerEntity>;
using Slugs = UserRacerModel::Racers;

constexpr double kFrame = 0.1, kGlance = 0.7, kReading = 1.5, kPatience = 600, kMinute = 60, kHour = 3600;  // game seconds
constexpr int kMostTapsAMonth = 1000, kMonthOfVisits = 7;

// Offers that the player declines, by a part of their text.
const char* const kUnwise[] = {"を　使いますか？", "エネルギー回復", "もう一度 聞く", "ドリンク", "もっと ひろい"};

struct UnseenDisplay : Display {  // saves time
    void Draw() override {}
};

// Takes out the markup tags, so that texts can be compared by their words: "<b>G1</b>" becomes
// "G1".
std::string WithoutMarks(const std::string& text)
{
    static const std::regex marks("<[^>]*>");
    return std::regex_replace(text, marks, "");
}

// The text of the message window and of a dialog.
std::string Words()
{
    // Either place may be missing. If both are there, their texts are joined, the message window
    // first, and an empty result means that nobody speaks.
    std::string words;
    for (const char* place : {"CommentWindow/CommentValue", "SystemValue"})
        if (const auto text = App::Current().stage().Find(place)) words += text->Get<Text>()->text;
    return WithoutMarks(words);
}

// The names and texts of all active objects: a quick check before Reaches(), which is slow.
std::set<std::string> AllThere()
{
    // Names and texts share one set, because a deed may name its target by either. An inactive
    // object hides its whole branch. Being in the set does not mean that a thing can be tapped, as
    // it may be covered or scrolled away.
    std::set<std::string> there;
    const auto look = [&](const auto& self, const Object& object) -> void {
        if (!object.IsActive()) return;
        there.insert(object.Name());
        if (const auto text = object.Get<Text>()) there.insert(text->text);
        for (std::size_t i = 0; i < object.ChildCount(); ++i) self(self, *object.Child(i));
    };
    for (const auto& root : App::Current().stage().Roots()) look(look, *root);
    return there;
}

// ---- What the player knows of the farm

auto Owner() { return UserModel::Player(); }
auto AllSlugs() { return UserRacerModel::Get(); }
int Gold() { return UserItemModel::Get()->FindAmountByItemId(static_cast<int>(ItemEnum::Gold)); }
int Gems() { return UserVirtualCurrencyModel::Player()->TotalGemAmount(); }

// The comparison is strict, so a slug is available again in the very month of its return.
bool IsResting(const Slug& racer) { return UserModel::ElapsedGameTime() < racer->ReturnGameTime(); }
bool IsTooOldForDebut(const Slug& racer)
{
    return racer->CountWin() == 0 && racer->AgeMonth() >= EnableRaceNoVictoryAgeMonth;
}
bool CanTrain(const Slug& racer) { return !racer->IsTrained() && !IsResting(racer); }
bool CanRace(const Slug& racer)  // and has a chance to win
{
    constexpr int kGoodForm = 85;
    // A slug that has won waits for good form. One without a win races in any form, because
    // IsTooOldForDebut() sets a limit to the age at which it can still begin.
    if (racer->CountWin() > 0 && ExConditionEnum::GetValue(racer->ConditionType()) < kGoodForm) return false;
    return !racer->IsRaced() && !IsResting(racer) && racer->AgeMonth() >= EnableRaceAgeMonth && !IsTooOldForDebut(racer);
}
bool CanMate(const Slug& broodmare)
{
    // A broodmare without any history gives null here, which counts as not pregnant.
    const auto last = UserRacerPregnancyHistoryModel::Get()->FindByBroodmareId(broodmare->Id());
    return Owner()->InGameMonth() == PregnancyAvailableMonth && !(last && last->IsPregnancy()) &&
           broodmare->Age() >= MinBroodmarePregnancyAvailableAge && broodmare->Age() <= MaxBroodmarePregnancyAvailableAge;
}
bool IsGrown(const Slug& foal) { return BaseCalculation::CalculateGrowSpeedTime(*foal) <= 0; }
bool IsCampFull() { return std::ssize(AllSlugs()->FindAllRacer()) >= Owner()->MasterStable()->RacerLimit(); }

// While there are few racers, young foals are trained, too. Later only those that will soon race enter the camp.
bool WillSoonRace(const Slug& slug)
{
    constexpr int kSoon = 24;
    return slug->AgeMonth() >= kSoon;
}
bool HasEnoughRacers()
{
    constexpr int kEnough = 3;
    // The comparison is strict: with kEnough at 3, it takes four racers of at least 24 months.
    return std::ranges::count_if(AllSlugs()->FindAllRacer(), WillSoonRace) > kEnough;
}
bool IsWelcomeInCamp(const Slug& foal)
{
    return IsGrown(foal) && !IsCampFull() && (WillSoonRace(foal) || !HasEnoughRacers());
}

// All that has happened on the farm so far. What was not in this set before is news.
std::set<std::string> Milestones()
{
    // These are plain texts in a set, so a second win in the same class adds nothing new.
    // TakeNews() depends on the wording staying the same from month to month; a text that held a
    // changing number would be news again and again.
    std::set<std::string> things{Owner()->MasterGrassland()->Name(), Owner()->MasterStable()->Name()};
    for (const auto& race : UserRaceRecordModel::Get()->FindAll()) {
        const auto card = MasterRaceCardModel::Get()->FindById(race->raceCardId());
        if (card->RaceUseType() == 0) things.insert(WithoutMarks(card->RaceClassName()) + (race->IsWin() ? " won" : " lost"));
    }
    for (const auto& mission : GameUserMissionModel::Get()->FindAll())
        if (mission->MissionStatusType() >= MissionStatusEnum::Cleared)
            things.insert(MasterMissionModel::Get()->FindByMissionId(mission->Id())->Name());
    for (const auto& neighbour : GameUserFriendModel::Get()->FindAllFriends()) things.insert(neighbour->OwnerName());
    for (const auto& sire : AllSlugs()->FindAllSire())
        things.insert("sire " + ExRarityEnum::Name(static_cast<RarityEnum>(sire->RarityId())));
    // Each number up to the total gets its own entry, so a rise from 2 to 4 between two looks
    // yields both the third and the fourth as news.
    for (int slugs = 1; slugs <= Owner()->TotalHallOfFames(); ++slugs)
        things.insert("hall of fame " + std::to_string(slugs));
    constexpr const char* kGreeting = "1091";  // the farmer's greetings, when nothing is left to explain
    // The owner's year and month are one lower than those of the tips, hence the + 1 on both.
    for (const auto& tip : MasterTipsModel::Get()->FindAll())
        if (tip->Year() == Owner()->InGameYear() + 1 && tip->Month() == Owner()->InGameMonth() + 1 &&
            tip->MessageId().starts_with(kGreeting))
            things.insert("greeting " + tip->MessageId());
    for (const auto& letter : UserInboxModel::Get()->FindAllNotReceived()) {  // one-line letters only bring presents
        const std::string& text = letter->Description();
        if (const auto end = text.find('\n'); end != text.npos) things.insert(text.substr(0, end));
    }
    return things;
}

// The largest farm that the player can pay and that holds all slugs.
int FarmToRent()
{
    // The last farm that fits wins, so this relies on the table being ordered from small to large.
    // 0 means that no farm fits. The farm's RacerLimit() is compared with the foals, because they
    // live there until they enter the camp.
    int farm = 0;
    for (const auto& each : MasterGrasslandModel::Get()->FindAll())
        if (each->Cost() <= Gold() && each->BroodmareLimit() >= std::ssize(AllSlugs()->FindAllBroodMare()) &&
            each->RacerLimit() >= std::ssize(AllSlugs()->FindAllFoal()))
            farm = each->Id();
    return farm;
}
// The smallest camp that has a free place, because gems are rare.
int CampToRent()
{
    // With 10 racers and camps for 8, 10 and 15, the first is skipped, the second is noted, and
    // the third is taken and ends the search. If the third is too dear, the second remains,
    // although it has no free place. 0 means that no camp can be paid that holds the racers.
    const auto racers = std::ssize(AllSlugs()->FindAllRacer());
    int camp = 0;
    for (const auto& each : MasterStableModel::Get()->FindAll()) {
        if (each->Cost() > Gems() || each->RacerLimit() < racers) continue;
        camp = each->Id();
        if (each->RacerLimit() > racers) break;
    }
    return camp;
}

// A slug's value for the future.
int Promise(const Slug& slug)
{
    // Up to the age of five only the abilities count; then each year costs 60. A slug with 500 at
    // the age of seven is worth 500 - 2 * 60 = 380.
    constexpr int kBestAge = 5, kLossAYear = 60;
    return slug->SumParameter() - kLossAYear * std::max(0, slug->Age() - kBestAge);
}
// Null for an empty list, so callers that look into the result must know that there is somebody in
// it.
Slug Worst(const Slugs& slugs) { return slugs.empty() ? nullptr : *std::ranges::min_element(slugs, {}, Promise); }

// The best female racer of at least that age, to become a broodmare.
Slug FindDaughter(int years)
{
    // This is a copy of the list, so others can be struck from it without touching the model.
    Slugs daughters = AllSlugs()->FindAllRacer();
    std::erase_if(daughters, [=](const Slug& racer) { return racer->SexType() != SexEnum::Female || racer->Age() < years; });
    return daughters.empty() ? nullptr : *std::ranges::max_element(daughters, {}, &UserRacerEntity::SumParameter);
}

// False if the contract has run out: the next farm may be smaller.
bool HasPlaceForBroodmare() { return SlugOver::Count().broodmares < 0 && Owner()->GrasslandMonthsLeft() > 0; }

// The slug that should leave or become a broodmare; null if none.
Slug FindLeaver()
{
    // The order of the questions matters. Contracts that have run out and cannot be replaced come
    // first, since somebody must go before a smaller place will do. Then come racers that can no
    // longer begin a career, and only then the exchanges that merely improve the farm.
    const auto racers = AllSlugs()->FindAllRacer(), broodmares = AllSlugs()->FindAllBroodMare();
    if (Owner()->StableMonthsLeft() <= 0 && CampToRent() == 0) return Worst(racers);
    // The last broodmare is kept and a foal goes instead. If there are no foals either, the result
    // is null.
    if (Owner()->GrasslandMonthsLeft() <= 0 && FarmToRent() == 0)
        return Worst(broodmares.size() > 1 ? broodmares : AllSlugs()->FindAllFoal());
    const auto hopeless = std::ranges::find_if(racers, IsTooOldForDebut);
    if (hopeless != racers.end()) return *hopeless;

    constexpr int kMuchBetter = 40;
    // The fewer slugs there are to spare, the longer a daughter goes on racing: without any
    // broodmare she may leave the camp at two, with enough racers at three, otherwise at five.
    const auto daughter = FindDaughter(broodmares.empty() ? 2 : HasEnoughRacers() ? 3 : 5);
    if (daughter && HasPlaceForBroodmare()) return daughter;
    // When the farm is full, the worst broodmare must go first, and the daughter can follow once
    // there is a place. The margin prevents exchanges for little gain: a broodmare with a promise
    // of 300 gives way only to a daughter above 340.
    if (daughter && !broodmares.empty() && Promise(Worst(broodmares)) + kMuchBetter < daughter->SumParameter())
        return Worst(broodmares);

    // IsCampFull() is asked before Worst(racers) is read, so with a limit above zero there is at
    // least one racer to compare with. While the camp has room, nobody has to leave for a foal.
    const bool isFoalBetter = std::ranges::any_of(AllSlugs()->FindAllFoal(), [&](const Slug& foal) {
        return IsGrown(foal) && WillSoonRace(foal) && IsCampFull() && Promise(foal) > Promise(Worst(racers));
    });
    return isFoalBetter ? Worst(racers) : nullptr;
}

// Gold and gems that are not needed for the next contracts.
constexpr int kNearlyOver = 24;  // months
// In the last 24 months of the contract, the price of the present farm is set aside: 5000 gold and
// a farm for 2000 leave 3000. The result may be negative, which the comparisons in Deeds() treat
// as nothing to spend.
int SpareGold()
{
    return Gold() - (Owner()->GrasslandMonthsLeft() <= kNearlyOver ? Owner()->MasterGrassland()->Cost() : 0);
}
int SpareGems()
{
    // Gems are saved twice as long as gold, from 48 months before the camp's contract ends.
    return Gems() - (Owner()->StableMonthsLeft() <= 2 * kNearlyOver ? Owner()->MasterStable()->Cost() : 0);
}

// Sires from lotteries use up their energy. The best one gets that of the ten weakest.
Slug BestSire()
{
    const auto sires = AllSlugs()->FindAllSaleSire();
    return sires.empty() ? nullptr : *std::ranges::max_element(sires, {}, &UserRacerEntity::SumParameter);
}
// Returns exactly ten sires or none, and a result that is not empty implies that BestSire()
// exists. Deeds() relies on both.
Slugs FindHelpers()
{
    constexpr std::size_t kPlaces = 10;
    constexpr int kMuchWeaker = 120;
    const auto best = BestSire();
    // If the best sire has enough energy left for as many matings as there are broodmares, nobody
    // needs to be used up for him.
    if (!best || best->SeedCount() >= std::ssize(AllSlugs()->FindAllBroodMare())) return {};
    Slugs sires = AllSlugs()->FindAllSaleSire();
    // The margin also strikes out the best sire himself, who must not be among his own helpers.
    // With a best sum of 600, only sires below 480 stay.
    std::erase_if(sires, [&](const Slug& sire) { return sire->SumParameter() + kMuchWeaker >= best->SumParameter(); });
    if (sires.size() < kPlaces) return {};
    // Sorting has to come before the cut, so that the weakest ten remain and not just any ten.
    std::ranges::sort(sires, {}, &UserRacerEntity::SumParameter);
    sires.resize(kPlaces);
    return sires;
}

// The line of the best broodmare on offer; empty if there is no place or too little gold.
std::string BroodmareToBuy()
{
    // A female racer of at least one year will become a broodmare in time, so none is bought while
    // there is one.
    if (!HasPlaceForBroodmare() || FindDaughter(1)) return "";
    int best = 0;
    std::string line;
    for (const auto& offer : SaleBroodmareModel::Get()->FindAll()) {
        const int price = offer->MasterBaseRacer()->AmountSaleBroodmare();
        // The price serves as the measure of quality. The dearest offer wins, but it may cost at
        // most half of the spare gold: with 8000 to spare, one for 4000 is still bought and one
        // for 4001 is not.
        if (offer->IsBuy() || price <= best || price > SpareGold() / 2) continue;
        best = price;
        line = std::to_string(offer->Id());
    }
    return line;
}

bool IsOpen(MissionEnum mission)
{
    // A mission without a progress row counts as not open.
    const auto progress = GameUserMissionModel::Get()->FindById(static_cast<int>(mission));
    return progress && progress->MissionStatusType() == MissionStatusEnum::Opened;
}

// The best-paid G1 race of this month that suits the slug and was never won. Empty before the first G1 win.
std::string WantedCup()
{
    const auto slug = AllSlugs()->FindSelectRacerById();
    if (!slug || !ExRacerClassEnum::IsRacer(slug->RacerClassType()) || Owner()->TotalTopGradeWins() == 0) return "";
    // The records include lost races too, so isIt below also asks for a win. A cup that was only
    // lost stays wanted.
    const auto wins = UserRaceRecordModel::Get()->FindAllByRaceGradeType(RaceGradeEnum::G1);
    int greatest = 0;
    std::string cup;
    for (const auto& card : MasterRaceCardModel::Get()->FindPossibleRunRaceList()) {
        const auto isIt = [&](const auto& race) { return race->IsWin() && race->raceCardId() == card->Id(); };
        if (card->RaceGradeType() != RaceGradeEnum::G1 || std::ranges::any_of(wins, isIt) ||
            card->MarginWithDistance(slug->DistanceMin(), slug->DistanceMax()) != 0 ||
            card->FirstPrizeMoney() <= greatest)
            continue;
        greatest = card->FirstPrizeMoney();
        cup = std::to_string(card->Id());
    }
    return cup;
}

// After the first G1 win, the player wants to win the World Cup, which needs slugs for long distances.
bool WantsStayers()
{
    // The first condition keeps a new farm from breeding for distance before it can win at the
    // highest grade. A lost World Cup does not end the wish; only a win does.
    const auto wins = UserRaceRecordModel::Get()->FindAllByRaceGradeType(RaceGradeEnum::G1);
    return Owner()->TotalTopGradeWins() > 0 && std::ranges::none_of(wins, [](const auto& race) {
        return race->IsWin() && race->raceCardId() == static_cast<int>(RaceCardEnum::NamenameWorldCup);
    });
}
// The best come first.
Slugs SiresOfStayers()
{
    constexpr int kCupMetres = 2400, kNotMuchWorse = 120;
    Slugs sires = AllSlugs()->FindAllSire();
    std::erase_if(sires, [](const Slug& sire) { return sire->SeedCount() == 0; });
    std::ranges::sort(sires, std::greater(), &UserRacerEntity::SumParameter);
    // The mark is set by the best sire with energy left, whatever his distance. If he has 600, a
    // stayer needs at least 480, so distance is not bought with much weaker foals. It must be
    // worked out before the short-distance sires are struck out.
    const int wanted = sires.empty() ? 0 : sires.front()->SumParameter() - kNotMuchWorse;
    std::erase_if(sires, [=](const Slug& sire) {
        return sire->DistanceMax() < kCupMetres || sire->SumParameter() < wanted;
    });
    return sires;
}

// The racer with the most wins runs against the neighbours.
Slug FindFighter()
{
    // Only slugs registered as favourites can be sent, so the result is null until there is one.
    // This is why Deeds() lets FindFighter() decide whether there are battles at all.
    const auto racers = AllSlugs()->FindAllByBattleRegisterType(BattleRegisterTypeEnum::FAVORITE);
    return racers.empty() ? nullptr : *std::ranges::max_element(racers, {}, &UserRacerEntity::CountWin);
}

// The invitation number of a neighbour: a stronger one every second year.
std::string InvitationOfTheYear()
{
    constexpr const char* kWeakestFirst[] = {"20172177", "20170933", "20172799", "20171555", "20170311", "20173110",
                                             "20171866", "20170622", "20173421", "20172488", "20171244", "20173732",
                                             "20174043", "20174354", "20174665", "20174976", "20175287", "20175598",
                                             "20175909", "20176220"};
    // Years 0 and 1 give the first number, years 2 and 3 the second. From year 38 on, the last of
    // the twenty is used again, so a long game does not read past the end.
    const auto year = static_cast<std::size_t>(Owner()->InGameYear() / 2);
    return kWeakestFirst[std::min(year, std::size(kWeakestFirst) - 1)];
}

// Whether a sire is much better than all broodmares, or very good.
bool HasSireFor(const Slugs& broodmares)
{
    // The best broodmare sets the mark, up to a ceiling. With 400 and 500 a sire must have more
    // than 620; with 600 the mark would be 720, but 680 is enough. Without broodmares the mark is
    // 0, and nearly any sire with energy will do.
    constexpr int kMuchBetter = 120, kVeryGood = 680;
    int wanted = 0;
    for (const auto& broodmare : broodmares) wanted = std::max(wanted, broodmare->SumParameter() + kMuchBetter);
    return std::ranges::any_of(AllSlugs()->FindAllSire(), [=](const Slug& sire) {
        return sire->SeedCount() > 0 && sire->SumParameter() > std::min(wanted, kVeryGood);
    });
}
bool HasSire(int ability)
{
    // The ability is a quarter of the sum that is asked for: HasSire(200) looks for a sire above
    // 800 who still has energy.
    return std::ranges::any_of(AllSlugs()->FindAllSire(), [=](const Slug& sire) {
        return sire->SeedCount() > 0 && sire->SumParameter() > 4 * ability;
    });
}
}

// A sensible player, who uses only what can be seen and tapped on the screen.
// `PLAYER_YEARS=30 DICE_SEED=5 build/test/test_game --gtest_filter='Player*'` plays thirty years with another random
// seed, and prints each year.
struct Player : FarmTest {
    // A wish. The thing is a name or a text on the screen, or a path such as "Feeds/7", which
    // picks one among several that look alike. Whether it is wise is decided when the list is
    // built, the monthly limit when Act() reaches it.
    struct Deed {
        std::string thing;
        bool isWise = true;
        int mostAMonth = kMostTapsAMonth;  // for each slug
        std::string words = {};             // to type
    };

    // What the player would like to tap, the most urgent first. Act() taps the first that can be reached.
    std::vector<Deed> Deeds()
    {
        // The list is built anew for each tap, and its conditions are worked out even for things
        // that are not on the screen. So each must cope with no slug being selected, hence the
        // many checks of `slug` before it is used.
        const auto slug = AllSlugs()->FindSelectRacerById();
        const auto hears = [&](const char* words) { return _heard.find(words) != _heard.npos; };
        const int farm = FarmToRent(), camp = CampToRent();
        // This compares ids, with higher ones taken as larger places. A result of 0, when nothing
        // can be paid, is therefore never wanted.
        const bool wantsFarm = farm > Owner()->GrasslandId(), wantsCamp = camp > Owner()->StableId() && IsCampFull();
        const bool isSpring = Owner()->InGameMonth() == PregnancyAvailableMonth;
        const bool wantsSire = isSpring && !HasSireFor(AllSlugs()->FindAllBroodMare()) && SpareGold() > 3000;
        const bool wantsRareSire = !HasSire(200) && SpareGems() >= 30;
        const bool wantsBestSire = isSpring && SpareGems() >= 80;
        const bool hasManySires = std::ssize(AllSlugs()->FindAllSire()) > 60;
        const Slugs helpers = isSpring ? FindHelpers() : Slugs();
        const bool helpsSire = !helpers.empty();
        // BestSire() may be null, so it is only read if there are helpers, which proves that he
        // exists.
        const std::string tiredSire = helpsSire ? std::to_string(BestSire()->Id()) : "", cup = WantedCup();
        const bool isCurious = IsOpen(MissionEnum::SeeOwnerInfo) || IsOpen(MissionEnum::SeeItem) ||
                               IsOpen(MissionEnum::SeeHelp);
        const bool visits = Owner()->InGameMonth() == kMonthOfVisits, battles = visits && FindFighter();
        const std::string fighter = battles ? std::to_string(FindFighter()->Id()) : "";
        const std::string excess = ChooseExcess(), broodmare = BroodmareToBuy();
        // How many gems are worth buying depends on wealth: above 100,000 spare gold the aim is
        // 300, otherwise 10 if a sire above 800 is there, else 30. The next line buys only with
        // more than 30,000 to spare and no broodmare on the list.
        const int neededGems = SpareGold() > 100'000 ? 300 : HasSire(200) ? 10 : 30;
        const bool wantsGems = broodmare.empty() && SpareGems() < neededGems && SpareGold() > 30'000;
        // Without any record of a daily draw, none has been made yet, so the draw counts as free.
        const bool isDrawFree = !DailyGachaModel::Get()->First() || !DailyGachaModel::Get()->First()->IsExecuted();
        const auto nameField = app.stage().Find("NameInputField");
        const auto jockey = GameDataManager::Instance()->_selectJockey;
        const auto race = MasterRaceCardModel::Get()->FindSelectedRaceCard();
        const bool isG1 = race && race->RaceGradeType() == RaceGradeEnum::G1;
        const std::string wantedJockey = isG1 && SpareGems() > 2 ? "10" : Gold() > 1000 ? "2" : "1";

        // Asks the farmer about one sire after the other, until a foal would be fit for the cup.
        const Slug stayer = isSpring && slug && CanMate(slug) && WantsStayers() ? FindSireToTry(slug) : nullptr;
        const bool isRaised = stayer && stayer->RacerClassType() == RacerClassEnum::SIRE;
        const std::string sireToTry = stayer ? std::to_string(stayer->Id()) : "";
        // Counted for the selected slug and this month, so advice given for one broodmare does not
        // permit the mating of another.
        const bool hasAskedFarmer = slug && _taps[{"牧場長の おすすめ", slug->Id()}] > 0;

        std::vector<Deed> deeds;
        // The helpers stand before everything else, so the ten are picked before the button that
        // confirms the choice comes up in the list below. Each is tapped once a month.
        for (const auto& helper : helpers)
            deeds.push_back({"Canvas - EnergySelectElementSireList/" + std::to_string(helper->Id()) + "/SelectButton",
                             true, 1});
        // The order is the player's judgement, so a new line belongs where its urgency puts it.
        // NoButton must stay above YesButton, or each offer in kUnwise would be accepted. Things
        // inside an open screen come before the buttons at home that lead to such screens.
        deeds.insert(deeds.end(), {
            {"NoButton", std::ranges::any_of(kUnwise, hears) || (hears("父なめとして") && slug && !slug->HasWonG1())},
            {"YesButton"},
            {"OkButton"},
            {"LeaveButton", nameField && nameField->Get<InputField>()->text.empty()},
            {"この名前にする"},

            // A day at the races
            {"レース開始"},
            {"SkipButton"},
            {"GoalButton"},
            {"次へ"},
            {"ほかの騎手", jockey && std::to_string(jockey->Id()) != wantedJockey, 1},
            {wantedJockey + "/たのむ"},
            {"この騎手で出走"},
            {"その他", !cup.empty(), 1},
            {cup + "/ExecuteRaceButton", !cup.empty()},
            {"出走"},

            // Care
            {"調教師に おまかせ", true, 1},
            {"調教する"},
            {"Feeds/7", hears("かるく 食べれば") || hears("めの ごはん")},
            {"Feeds/8", hears("へった ぶんだけ")},
            {"Feeds/6"},
            {"RelfeshTwoMonthButton"},

            // Beside a slug
            {"調教", slug && CanTrain(slug), 1},
            {"レース", slug && CanRace(slug), 1},
            {"StableButton", slug && IsWelcomeInCamp(slug), 1},
            {"子作り", slug && CanMate(slug), 1},
            {"子作りする", hasAskedFarmer || hears("ワールドカップ"), 1},
            {"育てた父", isRaised, 1},
            {"もらった父", stayer && !isRaised, 1},
            {sireToTry + "/SelectButton", stayer != nullptr, 1},
            {"牧場長の おすすめ", !stayer, 1},
            {"詳細", slug && slug == FindLeaver(), 1},
            {"引退", true, 1},
            {"売却", true, 1},
            {"RightButton", slug && !Needs(slug) && IsAnyoneWaiting()},

            // Letters, rewards, lotteries and contracts
            {"まとめて受け取る", true, 1},
            {"ReceiveButton", true, 20},
            {"RewardBadge"},
            {"GachaNormalButton/Free", true, 1},
            {"ExecuteSellSireButton"},
            {"AutoCollectionButton", hasManySires, 10},
            {"父なめ売却", hasManySires, 1},
            {"決定", helpsSire, 1},
            {"回復する", helpsSire, 1},
            {"父なめ回復", helpsSire, 1},
            {"Canvas - EnergySelectBaseSireList/" + tiredSire + "/SelectButton", helpsSire, 1},
            {"SirePlace1", helpsSire, 1},
            {"9/GachaButton", wantsBestSire},
            {"7/GachaButton", wantsRareSire},
            {"GachaNormalButton/Drawn", wantsSire, 1},
            {"6/GachaButton", wantsSire},
            {"Ground"},
            {"BuyButton", !broodmare.empty()},
            {"Canvas - ShopSaleBroodmare/" + broodmare + "/SelectBroodmareButton", !broodmare.empty()},
            {"SaleBroodmareButton", !broodmare.empty(), 1},
            {"10/BuyButton", wantsGems, 3},
            {"アイテム", wantsGems, 1},
            {"ExtendFarmButton", wantsFarm, 1},
            {"ExtendStableButton", wantsCamp, 1},
            {"Canvas - ShopExtendGrassland/" + std::to_string(farm) + "/ContractButton", wantsFarm},
            {"Canvas - ShopExtendStable/" + std::to_string(camp) + "/ContractButton", wantsCamp},
            {"grassland/UpdateContractButton", farm == Owner()->GrasslandId()},
            {"stable/UpdateContractButton", camp == Owner()->StableId()},
            {"Renewal/ContractButton"},
            {"grassland/ChangeContractButton", farm > 0},
            {"stable/ChangeContractButton", camp > 0},
            {"contractexpire/" + std::to_string(Owner()->GrasslandMonthsLeft() > 0 ? camp : farm) + "/ContractButton"},
            {excess + "/SelectButton", !excess.empty()},

            // Among neighbours, and what there is to look at
            {"承認待ち", visits, 1},
            {"承認", visits},
            {"7/RegisterButton", battles, 1},
            {"7/ChangeButton", battles, 1},
            {fighter + "/ExecuteButton", battles, 1},
            {"対戦へ", battles, 1},
            {"RaceIdInputField", battles, 1, InvitationOfTheYear()},
            {"SearchButton", battles, 1},
            {"このレースに出る", battles, 1},
            {"いますぐスタート", battles, 1},
            {"オーナー情報", IsOpen(MissionEnum::SeeOwnerInfo), 1},
            {"所有アイテム", IsOpen(MissionEnum::SeeItem), 1},
            {"遊び方", IsOpen(MissionEnum::SeeHelp), 1},
            {"HelpButton", IsOpen(MissionEnum::SeeHelp), 2},

            {"ExecuteButton", !battles},
            {"もどる"},

            // At home
            {"MailBadge", true, 1},
            {"MissionBadge", true, 1},
            {"なめクジ", isDrawFree || wantsSire || wantsRareSire || wantsBestSire, 1},
            {"フレンド", visits, 1},
            {"対戦", battles, 1},
            {"メニュー", hasManySires || helpsSire || isCurious, 1},
            {"ショップ", wantsFarm || wantsCamp || wantsGems || !broodmare.empty(), 1},
        });
        // Only if somebody still needs something does the player walk from slug to slug and
        // between camp and farm. Without this condition he would wander about instead of ending
        // the month.
        if (IsAnyoneWaiting()) {
            for (const auto& each : AllSlugs()->FindAll()) deeds.push_back({std::to_string(each->Id())});
            deeds.push_back({"合宿所へ"});
            deeds.push_back({"牧場へ"});
        }
        // This comes last, so the month ends only when no other wise deed is within reach.
        deeds.push_back({"次の月へ"});
        return deeds;
    }

    Slug FindSireToTry(const Slug& broodmare)
    {
        // Asks about the three best sires at most. One whose button was already tapped for this
        // broodmare this month is passed over. After the third the result is null, and Deeds()
        // falls back on the farmer's own recommendation.
        constexpr std::size_t kMostQuestions = 3;
        Slugs sires = SiresOfStayers();
        sires.resize(std::min(sires.size(), kMostQuestions));
        const auto isNew = [&](const Slug& sire) {
            return _taps[{std::to_string(sire->Id()) + "/SelectButton", broodmare->Id()}] == 0;
        };
        const auto sire = std::ranges::find_if(sires, isNew);
        return sire == sires.end() ? nullptr : *sire;
    }

    // The worst slug that still has to be marked, when there are too many.
    std::string ChooseExcess() const
    {
        // A positive count is the number of slugs too many, a negative one the number of free
        // places. Only one kind is treated at a time: broodmares, then foals, then racers.
        const auto [broodmares, foals, racers] = SlugOver::Count();
        int places = broodmares > 0 ? broodmares : foals > 0 ? foals : racers;
        Slugs slugs = broodmares > 0 ? AllSlugs()->FindAllBroodMare()
                      : foals > 0    ? AllSlugs()->FindAllFoal()
                                     : AllSlugs()->FindAllRacer();
        if (places <= 0) return "";
        // The condition also counts. Each marked slug takes one from `places`, and it is struck
        // out together with those whose button cannot be reached. With two too many and one
        // marked, one place is left, and the worst of the remaining slugs is chosen.
        std::erase_if(slugs, [&](const Slug& slug) {
            const std::string line = std::to_string(slug->Id());
            const bool isMarked = Sees(line + "/SelectPanel");
            places -= isMarked;
            return isMarked || !Reaches(line + "/SelectButton");
        });
        return places > 0 && !slugs.empty() ? std::to_string(Worst(slugs)->Id()) : "";
    }

    // Says whether a visit to this slug would lead to a deed that was not yet done this month. The
    // names must match those in Deeds() exactly, since both use the same counters. A need that no
    // deed there can fulfil would keep the player walking until the limit of taps.
    bool Needs(const Slug& slug)
    {
        const auto isNew = [&](const char* thing) { return _taps[{thing, slug->Id()}] == 0; };
        const auto type = slug->RacerClassType();
        // Leaving goes before care and holds for each class, also for sires, for whom nothing else
        // is asked below.
        if (slug == FindLeaver() && isNew("詳細")) return true;
        if (type == RacerClassEnum::CHILD) return IsWelcomeInCamp(slug) && isNew("StableButton");
        if (ExRacerClassEnum::IsRacer(type)) return (CanTrain(slug) && isNew("調教")) || (CanRace(slug) && isNew("レース"));
        const bool isBroodmare = type == RacerClassEnum::BROODMARE || type == RacerClassEnum::SALE_BROODMARE;
        return isBroodmare && CanMate(slug) && isNew("子作り");
    }
    bool IsAnyoneWaiting()
    {
        return std::ranges::any_of(AllSlugs()->FindAll(), [this](const Slug& slug) { return Needs(slug); });
    }

    void PlayYears(int years)
    {
        StartGame();
        // No month is -1, so the first round always sets up the counters. The loop ends when the
        // wanted year begins or as soon as the test has failed.
        for (int month = -1; !HasFailure();) {
            if (month != UserModel::ElapsedGameTime()) {
                month = UserModel::ElapsedGameTime();
                _taps.clear();
                _tapsThisMonth = 0;
                if (month % MonthsInYear == 0) PrintYear();
                if (Owner()->InGameYear() == years) return;
            }
            const std::string words = Words();
            // Silence does not erase what was heard. The farmer's advice may have gone from the
            // screen by the time the choice it concerns is open.
            if (!words.empty()) _heard = words;
            // Only a real deed renews the time. Mere touches do not, so 600 game seconds of them
            // without a deed count as a dead end. The limit of taps catches the opposite case, a
            // circle of deeds that never ends the month.
            if (Act()) _lastTap = Time::RealSinceStart();
            else Touch();  // a message or an animation is shown
            if (Time::RealSinceStart() - _lastTap > kPatience || _tapsThisMonth > kMostTapsAMonth)
                ADD_FAILURE() << "no way on in month " << month << " after" << Trail();
            // Short steps let animations run much as they would in a game; the time for reading
            // then passes in a single step.
            for (double seconds = 0; seconds < kGlance; seconds += kFrame) app.Tick(kFrame);
            app.Tick(kReading);
            // The button for the next month is only within reach when no other screen lies over
            // the home, so this is a quiet moment to compare milestones and let time pass.
            if (!Reaches("次の月へ")) continue;
            TakeNews();
            TakeTime();
        }
    }

private:
    void StartGame()
    {
        WorldLoader::Get().ExecuteLoadTitle();
        TapWhenThere("はじめる");
        WaitFor([] { return WorldLoader::Get().CurrentSceneEnum() != CurrentSceneEnum::Title; });
        // The night in TakeTime() is far longer than kPatience, so the clock must start afresh
        // here, or the first pause after it would be reported as a dead end.
        _lastTap = Time::RealSinceStart();
    }

    bool Act()
    {
        if (!EventSystem::LetsTouchesPass()) return false;
        const auto there = AllThere();
        for (const auto& [thing, isWise, mostAMonth, words] : Deeds()) {
            // The cheap checks come first, because Reaches() is slow. Only the last part of a path
            // is looked up: "Feeds/7" gives "7". Without a slash, rfind() returns npos, which
            // wraps to 0 when 1 is added, so the whole name is taken.
            if (!isWise || !there.contains(thing.substr(thing.rfind('/') + 1))) continue;
            // The counter is fetched before the tap, because the tap may select another slug. It
            // belongs to the one that was selected when the player decided.
            int& taps = _taps[{thing, GlobalValue::selectedRacerId}];
            if (taps >= mostAMonth || !(Reaches(thing) || (IsInList(thing) && ScrollsTo(thing)))) continue;
            ++taps;
            ++_tapsThisMonth;
            _trail.push_back(thing);
            if (_trail.size() > 30) _trail.pop_front();
            // The odds are noted just before the start, under the month and the racer, so that
            // PrintYear() can find them with the race record. Battles against neighbours are left
            // out.
            if (thing == "レース開始" && !UserBattleModel::FindHeld()) {
                const auto own = GameRacerModel::Get()->FindPlayer();
                _odds[{UserModel::ElapsedGameTime(), own->racerId()}] = own->OddsString();
            }
            Tap(thing);
            // The tap must come first, as it opens the field for the typed words.
            if (!words.empty()) Type(words);
            return true;
        }
        return false;
    }

    // The lines of lists have numbers as names.
    static bool IsInList(const std::string& thing)
    {
        // A digit before the last slash marks a line of a list, to which Act() may scroll:
        // "6/GachaButton" is one, "Feeds/7" is not, and neither is a name without a slash.
        const std::size_t end = thing.rfind('/');
        return end != thing.npos && thing.find_first_of("0123456789") < end;
    }

    // Waits until there are enough action points. After three hours, closes the game until the next day.
    void TakeTime()
    {
        constexpr double kSitting = 3 * kHour, kNight = 21 * kHour;
        constexpr int kEnoughPoints = 10;
        // Points come back as time passes, so the player waits minute by minute. This time counts
        // both as played and in _waited, which the table shows separately.
        for (; Owner()->ActivePoints() < kEnoughPoints; _waited += kMinute) app.Tick(kMinute);
        if (Time::RealSinceStart() - _morning < kSitting) return;
        // The time played must be saved before the night passes and before _morning is moved, or
        // the 21 hours would count as played.
        _played = PlayedSeconds();
        app.Tick(kNight);
        _morning = Time::RealSinceStart();
        StartGame();
    }

    std::string Trail() const
    {
        std::string trail;
        for (const auto& thing : _trail) trail += "\n    " + thing;
        return trail;
    }

    void TakeNews()
    {
        // Whatever is already there at the first look is news too. Later, insert() succeeds only
        // for a text that was never seen, which is then noted with the minute of play.
        for (const auto& thing : Milestones())
            if (_known.insert(thing).second) _news << " " << std::lround(PlayedSeconds() / kMinute) << " " << thing << ",";
    }

    double PlayedSeconds() const { return _played + Time::RealSinceStart() - _morning; }

    void PrintYear()
    {
        const int year = Owner()->InGameYear();
        int races = 0, wins = 0, graded = 0, g1 = 0, cup = 0;
        RacerClassEnum best{};
        std::string odds;
        for (const auto& race : UserRaceRecordModel::Get()->FindAll()) {
            // The line is printed when a year begins and covers the one before: at the start of
            // year 2, it counts the races of months 12 to 23.
            if (race->inGameTime() / MonthsInYear != year - 1) continue;
            ++races;
            wins += race->IsWin();
            graded += race->IsWin() && race->RaceGradeType() != RaceGradeEnum::None;
            g1 += race->IsWin() && race->RaceGradeType() == RaceGradeEnum::G1;
            cup += race->IsWin() && race->raceCardId() == static_cast<int>(RaceCardEnum::NamenameWorldCup);
            // Relies on the order of the enum's members: the later one counts as the higher class.
            best = std::max(best, race->RacerClassType());
            // Races for which Act() noted no odds are simply missing from this line. A star marks
            // a win.
            const auto entered = _odds.find({race->inGameTime(), race->userRacerId()});
            if (entered != _odds.end()) odds += " " + entered->second + (race->IsWin() ? "*" : "");
        }
        if (year == 1)
            std::cout << "year races wins graded G1 cup   gold gems racers broodmares foals hours waited class\n";
        const auto column = [](int width, auto value) { std::cout << std::setw(width) << value; };
        column(4, year), column(6, races), column(5, wins), column(7, graded), column(3, g1), column(4, cup);
        column(7, Gold()), column(5, Gems()), column(7, AllSlugs()->FindAllRacer().size()), column(11, AllSlugs()->FindAllBroodMare().size());
        column(6, AllSlugs()->FindAllFoal().size());
        std::cout << std::fixed << std::setprecision(1);
        column(6, PlayedSeconds() / kHour), column(7, _waited / kHour);
        std::cout << " " << ExRacerClassEnum::Name(best) << "\n    odds" << odds
                  << "\n    minute" << _news.str() << std::endl;
        // Empties the text for the next year. _known is kept, so old news is not printed again.
        _news.str("");
    }

    std::map<std::pair<std::string, int>, int> _taps;  // of this month, by thing and slug
    int _tapsThisMonth = 0;
    std::deque<std::string> _trail;
    std::string _heard;
    std::set<std::string> _known;
    std::ostringstream _news;  // of this year
    std::map<std::pair<int, int>, std::string> _odds;  // of each race, by month and slug
    // _lastTap and _morning are points on the clock of Time::RealSinceStart(); _played and _waited
    // are sums of seconds. _played holds only the sittings that are over, and PlayedSeconds() adds
    // the present one.
    double _lastTap = 0, _morning = 0, _played = 0, _waited = 0;
};

// Passes if the player finds a way on through the given number of years, three by default, and
// still has a racer at the end.
TEST_F(Player, KeepsHisFarmAlive)
{
    app.Use<Display>(std::make_unique<UnseenDisplay>());
    PlayYears(Setting("PLAYER_YEARS", 3));
    EXPECT_FALSE(AllSlugs()->FindAllRacer().empty());
}
