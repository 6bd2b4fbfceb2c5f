#pragma once

#include "engine/net/Http.h"
#include "framework/Singleton.h"

// The game's way to its servers.
class NetworkManager : public Singleton<NetworkManager> {
public:
    static constexpr double TimeOut = 40;  // in seconds: a call gives up then

    // Signs what has a body. Sends nothing, and fails with NotReachableException, while there is no network.
    static Stream<HttpReply> Send(HttpRequest request);
    // The same without anybody who waits for the answer, or hears of a failure.
    static void SendAside(const HttpRequest& request);

    void OnFrame() override;
};

namespace NetUtil {
void SystemNetHttpRequest(const std::string& url);  // a greeting; nobody reads the answer
}
namespace NetworkUtil {
bool IsConnectNetwork();  // a network, whether or not a server can be reached through it
}
