/*
 * Answers requests from a function in the program instead of the network: Send queues them, and
 * TakeIn asks `_server` and delivers its reply or exception through the App.
 */
#include "engine/net/Http.h"

Stream<HttpReply> FakeHttp::Send(HttpRequest request)
{
    return Stream<HttpReply>([this, request](const std::shared_ptr<Receiver<HttpReply>>& to) {
        _asked.push_back({request, to});
    });
}

void FakeHttp::TakeIn()
{
    // The queue is emptied first, so a request made while the server function runs waits for the
    // next TakeIn.
    for (const auto& [request, receiver] : std::exchange(_asked, {})) {
        if (!receiver->IsOpen()) continue;
        try {
            const auto reply = _server(request);
            if (!reply) continue;
            App::Current().Deliver([receiver, reply] {
                receiver->Next(*reply);
                receiver->End();
            });
        } catch (...) {
            App::Current().Deliver([receiver, error = std::current_exception()] { receiver->Fail(error); });
        }
    }
}
