#pragma once

#include <span>
#include <string>
#include <vector>

#include "data/UserRacerModel.h"

class UserEntity;

// What is sung and told at the end of the story.
namespace EndingCredits {

struct Subtitle { const char* text; float startTime, endTime; };  // in seconds of the song
std::span<const Subtitle> Subtitles();

struct StaffRoll {
    std::string role;
    std::vector<std::string> name;
    float startTime = 0;  // when it comes into sight
};
std::vector<StaffRoll> StaffOf(const UserEntity& owner);  // with his own slugs, races and years
UserRacerModel::Racers Heroes();  // who has raced for him and is still there, the greatest first

void CalcTime(std::vector<StaffRoll>& staffRoll);  // spreads it over the song
std::string AdjustSpacing(const std::string& name);  // the letters of other scripts stand too close

}
