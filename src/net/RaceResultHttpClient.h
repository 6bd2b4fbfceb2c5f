#pragma once

#include "net/HttpClient.h"

// Posts how a race has ended, before it is shown. `values` is the whole post.
class RaceResultHttpClient : HttpClient {
public:
    static constexpr Api<void(ValueMap values)> SaveRaceResultApi{
        "PUT r/sr", {OwnerRow, Racers, RaceResult, Items, Records, Skills, AwakeningSkills, Inbox, Rested}};
    // The first race. Its record keeps the slug's age and class from before.
    static constexpr Api<JsonClass(ValueMap values, int ageMonth, int classId)> Phase5{
        "PUT t/p5", {OwnerRow, Racers, RaceResult, Items, Records, RecordAsBefore}};
};
