#pragma once

#include "engine/ui/Graphic.h"

// The tabs of the footer. The one whose screen is open is darkened, and cannot be pressed.
class FooterTabs : public Component {
public:
    enum class Mode { None, Battle, Friend, Gacha, Shop, Menu };

    void SetBlock(Mode mode);

private:
    FIELD(Handle<Graphic>, FriendButtonBlock, GachaButtonBlock, ShopButtonBlock, MenuButtonBlock);
};
