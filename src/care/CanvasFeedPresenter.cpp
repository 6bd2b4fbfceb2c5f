#include "care/CanvasFeedPresenter.h"

#include <algorithm>

#include "care/FeedAdvice.h"
#include "data/UserItemModel.h"
#include "data/UserRacerModel.h"
#include "engine/ui/Button.h"
#include "framework/ExCustomTrigger.h"
#include "framework/Format.h"
#include "framework/GameDataManager.h"
#include "framework/GlobalValue.h"
#include "framework/StringUtil.h"
#include "home/WorldLevelManager.h"
#include "net/HttpClient.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterItemEntity.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"

namespace {
const ComponentType<CanvasFeedPresenter> kType;
constexpr int kHeaviest = 550;  // kilograms; what is eaten beyond is lost

bool IsOwned(const MasterItemEntity& item)
{
    const auto owned = UserItemModel::Get();
    return !owned->FindAllExpireItem(item.ItemGroupEnum()).empty() || owned->FindAmountByItemId(item.Id()) > 0;
}
}

void CanvasFeedPresenter::OnStart()
{
    UserRacerInfo1->SetName(std::to_string(GlobalValue::selectedRacerId));
    ShowFeeds();
    Start(Advise());
    for (const auto& card : Host()->GetBelow<FeedCard>())
        ExCustomTrigger::OnClick(card->Host()->Get<Button>()).Subscribe(this, [=, this] { Start(Feed(card)); });
}

void CanvasFeedPresenter::ShowFeeds() const
{
    for (const auto& card : Host()->GetBelow<FeedCard>()) card->Show();
}

Routine CanvasFeedPresenter::Advise() const
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    co_await Tell(FeedAdvice(racer->Weight(), racer->DiffWithBestWeightText()));
}

Routine CanvasFeedPresenter::Feed(Handle<FeedCard> card) const
{
    GlobalValue::selectFeed = card->feed;
    GameDataManager::Instance()->_beforeFeedingWeight = UserRacerModel::Get()->FindSelectRacerById()->Weight();
    ShowMeal(*card);

    const auto item = card->Item();
    const bool isBought = item->Cost() > 0 && !IsOwned(*item);
    const bool yes = co_await AskYesNo(isBought ? "02050101" : "02050102", {item->Name()});
    const bool isServed = yes && co_await Serve(item, isBought);
    if (isServed) co_return WorldLevelManager::Instance()->ExecuteLoadFeedEffect();

    Window->SetActive(false);
    ShowFeeds();
}

void CanvasFeedPresenter::ShowMeal(const FeedCard& card) const
{
    const auto item = card.Item();
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    const int step = std::min(item->MasterEffect()->WeightStep(), kHeaviest - racer->Weight());

    Window->SetActive(true);
    FeedImage->sprite = card.Picture->sprite;
    ItemNameText->text = item->Name();
    DescriptionText->text = Format("体重 {0}kg 回復", {step});
    WeightText->text = racer->WeightString(false, 0) + " → " + StringUtil::Size(racer->WeightString(true, step), 30);
    FeedPrice->Show(*item);
}

// Whoever refuses, a guard or the server, has already told the player why.
RoutineOf<bool> CanvasFeedPresenter::Serve(Row<MasterItemEntity> item, bool isBought) const
{
    const int racerId = GlobalValue::selectedRacerId;
    if (isBought) {
        if (!DrevaltValidation::EnoughCost(item->CostType(), item->Cost())) co_return false;
        const auto meal = co_await HttpClient::FeedBuyApi(racerId, item->Id());
        co_return bool(meal);
    }
    if (item->Cost() > 0 && !DrevaltValidation::EnoughItem(item->Id())) co_return false;
    const auto meal = co_await HttpClient::FeedItemApi(racerId, item->ItemGroupId());
    co_return bool(meal);
}
