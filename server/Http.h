#pragma once

#include <functional>
#include <map>
#include <memory>
#include <string>

namespace server {
struct HttpRequest {
    std::string method, path, body;  // the path without its query
    std::map<std::string, std::string> headers;  // by names in small letters

    const std::string& Header(const std::string& name) const;
};

struct HttpReply {
    int status = 200;
    std::string body, type = "application/json";
};

// Serves the game on this machine, one request after the other.
class HttpServer {
public:
    HttpServer();  // on a free port of 127.0.0.1
    ~HttpServer();
    int Port() const { return _port; }

    // Returns when standard input is closed: the game holds its other end.
    using Answer = std::function<HttpReply(const HttpRequest&)>;
    void Run(const Answer& answer);

private:
    struct Guest;

    void Welcome();
    static bool Exchange(Guest& guest, short events, const Answer& answer);
    static void Serve(Guest& guest, const Answer& answer);

    int _socket, _port;
    std::map<int, std::unique_ptr<Guest>> _guests;
};
}
