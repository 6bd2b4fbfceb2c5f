#include "store/cipher/SecretBytes.h"

#include <openssl/rand.h>

#include <cstring>
#include <stdexcept>
#include <string_view>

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
        for (const char byte : SecretBytes(letters * 2)) {
            // The highest numbers would favour the first letters.
            const auto number = static_cast<unsigned char>(byte);
            if (number < 256 / kLetters.size() * kLetters.size() && text.size() < letters)
                text += kLetters[number % kLetters.size()];
        }
    }
    return text;
}
