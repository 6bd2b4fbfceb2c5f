#include "raceflow/RaceCardPresenter.h"
#include "ui/CommentaryManager.h"

namespace {
// The card of the first race. Its jockey has a plan, and tells how to read the rest; then the race can begin.
class TutorialRaceCardPresenter : public RaceCardPresenter {
    void ShowCommentary() override
    {
        RaceCardPresenter::ShowCommentary();
        const auto advisor = CommentaryManager::Instance();
        advisor->SetMessage("90260101");
        advisor->AddMessage({"90260102", "90260103"});
        advisor->OnTouchScreenEvent().Subscribe(this, [this] { ExecuteRaceStartButton->Host()->SetActive(true); });
    }
};
const ComponentType<TutorialRaceCardPresenter> kType;
}
