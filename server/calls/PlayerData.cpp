/*
 * Sends the player's tables to the game, one by name, a few together, or all at once. kTables maps
 * each table's name to the function that writes it, and both OneTable and Everything work from it,
 * so a table added there is served by both. The calls are open to beginners, since the tutorial
 * needs these tables too.
 */
#include <algorithm>

#include "../rules/Tutorial.h"
#include "Calls.h"

namespace server {
namespace {
void PutOwners(Call& call)
{
    Tutorial::FindNewcomer(call.player());  // here, because the tutorial asks for this table at every start
    call.PutAll("u", call.player().owners);
}

void PutFriends(Call& call)
{
    std::vector<const FriendLink*> friends;
    // Links with another status than FRIENDS are left out of the reply. The list holds pointers
    // into the player's table, so that table must not change before PutList has run.
    for (const FriendLink& link : call.player().friends.All())
        if (link.status == FriendStatus::FRIENDS) friends.push_back(&link);
    call.PutList("uf", friends);
}

// The race that was entered, with the skills that awaken in it.
void PutHeldRace(Call& call)
{
    call.PutAll("utsi", call.player().heldRace);
    call.PutAll("aurs", call.player().awakenings);
}

// The game's tables by the names under which it asks for them again.
struct TableCall {
    std::string_view name;
    void (*put)(Call& call);
};
// The names must match what the game sends, letter for letter. A row may write more than one key,
// as PutHeldRace does, and user_events is always an empty list.
const TableCall kTables[] = {
    {"user_racer_skills", [](Call& call) { call.PutAll("urs", call.player().skills); }},
    {"user_inboxes", Calls::PutInbox},
    {"users", PutOwners},
    {"user_racecourse_weather", [](Call& call) { call.PutAll("urw", call.player().weather); }},
    {"user_racer_inbreed_factors", [](Call& call) { call.PutAll("urif", call.player().factors); }},
    {"user_race_records", [](Call& call) { call.PutAll("urr", call.player().records); }},
    {"user_temporary_state_info", PutHeldRace},
    {"user_events", [](Call& call) { call.PutText("ue", "[]"); }},
    {"user_racers", [](Call& call) { call.PutAll("ur", call.player().racers); }},
    {"user_items", [](Call& call) { call.PutAll("ui", call.player().items); }},
    {"user_racer_jockeys", [](Call& call) { call.PutAll("urj", call.player().jockeys); }},
    {"user_friends", PutFriends},
    {"user_missions", [](Call& call) { call.PutAll("ucm", call.player().missions); }},
    {"user_racer_pregnancy_histories", [](Call& call) { call.PutAll("urph", call.player().pregnancies); }},
    {"user_virtual_currency", Calls::PutGems},
    {"user_battles", Calls::PutBattles},
};

void OneTable(Call& call)
{
    // Compares the word from the path with the name of each row in turn. An unknown name ends at
    // std::end and is refused, before put could be read from it.
    const auto table = std::ranges::find(kTables, call.Word(0), &TableCall::name);
    if (table == std::end(kTables)) throw Refusal(Why::NoTable);
    table->put(call);
}

void OwnerAndGoods(Call& call)
{
    // Goes through PutOwners rather than writing the owners directly, so FindNewcomer runs on this
    // path as well.
    PutOwners(call);
    call.PutAll("ui", call.player().items);
    Calls::PutGems(call);
}

void Everything(Call& call)
{
    for (const auto& [name, put] : kTables) put(call);
}
}

const Endpoints Calls::PlayerData{
    {"GET", "rd/ta/*", OneTable, For::Beginners},
    {"GET", "rd/u", OwnerAndGoods, For::Beginners},
    {"GET", "rd/u/a", Everything, For::Beginners},
};
}
