#pragma once

#include "engine/Row.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"

class MasterBaseRacerEntity;
class UserBattleRacerEntity;
class UserRacerEntity;

// What it has won, and the form that it is in.
class SlugDetail3Property {
public:
    using IsFieldGroup = void;

    void Initialize(const Row<UserRacerEntity>& userRacer);
    void Initialize(const Row<MasterBaseRacerEntity>&) { HideGrowth(); }  // has neither
    void Initialize(const Row<UserBattleRacerEntity>& userBattleRacer);

    void ExecuteTrainingEffectAnimation();  // marks what a training has changed
    void ApplyTrainigEffect(Handle<Object> go);  // shows what the chosen training would change, as long as `go` lives

private:
    void ShowGrowth(const UserRacerEntity& racer);
    void HideGrowth();

    FIELD(Optional<Text>, RecordValue, PrizeMoneyValue, ConditionValue, WeightValue, ExhaustionValue);
    FIELD(Optional<Slider>, ExhaustionSlider);
    FIELD(Optional<Object>, GlowValue);
    FIELD(Optional<Text>, MainJockeyNameValue);

    Row<UserRacerEntity> _userRacer;
};
