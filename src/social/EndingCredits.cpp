/*
 * Supplies the words and timing of the ending: fixed subtitles, and a staff roll that mixes fixed
 * entries with names from the player's racers and race records. StaffOf builds the entries, and
 * CalcTime then spreads them over a fixed height. CalcTime depends on the number of names in each
 * entry, so it must run after the lists are final. AdjustSpacing alters the text of a name but not
 * the number of lines.
 */
#include "social/EndingCredits.h"

#include <set>

#include "data/UserEntity.h"
#include "data/UserRaceRecordModel.h"
#include "framework/text/Format.h"
#include "store/master/MasterRaceCardModel.h"

namespace {
using Names = std::vector<std::string>;

// Entries are in order of time, and each starts when the one before ends; Sing walks through them
// once and relies on that order. The waits in EndingScenePresenter::StartRoutine match the lines
// at 40 and 60 seconds.
constexpr EndingCredits::Subtitle kSubtitles[] = {
    {"あめあがりの 朝に", 8.5f, 12.5f},
    {"きみと であった", 12.5f, 15},
    {"てのひらで まるくなる いのち", 15, 20},
    {"はじめての レースは", 20, 22.5f},
    {"びりでも よかった", 22.5f, 25},
    {"さいごまで ちゃんと 来たから", 25, 30},
    {"かぜの 強い日も", 30, 32.5f},
    {"しおの こわい日も", 32.5f, 35},
    {"つのを よせあって", 35, 37.5f},
    {"ねむった 夜も", 37.5f, 40},
    {"ふりかえれば ひかる道", 40, 42.5f},
    {"きみが とおった しるし", 42.5f, 45},
    {"いそがなくて いい", 45, 47.5f},
    {"とまっても いい", 47.5f, 50},
    {"つぎの あめが ふれば", 50, 52.5f},
    {"また あるきだす", 52.5f, 55},
    {"世界で いちばん ゆっくり 来た", 55, 60},
    {"世界一の きみへ", 60, 63},
};

constexpr int kLine = 50, kLength = 5200;  // heights of a line and of the whole roll
// Must equal kRiseSpeed in EndingScenePresenter.cpp, which turns the start times back into
// heights. At this speed the roll of 5200 units takes 52 seconds to pass.
constexpr float kUnitsPerSecond = 100;
constexpr std::size_t kMostNames = 8;

// At most kMostNames names; `hope` if there are none.
Names OrHope(Names names, const char* hope)
{
    if (names.empty()) names.push_back(hope);
    if (names.size() > kMostNames) names.resize(kMostNames);
    return names;
}

Names NamesOf(const UserRacerModel::Racers& slugs)
{
    Names names;
    for (const auto& slug : slugs) names.push_back(slug->Name());
    return names;
}

// Includes the farm's very first runner, even if it has left the farm.
Names Runners()
{
    Names names = NamesOf(EndingCredits::Heroes());
    const auto first = UserRaceRecordModel::Get()->First();
    // Cut before the search, so that a first runner ranked tenth by wins counts as absent and is
    // added again. With eight other names, the eighth makes room for it and the list stays at
    // eight.
    if (names.size() > kMostNames) names.resize(kMostNames);
    if (!first || first->RacerName().empty() || std::ranges::count(names, first->RacerName()) > 0) return names;
    if (names.size() == kMostNames) names.pop_back();
    names.push_back(first->RacerName());
    return names;
}

Names GreatWins()
{
    Names names;
    std::set<int> known;
    for (const auto& race : UserRaceRecordModel::Get()->FindAll()) {
        // The insert comes last, so a card is marked as known by a G1 win alone. A defeat in a
        // race does not hide a later win in it, and a second win adds no second name.
        if (!race->IsWin() || race->RaceGradeType() != RaceGradeEnum::G1 || !known.insert(race->raceCardId()).second) continue;
        if (const auto card = MasterRaceCardModel::Get()->FindById(race->raceCardId())) names.push_back(card->NameSingleLine());
    }
    return names;
}

// In UTF-8 the bytes of a Japanese character lie outside these ranges, so AdjustSpacing can go
// byte by byte without splitting one.
bool IsLatin(char letter)
{
    return letter == ' ' || (letter >= '0' && letter <= '9') || (letter >= 'a' && letter <= 'z') ||
           (letter >= 'A' && letter <= 'Z');
}
}

