#pragma once

// What a new day brings: gifts, log-in bonuses, the race of the week.
namespace DailyNews {
void Fetch();  // goes on when the world changes
}
