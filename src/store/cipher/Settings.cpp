#include "store/cipher/Settings.h"

#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>

#include <algorithm>
#include <cerrno>
#include <charconv>
#include <filesystem>
#include <fstream>
#include <optional>
#include <sstream>
#include <system_error>

#include "shared/ReplaceFile.h"
#include "store/cipher/Encrypt.h"
#include "store/cipher/SecretBytes.h"

namespace {
constexpr const char *kFileName = "/settings", *kCopyName = "/settings.copy";

using Values = std::map<std::string, std::string, std::less<>>;

[[noreturn]] void Fail(const std::string& what) { throw std::system_error(errno, std::generic_category(), what); }

// Locks the folder: when game and server start together, the second one waits and reads the keys that the first wrote.
class LockedFolder : public Descriptor {
public:
    explicit LockedFolder(const std::string& path) : Descriptor(path, O_RDONLY | O_DIRECTORY)
    {
        while (::flock(*this, LOCK_EX) != 0)
            if (errno != EINTR) Fail(path);
        if (::fchmod(*this, 0700) != 0) Fail(path);  // other users must not read the accounts in it
    }
};

// Makes the file readable by its owner only. Returns an empty text when it is missing.
std::string ReadPrivately(const std::string& path)
{
    if (!std::filesystem::exists(path)) return "";
    if (::chmod(path.c_str(), 0600) != 0) Fail(path);
    std::ifstream file(path);
    std::string text;
    for (std::string line; std::getline(file, line);) text += line + '\n';
    if (file.bad() || !file.eof()) throw std::runtime_error("the settings cannot be read");
    return text;
}

Values ValuesIn(const std::string& text)
{
    Values values;
    std::istringstream lines(text);
    for (std::string line; std::getline(lines, line);) {
        if (line.ends_with('\r')) line.pop_back();  // from an editor that writes CRLF line endings
        const auto equals = line.find('=');
        if (equals != line.npos && !line.starts_with('#'))
            values.insert_or_assign(line.substr(0, equals), line.substr(equals + 1));
    }
    return values;
}

std::optional<std::uint64_t> NumberIn(std::string_view text)
{
    std::uint64_t number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (text.empty() || error != std::errc() || end != text.data() + text.size()) return std::nullopt;
    return number;
}

// Printable ASCII only: a lost disk block leaves zeros or arbitrary bytes.
bool IsText(std::string_view text)
{
    return !text.empty() && std::ranges::all_of(text, [](char letter) { return letter >= ' ' && letter <= '~'; });
}
bool IsNumber(std::string_view text) { return NumberIn(text).has_value(); }
bool IsShift(std::string_view text) { return IsNumber(text) && *NumberIn(text) >= 1 && *NumberIn(text) <= 63; }
bool IsDocumentKey(std::string_view text) { return IsText(text) && text.size() == std::tuple_size_v<KeyBytes>; }

std::string DrawText() { return SecretText(32); }
std::string DrawNumber() { return std::to_string(SecretNumber()); }
std::string DrawShift() { return std::to_string(8 + SecretNumber() % 32); }
std::string DrawOdd() { return std::to_string(SecretNumber() | 1); }
std::string DrawDocumentKey() { return SecretText(std::tuple_size_v<KeyBytes>); }

constexpr struct {
    const char* name;
    bool (*isFit)(std::string_view text);
    std::string (*draw)();
} kKeys[] = {
    {"PW", IsText, DrawText},
    {"SALT", IsText, DrawText},
    {"SendSeed", IsNumber, DrawNumber},
    {"RecvSeed", IsNumber, DrawNumber},
    {"PostParameter0001", IsNumber, DrawNumber},
    {"KeyShift1", IsShift, DrawShift},
    {"KeyShift2", IsShift, DrawShift},
    {"KeyShift3", IsShift, DrawShift},
    {"KeyMultiplier", IsNumber, DrawOdd},
    {"MasterDataKey", IsDocumentKey, DrawDocumentKey},
};
constexpr const char* kChecksum = "Checksum";  // of the values of kKeys; lines added by the player are not covered

std::string ChecksumOf(const Values& values)
{
    std::string keys;
    for (const auto& key : kKeys) {
        const auto found = values.find(key.name);
        keys += (found == values.end() ? "" : found->second) + '\n';
    }
    return Encrypt::SHA1Key(keys);
}

bool IsSealed(const Values& values)
{
    const auto checksum = values.find(kChecksum);
    return checksum != values.end() && checksum->second == ChecksumOf(values);
}

// A single changed character or a missing end is disk damage. Any other difference is an edit by the player.
bool LooksDamaged(const std::string& file, const std::string& copy)
{
    if (file.size() != copy.size()) return copy.starts_with(file.substr(0, file.find_last_not_of('\n') + 1));
    int wrong = 0;
    for (std::size_t i = 0; i < file.size(); ++i) wrong += file[i] != copy[i];
    return wrong == 1;
}

// Returns the text of the file with all keys present. A new key would make the player's files unreadable, so a missing
// key is restored from the copy if possible, and generated only if the copy lacks it, too.
std::string Completed(const std::string& file, const std::string& copy)
{
    const Values known = ValuesIn(copy);
    const bool hasLostBlock = file.find('\0') != file.npos;  // lines added by the player may be lost, too
    const bool isDamaged =
        IsSealed(known) && (hasLostBlock || (!IsSealed(ValuesIn(file)) && LooksDamaged(file, copy)));
    std::string text = isDamaged || file.empty() ? copy : file;
    Values values = ValuesIn(text);
    if (IsSealed(values)) return text;

    for (const auto& [name, isFit, draw] : kKeys) {
        std::string& value = values[name];
        if (isFit(value)) continue;
        const auto old = known.find(name);
        if (old != known.end() && isFit(old->second)) value = old->second;
        else if (value.empty()) value = draw();
        else throw std::runtime_error(std::string("the setting ") + name + " is unfit");
        text += std::string(name) + '=' + value + '\n';
    }
    return text + kChecksum + '=' + ChecksumOf(values) + '\n';
}
}

Settings::Settings(const std::string& folder)
{
    std::filesystem::create_directories(folder);
    const LockedFolder lock(folder);
    const std::string file = ReadPrivately(folder + kFileName), copy = ReadPrivately(folder + kCopyName);
    const std::string text = Completed(file, copy);
    if (text != file) ReplaceFile(folder + kFileName, text);
    if (text != copy) ReplaceFile(folder + kCopyName, text);

    _values = ValuesIn(text);
    const auto number = [&](const char* name) { return *NumberIn(_values[name]); };
    const auto shift = [&](const char* name) { return static_cast<int>(number(name)); };
    PW = _values["PW"];
    SALT = _values["SALT"];
    SendSeed = number("SendSeed");
    RecvSeed = number("RecvSeed");
    PostParameter0001 = number("PostParameter0001");
    keyScramble = {shift("KeyShift1"), shift("KeyShift2"), shift("KeyShift3"), number("KeyMultiplier")};
    std::ranges::copy(_values["MasterDataKey"], masterDataKey.begin());
}

std::string Settings::Text(std::string_view name, std::string_view otherwise) const
{
    const auto found = _values.find(name);
    return std::string(found == _values.end() ? otherwise : found->second);
}
