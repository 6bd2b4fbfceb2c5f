/*
 * Runs a small HTTP/1.1 server in a single thread around poll(). Run() waits for standard input,
 * the listening socket and the guests; Welcome() adds guests, and Exchange() moves bytes between a
 * socket and the guest's buffers. Serve() takes one whole request from `in`, calls the answer
 * function and leaves the finished reply in `out`. A guest with a non-empty `out` is waited on for
 * sending, so replies keep the order of the requests. Erasing a guest from the map closes its
 * socket.
 */
#include "Http.h"

#include <netinet/in.h>
#include <netinet/tcp.h>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>
#include <zlib.h>

#include <algorithm>
#include <cerrno>
#include <charconv>
#include <chrono>
#include <optional>
#include <system_error>
#include <vector>

#include "Clock.h"

namespace server {
namespace {
constexpr std::size_t kMostGuests = 32, kLongestHead = 16 * 1024, kLongestBody = 1024 * 1024, kWorthPacking = 512;
constexpr std::chrono::seconds kPatience{60};

// Must directly follow the failed call, as another one could change errno.
[[noreturn]] void Fail(const char* what) { throw std::system_error(errno, std::generic_category(), what); }

// Changes only the ASCII letters, whatever the locale, so that header names can be compared byte
// by byte.
std::string Small(std::string text)
{
    std::ranges::transform(text, text.begin(), [](char letter) {
        return letter >= 'A' && letter <= 'Z' ? static_cast<char>(letter - 'A' + 'a') : letter;
    });
    return text;
}

std::string Gzipped(const std::string& text)
{
    z_stream stream{};
    // 15 is zlib's largest window; adding 16 asks for a gzip header and trailer in place of zlib's
    // own.
    constexpr int kGzip = 15 + 16, kMemory = 8;
    if (deflateInit2(&stream, Z_BEST_SPEED, Z_DEFLATED, kGzip, kMemory, Z_DEFAULT_STRATEGY) != Z_OK)
        throw std::runtime_error("cannot compress");
    // deflateBound() gives room for the worst case, so a single deflate() with Z_FINISH can
    // complete the stream. The text is cut to its real length afterwards.
    std::string packed(deflateBound(&stream, text.size()), '\0');
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(text.data()));
    stream.avail_in = static_cast<uInt>(text.size());
    stream.next_out = reinterpret_cast<Bytef*>(packed.data());
    stream.avail_out = static_cast<uInt>(packed.size());
    deflate(&stream, Z_FINISH);
    packed.resize(stream.total_out);
    deflateEnd(&stream);
    return packed;
}

const char* Reason(int status)
{
    switch (status) {
    case 200: return "OK";
    case 400: return "Bad Request";
    case 403: return "Forbidden";
    case 404: return "Not Found";
    case 413: return "Content Too Large";
    case 507: return "Insufficient Storage";
    default: return "Error";
    }
}

std::string Write(HttpReply reply, bool mayPack, bool staysOpen)
{
    // Packing comes before the headers are written, because Content-Length must count the packed
    // bytes.
    const bool isPacked = mayPack && reply.body.size() >= kWorthPacking;
    if (isPacked) reply.body = Gzipped(reply.body);
    return "HTTP/1.1 " + std::to_string(reply.status) + ' ' + Reason(reply.status) +
           "\r\nDate: " + Clock::HttpDate(Clock::Now()) + "\r\nContent-Type: " + reply.type +
           "\r\nContent-Length: " + std::to_string(reply.body.size()) +
           (isPacked ? "\r\nContent-Encoding: gzip" : "") + (staysOpen ? "" : "\r\nConnection: close") + "\r\n\r\n" +
           reply.body;
}

// Thrown for an invalid request, with the status for the reply.
struct Unfit { int status; };

// Expects a head whose last line still has its line break. From "GET /a?b=1 HTTP/1.1" it takes the
// method GET and the path /a.
HttpRequest ReadHead(const std::string& head)
{
    HttpRequest request;
    const auto line = head.find("\r\n"), first = head.find(' '), second = head.find(' ', first + 1);
    if (second == head.npos || second > line || head.compare(second, 8, " HTTP/1.") != 0) throw Unfit{400};
    request.method = head.substr(0, first);
    request.path = head.substr(first + 1, second - first - 1);
    // Without a query, find() returns npos and the minimum leaves the path whole.
    request.path.resize(std::min(request.path.size(), request.path.find('?')));

    for (auto at = line + 2; at < head.size();) {
        // A colon beyond the end of the line belongs to a later header, so this line has none and
        // is refused.
        const auto next = head.find("\r\n", at), colon = head.find(':', at);
        if (colon == head.npos || colon > next) throw Unfit{400};
        // For an empty value this finds the line break itself, so `value` equals `next` and an
        // empty string is stored. A header that comes twice keeps its last value.
        const auto value = head.find_first_not_of(" \t", colon + 1);
        request.headers[Small(head.substr(at, colon - at))] =
            value < next ? head.substr(value, head.find_last_not_of(" \t", next - 1) + 1 - value) : "";
        at = next + 2;
    }
    return request;
}

std::size_t BodySize(const HttpRequest& request)
{
    const std::string& length = request.Header("content-length");
    const char* const end = length.data() + length.size();
    std::size_t size = 0;
    // "12" gives 12. "12x" stops before the end and is refused with 400, as is a number too large
    // for size_t. Without the header the size stays 0.
    const auto [stop, error] = std::from_chars(length.data(), end, size);
    const bool isNumber = error == std::errc() && stop == end;
    // Content-Length is the one way to tell where a body ends here, so requests with a transfer
    // encoding are refused.
    if (request.headers.contains("transfer-encoding") || (!length.empty() && !isNumber)) throw Unfit{400};
    if (size > kLongestBody) throw Unfit{413};
    return size;
}
}

