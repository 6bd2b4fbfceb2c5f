#pragma once

#include "engine/Row.h"
#include "engine/ui/Graphic.h"
#include "framework/BasePresenter.h"

class GameRacerEntity;

// Shows the skills of all slugs in close-ups, one after another, soon after the start.
class RaceSkillPresenter : public BasePresenter {
public:
    static bool HasCutIn(const GameRacerEntity& racer);

    void Begin();
    void Stop();  // at once, for good

private:
    Routine SkillRoutine();
    Routine CutIn(Row<GameRacerEntity> racer, int skillId);
    Routine Flash(bool isPositive);

    FIELD(Handle<Graphic>, SkillCameraWhiteout);

    std::vector<Running> _running;
    std::vector<Handle<Object>> _shown;
};
