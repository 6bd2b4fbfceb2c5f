#pragma once

#include <filesystem>
#include <map>
#include <regex>
#include <set>
#include <string>

#include "engine/Files.h"

// All calls in the sources of `src/net`. So a test can check that it has made every one of them.
class CallTable {
public:
    CallTable()
    {
        const std::string folder = Files::AssetsPath() + "/../src/net";
        for (const auto& file : std::filesystem::recursive_directory_iterator(folder)) {
            const std::string text = Files::ReadText(file.path());
            const std::regex row(R"re("((GET|POST|PUT|DELETE) [^"]+)")re"), place(R"(\{.\})");
            for (std::sregex_iterator call(text.begin(), text.end(), row), end; call != end; ++call)
                _calls[(*call)[1]] = std::regex(std::regex_replace((*call)[1].str(), place, "[^/]+"));
        }
    }

    // Marks the call of a request such as "POST ur/7/t/2" as made, and returns it as "POST ur/{0}/t/{1}".
    std::string Note(const std::string& request)
    {
        for (const auto& [row, pattern] : _calls)
            if (std::regex_match(request, pattern)) return *_made.insert(row).first;
        return request;
    }

    std::set<std::string> Missing() const
    {
        std::set<std::string> missing;
        for (const auto& [row, pattern] : _calls)
            if (!_made.contains(row)) missing.insert(row);
        return missing;
    }

private:
    std::map<std::string, std::regex> _calls;
    std::set<std::string> _made;
};
