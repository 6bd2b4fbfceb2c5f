#pragma once

#include <initializer_list>
#include <string>
#include <string_view>
#include <vector>

#include "framework/text/Format.h"

// Different texts for one message: `Draw` picks one at random, and fills in its placeholders.
class Lines {
public:
    Lines(std::initializer_list<std::string_view> lines) : _lines(lines) {}

    template <class... Text>
    std::string Draw(const Text&... texts) const
    {
        return Format(Drawn(), {FormatArgument(texts)...});
    }
    Lines& operator+=(const Lines& more)
    {
        _lines.insert(_lines.end(), more._lines.begin(), more._lines.end());
        return *this;
    }

private:
    std::string_view Drawn() const;

    std::vector<std::string_view> _lines;
};
