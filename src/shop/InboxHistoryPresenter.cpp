/*
 * Fills the history tab from the stored letters, sorted by their update time.
 */
#include "shop/InboxHistoryPresenter.h"

#include "data/UserInboxModel.h"

namespace {
const ComponentType<InboxHistoryPresenter> kType;
}

void InboxHistoryPresenter::UpdateUserInboxHistoryList()
{
    ShowLetters(UserInboxHistoryModel::Get()->FindAllHistorySortByUpdateTime());
}