std::span<const EndingCredits::Subtitle> EndingCredits::Subtitles() { return kSubtitles; }

std::vector<EndingCredits::StaffRoll> EndingCredits::StaffOf(const UserEntity& owner)
{
    const auto slugs = UserRacerModel::Get();
    return {
        {"げんさく", {"雨の 日曜日"}},
        {"かんとく", {"牧場長"}},
        {"はしった なめ", OrHope(Runners(), "みんな きゅうけい中")},
        {"はしらせた人", {"おちなかった 騎手の みなさん"}},
        {"おかあさん", OrHope(NamesOf(slugs->FindAllBroodMare()), "さんぽ中")},
        {"つぎの スター", OrHope(NamesOf(slugs->FindAllFoal()), "まだ はっぱの下")},
        {"かった 大レース", OrHope(GreatWins(), "つぎの レース")},
        {"これまで", {Format("{0}年", {owner.InGameYear() + 1}), owner.TotalWinCountText()}},
        {"しめりけ", {"梅雨前線の みなさん"}},
        {"塩", {"つかっていません"}},
        {"ねんまく", {"ぜんいん"}},
        {"はやさ", {"気もち"}},
        {"レタス", {"となりの 畑"}},
        {"じっきょう", {"一度も かまなかった人"}},
        {"にもつもち", {"カラが ないので いません"}},
        {"カタツムリ", {"家に いました"}},
        {"しゃしん", {"ゴールの 柱"}},
        {"うた", {"あまだれ合唱団"}},
        {"うつした布", {"だれかの シーツ"}},
        {"おうえん", {"ご近所の みなさん"}},
        {"", Names(6)},  // an empty entry that sets the last one apart
        {"しゅやく", {"あなた"}},
    };
}

UserRacerModel::Racers EndingCredits::Heroes()
{
    auto heroes = UserRacerModel::Get()->FindAllRacer();
    for (const auto& father : UserRacerModel::Get()->FindAllProductSire()) heroes.push_back(father);
    // The sort is stable: with equal wins, racers stay ahead of sires, as they were added.
    std::ranges::stable_sort(heroes, std::ranges::greater(), [](const auto& slug) { return slug->CountWin(); });
    return heroes;
}

void EndingCredits::CalcTime(std::vector<StaffRoll>& staffRoll)
{
    int lines = 0;
    for (const auto& entry : staffRoll) lines += 1 + static_cast<int>(entry.name.size());
    // Shares the height left over among the spaces between entries, so there must be at least two
    // entries. With one name in each variable list, StaffOf gives 22 entries and 50 lines: (5200 -
    // 2500) / 21 is 128. With eight names in each it is 78 lines, and the gap shrinks to 61.
    const int gap = (kLength - kLine * lines) / (static_cast<int>(staffRoll.size()) - 1);
    int place = 0;
    for (auto& entry : staffRoll) {
        // The first entry starts at 0. With a gap of 128 and one name in the first entry, the
        // second is at 128 + 2 * 50 = 228, so 2.28 seconds.
        entry.startTime = static_cast<float>(place) / kUnitsPerSecond;
        place += gap + kLine * (1 + static_cast<int>(entry.name.size()));
    }
}

std::string EndingCredits::AdjustSpacing(const std::string& name)
{
    std::string spaced;
    for (const char letter : name) {
        // The first character gets no space before it: "A1" becomes "A<space=8>1".
        if (!spaced.empty() && IsLatin(letter)) spaced += "<space=8>";
        spaced += letter;
    }
    return spaced;
}
