/*
 * Sends requests with libcurl's multi interface, without threads of its own. Network::Send makes a
 * Transfer, which checks the request and adds its handle to the shared multi handle. TakeIn moves
 * all transfers forward, lets the completed ones deliver a reply or an error through the App,
 * drops those that have stopped, and then tells the progress of the rest. Whichever way a transfer
 * ends, its curl handles are released in Transfer::Stop.
 */
#include "engine/net/Http.h"

#include <curl/curl.h>

#include <algorithm>

namespace {
using ReplyReceiver = std::shared_ptr<Receiver<HttpReply>>;

bool IsSameText(std::string_view a, std::string_view b)
{
    // Changes only the letters A to Z, so the result does not depend on the language set on the
    // computer.
    const auto lower = [](char c) { return c >= 'A' && c <= 'Z' ? static_cast<char>(c + 32) : c; };
    return std::ranges::equal(a, b, {}, lower, lower);
}

// Parsed by the library that also connects, so that both see the same host.
std::string PartOf(CURLU* address, CURLUPart part)
{
    char* text = nullptr;
    if (curl_url_get(address, part, &text, 0) != CURLUE_OK) return "";
    std::string copy = text;
    curl_free(text);
    return copy;
}

struct Address { std::string scheme, host; };

Address Read(const std::string& text)
{
    const std::unique_ptr<CURLU, decltype(&curl_url_cleanup)> address(curl_url(), &curl_url_cleanup);
    // An address without a scheme fails here too, as curl is not told to guess one.
    if (curl_url_set(address.get(), CURLUPART_URL, text.c_str(), 0) != CURLUE_OK)
        throw HttpError("not an address: " + text);
    return {PartOf(address.get(), CURLUPART_SCHEME), PartOf(address.get(), CURLUPART_HOST)};
}

void RefuseLineBreaks(const std::string& text)
{
    // The length is given because the text would otherwise end before the zero character. A line
    // break would start a new header line, and a zero would cut the header short where curl reads
    // it as a C string.
    constexpr std::string_view kBreaks("\r\n\0", 3);
    if (text.find_first_of(kBreaks) != text.npos) throw HttpError("a header with a line break");
}

// One request on its way.
class Transfer {
public:
    Transfer(std::shared_ptr<CURLM> all, const HttpRequest& request, ReplyReceiver receiver);
    ~Transfer() { Stop(); }
    // Curl keeps pointers to this object, to its reply body and to the text it sends, so it must
    // stay at one place in memory.
    Transfer(const Transfer&) = delete;
    Transfer& operator=(const Transfer&) = delete;

    void Stop();
    bool IsRunning() const { return _curl; }
    void Finish(CURLcode result);
    void TellProgress() const;

private:
    template <class T>
    void Set(CURLoption option, T value) { curl_easy_setopt(_curl, option, value); }
    void SetHeaders(const HttpRequest& request);

