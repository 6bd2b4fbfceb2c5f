#pragma once

#include "shop/MailList.h"

// The letters that the player has taken or thrown away, the last ones first.
class InboxHistoryPresenter : public MailList {
public:
    void UpdateUserInboxHistoryList();
};
