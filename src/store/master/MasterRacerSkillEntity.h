#pragma once

#include <string>
#include <vector>

#include "framework/enums/CalendarEnums.h"
#include "framework/enums/RacecourseEnums.h"
#include "store/BaseEntity.h"

// What a slug is born with, or awakens to.
class MasterRacerSkillEntity : public BaseEntity {
public:
    // A member with its initial value is not checked.
    struct Condition {
        int count = 0;  // conditions in the rule; an unknown one counts, too, and is never met
        int raceCourceCondition = static_cast<int>(RaceCourseConditionEnum::None);
        int raceCourceWeather = static_cast<int>(RacecourseWeatherEnum::None);
        int season = static_cast<int>(SeasonEnum::None);
        int isSlope = -1, isTurn = -1, isHolidayBreak = -1, isSlowPace = -1;
        int randomRate = 0, popularity = 0, raceGrade = 0;
    };

    struct Parameter {
        int speed = 0, stamina = 0, acceleration = 0, spirit = 0;
        int exhaustion = 0, lateStartAddRate = 0;
        bool isDisableLateStart = false, isEnableFastStart = false, isEnableQuickRun = false;
        int strategy = 0;  // replaces the slug's strategy, unless it is 0
        bool isEnabled = false;
        Condition condition = {};

        void Merge(const Parameter& other);  // amounts add up, and the last strategy wins
    };

    // What conditions can check about the race and the slug.
    struct Situation {
        RaceCourseConditionEnum raceCourceCondition;
        RacecourseWeatherEnum raceCourceWeather;
        SeasonEnum season;
        int raceGrade;
        bool hasSlopedStraight, isClockwise, isSlowPace;
        bool isResting, isExplosiveRun, isQuickRun, isRocketStart;
        int popularity;
        int roll;  // 1 to 100
    };

    const std::string& Name() const { return name; }
    const std::string& Description() const { return description; }
    const std::vector<Parameter>& ParameterList() const { return _parameterList; }

    Parameter GetParameter(const Situation& situation) const;  // the effects whose conditions are met

    void UpdateField(const ValueMap& values) override;
    void OnAfterDeserialize() override;

private:
    FIELD(std::string, name, description, additionalInfo);
    FIELD(int, maskDataId, maskDataValueMin, maskDataValueMax);
    std::vector<Parameter> _parameterList;
};
