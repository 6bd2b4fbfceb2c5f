/*
 * Shows a long list with a few row objects that change places as the player scrolls. Initialize
 * makes them, OnFrame moves them from end to end, and Reflesh fills them again in place. All three
 * go through GetCurrentItem, which gets contents from the provider and sets the position.
 * _itemList[i] is the object for row _currentItemNumber + i, so the deque, the number and _passed
 * have to change together.
 */
#include "ui/RecyclableItemsScrollContent.h"

#include <algorithm>

#include "engine/ui/ScrollView.h"

namespace {
const ComponentType<RecyclableItemsScrollContent> kType;
}

void RecyclableItemsScrollContent::Initialize(IRecyclableItemsScrollContentDataProvider* dataProvider)
{
    _dataProvider = dataProvider;
    // Null asks the provider for a new object. With 3 rows and 7 places, 4 places stay null until
    // Reflesh finds more rows.
    for (int i = 0; i < instantiatableItemsCount; ++i) _itemList.push_back(GetCurrentItem(i, nullptr));
    SetScrollContentSizeDelta();
}

void RecyclableItemsScrollContent::Reflesh()
{
    // Cleared first, because GetCurrentItem would otherwise place rows by the old heights.
    _positions.clear();
    for (int i = 0; i < std::ssize(_itemList); ++i) _itemList[i] = GetCurrentItem(_currentItemNumber + i, _itemList[i]);
    SetScrollContentSizeDelta();
}

// Reuses the first row at the end when two rows have left at the top, and reverses this when less than one is left
// there. Because of the difference, a trembling finger moves no row.
void RecyclableItemsScrollContent::OnFrame()
{
    // Without rows, ItemHeight would have no valid row to clamp to.
    if (!_dataProvider || _dataProvider->ScrollItemsCount() == 0) return;
    const float scrolled = Host()->GetInParents<ScrollView>()->Content->AnchoredPosition().y;
    StepDown(scrolled);
    StepUp(scrolled);
}

void RecyclableItemsScrollContent::StepDown(float scrolled)
{
    const float height = ItemHeight(_currentItemNumber) + spacing;
    // Moves one row at most in a frame, so a fast scroll is caught up with over several frames.
    if (scrolled - _passed <= 2 * height) return;
    const auto item = _itemList.front();
    _itemList.pop_front();
    // The objects hold rows 0 to 6 at first, so the front one becomes row 7; the number goes up
    // only afterwards.
    _itemList.push_back(GetCurrentItem(_currentItemNumber + instantiatableItemsCount, item));
    _passed += height;
    ++_currentItemNumber;
}

void RecyclableItemsScrollContent::StepUp(float scrolled)
{
    if (scrolled - _passed >= ItemHeight(_currentItemNumber + instantiatableItemsCount - 1) + spacing) return;
    const auto item = _itemList.back();
    _itemList.pop_back();
    --_currentItemNumber;
    _passed -= ItemHeight(_currentItemNumber) + spacing;
    _itemList.push_front(GetCurrentItem(_currentItemNumber, item));
}

Handle<Object> RecyclableItemsScrollContent::GetCurrentItem(int index, Handle<Object> recyclableItem)
{
    // Outside the list the object is hidden but keeps its place, or the later ones would stand for
    // wrong rows.
    if (index < 0 || index >= _dataProvider->ScrollItemsCount()) {
        if (recyclableItem) recyclableItem->SetActive(false);
        return recyclableItem;
    }
    const auto item = _dataProvider->GetItem(index, recyclableItem);
    if (item != recyclableItem) item->SetParent(Host(), false);
    // A row 100 high with its pivot in the middle hangs 50 below its position.
    const float belowTop = (1 - item->Pivot().y) * item->Size().y;
    item->SetAnchoredPosition({item->AnchoredPosition().x, -GetPosition(index) - belowTop});
    item->SetActive(true);
    return item;
}

float RecyclableItemsScrollContent::GetPosition(int index)
{
    // With a margin of 10, spacing of 5 and rows of 100, the positions are 10, 115 and 220.
    if (_positions.empty()) _positions.push_back(marginTop);
    while (std::ssize(_positions) <= index)
        _positions.push_back(_positions.back() + ItemHeight(static_cast<int>(_positions.size()) - 1) + spacing);
    return _positions[index];
}

float RecyclableItemsScrollContent::ItemHeight(int index) const
{
    // The steps also ask for rows outside the list, such as -1, which count as high as the nearest
    // one.
    const int last = _dataProvider->ScrollItemsCount() - 1;
    return _dataProvider->ScrollItemRectTransform(std::clamp(index, 0, last))->Size().y;
}

void RecyclableItemsScrollContent::SetScrollContentSizeDelta()
{
    float height = marginTop + marginBottom;
    for (int i = 0; i < _dataProvider->ScrollItemsCount(); ++i) height += ItemHeight(i) + spacing;
    Host()->SetSize({Host()->Size().x, height});
}
