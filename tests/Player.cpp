#include <algorithm>
#include <deque>
#include <iomanip>
#include <iostream>
#include <map>
#include <regex>

#include "data/BaseCalculation.h"
#include "data/DailyGachaModel.h"
#include "data/SaleBroodmareModel.h"
#include "data/SlugOver.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/Time.h"
#include "engine/draw/Display.h"
#include "engine/ui/Text.h"
#include "framework/GameConstants.h"
#include "net/FarmTest.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterStableModel.h"
#include "ui/WorldLoader.h"

using namespace GameConstants::Value;

namespace {
using Slug = Row<UserRacerEntity>;
using Slugs = UserRacerModel::Racers;

constexpr double kFrame = 0.1, kGlance = 0.7, kPatience = 400, kMinute = 60, kHour = 3600;  // game seconds
constexpr int kMostTapsAMonth = 1000;

// What he has no use for, by words of the offer.
const char* const kUnwise[] = {"を　使いますか？", "エネルギー回復", "もう一度 聞く", "ドリンク", "もっと ひろい"};

struct UnseenDisplay : Display {  // nobody looks, and a year takes seconds
    void Draw() override {}
};

// What somebody says, or a dialog.
std::string Words()
{
    static const std::regex marks("<[^>]*>");
    std::string words;
    for (const char* place : {"CommentValue", "SystemValue"})
        if (const auto text = App::Current().stage().Find(place)) words += text->Get<Text>()->text;
    return std::regex_replace(words, marks, "");
}

// ---- What he knows of his farm

auto Owner() { return UserModel::Player(); }
auto AllSlugs() { return UserRacerModel::Get(); }
int Gold() { return UserItemModel::Get()->FindAmountByItemId(static_cast<int>(ItemEnum::Gold)); }
int Gems() { return UserVirtualCurrencyModel::Player()->TotalGemAmount(); }

bool IsResting(const Slug& racer) { return UserModel::ElapsedGameTime() < racer->ReturnGameTime(); }
bool IsTooOldForDebut(const Slug& racer)
{
    return racer->CountWin() == 0 && racer->AgeMonth() >= EnableRaceNoVictoryAgeMonth;
}
bool CanTrain(const Slug& racer) { return !racer->IsTrained() && !IsResting(racer); }
bool CanRace(const Slug& racer)  // and may win
{
    constexpr int kGoodForm = 85;
    if (racer->CountWin() > 0 && ExConditionEnum::GetValue(racer->ConditionType()) < kGoodForm) return false;
    return !racer->IsRaced() && !IsResting(racer) && racer->AgeMonth() >= EnableRaceAgeMonth && !IsTooOldForDebut(racer);
}
bool CanMate(const Slug& broodmare)
{
    const auto last = UserRacerPregnancyHistoryModel::Get()->FindByBroodmareId(broodmare->Id());
    return Owner()->InGameMonth() == PregnancyAvailableMonth && !(last && last->IsPregnancy()) &&
           broodmare->Age() >= MinBroodmarePregnancyAvailableAge && broodmare->Age() <= MaxBroodmarePregnancyAvailableAge;
}
bool IsGrown(const Slug& foal) { return BaseCalculation::CalculateGrowSpeedTime(*foal) <= 0; }
bool IsCampFull() { return std::ssize(AllSlugs()->FindAllRacer()) >= Owner()->MasterStable()->RacerLimit(); }

// The largest that he can pay, if it holds all his slugs. Before the contract ends he spends what he can spare.
int FarmToRent()
{
    const int money = Owner()->GrasslandMonthsLeft() > 0 ? Gold() * 3 / 4 : Gold();
    int farm = 0;
    for (const auto& each : MasterGrasslandModel::Get()->FindAll())
        if (each->Cost() <= money && each->BroodmareLimit() >= std::ssize(AllSlugs()->FindAllBroodMare()) &&
            each->RacerLimit() >= std::ssize(AllSlugs()->FindAllFoal()))
            farm = each->Id();
    return farm;
}
int CampToRent()
{
    const int money = Owner()->StableMonthsLeft() > 0 ? Gems() / 2 : Gems();
    int camp = 0;
    for (const auto& each : MasterStableModel::Get()->FindAll())
        if (each->Cost() <= money && each->RacerLimit() >= std::ssize(AllSlugs()->FindAllRacer())) camp = each->Id();
    return camp;
}

// What it can still become.
int Promise(const Slug& slug)
{
    constexpr int kBestAge = 5, kLossAYear = 60;
    return slug->SumParameter() - kLossAYear * std::max(0, slug->Age() - kBestAge);
}
Slug Worst(const Slugs& slugs) { return slugs.empty() ? nullptr : *std::ranges::min_element(slugs, {}, Promise); }

// The best racer of that age who may become a broodmare.
Slug FindDaughter(int years)
{
    Slugs daughters = AllSlugs()->FindAllRacer();
    std::erase_if(daughters, [=](const Slug& racer) { return racer->SexType() != SexEnum::Female || racer->Age() < years; });
    return daughters.empty() ? nullptr : *std::ranges::max_element(daughters, {}, &UserRacerEntity::SumParameter);
}

// Who has to go, or to become a broodmare.
Slug FindLeaver()
{
    const auto racers = AllSlugs()->FindAllRacer(), broodmares = AllSlugs()->FindAllBroodMare();
    if (Owner()->StableMonthsLeft() <= 0 && CampToRent() == 0) return Worst(racers);
    if (Owner()->GrasslandMonthsLeft() <= 0 && FarmToRent() == 0)
        return Worst(broodmares.size() > 1 ? broodmares : AllSlugs()->FindAllFoal());
    const auto hopeless = std::ranges::find_if(racers, IsTooOldForDebut);
    if (hopeless != racers.end()) return *hopeless;

    const auto daughter = FindDaughter(broodmares.empty() ? 2 : 5);
    if (daughter && SlugOver::Count().broodmares < 0) return daughter;
    if (daughter && Promise(Worst(broodmares)) < daughter->SumParameter()) return Worst(broodmares);

    const bool isFoalBetter = std::ranges::any_of(AllSlugs()->FindAllFoal(), [&](const Slug& foal) {
        return IsGrown(foal) && IsCampFull() && Promise(foal) > Promise(Worst(racers));
    });
    return isFoalBetter ? Worst(racers) : nullptr;
}

// What is left when the next contracts are paid.
int SpareGold() { return Gold() - Owner()->MasterGrassland()->Cost(); }
int SpareGems() { return Gems() - Owner()->MasterStable()->Cost(); }

// The best on offer for whom there is a place on the farm.
std::string BroodmareToBuy()
{
    if (SlugOver::Count().broodmares >= 0) return "";
    int best = 0;
    std::string line;
    for (const auto& offer : SaleBroodmareModel::Get()->FindAll()) {
        const int price = offer->MasterBaseRacer()->AmountSaleBroodmare();
        if (offer->IsBuy() || price <= best || price > SpareGold() / 2) continue;
        best = price;
        line = std::to_string(offer->Id());
    }
    return line;
}

bool HasSire(int ability)
{
    return std::ranges::any_of(AllSlugs()->FindAllSire(), [=](const Slug& sire) {
        return sire->SeedCount() > 0 && sire->SumParameter() > 4 * ability;
    });
}
}

