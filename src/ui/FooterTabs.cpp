/*
 * Darkens the block of the chosen tab and clears the others; None and Battle match no block, so
 * they clear all four.
 */
#include "ui/FooterTabs.h"

namespace {
const ComponentType<FooterTabs> kType;

void EnableBlock(Handle<Graphic> block, bool isEnable)
{
    block->color = Color(0, 0, 0, isEnable ? 96 / 255.0f : 0);
    block->isTouchTarget = isEnable;
}
}

void FooterTabs::SetBlock(Mode mode)
{
    EnableBlock(FriendButtonBlock, mode == Mode::Friend);
    EnableBlock(GachaButtonBlock, mode == Mode::Gacha);
    EnableBlock(ShopButtonBlock, mode == Mode::Shop);
    EnableBlock(MenuButtonBlock, mode == Mode::Menu);
}
