/*
 * Shows the training result at once, waits a little, and lets the trainer comment on the selected
 * slug's condition and weight. When the comment is over, the feeding screen is loaded.
 */
#include "care/TrainingAnimationPresenter.h"

#include "care/ConditionComment.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "ui/Ask.h"
#include "ways/TutorialLevelManager.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<TrainingAnimationPresenter> kType;
constexpr double kSecondsToWatch = 2;
}

void TrainingAnimationPresenter::OnStart()
{
    TrainingView::CreateTrainingResult();
    Start(Comment());
}

Routine TrainingAnimationPresenter::Comment() const
{
    co_await Seconds(kSecondsToWatch);
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    // Awaited, so the next screen does not cut the comment short.
    co_await Tell(ConditionComment(static_cast<int>(racer->ConditionId()), racer->DiffWithBestWeightText()), {},
                  CommentaryWindowTypeEnum::WindowOnlyWithoutSemitransPanel);
    // This phase of the tutorial has its own way to the meal; all other states use the ordinary
    // one.
    if (UserModel::Player()->GameStateType() == GameStateEnum::TUTORIAL_PHASE2A)
        TutorialLevelManager::Instance()->ExecuteLoadFeed();
    else
        WorldLevelManager::Instance()->ExecuteLoadFeed();
}
