#pragma once

#include "engine/ui/Image.h"

// The tabs of the footer. The one whose screen is open is darkened, and cannot be pressed.
class FooterTabs : public Component {
public:
    enum class Mode { None, Battle, Friend, Gacha, Shop, Menu };

    void SetBlock(Mode mode);

private:
    FIELD(Handle<Image>, FriendButtonBlock, GachaButtonBlock, ShopButtonBlock, MenuButtonBlock);
};
