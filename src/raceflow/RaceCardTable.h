#pragma once

#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

// The field of a race as its card shows it, and what the crowd thinks of the player's slug.
class RaceCardTable : public BasePresenter {
public:
    void OnStart() override;

private:
    FIELD(Handle<ScrollView>, RaceCardScrollView);
    FIELD(Handle<Text>, PopularValue, OddsValue);
};
