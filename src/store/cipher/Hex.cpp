/*
 * Writes each byte as two digits, high half first; the two public functions differ only in the
 * digit table.
 */
#include "store/cipher/Hex.h"

namespace {
std::string Write(std::string_view bytes, const char* digits)
{
    std::string text;
    text.reserve(bytes.size() * 2);
    for (const char byte : bytes) {
        // Without the cast, a byte above 127 could index before the table.
        text += digits[static_cast<unsigned char>(byte) >> 4];
        text += digits[static_cast<unsigned char>(byte) & 15];
    }
    return text;
}
}

std::string Hex::Small(std::string_view bytes) { return Write(bytes, "0123456789abcdef"); }
std::string Hex::Capital(std::string_view bytes) { return Write(bytes, "0123456789ABCDEF"); }
