/*
 * Closes the advisor's window and loads the garden or the stable, as set beforehand.
 */
#include "home/FarewellPresenter.h"

#include "home/SlugOver.h"
#include "home/WorldLevelManager.h"
#include "ui/CommentaryManager.h"

void FarewellPresenter::BackToMainScene() const
{
    CommentaryManager::Instance()->ShowWindow(false);
    // Tells either world whether there are more slugs than places.
    const bool isSlugOver = static_cast<bool>(SlugOver::Count());
    const auto worlds = WorldLevelManager::Instance();
    if (_doesReturnToGarden) worlds->ExecuteLoadGarden(nullptr, true, true, true, isSlugOver);
    else worlds->ExecuteLoadTraining(nullptr, isSlugOver);
}
