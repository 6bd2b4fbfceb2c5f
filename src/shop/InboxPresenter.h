#pragma once

#include "shop/InboxHistoryPresenter.h"
#include "shop/InboxReceivedPresenter.h"

// The inbox: what waits for the player, and what he had before. The tab that is open has no button.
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
