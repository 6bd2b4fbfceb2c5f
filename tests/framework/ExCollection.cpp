/*
 * Checks the binary search and the shuffle on small lists of numbers.
 */
#include "framework/ExCollection.h"

#include <gtest/gtest.h>

#include <vector>

TEST(ExCollection, FindsAKeyOrItsPlace)
{
    const std::vector<int> numbers{10, 20, 30};
    const auto self = [](int number) { return number; };
    // A missing key gives the complement of its insertion place: 25 belongs at index 2, so the
    // result is ~2 = -3. Even place 0 stays distinct from a hit.
    const struct { int key, place; } cases[] = {{10, 0}, {30, 2}, {5, ~0}, {25, ~2}, {31, ~3}};
    for (const auto& [key, place] : cases) EXPECT_EQ(ExCollection::BinarySearch(numbers, key, self), place) << key;
}

TEST(ExCollection, ShufflingKeepsAll)
{
    std::vector<int> numbers(50);
    for (int i = 0; i < 50; ++i) numbers[i] = i;
    auto shuffled = numbers;
    ExCollection::Shuffle(shuffled);
    // Fails by chance only once in 50! shuffles.
    EXPECT_NE(shuffled, numbers);
    std::ranges::sort(shuffled);
    EXPECT_EQ(shuffled, numbers);
}
