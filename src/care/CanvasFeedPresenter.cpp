/*
 * Lists the food as cards and takes a tapped one through question, check and request to the world
 * where the slug eats. Feed controls this path and leaves advice, question and serving to three
 * virtual methods, so a derived class can replace these steps but not their order. A no or a
 * refusal brings the player back to the list.
 */
#include "care/CanvasFeedPresenter.h"

#include "care/FeedAdvice.h"
#include "data/UserItemModel.h"
#include "data/UserRacerModel.h"
#include "engine/ui/Button.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "store/master/MasterItemModel.h"
#include "ui/Ask.h"
#include "ui/CanvasTemplate.h"
#include "ui/DrevaltValidation.h"
#include "ui/FillList.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<CanvasFeedPresenter> kType;

// Shows the food beside the trainer, above the veil of his message.
Handle<Object> ShowQuestion(const Row<MasterItemEntity>& food)
{
    const auto question = CanvasTemplate{"Prefabs/Care/FeedQuestion", CanvasTemplate::Apart}();
    question->GetFirstBelow<FeedCard>()->Show(food);
    return question;
}
}

void CanvasFeedPresenter::OnStart()
{
    UserRacerInfo1->SetName(std::to_string(GlobalValue::selectedRacerId));
    for (const auto& card : FillList<FeedCard>(Feeds, MasterItemModel::Get()->FindAllFood()))
        ExCustomTrigger::OnClick(card->Host()->Get<Button>()).Subscribe(this, [=, this] { Start(Feed(card)); });
    Start(Advise());
}

Routine CanvasFeedPresenter::Advise() const
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    co_await Tell(FeedAdvice(racer->Weight(), racer->DiffWithBestWeightText()));
}

Routine CanvasFeedPresenter::Feed(Handle<FeedCard> card) const
{
    const auto item = card->Food();
    GlobalValue::selectFeed = item->ItemGroupEnum();
    // Read before the meal is served, because the result screen shows it as the old weight beside
    // the new one.
    GameDataManager::Instance()->_beforeFeedingWeight = UserRacerModel::Get()->FindSelectRacerById()->Weight();

    Feeds->Host()->SetActive(false);
    // Food is bought on the spot only if it has a price and the player owns none. Free food counts
    // as not bought.
    const bool isBought = item->Cost() > 0 && !UserItemModel::Get()->IsOwned(*item);
    const auto question = ShowQuestion(item);
    const bool yes = co_await Ask(isBought ? "02050101" : "02050102", item->Name());
    // Removed on either answer, before anything is sent, so the picture cannot stay behind.
    question->Destroy();
    // After a no, Serve is not called at all, so no request goes out.
    const bool isServed = yes && co_await Serve(item, isBought);
    if (isServed) co_return WorldLevelManager::Instance()->ExecuteLoadFeedEffect();

    Feeds->Host()->SetActive(true);
    // The card is filled again, since the attempt may have changed what it shows.
    card->Show(item);
}

RoutineOf<bool> CanvasFeedPresenter::Ask(std::string messageId, std::string feed) const
{
    return AskYesNo(messageId, {feed});
}

// If a check or the server refuses, the player has already been told why.
RoutineOf<bool> CanvasFeedPresenter::Serve(Row<MasterItemEntity> item, bool isBought) const
{
    const int racerId = GlobalValue::selectedRacerId;
    if (isBought) {
        // Checked here first, so a meal that the player cannot pay for sends no request.
        if (!DrevaltValidation::EnoughCost(item->CostType(), item->Cost())) co_return false;
        const auto meal = co_await HttpClient::FeedBuyApi(racerId, item->Id());
        co_return bool(meal);
    }
    // Free food needs no stock, so it skips this check and goes straight to the request.
    if (item->Cost() > 0 && !DrevaltValidation::EnoughItem(item->Id())) co_return false;
    const auto meal = co_await HttpClient::FeedItemApi(racerId, item->ItemGroupId());
    // An empty result means that the meal was refused, and Feed then shows the list again.
    co_return bool(meal);
}
