/*
 * Signs bodies and wraps AES-CBC results as Base64 text, drawing a new initialization vector for
 * each message. Seal puts the vector behind the Base64 as plain letters, while SealDocument puts
 * it in front of the encrypted bytes before encoding, so the two formats can't be opened by each
 * other's function.
 */
#include "store/cipher/Transport.h"

#include <algorithm>

#include "store/cipher/Base64.h"
#include "store/cipher/Encrypt.h"
#include "store/cipher/Hex.h"
#include "store/cipher/SecretBytes.h"

using AesCbc::Padding;

namespace {
constexpr std::size_t kBlock = 16;

// `bytes` must hold at least as many bytes as a key, since the copy does not check.
KeyBytes ToKey(std::string_view bytes)
{
    KeyBytes key;
    std::copy_n(bytes.begin(), key.size(), key.begin());
    return key;
}
}

std::string Transport::Signature(std::string_view body, const KeyBytes& salt)
{
    std::string signedText(body);
    signedText.append(salt.begin(), salt.end());
    return Hex::Capital(Encrypt::SHA1(signedText));
}

std::string Transport::Seal(std::string_view text, const KeyBytes& key)
{
    const std::string start = SecretText(kBlock);
    return '"' + Base64::Encode(AesCbc::Encrypt(text, key, ToKey(start), Padding::Counted)) + start + '"';
}

std::string Transport::Open(std::string_view sealed, const KeyBytes& key)
{
    while (sealed.starts_with('"')) sealed.remove_prefix(1);
    while (sealed.ends_with('"')) sealed.remove_suffix(1);
    if (sealed.size() < kBlock) throw CipherError("a reply is cut short");
    const auto start = sealed.substr(sealed.size() - kBlock);
    sealed.remove_suffix(kBlock);
    return AesCbc::Decrypt(Base64::Decode(sealed), key, ToKey(start), Padding::Counted);
}

std::string Transport::SealDocument(std::string_view text, const KeyBytes& key)
{
    const std::string start = SecretBytes(kBlock);
    return Base64::Encode(start + AesCbc::Encrypt(text, key, ToKey(start), Padding::Counted));
}

std::string Transport::OpenDocument(std::string_view sealed, const KeyBytes& key)
{
    // In CBC the vector affects only the first decrypted block. That block stands for the stored
    // vector and is dropped below, so any vector would do here.
    std::string plain = AesCbc::Decrypt(Base64::Decode(sealed), key, KeyBytes{}, Padding::Counted);
    if (plain.size() < kBlock) throw CipherError("the master data are cut short");
    plain.erase(0, kBlock);
    return plain;
}
