#pragma once

#include <string>

#include "../data/Player.h"

// The neighbours accept every friend request, and sometimes send one themselves.
namespace server::Friendship {
const Neighbour& Find(const Player& player, const std::string& code);
FriendLink* LinkTo(Player& player, const std::string& code);
void Ask(Player& player, const std::string& typed);
void PassMonth(Player& player);

std::string Profile(const Neighbour& neighbour, FriendStatus status);
std::string Profiles(Player& player);  // of friends and open requests
}
