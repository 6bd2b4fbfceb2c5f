/*
 * Links seven menu buttons to their screens through one table, while the title button runs a
 * routine that asks the player first.
 */
#include "social/MenuTopPresenter.h"

#include "framework/touch/ExCustomTrigger.h"
#include "ui/Ask.h"
#include "ui/WorldLoader.h"

namespace {
const ComponentType<MenuTopPresenter> kType;
}

void MenuTopPresenter::OnCreate()
{
    const struct { Handle<Button> button; std::function<void()> open; } doors[] = {
        {RecoveryEnergyButton, MenuView::CreateEnergyRecovery}, {UserSireListButton, MenuView::CreateMenuSellSireList},
        {UserItemButton, MenuView::CreateMenuItemList},         {OwnerInfoButton, MenuView::CreateMenuOwnerInfo},
        {BackupButton, MenuView::CanvasContinuation},           {OptionButton, MenuView::CreateOption},
        {HelpButton, MenuView::CreateHelpAndOther},
    };
    for (const auto& [button, open] : doors) ExCustomTrigger::OnClick(button).Subscribe(this, open);
    // Starts the routine anew whenever it ends, so the button works again after a "no". No click
    // is awaited while the dialog is open, so a second tap opens no second dialog.
    Repeat(this, [this] { return OnClickTitle(); });
}

Routine MenuTopPresenter::OnClickTitle() const
{
    co_await ExCustomTrigger::OnClick(TitleButton);
    const bool yes = co_await AskYesNoDialog("タイトル画面へ戻ります。\nよろしいですか？");
    if (yes) WorldLoader::Get().ExecuteReLoadTitle();
}
