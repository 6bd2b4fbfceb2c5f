#pragma once

// What another owner is to the player.
enum class FriendStatusEnum { NOT_FRIENDS, INVITED, FRIENDS, INVITE };
