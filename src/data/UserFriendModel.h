/*
 * Keeps friendships as pairs of user codes, and finds or deletes one by the friend's code, not by
 * row id.
 */
#pragma once

#include "store/BaseModel.h"

// A friendship, as the server keeps it.
class UserFriendEntity : public BaseEntity {
public:
    const std::string& UserCode() const { return uc; }
    const std::string& FriendUserCode() const { return fc; }

private:
    FIELD(std::string, uc, fc);
};

class UserFriendModel : public BaseModel<UserFriendEntity, UserFriendModel> {
public:
    std::string TableName() const override { return "user_friends"; }

    Row<UserFriendEntity> FindByFriendUserCode(const std::string& friendUserCode) const
    {
        // Capturing the code by reference is enough, as the search is finished before this
        // function returns.
        return FindWhere([&](const auto& friendship) { return friendship.FriendUserCode() == friendUserCode; });
    }
    void DeleteByFriendUserCode(const std::string& friendUserCode) { Delete(FindByFriendUserCode(friendUserCode)); }
};
