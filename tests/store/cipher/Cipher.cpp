/*
 * Tests the ciphers, hashes and drawn keys in three ways: against fixed answers, by sealing and
 * opening again, and with damaged input. The fixed answers are needed because a mistake made the
 * same way in both directions would still pass a round trip. Any change of format that breaks them
 * also makes existing files and messages unreadable.
 */
#include <gtest/gtest.h>

#include <numeric>

#include "store/cipher/AesCbc.h"
#include "store/cipher/Base64.h"
#include "store/cipher/Encrypt.h"
#include "store/cipher/KeyGenerator.h"
#include "store/cipher/SecretBytes.h"
#include "store/cipher/Transport.h"

using AesCbc::Padding;

namespace {
// Gives the bytes 0, 1, 2 and so on, a key that is the same in each run, so that answers can be
// written down.
KeyBytes Counting()
{
    KeyBytes key;
    std::iota(key.begin(), key.end(), std::uint8_t{0});
    return key;
}
}

TEST(Cipher, AServerOfOthersUnderstandsOurTexts)
{
    EXPECT_EQ(Transport::Signature("{}", Counting()), "351D88EC4CB317962C8B3A303A10FB08E634A22B");
    EXPECT_EQ(Transport::Signature("0", Counting()), "A7031D6C10A1476007312FC1F269F25386F71509");
    const std::string reply = "1d0nNwzvjFN6ewaZ18mnWA==0123456789abcdef";
    EXPECT_EQ(Transport::Open(reply, Counting()), R"({"code":2101})");
    // The same reply is also accepted in quotation marks, as a JSON string.
    EXPECT_EQ(Transport::Open('"' + reply + '"', Counting()), R"({"code":2101})");

    KeyBytes key;
    std::iota(key.begin(), key.end(), std::uint8_t{'A'});
    EXPECT_EQ(Transport::OpenDocument("ERERERERERERERERERERESKNHY6O2YmVe6Fwli6+RwGpECvVrdZ75qt6wOMHLHVn", key),
              R"({"tips":[{"id":1}]})");

    EXPECT_EQ(Encrypt::SHA1Key("UserRacerEntity"), "5c26833df238b008a9ea7b621e569956fe23abec");
    EXPECT_EQ(Encrypt::MD5ToString(""), "d41d8cd98f00b204e9800998ecf8427e");
    EXPECT_EQ(Encrypt::TripleDESC("key", "あい"), "SoYw4hSVZW0=");
    EXPECT_EQ(Encrypt::DeTripleDESC("key", "SoYw4hSVZW0="), "あい");
    EXPECT_EQ(Encrypt::PBKDF2Sha256("abc", "salt", 2), "4mZrwgeMzMD8RvkbTJrLcDHeonIp33uZqCiI7uZcqG0=");
}

TEST(Cipher, KeysAreDrawnFromTheSeed)
{
    KeyGenerator published;
    for (const std::uint64_t draw : {252977563114u, 646616338854u, 476657867818u}) EXPECT_EQ(published.Random(), draw);
    // A new generator starts its sequence from the beginning, whatever the one above has drawn, so
    // the first bytes of this key are fixed.
    const KeyBytes key = KeyGenerator().Key();
    EXPECT_EQ(std::vector(key.begin(), key.begin() + 3), (std::vector<std::uint8_t>{92, 209, 223}));

    const KeyScramble scramble{12, 25, 27, 2685821657736338717};
    EXPECT_EQ(KeyGenerator(7, scramble).Key(), KeyGenerator(7, scramble).Key());
    // With the same scramble, the next seed must already give another key.
    EXPECT_NE(KeyGenerator(7, scramble).Key(), KeyGenerator(8, scramble).Key());
}

TEST(Cipher, WhatIsSealedOpensAgain)
{
    // Sizes from 0 to 49 cross the borders of the 16-byte blocks at 16, 32 and 48.
    for (std::size_t size = 0; size < 50; ++size) {
        const std::string text = SecretBytes(size);
        EXPECT_EQ(Base64::Decode(Base64::Encode(text)), text);
        EXPECT_EQ(Transport::Open(Transport::Seal(text, Counting()), Counting()), text);
        EXPECT_EQ(Transport::OpenDocument(Transport::SealDocument(text, Counting()), Counting()), text);

        const std::string cipher = AesCbc::Encrypt(text, Counting(), Counting(), Padding::Zeros);
        // Zeros only fill up the last block: 17 bytes become 32, but 16 stay 16 and an empty text
        // stays empty.
        EXPECT_EQ(cipher.size(), (size + 15) / 16 * 16);
        // The filling zeros cannot be told from zeros of the text, so only the first bytes, as
        // many as were put in, are compared.
        EXPECT_EQ(AesCbc::Decrypt(cipher, Counting(), Counting(), Padding::Zeros).substr(0, size), text);
    }
    // White space is skipped wherever it stands, even between the padding signs.
    EXPECT_EQ(Base64::Decode(" QUJ\r\nD\tR A = =\n"), "ABCD");
}

TEST(Cipher, WhatIsDamagedIsRefused)
{
    // Missing, surplus or misplaced padding is refused, and so are letters outside the alphabet,
    // among them the '-' of the URL variant.
    for (const char* text : {"A", "QUJ", "QUJDR", "QQ=", "Q===", "====", "=", "QQ==QQ==", "QUJ*", "QUJD-", "QQ=\xe3"})
        EXPECT_THROW(Base64::Decode(text), CipherError) << text;
    // Too short, without any text before the last 16 characters, or with a text that fills no
    // whole cipher block. The last one differs from the good reply above in a single letter.
    for (const char* reply : {"", "\"", "short", "0123456789abcdef", "QUJD0123456789abcdef",
                              "1e0nNwzvjFN6ewaZ18mnWA==0123456789abcdef"})
        EXPECT_THROW(Transport::Open(reply, Counting()), CipherError) << reply;
    EXPECT_THROW(Transport::OpenDocument("", Counting()), CipherError);
}
