#pragma once

#include "care/TrainingAdvice.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"
#include "racer/UserRacerInfo1.h"
#include "ui/Choices.h"

// The month's training: where, with whom, how hard; or as the trainer thinks best.
class TrainingPresenter : public BasePresenter {
public:
    void OnStart() override;

protected:
    virtual TrainingAdvice Advise() const;
    virtual Stream<Unit> HoldTraining() const;

    FIELD(Handle<Button>, RecommendTrainingButton, TrainingButton);

private:
    int MenuId() const;
    void Recommend();
    Routine Train() const;

    FIELD(Handle<Choices>, Course, Treatment, Intensity);  // each in the order of its enumeration
    FIELD(std::vector<Handle<Object>>, Courses);           // how they look, in the same order
    FIELD(Handle<Object>, Slug, WhoAndHowMuchBlock);
    FIELD(Handle<Text>, Cost);
    FIELD(Handle<::UserRacerInfo1>, UserRacerInfo1);
};
