/*
 * Builds the request that carries a player's letter, as indented JSON. ToJson gathers the members
 * into nested values, and Indented writes them out, calling itself for what each map or list
 * holds. The owner's name and the type of the letter go in twice: as custom fields, and in the
 * body and the subject.
 */
#include "social/SupportTicket.h"

#include "engine/Json.h"
#include "engine/device/Device.h"
#include "framework/AppDefine.h"
#include "framework/text/Format.h"

namespace {
constexpr const char* kRequesterName = "どればると";  // marks the letters that come from the game

// Writes JSON with one member per line.
std::string Indented(const Value& value, const std::string& margin = "")
{
    std::string lines;
    const std::string inner = margin + "    ";
    // The first member starts with a line break only, later ones with a comma as well, so no comma
    // follows the last. `margin` is that of the closing bracket; members stand four spaces further
    // in.
    const auto add = [&](const std::string& line) { lines += (lines.empty() ? "\n" : ",\n") + inner + line; };
    if (const auto map = value.Map()) {
        for (const auto& [key, member] : *map) add(Json::Write(Value(key)) + ": " + Indented(member, inner));
        return "{" + lines + "\n" + margin + "}";
    }
    if (const auto list = value.List()) {
        for (const auto& member : *list) add(Indented(member, inner));
        return "[" + lines + "\n" + margin + "]";
    }
    return Json::Write(value);
}

// One entry of the custom fields: Custom(61953727, "android") becomes {"id": 61953727, "value":
// "android"}.
Value Custom(int id, const std::string& value) { return ValueMap{{"id", id}, {"value", value}}; }
}

std::string SupportTicket::ToJson() const
{
    const ValueList fields{
        Custom(61870527, AppDefine::GetBundleVersion()),
        Custom(61953727, "android"),
        Custom(61955647, "drevalt"),
        Custom(61977007, Device::Get().ModelName()),
        Custom(66380848, Device::Get().SystemName()),
        Custom(62396628, ExContactFormTypeEnum::GetTag(type)),
        Custom(66450628, clientCode),
        Custom(80799448, ownerName),
        Custom(80412667, "japan"),
    };
    const ValueMap request{
        {"requester", ValueMap{{"name", kRequesterName}, {"email", mailAddress}}},
        {"subject", "どればると:" + ExContactFormTypeEnum::GetText(type)},
        {"comment", ValueMap{{"body", Format("{0}オーナー様より:\n{1}", {ownerName, text})}}},
        {"custom_fields", fields},
    };
    return "\n" + Indented(ValueMap{{"request", request}}) + "\n";
}
