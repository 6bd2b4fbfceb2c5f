#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/App.h"
#include "engine/Stream.h"

using HttpHeaders = std::vector<std::pair<std::string, std::string>>;

struct HttpRequest {
    std::string method = "GET";
    std::string address;
    HttpHeaders headers = {};  // sent in this order
    std::optional<std::string> body = {};
    std::function<void(float)> onProgress = {};  // called with the received part of the reply, from 0 to 1
};

struct HttpReply {
    int status = 0;
    HttpHeaders headers = {};
    std::string body = {};  // as received: not unpacked

    std::string Header(std::string_view name) const;  // in any letter case; empty when it is missing
};

// No complete reply, or a request that may not be sent. A reply with an error status is no HttpError.
struct HttpError : std::runtime_error {
    using runtime_error::runtime_error;
};

// Sends a request for each subscription, and cancels it when the subscription is closed. Does not retry, follow
// redirects, unpack or cache. Only https with a valid certificate is allowed, and http to 127.0.0.1.
class Http : public Service {
public:
    static std::unique_ptr<Http> MakeDefault();
    virtual Stream<HttpReply> Send(HttpRequest request) = 0;
};

// For tests: calls a function instead of a server.
class FakeHttp : public Http {
public:
    // Returns the reply, or nullopt to never reply. If it throws, the request fails.
    using Server = std::function<std::optional<HttpReply>(const HttpRequest&)>;
    explicit FakeHttp(Server server) : _server(std::move(server)) {}

    Stream<HttpReply> Send(HttpRequest request) override;
    void TakeIn() override;

private:
    struct Asked {
        HttpRequest request;
        std::shared_ptr<Receiver<HttpReply>> receiver;
    };
    Server _server;
    std::vector<Asked> _asked;
};
