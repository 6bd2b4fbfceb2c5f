#pragma once

#include <span>
#include <string>
#include <vector>

#include "data/UserRacerModel.h"

class UserEntity;

// The subtitles of the song and the staff roll of the ending.
namespace EndingCredits {

struct Subtitle { const char* text; float startTime, endTime; };  // in seconds of the song
std::span<const Subtitle> Subtitles();

struct StaffRoll {
    std::string role;
    std::vector<std::string> name;
    float startTime = 0;  // seconds until it comes into sight
};
std::vector<StaffRoll> StaffOf(const UserEntity& owner);  // with the player's own slugs, races and years
UserRacerModel::Racers Heroes();  // the player's racers and own sires, those with most wins first

void CalcTime(std::vector<StaffRoll>& staffRoll);  // sets each startTime, so that the roll fills the song
std::string AdjustSpacing(const std::string& name);  // adds space before Latin letters and digits

}
