#include "care/CanvasFeedPresenter.h"

#include <algorithm>

#include "care/FeedAdvice.h"
#include "data/BaseCalculation.h"
#include "data/UserItemModel.h"
#include "data/UserRacerModel.h"
#include "framework/ExCustomTrigger.h"
#include "framework/Format.h"
#include "framework/GameDataManager.h"
#include "framework/GlobalValue.h"
#include "framework/StringUtil.h"
#include "home/WorldLevelManager.h"
#include "net/HttpClient.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterItemModel.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"

namespace {
const ComponentType<CanvasFeedPresenter> kType;
constexpr int kHeaviest = 550;  // kilograms; what is eaten beyond is lost

Row<MasterItemEntity> ItemOf(FeedEnum feedEnum)
{
    return MasterItemModel::Get()->FindById(static_cast<int>(ExFeedEnum::GetItemEnum(feedEnum)));
}

bool IsOwned(const MasterItemEntity& item)
{
    const auto stock = UserItemModel::Get()->FindByItemId(item.Id());
    return !UserItemModel::Get()->FindAllExpireItem(item.ItemGroupEnum()).empty() || (stock && stock->amount() > 0);
}
}

void CanvasFeedPresenter::OnStart()
{
    UserRacerInfo1->SetName(std::to_string(GlobalValue::selectedRacerId));
    SetFeedTexts();
    CreateAdviceWindow();

    ExCustomTrigger::OnClick(WaterButton).Subscribe(this, [this] { Choose(FeedEnum::Water); });
    ExCustomTrigger::OnClick(SwillButton).Subscribe(this, [this] { Choose(FeedEnum::Swill); });
    ExCustomTrigger::OnClick(BetterSwillButton).Subscribe(this, [this] { Choose(FeedEnum::BetterSwill); });
    ExCustomTrigger::OnClick(BestSwillButton).Subscribe(this, [this] { Choose(FeedEnum::BestSwill); });
}

void CanvasFeedPresenter::CreateAdviceWindow()
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    Start(Tell(FeedAdvice(racer->Weight(), racer->DiffWithBestWeightText())));
}

// ---- What there is to eat

void CanvasFeedPresenter::SetFeedTexts()
{
    SetFeedTexts(FeedEnum::Water, WaterRecoveryText, WaterCostText, WaterCostImage, WaterLimitImage);
    SetFeedTexts(FeedEnum::Swill, SwillRecoveryText, SwillCostText, SwillCostImage, SwillLimitImage);
    SetFeedTexts(FeedEnum::BetterSwill, BetterSwillRecoveryText, BetterSwillCostText, BetterSwillCostImage,
                 BetterSwillLimitImage);
    SetFeedTexts(FeedEnum::BestSwill, BestSwillRecoveryText, BestSwillCostText, BestSwillCostImage, BestSwillLimitImage);
}

void CanvasFeedPresenter::SetFeedTexts(FeedEnum feedEnum, Handle<Text> recoveryText, Handle<Text> costText,
                                       Handle<Image> costIcon, Handle<Image> limitImage)
{
    const auto item = ItemOf(feedEnum);
    recoveryText->text = Format("体重 {0}kg 回復", {item->MasterEffect()->WeightStep()});
    SetCost(*item, false, costText, costIcon, limitImage);
}

// What is had for a while goes first, then the stock, and only then is anything paid.
void CanvasFeedPresenter::SetCost(const MasterItemEntity& item, bool isShowUnit, Handle<Text> costText,
                                  Handle<Image> costIcon, Handle<Image> limitImage)
{
    const auto expiring = UserItemModel::Get()->FindAllExpireItem(item.ItemGroupEnum());
    const auto stock = UserItemModel::Get()->FindByItemId(item.Id());
    limitImage->Host()->SetActive(!expiring.empty());

    ItemEnum currency = ItemEnum::Gold;
    if (!expiring.empty()) {
        std::int64_t amount = 0;
        for (const auto& stack : expiring) amount += stack->amount();
        currency = static_cast<ItemEnum>(expiring.front()->itemId());
        costText->text = BaseCalculation::ItemText(expiring.front()->itemId(), amount, isShowUnit);
    } else if (stock && stock->amount() > 0) {
        currency = static_cast<ItemEnum>(stock->itemId());
        costText->text = BaseCalculation::ItemText(stock->itemId(), stock->amount(), isShowUnit);
    } else if (item.IsCostTypeFree()) {
        currency = ItemEnum::None;
        costText->text = BaseCalculation::CostFreeText(item.Cost(), isShowUnit);
    } else if (item.IsCostTypeGem()) {
        currency = ItemEnum::Gem;
        costText->text = BaseCalculation::GemText(item.Cost(), isShowUnit);
    } else {
        costText->text = BaseCalculation::MoneyText(item.Cost(), isShowUnit, true);
    }
    costIcon->sprite = CurrencyProperty.GetSprite(currency);
}

// ---- The meal

void CanvasFeedPresenter::Choose(FeedEnum feedEnum)
{
    GlobalValue::selectFeed = feedEnum;
    SetContentFeed();
    GameDataManager::Instance()->_beforeFeedingWeight = UserRacerModel::Get()->FindSelectRacerById()->Weight();
    Start(CreateConfirmWindow());
}

void CanvasFeedPresenter::SetContentFeed()
{
    const auto item = ItemOf(GlobalValue::selectFeed);
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    const int step = std::min(item->MasterEffect()->WeightStep(), kHeaviest - racer->Weight());

    Window->SetActive(true);
    FeedImage->sprite = GetFeedSprite(GlobalValue::selectFeed);
    ItemNameText->text = item->Name();
    DescriptionText->text = Format("体重 {0}kg 回復", {step});
    WeightText->text = racer->WeightString(false, 0) + " → " + StringUtil::Size(racer->WeightString(true, step), 30);
    SetCost(*item, true, CostText, CostImage, LimitImage);
}

Sprite CanvasFeedPresenter::GetFeedSprite(FeedEnum feedEnum) const
{
    switch (feedEnum) {
    case FeedEnum::Swill: return SwillSprite;
    case FeedEnum::BetterSwill: return BetterSwillSprite;
    case FeedEnum::BestSwill: return BestSwillSprite;
    default: return WaterSprite;
    }
}

// Whoever refuses, a guard or the server, has already told the player why.
Routine CanvasFeedPresenter::CreateConfirmWindow()
{
    const auto item = ItemOf(GlobalValue::selectFeed);
    const bool isBought = item->Cost() > 0 && !IsOwned(*item);

    const bool yes = co_await AskYesNo(isBought ? "02050101" : "02050102", {item->Name()});
    if (!yes) co_return Window->SetActive(false);

    if (isBought) {
        if (!DrevaltValidation::EnoughCost(item->CostType(), item->Cost())) co_return Window->SetActive(false);
        const auto meal = co_await HttpClient::FeedBuyApi(GlobalValue::selectedRacerId, item->Id());
        if (!meal) co_return Window->SetActive(false);
    } else {
        if (item->Cost() > 0 && !DrevaltValidation::EnoughItem(item->Id())) co_return BackToChoice();
        const auto meal = co_await HttpClient::FeedItemApi(GlobalValue::selectedRacerId, item->ItemGroupId());
        if (!meal) co_return BackToChoice();
    }
    WorldLevelManager::Instance()->ExecuteLoadFeedEffect();
}

void CanvasFeedPresenter::BackToChoice()
{
    Window->SetActive(false);
    SetFeedTexts();
}
