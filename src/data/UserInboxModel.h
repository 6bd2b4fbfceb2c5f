#pragma once

#include "data/UserInboxEntity.h"
#include "store/BaseModel.h"

// The inbox.
class UserInboxModel : public BaseModel<UserInboxEntity, UserInboxModel> {
public:
    std::string TableName() const override { return "user_inboxes"; }

    std::vector<Row<UserInboxEntity>> FindAllNotReceived() const;
    int CountAllNotReceivedSires() const;
};

// What the player has taken or thrown away. The server sends it whole whenever it is looked at; it is never saved.
class UserInboxHistoryModel : public BaseModel<UserInboxEntity, UserInboxHistoryModel> {
public:
    std::vector<Row<UserInboxEntity>> FindAllHistory() const;
    std::vector<Row<UserInboxEntity>> FindAllHistorySortByUpdateTime();  // newest first, at most MAX_RECEIVE_MAIL_COUNT
};
