/*
 * Packs text with zlib and checks that Gzip::Unpack returns it whole, or nothing at all when the
 * result would exceed the limit or the data is cut, damaged or not gzip.
 */
#include "engine/net/Gzip.h"

#include <gtest/gtest.h>
#include <zlib.h>

namespace {
std::string Pack(std::string text)
{
    z_stream stream{};
    // Adding 16 to the window bits makes zlib write a gzip header and trailer. The buffer has the
    // size of deflateBound, so a single deflate call can finish.
    deflateInit2(&stream, 9, Z_DEFLATED, 16 + MAX_WBITS, 8, Z_DEFAULT_STRATEGY);
    std::string packed(deflateBound(&stream, text.size()), '\0');
    stream.next_in = reinterpret_cast<Bytef*>(text.data());
    stream.avail_in = static_cast<uInt>(text.size());
    stream.next_out = reinterpret_cast<Bytef*>(packed.data());
    stream.avail_out = static_cast<uInt>(packed.size());
    deflate(&stream, Z_FINISH);
    packed.resize(stream.total_out);
    deflateEnd(&stream);
    return packed;
}
}

TEST(Gzip, UnpacksUpToALimitAndNothingBroken)
{
    const std::string text(100'000, 'a'), packed = Pack(text);
    EXPECT_EQ(Gzip::Unpack(packed, text.size()), text);
    EXPECT_EQ(Gzip::Unpack(Pack(""), 10), "");
    EXPECT_EQ(Gzip::Unpack(packed, text.size() - 1), std::nullopt);
    // The gzip trailer has 8 bytes, checksum then length, so cutting 9 also removes the end of the
    // compressed data.
    EXPECT_EQ(Gzip::Unpack(packed.substr(0, packed.size() - 9), text.size()), std::nullopt);
    EXPECT_EQ(Gzip::Unpack("{\"ur\": 1}", 100), std::nullopt);
    std::string damaged = packed;
    damaged[packed.size() - 6] ^= 1;  // the checksum
    EXPECT_EQ(Gzip::Unpack(damaged, text.size()), std::nullopt);
}
