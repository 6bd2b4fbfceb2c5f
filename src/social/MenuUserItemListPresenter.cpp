/*
 * Fills the two lists of what the player owns and shows one at a time. OnStart drops empty stacks
 * first, and if nothing is left, only a message and the way back follow. Otherwise it fills both
 * lists, and the chosen tab decides which is visible. The node class fills one line from one
 * stack.
 */
#include "social/MenuUserItemListPresenter.h"

#include "data/GameUserMissionModel.h"
#include "data/UserItemModel.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterItemModel.h"
#include "ui/Ask.h"
#include "ui/FillList.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<MenuUserItemListPresenter> kType;
const ComponentType<MenuUserItemListNodePresenter> kLineType;

constexpr int kItems = 1;  // the first tab

// Takes the list by value, so erasing here does not shorten the model's own list.
UserItemModel::Items WithoutEmpty(UserItemModel::Items stacks)
{
    std::erase_if(stacks, [](const auto& stack) { return stack->amount() <= 0; });
    return stacks;
}

// Waits for the dialog to close, then clears one screen, where GoShop clears two, so the menu
// stays.
Routine LeaveEmptyHanded()
{
    co_await TellInDialog("アイテムや騎手を所有していません。");
    LevelManager2::SetActiveFooterUI(true);
    LevelManager2::Instance()->ClearLastStackObject(1);
}

void GoShop()
{
    const auto levels = LevelManager2::Instance();
    LevelManager2::SetActiveFooterUI(true);
    levels->SetSelectedFooterUI(FooterTabs::Mode::Shop);
    levels->ClearLastStackObject(2);  // with the menu below
    levels->SetActiveRootObjectCanvas(false);
    MainView::CreateShopTopUI(true);
}
}

void MenuUserItemListPresenter::OnStart()
{
    // Comes before the check below, so the mission is cleared even when the player owns nothing.
    GameUserMissionModel::Get()->ClearMission(MissionEnum::SeeItem);
    const auto items = WithoutEmpty(UserItemModel::Get()->FindAllItem());
    const auto jockeys = WithoutEmpty(UserItemModel::Get()->FindAllJockey());
    if (items.empty() && jockeys.empty()) {
        Start(LeaveEmptyHanded());
        return;
    }
    FillList<MenuUserItemListNodePresenter>(ItemListView, items);
    FillList<MenuUserItemListNodePresenter>(JockeyListView, jockeys);
    ExCustomTrigger::OnClick(GoShopButton).Subscribe(this, GoShop);
    Watch(this, [this] { return Tabs->chosen; }).Subscribe(this, [this](int tab) {
        if (tab == kItems) ShowItemList(ItemListView, "アイテムを所有していません。");
        else ShowItemList(JockeyListView, "騎手を所有していません。");
    });
}

// Relies on OnStart having filled the lists: no children means that the player owns nothing of
// this kind. With 3 items and no jockeys the screen opens, and the jockey tab shows the message.
void MenuUserItemListPresenter::ShowItemList(Handle<ScrollView> list, const char* emptyError) const
{
    ItemListView->Host()->SetActive(list == ItemListView);
    JockeyListView->Host()->SetActive(list == JockeyListView);
    if (list->Content->ChildCount() == 0) Refuse(emptyError);
}

void MenuUserItemListNodePresenter::Show(const Row<UserItemEntity>& stack)
{
    const auto item = stack->ItemEntity();
    // Without a sprite, the image keeps the one it has.
    if (const Sprite icon = item->IconSpriteFromAssetBundle()) IconImage->sprite = icon;
    ItemNameText->text = item->Name();
    QuantityText->text = Format(GameConstants::String::UserItemQuantity,
                                {BaseCalculation::ItemText(stack->itemId(), stack->amount(), true)});
    DescriptionText->text = item->Description();
    ExpireText->text = stack->EndTimeText();
    PlateJigen->Host()->SetActive(item->LimitType() == ItemLimitTypeEnum::LifeTime);
    PlateLimit->Host()->SetActive(item->LimitType() == ItemLimitTypeEnum::Expire);
}