// A player with good sense: he sees what a person sees, taps what a person taps, and keeps his farm alive.
// `PLAYER_YEARS=30 DICE_SEED=5 build/test/test_game --gtest_filter='Player*'` lets him play for thirty years, with other
// luck, and prints them.
struct Player : FarmTest {
    struct Deed {
        std::string thing;
        bool isWise = true;
        int mostAMonth = kMostTapsAMonth;  // for each slug
    };

    // The first of these that he can reach he taps.
    std::vector<Deed> Deeds()
    {
        const auto slug = AllSlugs()->FindSelectRacerById();
        const auto hears = [&](const char* words) { return _heard.find(words) != _heard.npos; };
        const int farm = FarmToRent(), camp = CampToRent();
        const bool wantsFarm = farm > Owner()->GrasslandId(), wantsCamp = camp > Owner()->StableId() && IsCampFull();
        const bool wantsSire = !HasSire(145) && Owner()->InGameMonth() == PregnancyAvailableMonth && SpareGold() > 3000;
        const bool wantsRareSire = !HasSire(200) && SpareGold() > 20'000, wantsGemSire = !HasSire(200) && SpareGems() > 30;
        const bool hasManySires = std::ssize(AllSlugs()->FindAllSire()) > 60;
        const std::string excess = ChooseExcess(), broodmare = BroodmareToBuy();
        const bool isDrawFree = !DailyGachaModel::Get()->First() || !DailyGachaModel::Get()->First()->IsExecuted();
        const auto jockey = GameDataManager::Instance()->_selectJockey;
        const auto race = MasterRaceCardModel::Get()->FindSelectedRaceCard();
        const bool isG1 = race && race->RaceGradeType() == RaceGradeEnum::G1;
        const std::string wantedJockey = isG1 && SpareGems() > 2 ? "10" : Gold() > 1000 ? "2" : "1";

        std::vector<Deed> deeds{
            {"NoButton", std::ranges::any_of(kUnwise, hears) || (hears("父なめとして") && slug && !slug->HasWonG1())},
            {"YesButton"},
            {"OkButton"},
            {"この名前にする"},

            // A day at the races
            {"レース開始"},
            {"SkipButton"},
            {"GoalButton"},
            {"次へ"},
            {"ほかの騎手", jockey && std::to_string(jockey->Id()) != wantedJockey, 1},
            {wantedJockey + "/たのむ"},
            {"この騎手で出走"},
            {"出走"},

            // Care
            {"調教師に おまかせ", true, 1},
            {"調教する"},
            {"SwillButton", hears("かるく 食べれば")},
            {"BetterSwillButton", hears("へった ぶんだけ")},
            {"WaterButton"},
            {"RelfeshTwoMonthButton"},

            // Beside a slug
            {"調教", slug && CanTrain(slug), 1},
            {"レース", slug && CanRace(slug), 1},
            {"StableButton", slug && !IsCampFull(), 1},
            {"子作り", slug && CanMate(slug), 1},
            {"牧場長の おすすめ", true, 1},
            {"子作りする", true, 1},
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
            {"14/GachaButton", wantsRareSire},
            {"7/GachaButton", wantsGemSire},
            {"GachaNormalButton/Drawn", wantsSire, 1},
            {"6/GachaButton", wantsSire},
            {"Ground"},
            {"BuyButton", !broodmare.empty()},
            {"Canvas - ShopSaleBroodmare/" + broodmare + "/SelectBroodmareButton", !broodmare.empty()},
            {"SaleBroodmareButton", !broodmare.empty(), 1},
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
            {"ExecuteButton"},
            {"もどる"},

            // At home
            {"MailBadge", true, 1},
            {"MissionBadge", true, 1},
            {"なめクジ", isDrawFree || wantsSire || wantsRareSire || wantsGemSire, 1},
            {"メニュー", hasManySires, 1},
            {"ショップ", wantsFarm || wantsCamp || !broodmare.empty(), 1},
        };
        if (IsAnyoneWaiting()) {
            for (const auto& each : AllSlugs()->FindAll()) deeds.push_back({std::to_string(each->Id())});
            deeds.push_back({"合宿所へ"});
            deeds.push_back({"牧場へ"});
        }
        deeds.push_back({"次の月へ"});
        return deeds;
    }

