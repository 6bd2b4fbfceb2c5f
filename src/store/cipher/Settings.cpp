#include "store/cipher/Settings.h"

#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <charconv>
#include <filesystem>
#include <fstream>
#include <sstream>
#include <system_error>

#include "store/cipher/SecretBytes.h"

namespace {
constexpr const char *kFileName = "/settings", *kCopyName = "/settings.copy";

using Values = std::map<std::string, std::string, std::less<>>;

[[noreturn]] void Fail(const std::string& what) { throw std::system_error(errno, std::generic_category(), what); }

class Descriptor {
public:
    Descriptor(const std::string& path, int flags) : _number(::open(path.c_str(), flags | O_CLOEXEC, 0600))
    {
        if (_number < 0) Fail(path);
    }
    ~Descriptor() { ::close(_number); }
    Descriptor(const Descriptor&) = delete;
    Descriptor& operator=(const Descriptor&) = delete;
    operator int() const { return _number; }

private:
    int _number;
};

// Game and server may start together: the second waits, and finds what the first has drawn.
class LockedFolder : public Descriptor {
public:
    explicit LockedFolder(const std::string& path) : Descriptor(path, O_RDONLY | O_DIRECTORY)
    {
        while (::flock(*this, LOCK_EX) != 0)
            if (errno != EINTR) Fail(path);
        if (::fchmod(*this, 0700) != 0) Fail(path);  // accounts are nobody else's business
    }
};

// Of a missing file: empty.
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
        const auto equals = line.find('=');
        if (equals != line.npos && !line.starts_with('#'))
            values.insert_or_assign(line.substr(0, equals), line.substr(equals + 1));
    }
    return values;
}

void WritePrivately(const std::string& path, const LockedFolder& folder, std::string_view text)
{
    const std::string next = path + ".new";
    ::unlink(next.c_str());  // of a start that was cut off
    {
        const Descriptor file(next, O_WRONLY | O_CREAT | O_EXCL);
        const bool isWhole = ::write(file, text.data(), text.size()) == static_cast<ssize_t>(text.size());
        if (!isWhole || ::fsync(file) != 0) Fail(next);
    }
    if (::rename(next.c_str(), path.c_str()) != 0 || ::fsync(folder) != 0) Fail(path);
}

std::uint64_t ToNumber(const std::string& name, const std::string& text)
{
    std::uint64_t number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || end != text.data() + text.size())
        throw std::runtime_error("the setting " + name + " is no number");
    return number;
}

// The file's values. A new key would lock the player out of all files: what the copy still knows comes back before
// anything is drawn.
class CompletedValues {
public:
    CompletedValues(const std::string& file, const std::string& copy)
        : text(file.empty() ? copy : file), values(ValuesIn(text)), _copy(ValuesIn(copy))
    {
    }

    template <class Draw>
    std::string Text(const std::string& name, Draw draw)
    {
        std::string& value = values[name];
        if (!value.empty()) return value;
        value = _copy[name].empty() ? draw() : _copy[name];
        text += name + '=' + value + '\n';
        return value;
    }
    template <class Draw>
    std::uint64_t Number(const std::string& name, Draw draw)
    {
        return ToNumber(name, Text(name, [&] { return std::to_string(draw()); }));
    }
    int Shift(const std::string& name)
    {
        const auto value = Number(name, [] { return 8 + SecretNumber() % 32; });
        if (value < 1 || value > 63) throw std::runtime_error("the setting " + name + " is not from 1 to 63");
        return static_cast<int>(value);
    }

    std::string text;
    Values values;

private:
    Values _copy;
};
}

Settings::Settings(const std::string& folder)
{
    std::filesystem::create_directories(folder);
    const LockedFolder lock(folder);
    const std::string file = ReadPrivately(folder + kFileName), copy = ReadPrivately(folder + kCopyName);
    CompletedValues completed(file, copy);

    PW = completed.Text("PW", [] { return SecretText(32); });
    SALT = completed.Text("SALT", [] { return SecretText(32); });
    SendSeed = completed.Number("SendSeed", SecretNumber);
    RecvSeed = completed.Number("RecvSeed", SecretNumber);
    PostParameter0001 = completed.Number("PostParameter0001", SecretNumber);
    keyScramble = {completed.Shift("KeyShift1"), completed.Shift("KeyShift2"), completed.Shift("KeyShift3"),
                   completed.Number("KeyMultiplier", [] { return SecretNumber() | 1; })};
    const std::string documentKey = completed.Text("MasterDataKey", [] { return SecretText(16); });
    if (documentKey.size() != masterDataKey.size())
        throw std::runtime_error("the setting MasterDataKey has not 16 characters");
    std::ranges::copy(documentKey, masterDataKey.begin());

    if (completed.text != file) WritePrivately(folder + kFileName, lock, completed.text);
    if (completed.text != file || copy.empty()) WritePrivately(folder + kCopyName, lock, completed.text);
    _values = std::move(completed.values);
}

std::string Settings::Text(std::string_view name, std::string_view otherwise) const
{
    const auto found = _values.find(name);
    return std::string(found == _values.end() ? otherwise : found->second);
}
