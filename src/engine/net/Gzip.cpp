/*
 * Unpacks gzip data in memory, piece by piece, and gives up as soon as the text exceeds the limit.
 */
#include "engine/net/Gzip.h"

#include <zlib.h>

#include <algorithm>
#include <memory>

std::optional<std::string> Gzip::Unpack(std::string_view packed, std::size_t limit)
{
    // Adding 16 makes zlib accept only the gzip format, not its own.
    constexpr int kGzipOnly = 16 + MAX_WBITS;
    z_stream stream{};
    if (inflateInit2(&stream, kGzipOnly) != Z_OK) return std::nullopt;
    const std::unique_ptr<z_stream, decltype(&inflateEnd)> ending(&stream, &inflateEnd);

    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(packed.data()));
    stream.avail_in = static_cast<uInt>(packed.size());
    std::string text;
    int result = Z_OK;
    while (result == Z_OK) {
        char part[16 * 1024];
        stream.next_out = reinterpret_cast<Bytef*>(part);
        stream.avail_out = sizeof part;
        result = inflate(&stream, Z_NO_FLUSH);
        text.append(part, sizeof part - stream.avail_out);
        if (text.size() > limit) return std::nullopt;
    }
    // Data that break off early end the loop with an error code, so they are refused here.
    if (result != Z_STREAM_END) return std::nullopt;
    return text;
}
