/*
 * Sends the game's HTTP requests: it signs a body, checks for a network and lets the Http service
 * feed the caller's receiver. Each frame it also gives the local server a chance to restart.
 */
#include "net/NetworkManager.h"

#include "engine/device/Device.h"
#include "net/GameException.h"
#include "net/LocalServer.h"
#include "net/TransportKeys.h"
#include "store/cipher/Transport.h"

namespace {
const ComponentType<NetworkManager> kType;
}

Stream<HttpReply> NetworkManager::Send(HttpRequest request)
{
    // Done before the lambda copies the request, so the copy carries the signature.
    if (request.body)
        request.headers.emplace_back("namename", Transport::Signature(*request.body, TransportKeys::Salt()));
    return Stream<HttpReply>([request](const std::shared_ptr<Receiver<HttpReply>>& to) {
        if (!NetworkUtil::IsConnectNetwork()) return to->Fail(std::make_exception_ptr(NotReachableException()));
        App::Current().service<Http>().Send(request).Connect(to);
    });
}

void NetworkManager::SendAside(const HttpRequest& request)
{
    Send(request).Subscribe(Instance(), [] {}, [](std::exception_ptr) {});
}

void NetworkManager::OnFrame() { LocalServer::KeepRunning(); }

void NetUtil::SystemNetHttpRequest(const std::string& url) { NetworkManager::SendAside({.address = url}); }
bool NetworkUtil::IsConnectNetwork() { return Device::Get().isReachable; }
