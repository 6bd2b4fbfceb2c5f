/*
 * Opens the choice of sires in its tutorial mode and points at the first one's button. The icons
 * may not exist yet when the screen starts, so Lead waits until the grid holds one.
 */
#include "breeding/BreedSelectSirePresenter.h"
#include "breeding/SireIconPresenter.h"
#include "tutorial/TutorialGuide.h"
#include "ui/CommentaryManager.h"

namespace {
// The broodmare meets the sire who has just come.
class TutorialBreedSelectSirePresenter : public BreedSelectSirePresenter {
public:
    void OnStart() override
    {
        BreedSelectSirePresenter::OnStart();
        Start(Lead());
    }

private:
    SireGridProperty::Type Use() const override { return SireGridProperty::Type::TutorialBreed; }

    Routine Lead() const
    {
        // Searches the grid afresh at each call; a list taken once would stay empty.
        const auto sires = [this] { return SireGrid->Host()->GetBelow<SireIconPresenter>(); };
        co_await Until([=] { return !sires().empty(); });
        co_await TutorialGuide::PointAt(sires().front()->SelectButton);
    }
};
const ComponentType<TutorialBreedSelectSirePresenter> kType;
}
