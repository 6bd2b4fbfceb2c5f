/*
 * Runs the shop's front page. OnStart connects the buttons to their screens and starts Advertise,
 * an endless routine that moves the promotion banners. The two share the banner ids: the routine
 * changes them at each step, and the banner buttons read them when tapped.
 */
#include "shop/ShopTopPresenter.h"

#include "data/GameUserMissionModel.h"
#include "data/ServerTime.h"
#include "engine/Tween.h"
#include "framework/touch/ExCustomTrigger.h"
#include "store/master/MasterShopPromotionModel.h"

namespace {
const ComponentType<ShopTopPresenter> kType;

constexpr double kRestSeconds = 3;
constexpr float kSlideSeconds = 1;

// An id of 0 means that no promotion has been set on the banner yet, so the tap does nothing.
void OpenPromotion(int id)
{
    if (id > 0) ShopView::CreateShopPromotion(id);
}
}

void ShopTopPresenter::OnStart()
{
    // Opening this page is enough to fulfil the mission of seeing the shop.
    GameUserMissionModel::Get()->ClearMission(MissionEnum::SeeShop);
    ExCustomTrigger::OnClick(BuyItemButton).Subscribe(this, [] { ShopView::CreateBuyItem(); });
    ExCustomTrigger::OnClick(ExtendFarmButton).Subscribe(this, [] { ShopView::CreateExtendGrassland(); });
    ExCustomTrigger::OnClick(ExtendStableButton).Subscribe(this, [] { ShopView::CreateExtendStable(); });
    ExCustomTrigger::OnClick(SaleBroodmareButton).Subscribe(this, [] { ShopView::CreateSaleBroodmare(); });
    // Captures the presenter, not the id, so that the tap opens the promotion shown at that
    // moment.
    ExCustomTrigger::OnClick(LeftBannerButton).Subscribe(this, [this] { OpenPromotion(_leftBannerId); });
    ExCustomTrigger::OnClick(RightBannerButton).Subscribe(this, [this] { OpenPromotion(_rightBannerId); });
    Start(Advertise());
}

// The right banner slides into the place of the left one. Then both jump back with new pictures, which looks the same.
Routine ShopTopPresenter::Advertise()
{
    auto promotions = MasterShopPromotionModel::Get()->FindAllByValidDateTime(ServerTime::Now());
    // Promotions without a small banner are removed first, so the page marks count only those that
    // can be shown.
    std::erase_if(promotions, [](const auto& promotion) { return !promotion->SmallBannerSprite(); });
    if (promotions.empty()) co_return;

    // Both positions are measured once, before anything moves. With home at x = 0 and a banner 600
    // wide, slid is at x = -600.
    const Vector2 home = Banners->AnchoredPosition(), slid = home - Vector2{LeftBannerImage->Host()->Size().x, 0};
    for (std::size_t i = 0;; ++i) {
        // The remainder closes the circle: with 3 promotions, step 2 shows number 2 on the left
        // and number 0 on the right.
        const auto &left = promotions[i % promotions.size()], &right = promotions[(i + 1) % promotions.size()];
        LeftBannerImage->sprite = left->SmallBannerSprite();
        RightBannerImage->sprite = right->SmallBannerSprite();
        _leftBannerId = left->Id();
        _rightBannerId = right->Id();
        Banners->SetAnchoredPosition(home);
        ShowPage(i % promotions.size(), promotions.size());
        // A single promotion stands on both sides and has nothing to slide to, so the routine ends
        // after filling them.
        if (promotions.size() == 1) co_return;
        co_await Seconds(kRestSeconds);
        co_await Tween::AnchoredPosition(Banners, slid, kSlideSeconds, Ease::Linear);
    }
}

void ShopTopPresenter::ShowPage(std::size_t page, std::size_t count) const
{
    for (std::size_t i = 0; i < PageDrop.size(); ++i) {
        // Marks beyond the number of promotions are hidden, and a single promotion shows none at
        // all.
        PageDrop[i]->Host()->SetActive(i < count && count > 1);
        PageDrop[i]->color.a = i == page ? 1 : 0.4f;
    }
}
