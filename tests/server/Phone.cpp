/*
 * Acts as the game's client: it speaks HTTP to the server over a local socket, signs what it
 * sends, decodes the replies and remembers their rows. Ask adds the headers, Send exchanges the
 * bytes, and Merge files the rows by table and id for the tests to read. SignUp has to come before
 * LogIn, which needs the client code it stores, and the token from either goes along with later
 * requests.
 */
#include "Phone.h"

#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>
#include <zlib.h>

#include <stdexcept>

#include "store/cipher/KeyGenerator.h"
#include "store/cipher/Transport.h"

namespace server {
namespace {
std::string Unpack(const std::string& packed)
{
    z_stream stream{};
    // In zlib, 15 is the largest window and 16 more asks for a gzip header instead of a zlib one.
    constexpr int kGzip = 15 + 16;
    inflateInit2(&stream, kGzip);
    // The text is unpacked in one go, so the buffer must hold all of it: 2000 packed bytes get
    // room for 101,000. A reply that unpacks to more does not reach the end of the stream and
    // throws below.
    std::string text(packed.size() * 50 + 1000, '\0');
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(packed.data()));
    stream.avail_in = static_cast<uInt>(packed.size());
    stream.next_out = reinterpret_cast<Bytef*>(text.data());
    stream.avail_out = static_cast<uInt>(text.size());
    if (inflate(&stream, Z_FINISH) != Z_STREAM_END) throw std::runtime_error("a reply is badly packed");
    text.resize(stream.total_out);
    inflateEnd(&stream);
    return text;
}
}

Phone::Phone(int port, const std::string& folder) : _port(port)
{
    // The settings come from the folder that the server runs on, so both sides derive the same
    // keys: one opens replies, the other signs requests.
    const Settings settings(folder);
    _key = KeyGenerator(settings.RecvSeed, settings.keyScramble).Key();
    _salt = KeyGenerator(settings.PostParameter0001, settings.keyScramble).Key();
}

Phone::~Phone() { ::close(_socket); }

void Phone::Connect()
{
    _socket = ::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0);
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_port = htons(static_cast<std::uint16_t>(_port));
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    if (::connect(_socket, reinterpret_cast<sockaddr*>(&address), sizeof address) != 0)
        throw std::runtime_error("nobody answers");
}

std::string Phone::Sign(const std::string& body) const { return Transport::Signature(body, _salt); }

void Phone::Push(const std::string& text)
{
    // MSG_NOSIGNAL turns a closed connection into an error here; otherwise the signal could end
    // the whole test process. Sending only a part also counts as failure.
    if (::send(_socket, text.data(), text.size(), MSG_NOSIGNAL) != static_cast<ssize_t>(text.size()))
        throw std::runtime_error("the server has gone");
}

WebReply Phone::Send(const std::string& method, const std::string& path, const std::string& body,
                     const Headers& headers)
{
    // The connection is kept between requests. A new one is made at first use and after the server
    // has closed the last.
    if (_socket < 0) Connect();
    std::string text = method + ' ' + path + " HTTP/1.1\r\nHost: localhost\r\n";
    for (const auto& [name, value] : headers) text += name + ": " + value + "\r\n";
    if (method != "GET") text += "Content-Length: " + std::to_string(body.size()) + "\r\n";
    text += "\r\n" + body;
    Push(text);

    std::string in;
    // One read may bring half a header or a header with part of the body, so both loops below call
    // this until enough has arrived. It throws if the connection ends first.
    const auto more = [&] {
        char bytes[64 * 1024];
        const ssize_t count = ::recv(_socket, bytes, sizeof bytes, 0);
        if (count <= 0) throw std::runtime_error("the server has gone");
        in.append(bytes, static_cast<std::size_t>(count));
    };
    std::size_t end;
    while ((end = in.find("\r\n\r\n")) == in.npos) more();
    // "HTTP/1.1 " has nine characters, so the number starts at index 9 and stoi stops at the space
    // behind it.
    WebReply reply{.status = std::stoi(in.substr(9)), .headers = {}, .body = {}};
    for (auto at = in.find("\r\n") + 2; at < end; at = in.find("\r\n", at) + 2) {
        const auto colon = in.find(':', at);
        // Skips the colon and exactly one space, so headers are expected as "Name: value".
        reply.headers[in.substr(at, colon - at)] = in.substr(colon + 2, in.find("\r\n", at) - colon - 2);
    }
    // A reply must state its length; without this header stoul throws on the empty text.
    const std::size_t size = std::stoul(reply.headers["Content-Length"]);
    while (in.size() < end + 4 + size) more();
    // Takes all that follows the blank line. Only one request is under way at a time, so no second
    // reply can be mixed in.
    reply.body = in.substr(end + 4);
    if (reply.headers["Content-Encoding"] == "gzip") reply.body = Unpack(reply.body);
    // With -1 left behind, the next Send connects again and the destructor does not close a
    // descriptor that may by then belong to something else.
    if (reply.headers["Connection"] == "close") ::close(std::exchange(_socket, -1));
    return reply;
}

json::object Phone::Ask(const std::string& method, const std::string& path, const std::string& body, Headers headers)
{
    headers.emplace_back("at", token);
    headers.emplace_back("Accept-Encoding", "gzip,deflate");
    if (!secret.empty()) headers.emplace_back("ss", secret);
    // The signature covers the body exactly as it is sent, so the body must not change after this.
    if (method != "GET") headers.emplace_back("namename", Sign(body));
    const WebReply web = Send(method, "/api/v1/" + path, body, headers);
    const json::object reply = json::parse(Transport::Open(web.body, _key)).as_object();
    // A reply without a code counts as success. A refused one is returned to the caller but leaves
    // the tables as they were.
    code = reply.contains("code") ? Int(reply, "code") : 0;
    if (code == 0) Merge(reply);
    return reply;
}

void Phone::Merge(const json::object& reply)
{
    const auto merge = [&](const std::string& table, const json::value& row) {
        if (!row.is_object() || !row.get_object().contains("id")) return;
        // A row is updated key by key: a reply with only some fields of a known id leaves its
        // other fields alone. Nothing is deleted here, so racers that are gone need Farm::Forget
        // or a cleared table.
        json::object& known = tables[table][Int(row, "id")];
        for (const auto& [key, value] : row.get_object()) known[key] = value;
    };
    for (const auto& [key, value] : reply) {
        // A racer that arrives under sur joins the others in ur, so that it is found there by its
        // id.
        const std::string table = key == "sur" ? "ur" : std::string(key);
        // The elements of url and ga are shaped like replies themselves, with tables inside, so
        // each is merged in the same way.
        if (key == "url") {
            for (const auto& drawn : value.as_array()) Merge(drawn.as_object());
        } else if (key == "ga") {
            for (const auto& draw : value.as_array()) Merge(draw.as_object());
        } else if (value.is_array()) {
            // These two tables are replaced as a whole, so rows that the new reply lacks
            // disappear.
            if (key == "urw" || key == "grc") tables[table].clear();
            for (const auto& row : value.get_array()) merge(table, row);
        } else {
            merge(table, value);
        }
    }
}

void Phone::SignUp()
{
    const auto reply = Ask("POST", "a", "0", {{"cp", password}});
    token = reply.at("at").as_string();
    clientCode = reply.at("cc").as_string();
}

void Phone::LogIn()
{
    const auto reply = Ask("POST", "a/l", "0", {{"cc", clientCode}, {"cp", password}});
    // A refused log-in keeps the old token.
    if (code == 0) token = reply.at("at").as_string();
}
}