    // The worst of those that are too many and not yet marked.
    std::string ChooseExcess() const
    {
        const auto [broodmares, foals, racers] = SlugOver::Count();
        int places = broodmares > 0 ? broodmares : foals > 0 ? foals : racers;
        Slugs slugs = broodmares > 0 ? AllSlugs()->FindAllBroodMare()
                      : foals > 0    ? AllSlugs()->FindAllFoal()
                                     : AllSlugs()->FindAllRacer();
        if (places <= 0) return "";
        std::erase_if(slugs, [&](const Slug& slug) {
            const std::string line = std::to_string(slug->Id());
            const bool isMarked = Sees(line + "/SelectPanel");
            places -= isMarked;
            return isMarked || !Reaches(line + "/SelectButton");
        });
        return places > 0 && !slugs.empty() ? std::to_string(Worst(slugs)->Id()) : "";
    }

    bool Needs(const Slug& slug)
    {
        const auto isNew = [&](const char* thing) { return _taps[{thing, slug->Id()}] == 0; };
        const auto type = slug->RacerClassType();
        if (slug == FindLeaver() && isNew("詳細")) return true;
        if (type == RacerClassEnum::CHILD) return IsGrown(slug) && !IsCampFull() && isNew("StableButton");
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
        for (int month = -1; Owner()->InGameYear() < years && !HasFailure();) {
            if (month != UserModel::ElapsedGameTime()) {
                month = UserModel::ElapsedGameTime();
                _taps.clear();
                _tapsThisMonth = 0;
                if (month % MonthsInYear == 0) PrintYear();
            }
            const std::string words = Words();
            if (!words.empty()) _heard = words;
            if (Act()) _lastTap = Time::RealSinceStart();
            else Touch();  // somebody talks, or there is something to watch
            if (Time::RealSinceStart() - _lastTap > kPatience || _tapsThisMonth > kMostTapsAMonth)
                ADD_FAILURE() << "no way on in month " << month << " after" << Trail();
            for (double seconds = 0; seconds < kGlance; seconds += kFrame) app.Tick(kFrame);
            if (Reaches("次の月へ")) TakeTime();
        }
    }

private:
    void StartGame()
    {
        WorldLoader::Get().ExecuteLoadTitle();
        TapWhenThere("はじめる");
        WaitFor([] { return WorldLoader::Get().CurrentSceneEnum() != CurrentSceneEnum::Title; });
        _lastTap = Time::RealSinceStart();
    }

