#include "store/TableFile.h"

#include <algorithm>

#include "engine/Files.h"
#include "engine/Json.h"
#include "store/Aes.h"
#include "store/ExIO.h"
#include "store/cipher/AesCbc.h"
#include "store/cipher/Encrypt.h"

TableFile::TableFile(std::string folder, std::string_view rowClass)
    : _folder(Files::PersistentDataPath() + std::move(folder)), _name(Encrypt::SHA1Key(rowClass))
{
}

void TableFile::Write(ValueList rows, bool isEncrypt) const
{
    const std::string json = Json::Write(ValueMap{{"data", std::move(rows)}});
    ExIO::WriteRecordFile(_folder, _name, isEncrypt ? Aes::Encrypt(json) : json);
}

ValueList TableFile::Read(bool isEncrypt) const
{
    std::string text = ExIO::ReadRecordFile(_folder, _name);
    if (text.empty()) return {};
    try {
        if (isEncrypt) text = Aes::Decrypt(text);
    } catch (const CipherError& error) {
        throw ReadFailure("the file " + _name + " is damaged: " + error.what());
    }
    const auto json = Json::Read(text);
    const auto root = json ? json->Map() : nullptr;
    const auto rows = root ? (*root)["data"].List() : nullptr;
    if (!rows || !std::ranges::all_of(*rows, [](const Value& row) { return row.Map() != nullptr; }))
        throw ReadFailure("the file " + _name + " holds no table");
    return std::move(*rows);
}
