#include "ui/TypedLine.h"

#include <cstdlib>

#include "framework/StringUtil.h"

namespace {
std::size_t LetterLength(char first)
{
    const auto byte = static_cast<unsigned char>(first);
    return byte < 0xc0 ? 1 : byte < 0xe0 ? 2 : byte < 0xf0 ? 3 : 4;
}
}

std::vector<TypedPiece> TypedLine(const std::string& line)
{
    std::vector<TypedPiece> pieces;
    std::string mark;  // as far as it has been read
    bool isEmphasized = false;
    for (std::size_t at = 0; at < line.size();) {
        const std::string letter = line.substr(at, LetterLength(line[at]));
        at += letter.size();
        TypedPiece& piece = pieces.emplace_back();
        if (mark.empty() && letter != "<") {
            piece.text = isEmphasized ? StringUtil::Emphasize(letter) : letter;
            continue;
        }
        if (letter == "<") mark.clear();
        mark += letter;
        if (letter != ">") continue;

        // Marks are told apart by the letters in them: one for a size emphasizes as well.
        const auto has = [&](const char* part) { return mark.find(part) != mark.npos; };
        if (has("br")) piece.text = "\n";
        else if (has("delay")) piece.delay = std::strtod(mark.c_str() + mark.rfind('=') + 1, nullptr);
        else if (has("/e")) isEmphasized = false;
        else if (has("e")) isEmphasized = true;
        else piece.text = mark;
        mark.clear();
    }
    return pieces;
}