const std::string& HttpRequest::Header(const std::string& name) const
{
    // Static, because a reference to it is returned when the header is absent.
    static const std::string kNone;
    const auto found = headers.find(name);
    return found == headers.end() ? kNone : found->second;
}

// One connection, with the received data that are not read yet, and the data that are still to be sent.
struct HttpServer::Guest {
    explicit Guest(int socket) : socket(socket) {}
    ~Guest() { ::close(socket); }
    // A copy would close the same socket a second time.
    Guest(const Guest&) = delete;
    Guest& operator=(const Guest&) = delete;

    std::optional<HttpRequest> Next();
    bool Receive();  // both return false when the connection is closed
    bool Send();

    int socket;
    std::string in, out;
    bool isLeaving = false;  // closes the connection when `out` is sent
    std::chrono::steady_clock::time_point lastHeard = std::chrono::steady_clock::now();
};

// Removes the next request from `in`; nullopt while it is incomplete.
std::optional<HttpRequest> HttpServer::Guest::Next()
{
    const auto end = in.find("\r\n\r\n");
    // While the end of the head has not come, `end` is npos and the size of `in` counts instead.
    // So a head that never ends is refused as well, and does not fill the memory.
    if (std::min(end, in.size()) > kLongestHead) throw Unfit{413};
    if (end == in.npos) return std::nullopt;
    HttpRequest request = ReadHead(in.substr(0, end + 2));
    const std::size_t size = BodySize(request), begin = end + 4;
    // Nothing has been removed from `in` yet, so the next attempt reads the same head again, with
    // more of the body behind it.
    if (in.size() < begin + size) return std::nullopt;
    request.body = in.substr(begin, size);
    in.erase(0, begin + size);
    return request;
}

bool HttpServer::Guest::Receive()
{
    char bytes[16 * 1024];
    const ssize_t count = ::recv(socket, bytes, sizeof bytes, 0);
    if (count > 0) in.append(bytes, static_cast<std::size_t>(count));
    // A count of 0 means that the other side has closed. EAGAIN and EINTR only mean that there is
    // nothing to read now.
    return count > 0 || (count < 0 && (errno == EAGAIN || errno == EINTR));
}

bool HttpServer::Guest::Send()
{
    // MSG_NOSIGNAL turns a write to a closed connection into an error; otherwise SIGPIPE could end
    // the whole server. What the socket did not take stays in `out`.
    const ssize_t count = ::send(socket, out.data(), out.size(), MSG_NOSIGNAL);
    if (count > 0) out.erase(0, static_cast<std::size_t>(count));
    return count >= 0 || errno == EAGAIN || errno == EINTR;
}

