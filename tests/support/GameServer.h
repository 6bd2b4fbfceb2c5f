#pragma once

#include <gtest/gtest.h>

#include <functional>
#include <map>
#include <string>
#include <vector>

#include "engine/Time.h"
#include "engine/net/Http.h"
#include "framework/AppDefine.h"
#include "net/TransportKeys.h"
#include "store/cipher/Transport.h"

// A fake game server. It sends the replies that the test has set, and records all requests.
class GameServer {
public:
    // Sets the reply to each request such as "POST ur/3/f/7".
    void Answer(const std::string& request, const std::string& reply) { _replies[request] = reply; }

    std::vector<HttpRequest> asked;
    std::string newestGame = "{}";
    FakeHttp::Server instead;  // if set, answers all requests

    std::optional<HttpReply> operator()(const HttpRequest& request)
    {
        asked.push_back(request);
        if (instead) return instead(request);
        if (request.address.starts_with(AppDefine::VERSION_URI() + "version.json"))
            return HttpReply{.status = 200, .body = R"({"version-android": )" + newestGame + "}"};
        const std::string call = request.method + " " + request.address.substr(AppDefine::REQUEST_URI().size());
        const auto reply = _replies.find(call);
        if (reply != _replies.end()) return Sealed(reply->second);
        ADD_FAILURE() << "nobody has told the server what to say to " << call;
        return std::nullopt;
    }

    static HttpReply Sealed(const std::string& reply)
    {
        return {.status = 200,
                .headers = {{"Date", Time::UtcNow().Text("yyyy-MM-dd HH:mm:ss")}},
                .body = Transport::Seal(reply, TransportKeys::Reply())};
    }

private:
    std::map<std::string, std::string> _replies;
};
