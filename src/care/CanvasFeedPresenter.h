#pragma once

#include "care/FeedCard.h"
#include "care/FeedView.h"
#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"

// The choice of the meal after a training. After one question it leads to the slug's bowl.
class CanvasFeedPresenter : public BaseViewPresenter<FeedView> {
public:
    void OnStart() override;

protected:
    virtual Routine Advise() const;
    virtual RoutineOf<bool> Ask(std::string messageId, std::string feed) const;
    virtual RoutineOf<bool> Serve(Row<MasterItemEntity> item, bool isBought) const;

private:
    Routine Feed(Handle<FeedCard> card) const;

    FIELD(Handle<Object>, UserRacerInfo1);
    FIELD(Handle<ScrollView>, Feeds);
};
