/*
 * Writes the count into its text, 150 as "99", and deactivates its object at zero.
 */
#include "ui/Badge.h"

#include <algorithm>

namespace {
const ComponentType<Badge> kType;
constexpr std::size_t kMost = 99;  // two digits fit
}

void Badge::Show(std::size_t count) const
{
    Host()->SetActive(count > 0);
    Count->text = std::to_string(std::min(count, kMost));
}
