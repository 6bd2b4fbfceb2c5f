/*
 * Encodes byte by byte, the dot included: "a/b" becomes "a%2Fb" and ".." becomes "%2E%2E". A
 * second pass would encode the percent signs again.
 */
#include "net/EscapePath.h"

#include "store/cipher/Hex.h"

std::string EscapePath(std::string_view part)
{
    constexpr std::string_view kPlain = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_~";
    std::string escaped;
    for (const char letter : part) {
        if (kPlain.find(letter) != kPlain.npos) escaped += letter;
        else escaped += '%' + Hex::Capital({&letter, 1});
    }
    return escaped;
}
