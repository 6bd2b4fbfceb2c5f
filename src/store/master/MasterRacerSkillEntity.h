#pragma once

#include <string>
#include <vector>

#include "framework/CalendarEnums.h"
#include "framework/RacecourseEnums.h"
#include "store/BaseEntity.h"

// What a slug is born with, or awakens to.
class MasterRacerSkillEntity : public BaseEntity {
public:
    // As each member begins, it is not asked for.
    struct Condition {
        int count = 0;  // how many the rule states: a word that we do not know never comes true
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
        int strategy = 0;  // forced upon the slug; 0 leaves it its own
        bool isEnabled = false;
        Condition condition = {};

        void Merge(const Parameter& other);  // amounts add up, and the last strategy wins
    };

    // The race, the slug and its luck, as far as conditions ask for them.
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

    Parameter GetParameter(const Situation& situation) const;  // all effects that come true

    void UpdateField(const ValueMap& values) override;
    void OnAfterDeserialize() override;

private:
    FIELD(std::string, name, description, additionalInfo);
    FIELD(int, maskDataId, maskDataValueMin, maskDataValueMax);
    std::vector<Parameter> _parameterList;
};
