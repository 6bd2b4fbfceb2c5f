#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "raceflow/JockeyListNodePresenter.h"
#include "ways/RaceView.h"

// The choice of the jockey for the selected slug. Hiring one enters the slug for the chosen race.
class JockeySelectPresenter : public BaseViewPresenter<RaceView> {
public:
    void OnStart() override;

protected:
    virtual RoutineOf<bool> Ask(std::string messageId, std::string jockey) const;
    virtual Stream<Unit> EnterRace() const;
    virtual void ShowRaceCard() const;

    FIELD(Handle<Button>, ChangeJockeyButton, ExecuteGoJockeyButton, BackButton);

private:
    Routine OnClickExecuteGoJockeyButton() const;
    Routine CelebrateHire(Row<MasterJockeyEntity> jockey, std::string thanks) const;
    void ShowButtons(bool isShown) const;

    FIELD(Handle<Object>, RaceJockeySelect);  // the panel of the slug
    FIELD(Handle<JockeyListNodePresenter>, RaceJockeyListNode);
};
