#pragma once

#include <cstdint>
#include <string>

class UserRacerEntity;

// Texts for amounts and times, time differences, and random chances.
namespace BaseCalculation {
// Gold counts in 万. Zero and less is "0万".
constexpr std::int64_t MONEY_MAN_UNIT = 1, MONEY_OKU_UNIT = 10'000, MONEY_CHO_UNIT = 100'000'000;
std::string MoneyText(std::int64_t money, bool isShowUnit, bool isCounterStop);  // isCounterStop: at most 9兆9999億9999万
std::string GemText(std::int64_t gem, bool isShowUnit);
std::string ItemText(int itemId, std::int64_t amount, bool isShowUnit);
std::string CostFreeText(std::int64_t cost, bool isShowUnit);
std::string FriendPointText(int fp, bool isShowUnit);
std::string SlugText(int amount);

std::string TimeText(int months);                // "2年3ヶ月"
std::string ShowSubTime(const std::string& time);  // "29日前"

// From a time of the server until now. An invalid time counts as long ago.
double GetSubTime(const std::string& time);       // in seconds
int GetDifferentDays(const std::string& time);    // between the dates in the player's time zone; never negative

// For the player's slugs. Defined in data/UserRacerEntity.cpp.
int CalculateGrowSpeedTime(const UserRacerEntity& foal);          // months until it can leave the farm
int CalcurateGrowthGaugeMonth(const UserRacerEntity& userRacer);  // months since it could

int GetRandomPercent();  // 1 to 100
bool IsInRandomPercent(int value);
}
