#pragma once

#include "engine/animation/Skeleton.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"
#include "framework/enums/RaceGradeEnum.h"

// The board that announces a race, to a fanfare. That of a great race takes its time.
class RaceTitlePresenter : public BasePresenter {
public:
    void OnStart() override;
    Routine RaceTitleRoutine();  // until the screen is dark and the board has gone

private:
    void DressPusher() const;
    void SpellOut(const std::string& name) const;
    Routine FanfareRoutine();
    Routine CheerRoutine();
    void SkipG1Animation() const;

    FIELD(Optional<Text>, RaceClass, Condition, Distance, RaceCourseName, Weather, RaceName);
    FIELD(Optional<Object>, Letter);  // of a name that leaps out letter by letter
    FIELD(Optional<Skeleton>, Pusher);
    FIELD(std::vector<Handle<Graphic>>, GradeColor);

    RaceGradeEnum _grade = RaceGradeEnum::None;
};
