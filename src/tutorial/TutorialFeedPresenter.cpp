/*
 * Narrows the feeding screen to one path: Advise points at the swill, Ask puts the question in its
 * form for beginners, and Serve sends Phase3.
 */
#include <algorithm>

#include "care/CanvasFeedPresenter.h"
#include "framework/ReportStep.h"
#include "net/HttpClient.h"
#include "racer/UserRacerInfo1.h"
#include "store/master/MasterItemModel.h"
#include "tutorial/TutorialGuide.h"
#include "ui/Ask.h"

namespace {
// The first meal, for which the player can only choose swill.
class TutorialFeedPresenter : public CanvasFeedPresenter {
public:
    void OnStart() override
    {
        CanvasFeedPresenter::OnStart();
        Host()->GetFirstBelow<::UserRacerInfo1>()->DisableDetailButton();
    }

private:
    Routine Advise() const override
    {
        const auto feeds = Host()->GetBelow<FeedCard>();
        // Compares the food of each card with the master row for swill. The cards must exist by
        // now and include it, since the iterator is used at once.
        const auto swill = *std::ranges::find(feeds, MasterItemModel::Get()->FindByFeedEnum(FeedEnum::Swill), &FeedCard::Food);
        co_await TutorialGuide::Lead({"90160101", "90160102"}, swill->Host()->Get<Button>());
    }
    RoutineOf<bool> Ask(std::string messageId, std::string feed) const override
    {
        return AskBeginner(messageId, {feed});
    }
    // The chosen item and the flag are ignored, because Phase3 takes no arguments. False tells the
    // caller that the request failed.
    RoutineOf<bool> Serve(Row<MasterItemEntity>, bool) const override
    {
        const auto meal = co_await HttpClient::Phase3();
        if (meal) ReportStep("調教・エサ完了");
        co_return bool(meal);
    }
};
const ComponentType<TutorialFeedPresenter> kType;
}
