#pragma once

#include "ui/CommonView.h"

// Opens the screens about other farms.
class FriendView : public CommonView {
public:
    static constexpr CanvasTemplate
        CreateFriendList{"Prefabs/UI/Canvas - FriendList", OnStackAlone},
        CreateFriendSearch{"Prefabs/UI/Canvas - FriendSearch", OnStackAlone},
        CreateFriendRequest{"Prefabs/UI/Canvas - FriendRequest", OnStackAlone},
        CreateFriendAccept{"Prefabs/UI/Canvas - FriendAccept", OnStackAlone},
        CreateFriendDescription{"Prefabs/UI/Canvas - FriendDescription", OnStackAlone},
        CreateFriendSearchResult{"Prefabs/UI/Canvas - FriendSearchResult"},
        CreateFriendInfo{"Prefabs/UI/Canvas - FriendInfo"};  // of that owner
};
