/*
 * Turns the race list into a guided step: the base class sets up the list, ChooseFirstRace
 * supplies the recommended card, and the guide points at the first entry's start button. The
 * entries use a presenter that opens the tutorial's own jockey screen.
 */
#include "raceflow/RaceAdvice.h"
#include "raceflow/RaceListNodePresenter.h"
#include "raceflow/RaceSelectPresenter.h"
#include "tutorial/TutorialGuide.h"
#include "ways/TutorialView.h"

namespace {
// The choice of the first race, which the trainer has made already.
class TutorialRaceSelectPresenter : public RaceSelectPresenter {
public:
    void OnStart() override
    {
        RaceSelectPresenter::OnStart();
        // Needs the base OnStart to have run and at least one entry in the list.
        const auto races = RaceListScrollView->Host()->GetBelow<RaceListNodePresenter>();
        Start(TutorialGuide::Lead({"90220101", "90220102", "90220103", "90220104"}, races.at(0)->ExecuteRaceButton));
    }

private:
    Row<MasterRaceCardEntity> Recommend(const Cards& open, const UserRacerEntity& racer) const override
    {
        return ChooseFirstRace(open, racer);
    }
};
const ComponentType<TutorialRaceSelectPresenter> kType;

class TutorialRaceListNodePresenter : public RaceListNodePresenter {
    void ChooseJockey() const override { TutorialView::CreateSelectJockeyUI(); }
};
const ComponentType<TutorialRaceListNodePresenter> kNodeType;
}
