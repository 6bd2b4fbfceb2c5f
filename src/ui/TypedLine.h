#pragma once

#include <string>
#include <vector>

// What a speaker says, letter by letter. The line may hold marks: <e>emphasis</e>, <br>, and <delay=1.5> for a pause.
// Other marks are the letters' own.
struct TypedPiece {
    std::string text;  // to be added; empty for most letters of a mark, which take their time all the same
    double delay = 0;  // before it, in seconds: the speaker waits for the player
};
std::vector<TypedPiece> TypedLine(const std::string& line);
