/*
 * Takes a request of the game through its whole course. Act checks the signature, looks for the
 * first endpoint whose method and pattern fit, and runs it on a Call inside a transaction.
 * Refusals and errors leave Act as exceptions, and Answer turns them into replies with a code.
 * Successful or not, these replies are sealed with the same key.
 */
#include "Api.h"

#include <algorithm>
#include <charconv>
#include <iostream>
#include <optional>

#include "Call.h"
#include "calls/Calls.h"
#include "store/cipher/SecretBytes.h"
#include "store/cipher/Transport.h"

namespace server {
namespace {
// Keeps empty words: "a/" gives "a" and "", and an empty path gives one empty word. Match relies
// on this when it compares the number of words.
std::vector<std::string> Split(std::string_view path)
{
    std::vector<std::string> words;
    for (std::size_t at = 0; at <= path.size();) {
        const auto end = std::min(path.find('/', at), path.size());
        words.emplace_back(path.substr(at, end - at));
        at = end + 1;
    }
    return words;
}

// Decodes percent-encoded text: "AME%20-%20FUR".
std::string Unescaped(const std::string& word)
{
    std::string text;
    for (std::size_t at = 0; at < word.size(); ++at) {
        int letter = 0;
        const char* const digits = word.data() + at + 1;
        // Both characters after the % must be consumed. Otherwise, as in "%2x" or with a % among
        // the last two characters, the % is copied as it stands.
        const bool isEscape = word[at] == '%' && at + 2 < word.size() &&
                              std::from_chars(digits, digits + 2, letter, 16).ptr == digits + 2;
        text += isEscape ? static_cast<char>(letter) : word[at];
        at += isEscape ? 2 : 0;
    }
    return text;
}

bool IsNumber(const std::string& word)
{
    return !word.empty() && std::ranges::all_of(word, [](char letter) { return letter >= '0' && letter <= '9'; });
}

// The words of `path` at the places of # and * in `pattern`; nullopt if the path does not match.
std::optional<std::vector<std::string>> Match(std::string_view pattern, const std::vector<std::string>& path)
{
    const auto wanted = Split(pattern);
    std::vector<std::string> open;
    if (wanted.size() != path.size()) return std::nullopt;
    for (std::size_t i = 0; i < path.size(); ++i) {
        const bool isOpen = wanted[i] == "*" ? !path[i].empty() : wanted[i] == "#" && IsNumber(path[i]);
        // Decoded only after splitting and matching, so "%2F" puts a slash into the word without
        // dividing it.
        if (isOpen) open.push_back(Unescaped(path[i]));
        else if (wanted[i] != path[i]) return std::nullopt;
    }
    return open;
}

// The payload is inserted as it is, so it must already be valid JSON.
std::string Refuse(Why why, const std::string& payload = "{}")
{
    return R"({"code":)" + std::to_string(static_cast<int>(why)) + R"(,"payload":)" + payload + "}";
}
}

Api::Api(const World& world, const Settings& settings, const std::string& folder, const std::string& secretOfStarter)
    : _world(world), _file(folder), _replyKey(KeyGenerator(settings.RecvSeed, settings.keyScramble).Key()),
      _salt(KeyGenerator(settings.PostParameter0001, settings.keyScramble).Key()), _secretOfStarter(secretOfStarter)
{
}

HttpReply Api::Answer(const HttpRequest& request)
{
    std::string reply;
    try {
        reply = Act(request);
    } catch (const Refusal& refusal) {
        reply = Refuse(refusal.why, refusal.payload);
    } catch (const Database::CannotWrite& error) {
        std::cerr << error.what() << '\n';
        reply = Refuse(Why::CannotSave);
    } catch (const std::exception& error) {
        // Logs only the first part of the path: the rest may be a code that opens an account.
        std::cerr << request.path.substr(0, request.path.find('/')) << ": " << error.what() << '\n';
        reply = Refuse(Why::ServerFailed);
    }
    return {.body = Transport::Seal(reply, _replyKey)};
}

bool Api::IsSigned(const HttpRequest& request) const
{
    return request.Header("namename") == Transport::Signature(request.body, _salt);
}

bool Api::IsFromStarter(const HttpRequest& request) const
{
    // Without the first test, a missing header would equal a secret that was never given.
    return !_secretOfStarter.empty() && IsSameSecret(request.Header("ss"), _secretOfStarter);
}

std::string Api::Act(const HttpRequest& request)
{
    if (request.method != "GET" && !IsSigned(request)) throw Refusal(Why::BadSignature);

    const auto path = Split(request.path);
    for (const Endpoints* group : Calls::kAll) {
        // The first fit wins, so the order of the lists matters where patterns overlap.
        for (const auto& [method, pattern, answer, whom] : *group) {
            if (method != request.method) continue;
            auto words = Match(pattern, path);
            if (!words) continue;

            // Lasts until Commit. An exception on the way, such as a Refusal from the endpoint,
            // skips Commit.
            auto transaction = _file.Begin();
            Call call(_world, _file, request, std::move(*words), IsFromStarter(request));
            // FindPlayer gives 0 if the header fits no player. Only calls For::All go on then, so
            // player() cannot throw in the two checks below.
            if (const int player = _file.FindPlayer(request.Header("at"))) call.Enter(player);
            else if (whom != For::All) throw Refusal(Why::SessionEnded);
            if (whom == For::Owners && call.player().IsGuided()) throw Refusal(Why::NotThisTutorialStep);
            // Comes before the answer, so that the call works with the points regained by now.
            if (whom != For::All) call.player().RegainActionPoints();
            answer(call);
            call.Save();
            transaction.Commit();
            // A call refused through RefuseLater gets here with its changes committed; only its
            // reply is replaced.
            return call.Refused() ? Refuse(*call.Refused()) : call.Reply();
        }
    }
    throw Refusal(Why::NoSuchCall);
}
}
