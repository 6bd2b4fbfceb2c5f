/*
 * Reads the parameters of a call from its path and body, and collects its reply. The reply grows
 * as a list of JSON members without the outer braces, which Reply adds at the end. Input that
 * cannot be read ends in a Refusal.
 */
#include "Call.h"

#include <boost/json.hpp>
#include <charconv>

namespace server {
Player& Call::player()
{
    if (!_player) throw Refusal(Why::SessionEnded);
    return *_player;
}

int Call::Number(std::size_t place) const
{
    const std::string& word = Word(place);
    int number = 0;
    const auto [end, error] = std::from_chars(word.data(), word.data() + word.size(), number);
    // The whole word must be a number that fits an int: "12a", an empty word and 99999999999 are
    // all refused.
    if (error != std::errc() || end != word.data() + word.size()) throw Refusal(Why::BadParameter);
    return number;
}

void Call::PutWord(const char* key, std::string_view value)
{
    std::string text(value);
    // Writes an object with one member to get the escaping right, then cuts off its braces.
    const std::string object = RowText::Write([&](Columns& column) { column(key, text); });
    _reply += (_reply.empty() ? "" : ",") + object.substr(1, object.size() - 2);
}

void Call::PutText(const char* key, std::string_view json)
{
    _reply += _reply.empty() ? "\"" : ",\"";
    _reply.append(key).append("\":").append(json);
}

Racer Call::AsSeen(Racer racer)
{
    if (racer.racerClass != RacerClass::CHILD) return racer;
    // Changes only the copy passed by value, so the stored racer keeps its abilities.
    racer.speed = racer.speedLimit;
    racer.stamina = racer.staminaLimit;
    racer.acceleration = racer.accelerationLimit;
    racer.spirit = racer.spiritLimit;
    return racer;
}

// An invalid body is the sender's fault: refuses the call instead of reporting an error of the server.
void Call::ReadFrom(const std::string& text, const std::function<void(Columns&)>& describe)
{
    try {
        RowText::Read(text, describe);
    } catch (const std::exception&) {
        throw Refusal(Why::BadParameter);
    }
}

std::string Call::Inner(const char* key) const
{
    boost::system::error_code error;
    const auto body = boost::json::parse(request.body, error);
    const auto* object = !error && body.is_object() ? body.get_object().if_contains(key) : nullptr;
    if (!object) throw Refusal(Why::BadParameter);
    return boost::json::serialize(*object);
}
}
