#pragma once

#include <algorithm>
#include <functional>
#include <iterator>

#include "engine/Random.h"

namespace ExCollection {
template <class List>
auto& GetRandom(List& list) { return list.at(Random::Range(0, static_cast<int>(list.size()))); }

template <class List>
void Shuffle(List& list)
{
    for (auto& item : list) std::swap(item, GetRandom(list));
}

// Returns a copy that is sorted by a key. Elements with the same key keep their order.
template <class List, class Key, class Order = std::less<>>
List OrderBy(const List& list, Key key, Order order = {})
{
    List ordered;
    for (const auto& item : list)
        ordered.insert(std::ranges::upper_bound(ordered, std::invoke(key, item), order, key), item);
    return ordered;
}
template <class List, class Key>
List OrderByDescending(const List& list, Key key) { return OrderBy(list, key, std::greater()); }

// The index of an element with that key, in a list sorted by it. If there is none: ~index of the place to insert it.
template <class List, class Key, class KeyOf>
int BinarySearch(const List& list, const Key& key, KeyOf keyOf)
{
    const auto found = std::ranges::lower_bound(list, key, {}, keyOf);
    const auto place = static_cast<int>(std::distance(list.begin(), found));
    return found != list.end() && keyOf(*found) == key ? place : ~place;
}
}
