#pragma once

#include "care/FeedCard.h"
#include "care/FeedView.h"
#include "framework/BaseViewPresenter.h"

// The meal after a training: four feeds to choose from, one question, and off to the bowl.
class CanvasFeedPresenter : public BaseViewPresenter<FeedView> {
public:
    void OnStart() override;

protected:
    virtual Routine Advise() const;
    virtual RoutineOf<bool> Ask(std::string messageId, std::string feed) const;
    virtual RoutineOf<bool> Serve(Row<MasterItemEntity> item, bool isBought) const;

private:
    void ShowFeeds() const;
    Routine Feed(Handle<FeedCard> card) const;

    FIELD(Handle<Object>, UserRacerInfo1, Feeds);
};
