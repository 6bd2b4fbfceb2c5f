#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "store/master/MasterRaceCardModel.h"
#include "ways/RaceView.h"

class UserRacerEntity;

// The choice of a race for the selected slug: the one that suits it best, or all that it may run this month.
class RaceSelectPresenter : public BaseViewPresenter<RaceView> {
public:
    void OnStart() override;

protected:
    using Cards = MasterRaceCardModel::Cards;
    virtual Row<MasterRaceCardEntity> Recommend(const Cards& open, const UserRacerEntity& racer) const;

    FIELD(Handle<ScrollView>, RaceListScrollView);

private:
    void ShowRecommendedRace() const;
    void ShowAllRaces() const;
    void Show(const Cards& cards, bool areAll) const;

    FIELD(Handle<Object>, UserRacerInfo2);
    FIELD(Handle<Text>, CurrentListNameValue);
    FIELD(Handle<Button>, OtherRaceButton, RecommendRaceButton, RaceScheduleButton);
};
