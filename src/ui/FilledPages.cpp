/*
 * Counts the placeholders of each page to cut the texts into two runs, both clamped to what is
 * left, so that too few texts never overrun the span.
 */
#include "ui/FilledPages.h"

#include <algorithm>

namespace {
std::size_t CountPlaces(std::string_view page)
{
    std::size_t count = 0;
    for (std::size_t at = 0; (at = page.find('{', at)) != page.npos;) {
        // `++at` steps past the brace: `{}` and `{x}` are not counted, while `{0} {0}` counts 2.
        const std::size_t end = page.find_first_not_of("0123456789", ++at);
        if (end != page.npos && end > at && page[end] == '}') ++count;
    }
    return count;
}
}

FilledPages::FilledPages(const std::string& message0, const std::string& message1,
                         std::span<const FormatArgument> texts)
{
    const auto taken = texts.first(std::min(CountPlaces(message0), texts.size()));
    const auto left = texts.subspan(taken.size());
    first = Format(message0, taken);
    second = Format(message1, left.first(std::min(CountPlaces(message1), left.size())));
}
