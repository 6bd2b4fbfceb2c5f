/*
 * Stores one draw and compares its date with the server's, so a draw at 23:59 makes the next one
 * free a minute later, not after 24 hours.
 */
#include "data/DailyGachaModel.h"

#include "data/ServerTime.h"

DateTime DailyGachaEntity::GachaTime() const { return DateTime::Parse(gachaTime).value_or(DateTime()); }

bool DailyGachaEntity::IsExecuted() const
{
    constexpr const char* kDay = "yyyy-MM-dd";
    return GachaTime().Text(kDay) == ServerTime::Now().Text(kDay);
}

void DailyGachaModel::UpdateAndAdd(const Value& draw)
{
    DeleteAll();
    InitializeField(draw);
}

void DailyGachaModel::SetExecuted()
{
    UpdateAndAdd(ValueMap{{"gachaTime", ServerTime::Now().Text("yyyy-MM-dd HH:mm:ss")}});
    TrySave();
}
