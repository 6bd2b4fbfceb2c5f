/*
 * Asks for the lotteries before touching the screens, so a failed answer leaves the player where
 * he was.
 */
#include "breeding/GoToLottery.h"

#include "net/HttpClient.h"
#include "ui/LevelManager2.h"
#include "ways/MainView.h"

Routine GoToLottery()
{
    const auto lotteries = co_await HttpClient::GachaGroupApi();
    if (!lotteries) co_return;
    const auto levels = LevelManager2::Instance();
    // The child count of the root is the number of screens to close, so all go.
    levels->ClearLastStackObject(static_cast<int>(levels->StackRootObject()->ChildCount()));
    if (!MainView::CreateGachaUI()) co_return;
    levels->SetActiveRootObjectCanvas(false);
    levels->SetSelectedFooterUI(FooterTabs::Mode::Gacha);
}
