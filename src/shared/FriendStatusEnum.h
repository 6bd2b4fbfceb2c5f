#pragma once

// What another owner is to the player. INVITED: has sent the player a request. INVITE: has got one from the player.
enum class FriendStatusEnum { NOT_FRIENDS, INVITED, FRIENDS, INVITE };
