/*
 * Carries a request of the game to a real server through libcurl and turns the answer into an
 * HttpReply. The game's time is written to a file before the request goes out. The call blocks
 * until the reply is complete.
 */
#include "support/AskServer.h"

#include <curl/curl.h>

#include "engine/Files.h"
#include "engine/Time.h"

namespace {
void TellTime()
{
    constexpr std::int64_t kMillisecondsInSecond = 1000;
    // Whole seconds: the division drops the milliseconds, so 1999 becomes 1.
    Files::Write(Files::PersistentDataPath() + "/clock",
                 std::to_string(Time::UtcNow().UnixMilliseconds() / kMillisecondsInSecond));
}

std::size_t Append(char* data, std::size_t, std::size_t size, void* text)
{
    // curl may call this several times for one reply, so the pieces are appended. Returning
    // another number than it passed would abort the transfer.
    static_cast<std::string*>(text)->append(data, size);
    return size;
}
}

HttpReply AskServer(const HttpRequest& request)
{
    TellTime();
    const std::unique_ptr<CURL, decltype(&curl_easy_cleanup)> line(curl_easy_init(), &curl_easy_cleanup);
    const auto set = [&](CURLoption option, auto value) { curl_easy_setopt(line.get(), option, value); };
    curl_slist* headers = nullptr;
    // curl sends a header without a value only if its name ends in a semicolon; with a colon and
    // nothing after it, the header would be left out.
    for (const auto& [name, value] : request.headers)
        headers = curl_slist_append(headers, (name + (value.empty() ? ";" : ": " + value)).c_str());
    HttpReply reply;
    set(CURLOPT_URL, request.address.c_str());
    set(CURLOPT_CUSTOMREQUEST, request.method.c_str());
    set(CURLOPT_HTTPHEADER, headers);
    set(CURLOPT_WRITEFUNCTION, &Append);
    set(CURLOPT_WRITEDATA, &reply.body);
    // The size is given because the body may contain zero bytes. curl does not copy the body, so
    // the request must live until the transfer is over.
    if (request.body) {
        set(CURLOPT_POSTFIELDSIZE, static_cast<long>(request.body->size()));
        set(CURLOPT_POSTFIELDS, request.body->data());
    }
    const CURLcode result = curl_easy_perform(line.get());
    // The list is needed during the transfer, and is freed before the throw so that a failure does
    // not leak it.
    curl_slist_free_all(headers);
    // Throws if the transfer fails. A status such as 404 is still a reply and is returned.
    if (result != CURLE_OK) throw HttpError(curl_easy_strerror(result));

    // curl writes a long here, so an int must not be passed.
    long status = 0;
    curl_easy_getinfo(line.get(), CURLINFO_RESPONSE_CODE, &status);
    reply.status = static_cast<int>(status);
    for (curl_header* header = nullptr; (header = curl_easy_nextheader(line.get(), CURLH_HEADER, -1, header));)
        reply.headers.emplace_back(header->name, header->value);
    return reply;
}