    bool Act()
    {
        const auto isInList = [](const std::string& thing) {  // its lines are called by their numbers
            return std::isdigit(static_cast<unsigned char>(thing[0])) && thing.find('/') != thing.npos;
        };
        for (const auto& [thing, isWise, mostAMonth] : Deeds()) {
            int& taps = _taps[{thing, GlobalValue::selectedRacerId}];
            if (!isWise || taps >= mostAMonth || !(Reaches(thing) || (isInList(thing) && ScrollsTo(thing)))) continue;
            ++taps;
            ++_tapsThisMonth;
            _trail.push_back(thing);
            if (_trail.size() > 30) _trail.pop_front();
            Tap(thing);
            return true;
        }
        return false;
    }

    // Until there is ヤル気 for another month. In the evening he closes the game until the next day.
    void TakeTime()
    {
        constexpr double kSitting = 3 * kHour, kNight = 21 * kHour;
        constexpr int kEnoughPoints = 10;
        for (; Owner()->ActivePoints() < kEnoughPoints; _waited += kMinute) app.Tick(kMinute);
        if (Time::RealSinceStart() - _morning < kSitting) return;
        _played += Time::RealSinceStart() - _morning;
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

    void PrintYear() const
    {
        const int year = Owner()->InGameYear();
        int races = 0, wins = 0, graded = 0, g1 = 0;
        RacerClassEnum best{};
        for (const auto& race : UserRaceRecordModel::Get()->FindAll()) {
            if (race->inGameTime() / MonthsInYear != year - 1) continue;
            ++races;
            wins += race->IsWin();
            graded += race->IsWin() && race->RaceGradeType() != RaceGradeEnum::None;
            g1 += race->IsWin() && race->RaceGradeType() == RaceGradeEnum::G1;
            best = std::max(best, race->RacerClassType());
        }
        if (year == 1) std::cout << "year races wins graded G1   gold gems racers broodmares foals hours waited class\n";
        const auto column = [](int width, auto value) { std::cout << std::setw(width) << value; };
        column(4, year), column(6, races), column(5, wins), column(7, graded), column(3, g1), column(7, Gold());
        column(5, Gems()), column(7, AllSlugs()->FindAllRacer().size()), column(11, AllSlugs()->FindAllBroodMare().size());
        column(6, AllSlugs()->FindAllFoal().size());
        std::cout << std::fixed << std::setprecision(1);
        column(6, (_played + Time::RealSinceStart() - _morning) / kHour), column(7, _waited / kHour);
        std::cout << " " << ExRacerClassEnum::Name(best) << std::endl;
    }

    std::map<std::pair<std::string, int>, int> _taps;  // of this month, by thing and slug
    int _tapsThisMonth = 0;
    std::deque<std::string> _trail;
    std::string _heard;
    double _lastTap = 0, _morning = 0, _played = 0, _waited = 0;
};

TEST_F(Player, KeepsHisFarmAlive)
{
    app.Use<Display>(std::make_unique<UnseenDisplay>());
    PlayYears(Setting("PLAYER_YEARS", 3));
    EXPECT_FALSE(AllSlugs()->FindAllRacer().empty());
}
