/*
 * Draws random bytes from OpenSSL and builds numbers and texts from them; a failed draw throws, so
 * no caller gets predictable zeros. Also compares secrets.
 */
#include "store/cipher/SecretBytes.h"

#include <openssl/crypto.h>
#include <openssl/rand.h>

#include <cstring>
#include <stdexcept>

std::string SecretBytes(std::size_t count)
{
    std::string bytes(count, '\0');
    if (RAND_bytes(reinterpret_cast<unsigned char*>(bytes.data()), static_cast<int>(count)) != 1)
        throw std::runtime_error("the operating system gives no random bytes");
    return bytes;
}

std::uint64_t SecretNumber()
{
    std::uint64_t number;
    std::memcpy(&number, SecretBytes(sizeof number).data(), sizeof number);
    return number;
}

std::string SecretText(std::size_t letters)
{
    constexpr std::string_view kLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
    std::string text;
    while (text.size() < letters) {
        // Draws twice the letters needed, because some bytes are skipped; the outer loop draws
        // again if that was still too few.
        for (const char byte : SecretBytes(letters * 2)) {
            // Skips the highest values: they would make the first letters more likely.
            const auto number = static_cast<unsigned char>(byte);
            // 256 / 62 * 62 is 248, so 248 to 255 are skipped and each letter stands for exactly
            // four byte values.
            if (number < 256 / kLetters.size() * kLetters.size() && text.size() < letters)
                text += kLetters[number % kLetters.size()];
        }
    }
    return text;
}

bool IsSameSecret(std::string_view one, std::string_view other)
{
    return one.size() == other.size() && CRYPTO_memcmp(one.data(), other.data(), one.size()) == 0;
}
