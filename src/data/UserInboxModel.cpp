/*
 * Selects inbox entries by status: those still to be received from the inbox, and those taken or
 * thrown away from the history.
 */
#include "data/UserInboxModel.h"

#include "framework/ExCollection.h"
#include "store/master/MasterGameConstantModel.h"

std::vector<Row<UserInboxEntity>> UserInboxModel::FindAllNotReceived() const
{
    return FindAllWhere([](const auto& entry) { return entry.StatusType() == UserInboxStatusEnum::NotReceived; });
}

int UserInboxModel::CountAllNotReceivedSires() const
{
    return static_cast<int>(std::ranges::count_if(FindAllNotReceived(), &UserInboxEntity::IsSire));
}

std::vector<Row<UserInboxEntity>> UserInboxHistoryModel::FindAllHistory() const
{
    return FindAllWhere([](const auto& entry) { return entry.IsTaken(); });
}

std::vector<Row<UserInboxEntity>> UserInboxHistoryModel::FindAllHistorySortByUpdateTime()
{
    // Sorts the table itself, so that FindAllHistory, which filters it, yields the newest entries
    // first and the cut below drops the oldest.
    _entityList =
        ExCollection::OrderByDescending(_entityList, [](const auto& entry) { return entry->UpdateTime(); });
    auto history = FindAllHistory();
    // Without the lower bound of 0, a negative constant would turn into a huge size and lift the
    // limit.
    const auto most = static_cast<std::size_t>(std::max(MasterGameConstantModel::MAX_RECEIVE_MAIL_COUNT(), 0));
    if (history.size() > most) history.resize(most);
    return history;
}
