#include "store/cipher/Base64.h"

#include <openssl/evp.h>

#include <array>
#include <cstdint>

#include "store/cipher/AesCbc.h"

namespace {
constexpr std::string_view kLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
constexpr std::uint8_t kBlank = 64, kWrong = 65;

constexpr std::array<std::uint8_t, 256> kBits = [] {
    std::array<std::uint8_t, 256> bits{};
    bits.fill(kWrong);
    for (const char blank : {' ', '\t', '\r', '\n'}) bits[static_cast<std::uint8_t>(blank)] = kBlank;
    for (std::size_t i = 0; i < kLetters.size(); ++i)
        bits[static_cast<std::uint8_t>(kLetters[i])] = static_cast<std::uint8_t>(i);
    return bits;
}();

std::uint8_t BitsOf(char letter) { return kBits[static_cast<std::uint8_t>(letter)]; }
}

std::string Base64::Encode(std::string_view bytes)
{
    std::string text((bytes.size() + 2) / 3 * 4, '\0');
    EVP_EncodeBlock(reinterpret_cast<unsigned char*>(text.data()), reinterpret_cast<const unsigned char*>(bytes.data()),
                    static_cast<int>(bytes.size()));
    return text;
}

// Not by OpenSSL: it takes a '-' for the end of the text, so it would accept some that are damaged.
std::string Base64::Decode(std::string_view text)
{
    std::string bytes(text.size() / 4 * 3 + 3, '\0');
    char* out = bytes.data();
    std::uint32_t group = 0;
    int letters = 0, ends = 0;
    for (std::size_t in = 0; in < text.size();) {
        if (letters == 0 && ends == 0 && in + 4 <= text.size()) {
            const std::uint32_t a = BitsOf(text[in]), b = BitsOf(text[in + 1]), c = BitsOf(text[in + 2]),
                                d = BitsOf(text[in + 3]);
            if ((a | b | c | d) < kBlank) {
                group = a << 18 | b << 12 | c << 6 | d;
                *out++ = static_cast<char>(group >> 16);
                *out++ = static_cast<char>(group >> 8);
                *out++ = static_cast<char>(group);
                in += 4;
                continue;
            }
        }
        const char letter = text[in++];
        const std::uint8_t bits = BitsOf(letter);
        if (bits == kBlank) continue;
        if (letter == '=') {
            ++ends;
            continue;
        }
        if (bits == kWrong || ends > 0) throw CipherError("a text is no Base64");
        group = group << 6 | bits;
        if (++letters < 4) continue;
        *out++ = static_cast<char>(group >> 16);
        *out++ = static_cast<char>(group >> 8);
        *out++ = static_cast<char>(group);
        letters = 0;
    }
    if (ends > 0 ? letters < 2 || letters + ends != 4 : letters != 0) throw CipherError("a Base64 text is cut short");
    if (letters >= 2) *out++ = static_cast<char>(group >> (letters == 3 ? 10 : 4));
    if (letters == 3) *out++ = static_cast<char>(group >> 2);
    bytes.resize(static_cast<std::size_t>(out - bytes.data()));
    return bytes;
}
