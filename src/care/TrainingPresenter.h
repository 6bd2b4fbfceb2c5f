#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"
#include "framework/TrainingEnums.h"
#include "racer/UserRacerInfo1.h"

// The month's training: where, with whom, how hard; or as the trainer thinks best.
class TrainingPresenter : public GameCore::BasePresenter {
public:
    TrainingPresenter();
    void OnStart() override;

private:
    void Follow();
    void ShowChoice() const;
    void Recommend();
    Routine OnClickTrainingButton() const;
    int MenuId() const;
    void Close() const;

    FIELD(TrainingCourseMaterialEnum, MaterialId);
    FIELD(TrainingTreatmentEnum, TreatmentId);
    FIELD(TrainingTypeEnum, TypeId);
    FIELD(Handle<Button>, ConcreteButton, SoilButton, BlockButton, GrooveButton);
    FIELD(Handle<Button>, RunningAloneButton, RidingAreastButton, EasyButton, HardButton, DriveButton);
    FIELD(Handle<Object>, WhoAndHowMuchBlock);
    FIELD(Handle<Button>, RecommendTrainingButton, TrainingButton, BackButton);
    FIELD(Handle<Text>, ConsumeStaminaValue);
    FIELD(Handle<::UserRacerInfo1>, UserRacerInfo1);
    FIELD(Sprite, SelectedButtonSprite, NotSelectedButtonSprite);
};
