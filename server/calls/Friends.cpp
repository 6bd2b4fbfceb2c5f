/*
 * Handles the player's friend list: showing and searching profiles, and asking for, accepting,
 * refusing or ending a friendship. The other side is named by a code in the path, and the status
 * of its FriendLink decides what may happen next.
 */
#include "../rules/Friendship.h"
#include "Calls.h"

namespace server {
namespace {
void ShowAll(Call& call) { call.PutText("fl", Friendship::Profiles(call.player())); }

void Search(Call& call)
{
    const Neighbour& found = Friendship::Find(call.player(), call.Word(0));
    // Null when there is no link yet, which the profile then shows as NOT_FRIENDS.
    const FriendLink* link = Friendship::LinkTo(call.player(), found.code);
    call.PutText("fl", Friendship::Profile(found, link ? link->status : FriendStatus::NOT_FRIENDS));
}

void Invite(Call& call) { Friendship::Ask(call.player(), call.Word(0)); }

// Finds the link and insists on the status that the step starts from. A missing link and a wrong
// status get the same refusal. The result is a reference, so that Accept can change the link
// itself.
FriendLink& Link(Call& call, FriendStatus status, Why otherwise)
{
    FriendLink* link = Friendship::LinkTo(call.player(), call.Word(0));
    if (!link || link->status != status) throw Refusal(otherwise);
    return *link;
}

void Accept(Call& call)
{
    FriendLink& link = Link(call, FriendStatus::INVITED, Why::RequestIsGone);
    link.status = FriendStatus::FRIENDS;
    call.Put("uf", link);
    ShowAll(call);
}

// One handler for three calls, which differ in the status they start from: INVITE, INVITED or
// FRIENDS.
void End(Call& call, FriendStatus status, Why otherwise)
{
    const int id = Link(call, status, otherwise).id;
    call.player().friends.Remove(id);
    call.PutWord("fl", call.Word(0));
}

void DeclineAll(Call& call)
{
    RowList codes;
    // The codes are gathered before the removal below, after which the links can no longer be
    // read.
    for (const FriendLink& link : call.player().friends.All())
        if (link.status == FriendStatus::INVITED) codes.Add(R"({"uc":")" + link.code + R"("})");
    call.player().friends.RemoveWhere([](const FriendLink& link) { return link.status == FriendStatus::INVITED; });
    call.PutText("fl", codes.Text());
}

void AfterRace(Call&) {}
}

const Endpoints Calls::Friends{
    {"GET", "f/l", ShowAll, For::Beginners},
    {"GET", "f/sf/*", Search},
    {"PUT", "f/if/*", Invite},
    {"PUT", "f/af/*", Accept},
    {"PUT", "f/ci/*", [](Call& call) { End(call, FriendStatus::INVITE, Why::NoFriendRequest); }},
    {"PUT", "f/df/*", [](Call& call) { End(call, FriendStatus::INVITED, Why::RequestIsGone); }},
    {"PUT", "f/cf/*", [](Call& call) { End(call, FriendStatus::FRIENDS, Why::NotAFriend); }},
    {"PUT", "f/daf", DeclineAll},
    {"POST", "f/as", AfterRace},
};
}
