#pragma once

#include "framework/BaseViewPresenter.h"
#include "racer/UserRacerInfo1.h"
#include "ways/TrainingView.h"

// The training as it is seen and heard: the slug with the trainer on its back, alone or beside a rival. They stand in the
// world of the course.
class TrainingResultPresenter : public BaseViewPresenter<TrainingView> {
public:
    void OnStart() override;

private:
    void DressSlug(Handle<Object> slug) const;
    void DressRival(Handle<Object> rival) const;
    void HearTrainer();
    void HearSlug(Handle<Object> slug);

    FIELD(Handle<::UserRacerInfo1>, UserRacerInfo1);
};
