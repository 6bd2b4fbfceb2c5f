/*
 * Writes and reads whole files, and gives record files a binary frame. WriteRecordFile puts a
 * header, the length and an end byte around the content. ReadRecordFile accepts exactly that
 * shape, so a change to one must be made in the other.
 */
#include "store/ExIO.h"

#include <cstdint>

#include "engine/Files.h"

using namespace std::string_view_literals;

namespace {
// kHeader: format version 1.0, the root is object 1. kText: object 1 is a text; its length follows.
constexpr auto kHeader = "\0\1\0\0\0\xff\xff\xff\xff\1\0\0\0\0\0\0\0"sv;
// Both constants need the `sv` suffix: they contain zero bytes, and a plain C string would end at
// the first.
constexpr auto kText = "\6\1\0\0\0"sv;
constexpr char kEnd = '\x0b';

// Seven bits to a byte, the lowest first; all but the last byte have their highest bit set.
std::string Length(std::size_t length)
{
    std::string bytes;
    // 300 gives the bytes 172 and 2: the low seven bits, 44, with 128 added, then 300 >> 7. Zero
    // still gives one byte.
    for (; length > 127; length >>= 7) bytes += static_cast<char>(length | 128);
    return bytes + static_cast<char>(length);
}

// Moves `rest` past the bytes it reads, also when it fails. 172 and 2 give 44 + 2 * 128 = 300.
// Fails if the input ends first or a fifth byte still has its highest bit set.
bool TakeLength(std::string_view& rest, std::size_t& length)
{
    length = 0;
    for (int shift = 0; shift < 35 && !rest.empty(); shift += 7) {
        const auto byte = static_cast<std::uint8_t>(rest.front());
        rest.remove_prefix(1);
        length |= std::size_t{byte & 127u} << shift;
        if (byte < 128) return true;
    }
    return false;
}
}

void ExIO::WriteAllText(const std::string& folderPath, const std::string& fileName, std::string_view content)
{
    Files::MakeFolder(folderPath);
    Files::Write(folderPath + "/" + fileName, content);
}

void ExIO::WriteAllBytes(const std::string& folderPath, const std::string& fileName, std::string_view bytes)
{
    WriteAllText(folderPath, fileName, bytes);
}

std::string ExIO::ReadAllText(const std::string& folderPath, const std::string& fileName)
{
    return Files::ReadText(folderPath + "/" + fileName);
}

std::string ExIO::ReadAllBytes(const std::string& folderPath, const std::string& fileName)
{
    return ReadAllText(folderPath, fileName);
}

void ExIO::DeleteFilesAndFoldersRecursively(const std::string& folderPath) { Files::DeleteFolder(folderPath); }

void ExIO::WriteRecordFile(const std::string& folderPath, const std::string& fileName, std::string_view content)
{
    std::string body;
    body.reserve(content.size() + 32);
    body.append(kHeader).append(kText).append(Length(content.size())).append(content).push_back(kEnd);
    WriteAllBytes(folderPath, fileName, body);
}

std::string ExIO::ReadRecordFile(const std::string& folderPath, const std::string& fileName)
{
    const std::string body = ReadAllBytes(folderPath, fileName);
    // A missing file reads as empty text, just like a stored empty one; an existing file of zero
    // bytes counts as damaged.
    if (body.empty() && !Files::Exists(folderPath + "/" + fileName)) return "";

    std::string_view rest = body;
    std::size_t length = 0;
    // The prefix is removed only after both of its parts matched. The rest must be the content and
    // one byte for kEnd, so a file cut short or with bytes added is refused.
    const bool isWhole = rest.starts_with(kHeader) && rest.substr(kHeader.size()).starts_with(kText) &&
                         (rest.remove_prefix(kHeader.size() + kText.size()), TakeLength(rest, length)) &&
                         rest.size() == length + 1 && rest.back() == kEnd;
    if (!isWhole) throw ReadFailure("the file " + fileName + " is damaged");
    return std::string(rest.substr(0, length));
}
