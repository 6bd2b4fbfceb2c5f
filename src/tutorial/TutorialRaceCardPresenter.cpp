#include "raceflow/RaceCardPresenter.h"
#include "ui/CommentaryManager.h"

namespace {
// The card of the first race. The button that starts the race appears when the jockey has explained the card.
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
