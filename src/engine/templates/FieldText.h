#pragma once

#include <functional>
#include <optional>
#include <string>
#include <string_view>

#include "engine/Color.h"
#include "engine/FieldKind.h"

// Converts the attributes of a template to values of fields.

// Finds the colours and objects that a text names; empty or null if there is none.
struct FieldNames {
    std::function<std::optional<Color>(std::string_view name)> color;
    std::function<Object*(std::string_view path)> object;
};

// Sets the field. Returns an error message if the text does not fit, else an empty text.
std::string SetFromText(const FieldKind& kind, void* field, std::string_view text, const FieldNames& names);

std::string_view Trim(std::string_view text);
std::vector<std::string_view> Split(std::string_view text, char separator);  // trimmed; none for an empty text
std::vector<std::string_view> WordsIn(std::string_view text);
std::optional<bool> ParseBool(std::string_view text);    // yes, no
std::optional<double> ParseNumber(std::string_view text);
bool ParseNumbers(std::string_view text, std::vector<float>& numbers);  // "1 2.5 3"
