#pragma once

#include <functional>

#include "engine/net/Http.h"
#include "net/ReplyForm.h"

// What all calls to a server have in common: the waiting display, the timeout and the error messages.
class BaseHttpClient {
public:
    struct Call {
        HttpRequest request;
        ReplyForm form = ReplyForm::Api;
        bool needsTitle = false;     // after a timeout, the game returns to the title
        bool changesTables = false;  // the same, because the title fetches marked tables again
        bool isAside = false;        // after a failure, the player stays on the screen
        std::function<void(const JsonClass&)> apply = nullptr;
        std::function<void()> refuse = nullptr;  // the server has refused, and changed nothing
    };
    // Shows the waiting display at once. The request is sent once, at the first subscription. All subscribers get the
    // reply after `apply` was called, or the error after a dialog has told the player.
    static Stream<JsonClass> WithErrorHandling(const Call& call);
};
