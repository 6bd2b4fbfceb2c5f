#pragma once

#include <deque>
#include <vector>

#include "framework/BasePresenter.h"

// Provides the rows of a long list. Implemented by the screen that has the data.
class IRecyclableItemsScrollContentDataProvider {
public:
    virtual int ScrollItemsCount() const = 0;
    virtual Handle<Object> ScrollItemRectTransform(int index) const = 0;  // as high as the row
    // Returns the row at `index`: `recyclableItem` with new contents, or a new one if that is null.
    virtual Handle<Object> GetItem(int index, Handle<Object> recyclableItem) = 0;

protected:
    ~IRecyclableItemsScrollContentDataProvider() = default;
};

// The content of a scroll view, as high as all rows together. Only a few row objects exist: one that leaves at one end
// is reused at the other.
class RecyclableItemsScrollContent : public BasePresenter {
public:
    RecyclableItemsScrollContent() { instantiatableItemsCount = 7; }
    void OnFrame() override;

    void Initialize(IRecyclableItemsScrollContentDataProvider* dataProvider);  // which outlives the list
    void Reflesh();  // the data have changed; the list stays where it is

private:
    float ItemHeight(int index) const;
    float GetPosition(int index);
    Handle<Object> GetCurrentItem(int index, Handle<Object> recyclableItem);
    void SetScrollContentSizeDelta();
    void StepDown(float scrolled);
    void StepUp(float scrolled);

    FIELD(float, marginTop, marginBottom, spacing);
    FIELD(int, instantiatableItemsCount);

    IRecyclableItemsScrollContentDataProvider* _dataProvider = nullptr;
    std::deque<Handle<Object>> _itemList;  // in the order of their rows; a place can be empty
    int _currentItemNumber = 0;            // the row of the first item; -1 while that is hidden above row 0
    float _passed = 0;                     // how long the rows before it are
    std::vector<float> _positions;         // of the rows, as far as they were needed
};
