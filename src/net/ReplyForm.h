#pragma once

#include "net/JsonClass.h"

struct HttpReply;

// How a server writes its replies.
enum class ReplyForm {
    Api,         // under the reply key; its date sets the server's clock
    MasterData,  // under a key of their own
    Letter,      // plain; its date sets the clock as well, if it can be read
    Plain
};

// Throws what the player has to be told: a GameException or one of its like. What cannot be read throws another.
JsonClass Parse(const HttpReply& reply, ReplyForm form);
