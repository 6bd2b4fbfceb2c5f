/*
 * Shows the slug that leaves, plays the movements below its object, and goes home once the player
 * has answered.
 */
#include "ways/FarewellPresenter.h"

#include "data/SlugOver.h"
#include "engine/animation/TweenAnimation.h"
#include "ui/Ask.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

Routine FarewellPresenter::SayGoodbye(std::vector<Row<UserRacerEntity>> gone, MessageIds messages)
{
    // `gone` must not be empty, as its first slug is both shown and named.
    BaseSlugProperty.Initialize(gone.front());
    // Awaited first, so that the movements do not run in the dark.
    co_await WorldLevelManager::Instance()->ComeToLight();
    for (const auto& movement : Host()->GetBelow<TweenAnimation>()) movement->Play();
    co_await TellUntilOk(gone.size() > 1 ? messages.several : messages.one, {gone.front()->Name()},
                         CommentaryWindowTypeEnum::OkButtonWithoutSemitransPanel);
    BackToMainScene();
}

void FarewellPresenter::BackToMainScene() const
{
    CommentaryManager::Instance()->ShowWindow(false);
    // Any count but 0 makes the home deal with the surplus of slugs.
    const bool isSlugOver = static_cast<bool>(SlugOver::Count());
    const auto worlds = WorldLevelManager::Instance();
    if (_doesReturnToGarden) worlds->ExecuteLoadGarden(nullptr, isSlugOver);
    else worlds->ExecuteLoadTraining(nullptr, isSlugOver);
}
