#pragma once

#include <vector>

#include "engine/ui/Dropdown.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "framework/enums/SortEnums.h"
#include "ways/RaceView.h"

// All jockeys that can be hired for the selected slug, and those who have ridden it most.
class JockeyChangePresenter : public BaseViewPresenter<RaceView> {
public:
    void OnStart() override;

private:
    void ShowBest3Jockey() const;
    void ShowJockeys(SortEnum sort) const;

    FIELD(Handle<Object>, UserRacerInfoHeader);
    FIELD(std::vector<Handle<Text>>, JockeyValue, JockeyCountValue);  // of the three who have ridden it most
    FIELD(Handle<Dropdown>, JockeySort);
    FIELD(Handle<ScrollView>, RaceJockeyListScrollView);
};
