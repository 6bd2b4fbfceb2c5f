/*
 * Keeps the race form as one row with a fixed id, which Initialize creates and the update methods
 * then change field by field. The opening time is stored in UTC together with a chosen hour and
 * minute. The start of the race is worked out from these on demand, and turned into local time
 * only for display.
 */
#include "data/GameBattleCreateModel.h"

#include "engine/Time.h"
#include "framework/GameConstants.h"
#include "store/master/MasterRacecourseModel.h"

namespace {
constexpr int kForm = 0;
}

std::string GameBattleCreateEntity::RacecourseDistanceText() const
{
    return std::to_string(racecourseDistance) + GameConstants::Unit::Length;
}

int GameBattleCreateEntity::RacecourseId() const
{
    const auto course =
        MasterRacecourseModel::Get()->FindByRacecoursePlaceIdAndDistance(racecoursePlaceId, racecourseDistance);
    return course ? course->Id() : 0;
}

DateTime GameBattleCreateEntity::NowTime() const { return Time::ToLocal(nowUTCTime); }

DateTime GameBattleCreateEntity::SelectUTCTime() const
{
    const auto [year, month, day, h, m, s, ms] = nowUTCTime.parts();
    // The hour is added as seconds because it may exceed 23: hour 25 and minute 30 add 91800
    // seconds, which is 01:30 on the next day.
    return DateTime({.year = year, .month = month, .day = day}).AddSeconds(hour * 3600.0 + minute * 60.0);
}

std::string GameBattleCreateEntity::TimeText() const { return Time::ToLocal(SelectUTCTime()).Text("H時m分"); }

std::string GameBattleCreateEntity::HourText(int addValue) const
{
    return std::to_string(NowTime().parts().hour + addValue) + GameConstants::Unit::Hour;
}

void GameBattleCreateModel::Initialize()
{
    constexpr int kPlace = 1;
    const auto courses = MasterRacecourseModel::Get()->FindAllByRacecoursePlaceId(kPlace);
    // Read once, so that the date, hour and minute below belong to the same instant.
    const DateTime now = Time::UtcNow();
    // Clears the old row first, so that choices not listed below, such as sex or age, do not
    // survive the reset.
    DeleteAll();
    UpdateAndAdd(ValueMap{
        {"id", kForm},
        {"racecoursePlaceId", kPlace},
        {"racecourseDistance", courses.empty() ? 0 : courses.front()->Distance()},
        {"weatherId", 1},
        {"conditionId", 1},
        {"nowUTCTime", now},
        {"hour", now.parts().hour},
        {"minute", now.parts().minute},
    });
}

// Initialize must have run before, since the row is used without a check.
void GameBattleCreateModel::UpdateByData(const ValueMap& data) { FindById(kForm)->UpdateField(data); }
