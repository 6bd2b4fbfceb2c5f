#include "data/GameUserFriendModel.h"
#include "data/UserFriendModel.h"
#include "net/HttpClient.h"
#include "net/TableSteps.h"

const Step HttpClient::FriendList{[](const Reply& reply) {
    reply.NeedList("fl");  // throws if missing, or the player would lose all friends
    GameUserFriendModel::Get()->UpdateAndSave(reply["fl"]);
}};

// New friend requests, if the month has brought any.
const Step HttpClient::Visitors{[](const Reply& reply) {
    if (reply.GetList("fl")) GameUserFriendModel::Get()->UpdateAndSave(reply["fl"]);
}};

const Step HttpClient::FoundFriend{[](const Reply& reply) { SearchFriendModel::Get()->InitializeField(reply["fl"]); }};

const Step HttpClient::RequestTakenBack{
    [](const Reply& reply) { GameUserFriendModel::Get()->DeleteByFriendId(reply.NeedText("fl")); }};

// The reply names a single user, or has a list of all.
const Step HttpClient::RequestDeclined{[](const Reply& reply) {
    const auto friends = GameUserFriendModel::Get();
    const auto all = reply.GetList("fl");
    if (!all) return friends->DeleteInvitedByFriendId(reply.NeedText("fl"));
    for (const Value& declined : *all) friends->DeleteInvitedByFriendId(JsonClass(declined).NeedText("uc"));
}};

const Step HttpClient::FriendLeft{
    [](const Reply& reply) {
        const std::string userCode = reply.NeedText("fl");
        GameUserFriendModel::Get()->DeleteByFriendId(userCode);
        UserFriendModel::Get()->DeleteByFriendUserCode(userCode);
    },
    TableSteps::Table<UserFriendModel>};
