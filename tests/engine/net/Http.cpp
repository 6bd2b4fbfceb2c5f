/*
 * Checks the HTTP client against a small server on this machine, which runs in a thread of its
 * own. HttpTest::Send starts a request and ticks the app until the subscription reports an end,
 * while SmallServer records the bytes that arrive and counts connections. The counts show that
 * nothing is repeated or redirected behind the caller's back. The last test replaces the client
 * with FakeHttp and needs no network.
 */
#include "engine/net/Http.h"

#include <arpa/inet.h>
#include <gtest/gtest.h>
#include <openssl/ssl.h>
#include <openssl/x509.h>
#include <unistd.h>

#include <atomic>
#include <csignal>
#include <thread>

namespace {
// Sends the same text to every connection, then closes it. Records what it received.
class SmallServer {
public:
    explicit SmallServer(std::string reply, bool isEncrypted = false) : _reply(std::move(reply))
    {
        if (isEncrypted) UseOwnCertificate();
        sockaddr_in address{};
        address.sin_family = AF_INET;
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        // The port in the address is still 0, so the system picks a free one, and getsockname then
        // tells which. Listening begins before the constructor returns, so a client can connect
        // even if the thread has not reached accept yet.
        bind(_socket, reinterpret_cast<sockaddr*>(&address), sizeof address);
        socklen_t size = sizeof address;
        getsockname(_socket, reinterpret_cast<sockaddr*>(&address), &size);
        listen(_socket, 8);
        port = std::to_string(ntohs(address.sin_port));
        _thread = std::thread([this] {
            // Clients are served one after another. Closing in the loop header covers every way
            // out of Serve.
            for (int client; (client = accept(_socket, nullptr, nullptr)) >= 0; close(client)) Serve(client);
        });
    }
    ~SmallServer()
    {
        // The shutdown wakes the thread from accept, which then fails and ends the loop. The
        // socket is closed only after the join, so the thread never uses a number that has been
        // given away. A connection still being served must end first, or the join waits for it.
        shutdown(_socket, SHUT_RDWR);
        _thread.join();
        close(_socket);
        SSL_CTX_free(_tls);
    }

    std::string port, received;
    std::atomic<int> connections = 0;

private:
    void Serve(int client)
    {
        ++connections;
        char data[4096];
        if (_tls) {
            SSL* const session = SSL_new(_tls);
            SSL_set_fd(session, client);
            // Nothing is recorded unless the handshake succeeds. A failed SSL_read returns a
            // negative number, which must not become a length.
            if (SSL_accept(session) == 1) received.append(data, std::max(0, SSL_read(session, data, sizeof data)));
            SSL_free(session);
            return;
        }
        // A request counts as complete when its headers are there and the text ends with "end",
        // which is why the bodies in these tests are "the end". A request without it gets no
        // reply; the server reads on until the client closes the connection.
        while (received.find("\r\n\r\n") == received.npos || !received.ends_with("end")) {
            const ssize_t size = read(client, data, sizeof data);
            if (size <= 0) return;
            received.append(data, size);
        }
        if (write(client, _reply.data(), _reply.size()) < 0) return;
    }

    void UseOwnCertificate()
    {
        std::signal(SIGPIPE, SIG_IGN);  // OpenSSL may still write when the client has refused and gone
        EVP_PKEY* const key = EVP_EC_gen("P-256");
        X509* const certificate = X509_new();
        X509_gmtime_adj(X509_getm_notBefore(certificate), 0);
        X509_gmtime_adj(X509_getm_notAfter(certificate), 3600);
        X509_set_pubkey(certificate, key);
        X509_NAME_add_entry_by_txt(X509_get_subject_name(certificate), "CN", MBSTRING_ASC,
                                   reinterpret_cast<const unsigned char*>("127.0.0.1"), -1, -1, 0);
        // Issuer and subject are the same and the certificate is signed with its own key. Its name
        // and its hour of validity suit the server, so what a client can object to is that nobody
        // vouches for it.
        X509_set_issuer_name(certificate, X509_get_subject_name(certificate));
        X509_sign(certificate, key, EVP_sha256());
        _tls = SSL_CTX_new(TLS_server_method());
        SSL_CTX_use_certificate(_tls, certificate);
        SSL_CTX_use_PrivateKey(_tls, key);
        // The context holds its own references to the certificate and the key, so these can be
        // released.
        X509_free(certificate);
        EVP_PKEY_free(key);
    }

