/*
 * Reads comma-separated files into maps by id. ReadLines splits a file into lines and fields, and
 * hands each line with enough fields to a function that stores it; a bad line is logged and
 * skipped, and the rest is still read. Fields are views into the file's text, so what is kept must
 * be copied into a std::string.
 */
#include "framework/text/MessageDataReading.h"

#include <charconv>
#include <functional>
#include <stdexcept>
#include <string_view>
#include <vector>

#include "engine/Files.h"
#include "engine/Log.h"
#include "framework/ResourcePath.h"

namespace {
using Fields = std::vector<std::string_view>;

// Gives one part more than there are separators, so an empty text makes one empty part.
Fields Split(std::string_view text, char separator)
{
    Fields parts;
    for (std::size_t end; (end = text.find(separator)) != text.npos; text.remove_prefix(end + 1))
        parts.push_back(text.substr(0, end));
    parts.push_back(text);
    return parts;
}

int ToNumber(std::string_view field)
{
    int number = 0;
    const char* const end = field.data() + field.size();
    // Comparing the end as well as the error demands that the whole field is a number: "12a"
    // throws, and so does an empty field.
    if (std::from_chars(field.data(), end, number) != std::from_chars_result{end, std::errc()})
        throw std::runtime_error("\"" + std::string(field) + "\" is no number");
    return number;
}

void ReadLines(const std::string& path, std::size_t fieldCount, const std::function<void(const Fields&)>& take)
{
    const std::string file = Files::AssetsPath() + "/" + path + ".csv", text = Files::ReadText(file);
    if (text.empty()) return Log::Error(file + " is missing");

    Fields lines = Split(text, '\n');
    // A newline at the end of the file leaves an empty part, which would be logged as a bad line.
    if (lines.back().empty()) lines.pop_back();
    for (std::size_t i = 0; i < lines.size(); ++i) {
        try {
            const Fields fields = Split(lines[i], ',');
            if (fields.size() < fieldCount) throw std::runtime_error("a field is missing");
            take(fields);
        } catch (const std::exception& error) {
            Log::Error(file + ":" + std::to_string(i + 1) + ": " + error.what());
        }
    }
}
}

std::unordered_map<std::string, CommentaryMessageElement> MessageDataReading::ReadCommentaryMessageData()
{
    std::unordered_map<std::string, CommentaryMessageElement> messages;
    ReadLines(ResourcePath::COMMENTARY_MESSAGE_DATA_PATH, 6, [&](const Fields& fields) {
        // Fields after the sixth are ignored, so a message cannot contain a comma. If an id is
        // repeated, its last good line counts.
        messages[std::string(fields[0])] = {ToNumber(fields[1]), ToNumber(fields[2]), ToNumber(fields[3]),
                                            std::string(fields[4]), std::string(fields[5])};
    });
    return messages;
}

std::unordered_map<int, std::string> MessageDataReading::ReadCommentatorNameData()
{
    std::unordered_map<int, std::string> names;
    ReadLines(ResourcePath::COMMENTATOR_NAME_DATA_PATH, 2,
              [&](const Fields& fields) { names[ToNumber(fields[0])] = fields[1]; });
    return names;
}
