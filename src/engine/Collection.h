/*
 * Wraps a vector and announces each change after making it, so a subscriber who reads the list
 * already sees the new state. Add and Remove first emit the item with its index and then the new
 * count. Outside code can read the vector but must change it through these methods for the streams
 * to stay true.
 */
#pragma once

#include <algorithm>
#include <vector>

#include "engine/Stream.h"

// A list with streams of its changes. OnCountChanged emits after each change, but not upon subscription.
template <class T>
class Collection {
public:
    struct Change { int index; T item; };

    void Add(T item)
    {
        _items.push_back(item);
        _added.Next({static_cast<int>(_items.size()) - 1, std::move(item)});
        _counted.Next(static_cast<int>(_items.size()));
    }
    bool Remove(const T& item)  // its first occurrence
    {
        const auto found = std::find(_items.begin(), _items.end(), item);
        if (found == _items.end()) return false;
        // Index and item are copied out before the erase, which makes `found` invalid. The index
        // is the place that the item had.
        Change change{static_cast<int>(found - _items.begin()), *found};
        _items.erase(found);
        _removed.Next(change);
        _counted.Next(static_cast<int>(_items.size()));
        return true;
    }
    void Clear()
    {
        const bool hadItems = !_items.empty();
        _items.clear();
        _reset.Next();
        // Clearing an empty list still emits a reset, but no count, as that has not changed.
        if (hadItems) _counted.Next(0);
    }

    const std::vector<T>& items() const { return _items; }
    std::size_t size() const { return _items.size(); }
    auto begin() const { return _items.begin(); }
    auto end() const { return _items.end(); }

    Stream<Change> OnAdd() const { return _added; }
    Stream<Change> OnRemove() const { return _removed; }
    Stream<Unit> OnReset() const { return _reset; }
    Stream<int> OnCountChanged() const { return _counted; }

private:
    std::vector<T> _items;
    Subject<Change> _added, _removed;
    Subject<Unit> _reset;
    Subject<int> _counted;
};
