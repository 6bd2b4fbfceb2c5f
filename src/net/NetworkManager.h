#pragma once

#include "engine/net/Http.h"
#include "framework/Singleton.h"

// The game's way to its servers.
class NetworkManager : public Singleton<NetworkManager> {
public:
    static constexpr double TimeOut = 40;  // seconds until a call fails

    // Signs requests that have a body. Without a network, sends nothing and fails with NotReachableException.
    static Stream<HttpReply> Send(HttpRequest request);
    // Like Send, but ignores reply and failure.
    static void SendAside(const HttpRequest& request);

    void OnFrame() override;
};

namespace NetUtil {
void SystemNetHttpRequest(const std::string& url);  // ignores reply and failure
}
namespace NetworkUtil {
bool IsConnectNetwork();  // a network, whether or not a server can be reached through it
}
