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
    std::function<void(float)> onProgress = {};  // told how much of a long reply is here, from 0 to 1
};

struct HttpReply {
    int status = 0;
    HttpHeaders headers = {};
    std::string body = {};  // as it came: packed when the server has packed it

    std::string Header(std::string_view name) const;  // in any letter case; empty when it is missing
};

// No reply came, or only a part of one. What a server answers is never an error here, whatever its status.
struct HttpError : std::runtime_error {
    using runtime_error::runtime_error;
};

// Requests to servers. Each subscription asks once: nothing is repeated, redirected, unpacked or kept on its own. The
// request is dropped when its subscriber leaves. Only encrypted connections with a valid certificate, or to this machine.
class Http : public Service {
public:
    static std::unique_ptr<Http> MakeDefault();
    virtual Stream<HttpReply> Send(HttpRequest request) = 0;
};

// A server inside a test.
class FakeHttp : public Http {
public:
    // Answers a request; throws to refuse it; gives nothing to let it wait for ever.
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
