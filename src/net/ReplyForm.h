#pragma once

#include "net/JsonClass.h"

struct HttpReply;

// The format of a server's replies.
enum class ReplyForm {
    Api,         // encrypted with the reply key; its date sets ServerTime
    MasterData,  // encrypted with the key of the master data
    Letter,      // plain; its date sets ServerTime, too, if it is valid
    Plain
};

// If the server reports an error, throws HttpError or one of the exceptions in GameException.h. If the reply cannot be
// read, throws another exception.
JsonClass Parse(const HttpReply& reply, ReplyForm form);
