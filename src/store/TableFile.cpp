#include "store/TableFile.h"

#include <algorithm>
#include <cstdint>

#include "engine/Files.h"
#include "engine/Json.h"
#include "store/Aes.h"
#include "store/ExIO.h"
#include "store/cipher/AesCbc.h"
#include "store/cipher/Encrypt.h"

namespace {
// The length in bytes of the UTF-8 character at the start of `text`; 0 when it is invalid.
std::size_t LetterSize(std::string_view text)
{
    const auto at = [&](std::size_t i) { return static_cast<std::uint8_t>(text[i]); };
    const std::size_t size = at(0) < 0x80   ? 1
                             : at(0) < 0xc2 ? 0
                             : at(0) < 0xe0 ? 2
                             : at(0) < 0xf0 ? 3
                             : at(0) < 0xf5 ? 4
                                            : 0;
    if (size > text.size()) return 0;
    for (std::size_t i = 1; i < size; ++i)
        if ((at(i) & 0xc0) != 0x80) return 0;
    const bool isOutside = (at(0) == 0xe0 && at(1) < 0xa0) || (at(0) == 0xed && at(1) > 0x9f) ||
                           (at(0) == 0xf0 && at(1) < 0x90) || (at(0) == 0xf4 && at(1) > 0x8f);
    return isOutside ? 0 : size;
}

// Replaces up to three invalid bytes with U+FFFD: a character that was cut in half must not cost the player a table.
// Returns an empty text when there are more, because then the file is damaged.
std::string ReplaceBrokenLetters(std::string_view text)
{
    constexpr int kMost = 3;
    std::string whole;
    whole.reserve(text.size());
    for (int broken = 0; !text.empty();) {
        const std::size_t size = LetterSize(text);
        if (size == 0 && ++broken > kMost) return "";
        whole += size > 0 ? text.substr(0, size) : "\ufffd";
        text.remove_prefix(std::max<std::size_t>(size, 1));
    }
    return whole;
}
}

TableFile::TableFile(std::string folder, std::string_view rowClass)
    : _folder(Files::PersistentDataPath() + std::move(folder)), _name(Encrypt::SHA1Key(rowClass))
{
}

bool TableFile::Exists() const { return Files::Exists(_folder + "/" + _name); }

void TableFile::SetAside() const
{
    ExIO::WriteAllBytes(_folder, _name + ".damaged", ExIO::ReadAllBytes(_folder, _name));
}

void TableFile::Write(ValueList rows) const
{
    const std::string json = Json::Write(ValueMap{{"data", std::move(rows)}});
    ExIO::WriteRecordFile(_folder, _name, Aes::Encrypt(json));
}

ValueList TableFile::Read() const
{
    std::string text = ExIO::ReadRecordFile(_folder, _name);
    if (text.empty()) return {};
    try {
        text = Aes::Decrypt(text);
    } catch (const CipherError& error) {
        throw ReadFailure("the file " + _name + " is damaged: " + error.what());
    }
    auto json = Json::Read(text);
    if (!json) json = Json::Read(ReplaceBrokenLetters(text));
    const auto root = json ? json->Map() : nullptr;
    const auto rows = root ? (*root)["data"].List() : nullptr;
    if (!rows || !std::ranges::all_of(*rows, [](const Value& row) { return row.Map() != nullptr; }))
        throw ReadFailure("the file " + _name + " holds no table");
    return std::move(*rows);
}