HttpServer::HttpServer() : _socket(::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC | SOCK_NONBLOCK, 0))
{
    // The port stays 0, which lets the system choose a free one. getsockname() then writes the
    // chosen port into this same address.
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    socklen_t size = sizeof address;
    auto* const any = reinterpret_cast<sockaddr*>(&address);
    if (_socket < 0 || ::bind(_socket, any, size) != 0 || ::listen(_socket, SOMAXCONN) != 0 ||
        ::getsockname(_socket, any, &size) != 0)
        Fail("no port for the game server");
    _port = ntohs(address.sin_port);
}

HttpServer::~HttpServer() { ::close(_socket); }

void HttpServer::Run(const Answer& answer)
{
    for (;;) {
        // The first two places are fixed; guests start at index 2, where the loop below begins.
        std::vector<pollfd> polled{{STDIN_FILENO, POLLIN, 0}, {_socket, POLLIN, 0}};
        for (const auto& [socket, guest] : _guests)
            // Reads nothing more from a guest until its last reply is sent.
            polled.push_back({socket, static_cast<short>(guest->out.empty() ? POLLIN : POLLOUT), 0});
        constexpr int kMilliseconds = 10'000;
        // The timeout wakes the loop even when nothing happens, so that guests silent for longer
        // than kPatience are still closed.
        if (::poll(polled.data(), polled.size(), kMilliseconds) < 0 && errno != EINTR) Fail("poll");

        if (polled[0].revents) {
            char byte;
            // Bytes that arrive are dropped. Only the end of the input or an error ends the
            // server.
            if (::read(STDIN_FILENO, &byte, 1) <= 0) return;
        }
        if (polled[1].revents) Welcome();
        for (std::size_t i = 2; i < polled.size(); ++i) {
            const auto guest = _guests.find(polled[i].fd);
            if (guest == _guests.end()) continue;  // closed by Welcome() to make room
            const bool isSilent = std::chrono::steady_clock::now() - guest->second->lastHeard > kPatience;
            const bool stays = polled[i].revents ? Exchange(*guest->second, polled[i].revents, answer) : !isSilent;
            if (!stays) _guests.erase(guest);
        }
    }
}

// Accepts a connection. If there are too many, closes the one that was silent longest, so that the game can always
// connect.
void HttpServer::Welcome()
{
    // Accepting comes before making room: while the old socket is open, the new one cannot get its
    // number. Otherwise Run() could apply the old guest's events to the new guest.
    const int socket = ::accept4(_socket, nullptr, nullptr, SOCK_CLOEXEC | SOCK_NONBLOCK);
    if (socket < 0) return;
    if (_guests.size() >= kMostGuests)
        _guests.erase(std::ranges::min_element(_guests, {}, [](const auto& place) { return place.second->lastHeard; }));
    const int yes = 1;
    ::setsockopt(socket, IPPROTO_TCP, TCP_NODELAY, &yes, sizeof yes);
    _guests.emplace(socket, std::make_unique<Guest>(socket));
}

// Receives and answers requests, one by one: the next one is read only after the last reply was sent. Returns false
// when the connection is to be closed.
bool HttpServer::Exchange(Guest& guest, short events, const Answer& answer)
{
    // When only POLLOUT is reported, nothing is read and the loop below goes on sending.
    if ((events & (POLLIN | POLLHUP | POLLERR)) && !guest.Receive()) return false;
    guest.lastHeard = std::chrono::steady_clock::now();
    // Goes on while whole requests are left in `in`, since poll() does not report bytes that were
    // already received. A leaving guest drops out once its reply is gone.
    while (!guest.isLeaving || !guest.out.empty()) {
        if (guest.out.empty()) Serve(guest, answer);
        if (guest.out.empty()) return true;  // the request is not whole yet
        if (!guest.Send()) return false;
        if (!guest.out.empty()) return true;  // the rest is sent when the socket is ready
    }
    return false;
}

void HttpServer::Serve(Guest& guest, const Answer& answer)
{
    std::optional<HttpRequest> request;
    try {
        request = guest.Next();
    } catch (const Unfit& unfit) {
        guest.out = Write({.status = unfit.status}, false, false);
        // After an invalid request it is unknown where the next one begins, so the connection
        // cannot be used further.
        guest.isLeaving = true;
        return;
    }
    if (!request) return;
    // Set before the reply is written, because Write() announces the closing in a header.
    guest.isLeaving = Small(request->Header("connection")) == "close";
    const bool mayPack = request->Header("accept-encoding").find("gzip") != std::string::npos;
    guest.out = Write(answer(*request), mayPack, !guest.isLeaving);
}
}
