#include "store/cipher/AesCbc.h"

#include <openssl/evp.h>

#include <algorithm>
#include <climits>
#include <memory>

namespace {
constexpr std::size_t kBlock = 16;
constexpr std::size_t kMostAtOnce = std::size_t{INT_MAX} / kBlock * kBlock;

std::string Run(std::string_view input, const KeyBytes& key, const KeyBytes& start, bool encrypts, bool isCounted)
{
    const std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> cipher(EVP_CIPHER_CTX_new(),
                                                                                  EVP_CIPHER_CTX_free);
    if (!cipher ||
        !EVP_CipherInit_ex(cipher.get(), EVP_aes_128_cbc(), nullptr, key.data(), start.data(), encrypts ? 1 : 0))
        throw std::runtime_error("the cipher is not available");
    EVP_CIPHER_CTX_set_padding(cipher.get(), isCounted ? 1 : 0);

    std::string output(input.size() + kBlock, '\0');
    auto* const out = reinterpret_cast<unsigned char*>(output.data());
    std::size_t size = 0;
    int written = 0;
    while (!input.empty()) {
        const auto piece = input.substr(0, kMostAtOnce);
        if (!EVP_CipherUpdate(cipher.get(), out + size, &written, reinterpret_cast<const unsigned char*>(piece.data()),
                              static_cast<int>(piece.size())))
            throw CipherError("a text could not be run through the cipher");
        size += static_cast<std::size_t>(written);
        input.remove_prefix(piece.size());
    }
    if (!EVP_CipherFinal_ex(cipher.get(), out + size, &written))
        throw CipherError("a cipher text does not fit its key");
    output.resize(size + static_cast<std::size_t>(written));
    return output;
}
}

std::string AesCbc::Encrypt(std::string_view plain, const KeyBytes& key, const KeyBytes& start, Padding padding)
{
    if (padding == Padding::Counted || plain.size() % kBlock == 0)
        return Run(plain, key, start, true, padding == Padding::Counted);
    std::string padded(plain);
    padded.resize((plain.size() / kBlock + 1) * kBlock);
    return Run(padded, key, start, true, false);
}

std::string AesCbc::Decrypt(std::string_view cipher, const KeyBytes& key, const KeyBytes& start, Padding padding)
{
    if (cipher.size() % kBlock != 0) throw CipherError("a cipher text is cut short");
    return Run(cipher, key, start, false, padding == Padding::Counted);
}
