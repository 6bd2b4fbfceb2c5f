#pragma once

#include <vector>

#include "engine/ui/ScrollView.h"
#include "shop/MailListNodePresenters.h"
#include "ui/RecyclableItemsScrollContent.h"

// The letters in one tab of the inbox. There are only as many rows as can be seen; scrolling reuses them.
class MailList : public BaseViewPresenter<CommonView>, public IRecyclableItemsScrollContentDataProvider {
public:
    void OnCreate() override;

protected:
    void ShowLetters(std::vector<Row<UserInboxEntity>> letters);
    Row<UserInboxEntity> LetterOf(const Handle<Object>& row) const;
    virtual void Prepare(const Handle<Object>& /*row*/) {}  // called once for each new row

private:
    int ScrollItemsCount() const override { return static_cast<int>(_letters.size()); }
    Handle<Object> ScrollItemRectTransform(int) const override { return ScrollView->row; }
    Handle<Object> GetItem(int index, Handle<Object> row) override;

    FIELD(Handle<::ScrollView>, ScrollView);
    FIELD(Handle<RecyclableItemsScrollContent>, scrollContent);
    FIELD(Handle<Text>, InBoxAmountValue);

    std::vector<Row<UserInboxEntity>> _letters;
};
