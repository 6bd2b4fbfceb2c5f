/*
 * Keeps the player's links to the neighbours and writes their profiles. A request made with Ask
 * waits as INVITE until PassMonth turns it into FRIENDS, while a neighbour's own request arrives
 * there as INVITED and is left as it is. Links hold only the neighbour's code, so each profile is
 * built from the world's list at the time it is asked for.
 */
#include "Friendship.h"

#include <algorithm>

#include "../Dice.h"

namespace server {
const Neighbour& Friendship::Find(const Player& player, const std::string& code)
{
    std::string plain = code;  // may be typed as shown, AME - FUR - I01, or in small letters
    std::erase_if(plain, [](char letter) { return letter == ' ' || letter == '-'; });
    // The letters are taken as unsigned because toupper is undefined for negative values other
    // than EOF.
    std::ranges::transform(plain, plain.begin(), [](unsigned char letter) { return static_cast<char>(std::toupper(letter)); });
    if (plain == player.code) throw Refusal(Why::NotYourself);
    const auto neighbour = std::ranges::find(player.world.neighbours, plain, &Neighbour::code);
    if (neighbour == player.world.neighbours.end()) throw Refusal(Why::NoFriend);
    return *neighbour;
}

FriendLink* Friendship::LinkTo(Player& player, const std::string& code)
{
    // Matches a link of any status, so an open request from either side counts as a link too.
    return player.friends.FindWhere([&](const FriendLink& link) { return link.code == code; });
}

void Friendship::Ask(Player& player, const std::string& typed)
{
    // The neighbour's own code is stored rather than the typed one, or LinkTo would miss it later.
    const std::string& code = Find(player, typed).code;
    if (LinkTo(player, code)) throw Refusal(Why::AlreadyAsked);
    // Requests from neighbours take no place, but the player's own open ones do: with a limit of
    // 5, three friends and two requests leave no room.
    const auto taken = std::ranges::count_if(player.friends.All(), [](const FriendLink& link) {
        return link.status != FriendStatus::INVITED;
    });
    if (taken >= player.TheOwner().friendLimit) throw Refusal(Why::TooManyFriends);
    player.friends.Add({.code = code, .status = FriendStatus::INVITE});
}

void Friendship::PassMonth(Player& player)
{
    for (FriendLink& link : player.friends.All())
        if (link.status == FriendStatus::INVITE) link.status = FriendStatus::FRIENDS;
    // One neighbour is picked a month; if he is linked already, nobody else asks in his place.
    const Neighbour& visitor = Dice::Pick(player.world.neighbours);
    if (!LinkTo(player, visitor.code) && Dice::Percent(player.world.balance.neighbourVisitPercent))
        player.friends.Add({.code = visitor.code, .status = FriendStatus::INVITED});
}

std::string Friendship::Profile(const Neighbour& neighbour, FriendStatus status)
{
    // A copy, so that column gets variables of its own and the world's neighbour stays untouched.
    Neighbour owner = neighbour;
    constexpr int kHour = 3600;
    // Neighbour 3 was seen 3 hours and 30 minutes ago. The half hour keeps the told number at 3
    // even if the text is read some minutes later.
    std::string seen = Clock::Text(Clock::Now() - owner.id * kHour - kHour / 2);  // the game tells full hours
    bool isPrefix = true;
    // The month serves as the number of logins as well.
    int logins = owner.month, points = 0;
    return RowText::Write([&](Columns& column) {
        column("id", owner.id);
        column("ui", owner.code);
        column("fs", status);
        column("fi", owner.code);
        column("llt", seen);
        column("egt", owner.month);
        column("lc", logins);
        column("ap", points);
        column("lat", seen);
        column("on", owner.name);
        // The look must hold six numbers in this order: eye, eyebrow, nose, mouth and the two
        // colours.
        column("eyi", owner.look.at(0));
        column("ebi", owner.look.at(1));
        column("ni", owner.look.at(2));
        column("mi", owner.look.at(3));
        column("ci1", owner.look.at(4));
        column("ci2", owner.look.at(5));
        column("ri", owner.rarity);
        column("ivi", owner.code);
        column("cn", owner.crown);
        column("tw", owner.wins);
        column("te", owner.earnings);
        column("ttgw", owner.topGradeWins);
        column("tbo", owner.born);
        column("tgr", owner.grown);
        column("thof", owner.hallOfFame);
        column("ipcn", isPrefix);
    });
}

std::string Friendship::Profiles(Player& player)
{
    RowList profiles;
    for (const FriendLink& link : player.friends.All()) {
        const auto neighbour = std::ranges::find(player.world.neighbours, link.code, &Neighbour::code);
        // The link itself stays in the player's list, and still counts towards the limit in Ask
        // unless it is INVITED.
        if (neighbour == player.world.neighbours.end()) continue;  // a later release may have removed the neighbour
        profiles.Add(Profile(*neighbour, link.status));
    }
    return profiles.Text();
}
}
