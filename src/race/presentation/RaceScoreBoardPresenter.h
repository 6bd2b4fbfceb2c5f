#pragma once

#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

// What the racecourse's score board says: who leads while they run, then who has won.
class RaceScoreBoardPresenter : public BasePresenter {
public:
    void OnStart() override;
    Routine ScoreBoardRoutine();  // shows the result until a touch, then fades out

private:
    Routine ChangeRankingBoard();
    Routine ViewResult();

    FIELD(Handle<Text>, RaceName, Confirm, Weather, Condition);
    FIELD(Handle<Object>, ScoreBoardCamera, ConfirmObj, MayGoOn);
    FIELD(std::vector<Handle<Text>>, NumberList, MarginList);  // of the first five, and the margins between them
};
