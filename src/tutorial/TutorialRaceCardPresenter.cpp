#include "raceflow/RaceCardPresenter.h"
#include "tutorial/TutorialGuide.h"

namespace {
// The card of the first race, for which the jockey has a plan.
class TutorialRaceCardPresenter : public RaceCardPresenter {
    void ShowCommentary() override
    {
        Start(TutorialGuide::Lead({"90260101", "90260102", "90260103"}, ExecuteRaceStartButton));
    }
};
const ComponentType<TutorialRaceCardPresenter> kType;
}
