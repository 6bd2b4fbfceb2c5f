#pragma once

#include <string>
#include <unordered_map>

// What somebody says in the advisor's window, on one page or two.
struct CommentaryMessageElement {
    int commentatorId = 0;
    int faceId = 0;
    int effectId = 0;
    std::string message0, message1;
};

// The spoken words that come with the game: files of lines, whose fields stand apart by commas. No text can hold one.
// Of two lines with one id the later counts; a line that is damaged is reported and left out.
namespace MessageDataReading {
inline constexpr const char* kMissing = "NOT EXIST ID";  // is shown in place of what nobody has written

std::unordered_map<std::string, CommentaryMessageElement> ReadCommentaryMessageData();  // by their ids
std::unordered_map<int, std::string> ReadCommentatorNameData();                         // the speakers, by theirs
}
