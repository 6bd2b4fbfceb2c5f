#pragma once

#include <functional>

#include "engine/net/Http.h"
#include "net/ReplyForm.h"

// What every call to a server goes through, whatever it asks for.
class BaseHttpClient {
public:
    struct Call {
        HttpRequest request;
        ReplyForm form = ReplyForm::Api;
        bool needsTitle = false;     // when it takes too long, the player cannot stay where he is
        bool changesTables = false;  // the same; they are marked, and the title fetches them again
        bool isAside = false;        // not for the farm: when it fails, the player stays where he is
        std::function<void(const JsonClass&)> apply = nullptr;
        std::function<void()> refuse = nullptr;  // the server has answered, and changed nothing
    };
    // Shows at once that the game waits. The request is sent at the first subscription, once for all who subscribe.
    // They hear of the reply when it has been applied, and of a failure when the player was told of it.
    static Stream<JsonClass> WithErrorHandling(const Call& call);
};
