#include "store/cipher/Encrypt.h"

#include <openssl/evp.h>

#include <climits>
#include <memory>

#include "store/cipher/AesCbc.h"
#include "store/cipher/Base64.h"
#include "store/cipher/Hex.h"

namespace {
const unsigned char* Bytes(std::string_view text) { return reinterpret_cast<const unsigned char*>(text.data()); }
unsigned char* Bytes(std::string& text) { return reinterpret_cast<unsigned char*>(text.data()); }

std::string Digest(std::string_view bytes, const EVP_MD* kind)
{
    std::string digest(static_cast<std::size_t>(EVP_MD_get_size(kind)), '\0');
    if (!EVP_Digest(bytes.data(), bytes.size(), Bytes(digest), nullptr, kind, nullptr))
        throw std::runtime_error("a digest is not available");
    return digest;
}

std::string Derive(std::string_view password, std::string_view salt, int iterationCount, int size, const EVP_MD* kind)
{
    std::string derived(static_cast<std::size_t>(size), '\0');
    if (!PKCS5_PBKDF2_HMAC(password.data(), static_cast<int>(password.size()), Bytes(salt),
                           static_cast<int>(salt.size()), iterationCount, kind, size, Bytes(derived)))
        throw std::runtime_error("a key could not be derived");
    return derived;
}

std::string RunTripleDes(std::string_view key, std::string_view input, bool encrypts)
{
    const std::string keyBytes = Encrypt::MD5(key);
    const std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> cipher(EVP_CIPHER_CTX_new(),
                                                                                  EVP_CIPHER_CTX_free);
    std::string output(input.size() + 8, '\0');
    int size = 0, last = 0;
    if (input.size() > INT_MAX - 8 || !cipher ||
        !EVP_CipherInit_ex(cipher.get(), EVP_des_ede_ecb(), nullptr, Bytes(keyBytes), nullptr, encrypts ? 1 : 0) ||
        !EVP_CipherUpdate(cipher.get(), Bytes(output), &size, Bytes(input), static_cast<int>(input.size())) ||
        !EVP_CipherFinal_ex(cipher.get(), Bytes(output) + size, &last))
        throw CipherError("a cipher text does not fit its key");
    output.resize(static_cast<std::size_t>(size + last));
    return output;
}
}

std::string Encrypt::SHA1(std::string_view bytes) { return Digest(bytes, EVP_sha1()); }
std::string Encrypt::SHA1Key(std::string_view strToEncrypt) { return Hex::Small(SHA1(strToEncrypt)); }
std::string Encrypt::MD5(std::string_view bytes) { return Digest(bytes, EVP_md5()); }
std::string Encrypt::MD5ToString(std::string_view str) { return Hex::Small(MD5(str)); }

std::string Encrypt::PBKDF2Sha1GetBytes(std::string_view password, std::string_view salt, int iterationCount, int size)
{
    return Derive(password, salt, iterationCount, size, EVP_sha1());
}

std::string Encrypt::PBKDF2Sha256GetBytes(std::string_view str, std::string_view saltKey, int iterationCount)
{
    return Derive(std::string(str) + std::string(saltKey), saltKey, iterationCount, 32, EVP_sha256());
}

std::string Encrypt::PBKDF2Sha256(std::string_view str, std::string_view saltKey, int iterationCount)
{
    return Base64::Encode(PBKDF2Sha256GetBytes(str, saltKey, iterationCount));
}

std::string Encrypt::TripleDESC(std::string_view key, std::string_view value)
{
    return Base64::Encode(RunTripleDes(key, value, true));
}

std::string Encrypt::DeTripleDESC(std::string_view key, std::string_view value)
{
    return RunTripleDes(key, Base64::Decode(value), false);
}
