#pragma once

#include "net/HttpClient.h"

// Sends the result of a race, before the race is shown. `values` is the whole body.
class RaceResultHttpClient : HttpClient {
public:
    static constexpr Api<void(ValueMap values)> SaveRaceResultApi{
        "PUT r/sr", {OwnerRow, Racers, RaceResult, Items, Records, Skills, AwakeningSkills, Inbox, Rested}};
    // The tutorial's race. Its record stores the age and class that the slug had before the race.
    static constexpr Api<JsonClass(ValueMap values, int ageMonth, int classId)> Phase5{
        "PUT t/p5", {OwnerRow, Racers, RaceResult, Items, Records, RecordAsBefore}};
};
