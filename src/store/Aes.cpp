/*
 * Encrypts text with AES-CBC to Base64 and back, both ways under one key and start block derived
 * from the current settings.
 */
#include "store/Aes.h"

#include <algorithm>
#include <mutex>

#include "framework/GameSettings.h"
#include "store/cipher/AesCbc.h"
#include "store/cipher/Base64.h"
#include "store/cipher/Encrypt.h"

namespace {
struct FileKey { KeyBytes key, start; };

// The derivation is slow on purpose, so its result is kept.
FileKey TheFileKey()
{
    static std::mutex mutex;
    static std::shared_ptr<const Settings> settings;
    static FileKey fileKey;
    const auto current = GameSettings();
    const std::lock_guard lock(mutex);
    // Compares pointers, so new settings lead to a new derivation. The kept shared_ptr holds the
    // old object alive, so its address cannot be taken by a new one.
    if (settings != current) {
        const std::string bytes = Encrypt::PBKDF2Sha1GetBytes(current->PW, current->SALT, 1000, 32);
        std::copy_n(bytes.begin(), 16, fileKey.key.begin());
        std::copy_n(bytes.begin() + 16, 16, fileKey.start.begin());
        settings = current;
    }
    return fileKey;
}
}

std::string Aes::Encrypt(std::string_view text)
{
    const auto [key, start] = TheFileKey();
    return Base64::Encode(AesCbc::Encrypt(text, key, start, AesCbc::Padding::Zeros));
}

std::string Aes::Decrypt(std::string_view text)
{
    const auto [key, start] = TheFileKey();
    std::string plain = AesCbc::Decrypt(Base64::Decode(text), key, start, AesCbc::Padding::Zeros);
    // Removes the zero padding, and with it any zero bytes that ended the text itself. For all
    // zeros, npos + 1 gives 0: an empty result.
    plain.resize(plain.find_last_not_of('\0') + 1);
    return plain;
}