    // Shared, so that the multi handle still exists when Stop removes the transfer from it.
    std::shared_ptr<CURLM> _all;
    ReplyReceiver _receiver;
    std::function<void(float)> _onProgress;
    // Curl does not copy the body it is given, so this copy must last as long as the transfer.
    std::string _sent;
    HttpReply _reply;
    // Null once the transfer has stopped; IsRunning relies on that.
    CURL* _curl = nullptr;
    curl_slist* _headers = nullptr;
};

std::size_t Receive(char* data, std::size_t, std::size_t size, void* body)
{
    // Curl takes a returned number other than `size` as a failure and breaks off the transfer.
    static_cast<std::string*>(body)->append(data, size);
    return size;
}

Transfer::Transfer(std::shared_ptr<CURLM> all, const HttpRequest& request, ReplyReceiver receiver)
    : _all(std::move(all)), _receiver(std::move(receiver)), _onProgress(request.onProgress)
{
    const auto [scheme, host] = Read(request.address);
    const bool isOwnMachine = host == "127.0.0.1";
    if (scheme != "https" && !(scheme == "http" && isOwnMachine)) throw HttpError("not encrypted: " + request.address);
    for (const auto& [name, value] : request.headers) {
        RefuseLineBreaks(name);
        RefuseLineBreaks(value);
    }

    _curl = curl_easy_init();
    Set(CURLOPT_URL, request.address.c_str());
    Set(CURLOPT_PROTOCOLS_STR, scheme.c_str());
    if (isOwnMachine) Set(CURLOPT_PROXY, "");
    // A connection that is used again may be dead, and the library would then send the request a second time.
    Set(CURLOPT_FRESH_CONNECT, 1L);
    Set(CURLOPT_FORBID_REUSE, 1L);
    Set(CURLOPT_HTTP_VERSION, static_cast<long>(CURL_HTTP_VERSION_1_1));
    Set(CURLOPT_NOSIGNAL, 1L);
    Set(CURLOPT_BUFFERSIZE, 512L * 1024);  // the most that it reads in a frame
    Set(CURLOPT_WRITEFUNCTION, Receive);
    Set(CURLOPT_WRITEDATA, &_reply.body);
    Set(CURLOPT_PRIVATE, this);
    if (request.body) {
        _sent = *request.body;
        // With the size given, the body may contain zero characters.
        Set(CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(_sent.size()));
        Set(CURLOPT_POSTFIELDS, _sent.c_str());
    }
    // Setting a body makes curl choose POST; this puts the request's own method in its place, such
    // as PUT.
    Set(CURLOPT_CUSTOMREQUEST, request.method.c_str());
    SetHeaders(request);
    curl_multi_add_handle(_all.get(), _curl);
}

void Transfer::SetHeaders(const HttpRequest& request)
{
    // Remove headers that the library would add by itself.
    for (const char* own : {"Accept", "Content-Type", "Expect"})
        if (std::ranges::none_of(request.headers, [&](const auto& header) { return IsSameText(header.first, own); }))
            _headers = curl_slist_append(_headers, (std::string(own) + ":").c_str());
    // Curl sends "Name;" as a header without a value, whereas "Name:" would remove the header. It
    // copies each line, so the temporary strings may go.
    for (const auto& [name, value] : request.headers)
        _headers = curl_slist_append(_headers, (value.empty() ? name + ";" : name + ": " + value).c_str());
    Set(CURLOPT_HTTPHEADER, _headers);
}

void Transfer::Stop()
{
    // Finish, the receiver's close callback and the destructor may all call Stop for the same
    // transfer; only the first call does anything.
    if (!_curl) return;
    // The handle must leave the multi handle before it is cleaned up, and the header list is freed
    // last because the handle refers to it.
    curl_multi_remove_handle(_all.get(), _curl);
    curl_easy_cleanup(std::exchange(_curl, nullptr));
    curl_slist_free_all(std::exchange(_headers, nullptr));
    _receiver = nullptr;
}

void Transfer::Finish(CURLcode result)
{
    // Copied because Stop clears the member, while the delivered functions still need the
    // receiver.
    const auto receiver = _receiver;
    if (result != CURLE_OK) {
        const auto error = std::make_exception_ptr(HttpError(curl_easy_strerror(result)));
        App::Current().Deliver([receiver, error] { receiver->Fail(error); });
    } else {
        // An HTTP status such as 404 also comes here: for curl the transfer succeeded, so the
        // caller gets a reply and not an error.
        long status = 0;
        curl_easy_getinfo(_curl, CURLINFO_RESPONSE_CODE, &status);
        _reply.status = static_cast<int>(status);
        // The headers belong to the curl handle, so they are copied before Stop. The -1 picks
        // those of the last response.
        for (curl_header* header = nullptr; (header = curl_easy_nextheader(_curl, CURLH_HEADER, -1, header));)
            _reply.headers.emplace_back(header->name, header->value);
        App::Current().Deliver([receiver, reply = std::move(_reply)] {
            receiver->Next(reply);
            receiver->End();
        });
    }
    Stop();
}

void Transfer::TellProgress() const
{
    curl_off_t size = 0;
    if (_onProgress) curl_easy_getinfo(_curl, CURLINFO_CONTENT_LENGTH_DOWNLOAD_T, &size);
    // Stays 0 if nobody wants progress, and curl gives -1 if the server did not tell the length.
    // With 256 KB of 1 MB received, 0.25 is told.
    if (size <= 0) return;
    const float progress = static_cast<float>(_reply.body.size()) / static_cast<float>(size);
    App::Current().Deliver([receiver = _receiver, tell = _onProgress, progress] {
        if (receiver->IsOpen()) tell(progress);
    });
}

class Network : public Http {
public:
    Network() : _all(curl_multi_init(), &curl_multi_cleanup) {}

    Stream<HttpReply> Send(HttpRequest request) override
    {
        return Stream<HttpReply>([this, request](const ReplyReceiver& to) {
            try {
                const auto transfer = std::make_shared<Transfer>(_all, request, to);
                _transfers.push_back(transfer);
                Perform();
                // The weak pointer keeps the receiver from holding the transfer alive. If it is
                // closed after the transfer has gone, nothing happens.
                to->OnClose([weak = std::weak_ptr(transfer)] {
                    if (const auto open = weak.lock()) open->Stop();
                });
            } catch (const HttpError&) {
                to->Fail(std::current_exception());
            }
        });
    }

    void TakeIn() override
    {
        Perform();
        int count = 0;
        while (const CURLMsg* message = curl_multi_info_read(_all.get(), &count)) {
            // Read before Finish, because the message is no longer valid once its handle is
            // removed.
            const CURLcode result = message->data.result;
            Transfer* transfer = nullptr;
            curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &transfer);
            transfer->Finish(result);
        }
        // Must come before the progress loop: a stopped transfer has neither a curl handle nor a
        // receiver.
        std::erase_if(_transfers, [](const auto& transfer) { return !transfer->IsRunning(); });
        for (const auto& transfer : _transfers) transfer->TellProgress();
    }

private:
    // Two steps, so that a request to this machine connects and is sent in the same frame.
    void Perform()
    {
        for (int step = 0, running = 0; step < 2; ++step) curl_multi_perform(_all.get(), &running);
    }

    std::shared_ptr<CURLM> _all;
    std::vector<std::shared_ptr<Transfer>> _transfers;
};
}

std::string HttpReply::Header(std::string_view name) const
{
    // If a header occurs several times, the first one counts.
    const auto found = std::ranges::find_if(headers, [=](const auto& one) { return IsSameText(one.first, name); });
    return found == headers.end() ? "" : found->second;
}

std::unique_ptr<Http> Http::MakeDefault() { return std::make_unique<Network>(); }