    std::string _reply;
    int _socket = socket(AF_INET, SOCK_STREAM, 0);
    SSL_CTX* _tls = nullptr;
    std::thread _thread;
};

struct HttpTest : testing::Test {
    // Plays until the request has ended. Returns the error message; empty if it succeeded.
    std::string Send(HttpRequest request)
    {
        // No value means still running, an empty text means success, and other text is the error.
        // The loop gives up after 5000 ticks of 1 ms.
        std::optional<std::string> error;
        app.service<Http>().Send(std::move(request)).Subscribe(
            screen, [&](const HttpReply& got) { reply = got; },
            [&](std::exception_ptr failure) {
                try {
                    std::rethrow_exception(failure);
                } catch (const HttpError& why) {
                    error = why.what();
                }
            },
            [&] { error = ""; });
        for (int i = 0; i < 5000 && !error; ++i) {
            app.Tick(0.001);
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
        return error.value_or("still running");
    }

    App app;
    Handle<Object> screen = Object::Make("screen");
    HttpReply reply;
};
}

TEST_F(HttpTest, SendsWhatItIsGivenAndHandsOverWhatComes)
{
    // The explicit length keeps the zero byte in the middle, where a plain C string would end. It
    // also counts the literal's closing zero, which makes the 23 bytes announced in
    // Content-Length.
    const std::string packed("\x1f\x8b not unpacked \0 here", 23);
    SmallServer server("HTTP/1.1 302 Found\r\nLocation: /elsewhere\r\ncontent-ENCODING: gzip\r\nContent-Length: 23\r\n\r\n" +
                       packed);
    EXPECT_EQ(Send({"DELETE", "http://127.0.0.1:" + server.port + "/ur/3", {{"b", "2"}, {"a", ""}, {"c", "1"}}, "the end"}), "");
    EXPECT_EQ(server.received, "DELETE /ur/3 HTTP/1.1\r\nHost: 127.0.0.1:" + server.port +
                                   "\r\nb: 2\r\na:\r\nc: 1\r\nContent-Length: 7\r\n\r\nthe end");
    // The redirect is handed over and not followed, the header is found whatever its case, and the
    // body stays packed.
    EXPECT_EQ(reply.status, 302);
    EXPECT_EQ(reply.Header("Content-Encoding"), "gzip");
    EXPECT_EQ(reply.body, packed);
    EXPECT_EQ(server.connections, 1);
}

TEST_F(HttpTest, AHalfReplyOrNoneIsAFailureAndNothingIsSentTwice)
{
    for (const char* half : {"", "HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\nhalf"}) {
        SmallServer server(half);
        EXPECT_NE(Send({"POST", "http://127.0.0.1:" + server.port, {}, "the end"}), "") << half;
        // A second connection would mean that the request was tried again, and a repeated POST
        // could take effect twice.
        EXPECT_EQ(server.connections, 1);
    }
}

TEST_F(HttpTest, RefusesWhatIsNotSafe)
{
    SmallServer server("", true);
    const HttpRequest requests[] = {
        {"GET", "https://127.0.0.1:" + server.port, {}, {}},  // an untrusted certificate
        {"GET", "http://example.com", {}, {}},
        {"GET", "http://127.0.0.1@example.com", {}, {}},
        {"GET", "file:///etc/passwd", {}, {}},
        {"GET", "http://127.0.0.1:1", {{"p", "1\r\nat: 2"}}, {}},
    };
    for (const auto& request : requests) {
        const std::string error = Send(request);
        EXPECT_NE(error, "") << request.address;
        EXPECT_NE(error, "still running") << request.address;
    }
    // The one connection is the https request, whose handshake ends before any request text is
    // sent.
    EXPECT_EQ(server.connections, 1);
    EXPECT_EQ(server.received, "");
}

TEST_F(HttpTest, WhoeverLeavesDropsTheRequest)
{
    SmallServer server("HTTP/1.1 200 OK\r\n\r\n");
    bool isAnswered = false;
    app.service<Http>()
        .Send({"GET", "http://127.0.0.1:" + server.port, {}, {}})
        .Subscribe(screen, [&] { isAnswered = true; });
    // The server never answers this request, as it does not end with "end". Waiting for the
    // connection makes sure that the request is dropped while it is under way.
    for (int i = 0; i < 5000 && server.connections == 0; ++i) {
        app.Tick(0.001);
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    screen->DestroyNow();  // closes the connection, so the server can stop
    app.Tick(0.001);
    EXPECT_FALSE(isAnswered);
}

TEST_F(HttpTest, AFakeServerAnswersRefusesOrLetsWait)
{
    app.Use<Http>(std::make_unique<FakeHttp>([](const HttpRequest& request) -> std::optional<HttpReply> {
        if (request.address == "refused") throw HttpError("no connection");
        if (request.address == "silent") return std::nullopt;
        return HttpReply{200, {}, request.address};
    }));
    Http& http = app.service<Http>();
    std::string told;
    for (const char* address : {"answered", "refused", "silent"})
        http.Send({"GET", address, {}, {}}).Timeout(40).Subscribe(
            screen, [&](const HttpReply& reply) { told += reply.body; }, [&](std::exception_ptr) { told += "!"; });
    // Even a fake answer arrives only with a tick, not during Subscribe. After 41 s in all, the
    // silent request has passed its limit of 40 s and adds the second "!".
    EXPECT_EQ(told, "");
    app.Tick(1);
    EXPECT_EQ(told, "answered!");
    app.Tick(40);
    EXPECT_EQ(told, "answered!!");
}
