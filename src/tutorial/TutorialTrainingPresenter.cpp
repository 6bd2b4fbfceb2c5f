/*
 * Guides the player through the base class's training screen with a fixed recommendation. After
 * the talk the pointer goes to the recommend button, and a tap there moves it on to the training
 * button. The training itself is sent as Phase2a.
 */
#include "care/TrainingPresenter.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "tutorial/TutorialGuide.h"

namespace {
// The first training: the trainer chooses, and the slug goes for a walk.
class TutorialTrainingPresenter : public TrainingPresenter {
public:
    void OnStart() override
    {
        TrainingPresenter::OnStart();
        Host()->GetFirstBelow<::UserRacerInfo1>()->DisableDetailButton();
        Start(Lead());
    }

private:
    Routine Lead() const
    {
        constexpr float kAboveTheCourses = 520;
        co_await TutorialGuide::Talk({"90110101", "90110102", "90110103"}, {}, kAboveTheCourses);
        co_await TutorialGuide::PointAt(RecommendTrainingButton);
        co_await ExCustomTrigger::OnClick(RecommendTrainingButton);
        // Taken away once used, which leaves the training button as the next thing to tap.
        RecommendTrainingButton->Host()->SetActive(false);
        co_await TutorialGuide::PointAt(TrainingButton);
    }
    TrainingAdvice Advise() const override
    {
        // The same advice whatever the slug's condition, as nothing is calculated here.
        return {TrainingCourseMaterialEnum::Groove, TrainingTreatmentEnum::Solo, TrainingTypeEnum::Hard};
    }
    Stream<Unit> HoldTraining() const override { return HttpClient::Phase2a().AsUnit(); }
};
const ComponentType<TutorialTrainingPresenter> kType;
}
