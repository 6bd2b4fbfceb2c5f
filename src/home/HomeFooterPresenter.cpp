/*
 * Waits for a tap on one of the tabs, opens its screen over the home, and then waits again. Repeat
 * runs InitializeRoutine, which hands the chosen mode to Open. The home's canvas is hidden while a
 * screen is open, and shown again if none could be made.
 */
#include "home/HomeFooterPresenter.h"

#include "data/GameUserFriendModel.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<HomeFooterPresenter> kType;

using Mode = FooterTabs::Mode;

Handle<Object> CreateScreen(Mode mode)
{
    switch (mode) {
    case Mode::Battle: return MainView::CreateBattleSelectSlug();
    case Mode::Friend: return MainView::CreateFriendTopUI();
    case Mode::Gacha: return MainView::CreateGachaUI();
    case Mode::Shop: return MainView::CreateShopTopUI(false);
    default: return MainView::CreateMenuUI();
    }
}
}

void HomeFooterPresenter::OnStart()
{
    LevelManager2::Instance()->ResetSelectedFooterUI();
    Repeat(this, [this] { return InitializeRoutine(); });
    Watch(this, [] { return GameUserFriendModel::Get()->FindAllInvitedFriends().size(); })
        .Subscribe(this, [this](std::size_t requests) { acceptBadge->Show(requests); });
}

Routine HomeFooterPresenter::InitializeRoutine() const
{
    // Must keep the order of the buttons below, since the index of the tapped button picks the
    // mode: ShopButton gives 3, thus Mode::Shop.
    constexpr Mode kTabs[] = {Mode::Battle, Mode::Friend, Mode::Gacha, Mode::Shop, Mode::Menu};
    std::vector<Stream<Unit>> taps;
    for (const auto& button : {BattleButton, FriendButton, GachaButton, ShopButton, MenuButton})
        taps.push_back(ExCustomTrigger::OnClick(button).AsUnit());
    const int tab = co_await FirstOf(taps);
    if (tab < 0) co_return;

    // Blocks further taps while the tab opens. Open also returns here after a refusal, so input
    // comes back on that path too.
    LevelManager2::SetActiveEventSystem(false);
    co_await Open(kTabs[tab]);
    LevelManager2::SetActiveEventSystem(true);
}

Routine HomeFooterPresenter::Open(Mode mode) const
{
    const auto levels = LevelManager2::Instance();
    levels->SetActiveRootObjectCanvas(false);
    if (levels->ExistChildInStackObject()) levels->ClearOnlyLastStackObject();
    // Only the gacha asks the server first; for other modes && skips the request.
    const bool isRefused = mode == Mode::Gacha && !co_await HttpClient::GachaGroupApi();
    if (isRefused || !CreateScreen(mode)) {
        levels->ResetSelectedFooterUI();  // also of the tab whose screen was open until now
        levels->SetActiveRootObjectCanvas(true);
        co_return;
    }
    levels->SetSelectedFooterUI(mode);
    co_await Seconds(0.4);
}
