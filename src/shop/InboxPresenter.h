#pragma once

#include "shop/InboxHistoryPresenter.h"
#include "shop/InboxReceivedPresenter.h"

// The inbox, with a tab for the letters that wait and one for the history. The open tab's button is hidden.
class InboxPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    Routine OnClickReceivedButton();
    Routine OnClickHistoryButton();
    void Show(bool isHistory) const;

    FIELD(Handle<Button>, ReceivedButton, HistoryButton);
    FIELD(Handle<::InboxReceivedPresenter>, InboxReceivedPresenter);
    FIELD(Handle<::InboxHistoryPresenter>, InboxHistoryPresenter);
};
