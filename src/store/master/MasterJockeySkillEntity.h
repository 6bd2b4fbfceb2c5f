#pragma once

#include <string>
#include <vector>

#include "store/BaseEntity.h"

// What a jockey does for the slug it rides.
class MasterJockeySkillEntity : public BaseEntity {
public:
    // A member that is 0 is not checked.
    struct Condition {
        int count = 0;  // conditions in the rule; an unknown one counts, too, and is never met
        int raceGrade = 0, raceAge = 0, sex = 0, formLess = 0, formGreater = 0, strategy = 0;
    };

    struct Parameter {
        int speed = 0, stamina = 0, acceleration = 0, spirit = 0;
        int distance = 0, flexibility = 0;  // widen the range of distances that suit the slug
        int formAdd = 0, form = 0;          // change the slug's form by steps, or replace it
        bool isDisableLateStart = false, isDisableQuickRun = false, isRandom = false;
        bool isEnabled = false;
        Condition condition = {};
    };

    // What conditions can check about the race and the slug.
    struct Situation { int raceGrade, raceAge, sex, form, strategy; };

    const std::string& Name() const { return name; }
    const std::string& Description() const { return description; }
    const std::vector<Parameter>& ParameterList() const { return _parameterList; }

    // The effects whose conditions are met, multiplied by the jockey's value.
    Parameter GetParameter(const Situation& situation, int jockeyValue) const;

    void UpdateField(const ValueMap& values) override;
    void OnAfterDeserialize() override;

private:
    FIELD(std::string, name, description, additionalInfo);
    std::vector<Parameter> _parameterList;
};
