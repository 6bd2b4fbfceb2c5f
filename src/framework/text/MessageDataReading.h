#pragma once

#include <string>
#include <unordered_map>

// A message in the advisor's window, on one or two pages.
struct CommentaryMessageElement {
    int commentatorId = 0;
    int faceId = 0;
    int effectId = 0;
    std::string message0, message1;
};

// Reads the messages that come with the game. The files are CSV without quotes, so no text can contain a comma. If an
// id occurs twice, the later line wins. Invalid lines are logged and skipped.
namespace MessageDataReading {
inline constexpr const char* kMissing = "NOT EXIST ID";  // shown instead of a missing message

std::unordered_map<std::string, CommentaryMessageElement> ReadCommentaryMessageData();  // by id
std::unordered_map<int, std::string> ReadCommentatorNameData();                         // the speakers, by id
}
