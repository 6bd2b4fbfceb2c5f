/*
 * Brings farm and camp contracts from the master data into one shape and words their limits for
 * the player. Both Of functions also read the player's present contract and count the slugs living
 * under it, so a Facility is a snapshot and does not follow later changes. IsCrowded, PlacesText
 * and ChangeText then work from places alone.
 */
#include "shop/Facility.h"

#include <algorithm>

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "net/HttpClient.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterStableModel.h"

namespace {
int Count(const UserRacerModel::Racers& slugs) { return static_cast<int>(slugs.size()); }
}

Facility Facility::Of(const MasterGrasslandEntity& farm)
{
    const auto now = UserModel::Player()->MasterGrassland();
    const auto slugs = UserRacerModel::Get();
    // The designators must keep the order in which Facility declares its fields, or this does not
    // compile. In places, the new limit comes before the present one.
    return {
        .id = farm.Id(),
        .name = farm.Name(),
        .picture = Sprite(Format("facilities/farm_{0}", {farm.Id()})),
        .costType = CostTypeEnum::Gold,
        .cost = farm.Cost(),
        .places = {{"母なめ", farm.BroodmareLimit(), now->BroodmareLimit(), Count(slugs->FindAllBroodMare())},
                   {"チビなめ", farm.RacerLimit(), now->RacerLimit(), Count(slugs->FindAllFoal())}},
        .monthsLeft = UserModel::Player()->GrasslandMonthsLeft(),
        .crowdedText = "この契約に変更すると\n牧場の上限数を超えるため、\n今、牧場にいるなめを\n引退または売却する必要があります。",
        .largest = AchievementEnum::ExtendColossalGrassland,
        .sign = HttpClient::ExtendGrasslandApi,
    };
}

Facility Facility::Of(const MasterStableEntity& camp)
{
    const auto now = UserModel::Player()->MasterStable();
    return {
        .id = camp.Id(),
        .name = camp.Name(),
        .picture = Sprite(Format("facilities/camp_{0}", {camp.Id()})),
        .costType = CostTypeEnum::Gem,
        .cost = camp.Cost(),
        .places = {{"レースなめ", camp.RacerLimit(), now->RacerLimit(), Count(UserRacerModel::Get()->FindAllRacer())}},
        .monthsLeft = UserModel::Player()->StableMonthsLeft(),
        .crowdedText = "この契約に変更すると\n合宿所の上限数を超えるため、\n今、合宿所にいるなめを\n引退または売却する必要があります。",
        .largest = AchievementEnum::ExtendColossalStable,
        .sign = HttpClient::ExtendStableApi,
    };
}

bool Facility::IsCrowded() const
{
    // A full place still fits: with a limit of 10, 10 slugs pass and 11 do not. One overfull place
    // is enough, so free room for foals does not make up for too many broodmares.
    return std::ranges::any_of(places, [](const Places& some) { return some.taken > some.count; });
}

std::string Facility::PlacesText() const
{
    std::string text;
    for (const auto& [whose, count, nowCount, taken] : places) text += Format("\n{0}上限：{1}", {whose, count});
    // Each entry begins with a line break, so the first character is cut off. This needs at least
    // one place, since substr(1) throws on an empty string.
    return text.substr(1);
}

std::string Facility::ChangeText() const
{
    std::string text;
    for (const auto& [whose, count, nowCount, taken] : places) {
        const std::string then = StringUtil::Emphasize(std::to_string(count));
        // Only the new limit is emphasized: going from 10 to 15 reads "10 ⇨ 15" with the 15 set
        // off.
        text += Format("\n{0}上限：{1} ⇨ {2}", {whose, nowCount, then});
    }
    return text.substr(1);
}
