#pragma once

#include <string>
#include <vector>

// Splits a speaker's line into letters, which appear one by one. The line may contain the tags <e>emphasis</e>, <br>
// and, for a pause, <delay=1.5>. Other tags are passed on in the text.
struct TypedPiece {
    std::string text;  // the text to append; empty for most letters of a tag, which take time, too
    double delay = 0;  // seconds to wait before it, and then for a touch
};
std::vector<TypedPiece> TypedLine(const std::string& line);
