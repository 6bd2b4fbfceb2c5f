#pragma once

#include "data/GameUserFriendModel.h"
#include "ui/CommonView.h"

// Opens the screens about other farms.
class FriendView : public CommonView {
public:
    static constexpr CanvasTemplate
        CreateFriendList{"Prefabs/UI/Canvas - FriendList", OnStackAlone},
        CreateFriendSearch{"Prefabs/UI/Canvas - FriendSearch", OnStackAlone},
        CreateFriendRequest{"Prefabs/UI/Canvas - FriendRequest", OnStackAlone},
        CreateFriendAccept{"Prefabs/UI/Canvas - FriendAccept", OnStackAlone},
        CreateFriendSearchResult{"Prefabs/UI/Canvas - FriendSearchResult", OnStackAlone},
        CreateFriendDescription{"Prefabs/UI/Canvas - FriendDescription", OnStackAlone};
    static void CreateFriendInfo(const Row<GameUserFriendEntity>& owner);

    static void CountFriends();  // reports the number of friends, and clears the missions for it
};
