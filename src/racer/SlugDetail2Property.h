#pragma once

#include "engine/Row.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/enums/DataEnums.h"
#include "framework/enums/RaceRacerTypeEnum.h"

class MasterBaseRacerEntity;
class MasterRacerSkillEntity;
class UserBattleRacerEntity;
class UserRacerEntity;

// A slug's hometown, its skills, and the button to its pedigree, which works as long as the panel lives.
class SlugDetail6Property {
public:
    using IsFieldGroup = void;

    void Initialize(const Row<UserRacerEntity>& userRacer, Handle<Object> parentGameObject);
    void Initialize(const Row<MasterBaseRacerEntity>& masterRacer, Handle<Object> parentGameObject);
    void Initialize(const Row<UserBattleRacerEntity>& userBattleRacer, Handle<Object> parentGameObject);

    void InitializeSkill(const Row<MasterRacerSkillEntity>& masterSkill, int number);  // `number` is its place, from 1

protected:
    // `header` is the id by which the pedigree's own panel finds the slug.
    void StartPedigreeButton(Handle<Object> panel, int id, DataModelEnum dataModel, RaceRacerTypeEnum raceRacerType,
                             int header);

    FIELD(Optional<Text>, HometownValue);
    FIELD(Optional<Button>, PedigreeButton);
    FIELD(Optional<Object>, Skills, NoSkill);
};

// The same with its parents and its crowns. Only the skills that have awakened are shown.
class SlugDetail2Property : public SlugDetail6Property {
public:
    using SlugDetail6Property::Initialize;
    void Initialize(const Row<UserRacerEntity>& userRacer, Handle<Object> parentGameObject);

private:
    void ShowSkills(int userRacerId);

    FIELD(Optional<Text>, SireNameValue, BroodmareNameValue);
    FIELD(Optional<Image>, TripleCrownImage, SextupleCrownImage, HallOfFameCrownImage, RentalImage);
};
