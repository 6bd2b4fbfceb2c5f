/*
 * Goes through the line once and makes a piece of each letter, those of tags included. A tag takes
 * effect at its closing bracket, as a text, a delay or a switch of emphasis.
 */
#include "ui/TypedLine.h"

#include <cstdlib>

#include "engine/LettersOf.h"
#include "framework/text/StringUtil.h"

std::vector<TypedPiece> TypedLine(const std::string& line)
{
    std::vector<TypedPiece> pieces;
    std::string mark;  // the tag that is being read
    bool isEmphasized = false;
    for (const std::string& letter : LettersOf(line)) {
        TypedPiece& piece = pieces.emplace_back();
        if (mark.empty() && letter != "<") {
            piece.text = isEmphasized ? StringUtil::Emphasize(letter) : letter;
            continue;
        }
        if (letter == "<") mark.clear();
        mark += letter;
        if (letter != ">") continue;

        // Tags are recognized by the letters in them, so <size=…> emphasizes, too.
        const auto has = [&](const char* part) { return mark.find(part) != mark.npos; };
        // The order matters: "delay" and "/e" also contain an "e", so the bare "e" is tested after
        // them. A delay without "=" is read from the start of the tag and gives 0.
        if (has("br")) piece.text = "\n";
        else if (has("delay")) piece.delay = std::strtod(mark.c_str() + mark.rfind('=') + 1, nullptr);
        else if (has("/e")) isEmphasized = false;
        else if (has("e")) isEmphasized = true;
        else piece.text = mark;
        mark.clear();
    }
    return pieces;
}
