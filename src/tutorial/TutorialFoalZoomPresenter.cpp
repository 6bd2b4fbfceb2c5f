#include "breeding/FoalZoomPresenter.h"
#include "net/HttpClient.h"
#include "tutorial/TutorialGuide.h"
#include "ui/Ask.h"
#include "ways/TutorialLevelManager.h"

namespace {
// The panel of the first slug on the farm, from which it moves to the stable.
class TutorialFoalZoomPresenter : public FoalZoomPresenter {
public:
    void OnStart() override
    {
        FoalZoomPresenter::OnStart();
        Start(TutorialGuide::Lead({"90080103", "90080104"}, StableButton));
    }

private:
    RoutineOf<bool> AskToMove(std::string messageId) const override { return AskBeginner(messageId); }
    Stream<Unit> MoveToStable() const override { return HttpClient::Phase2(_racerId).AsUnit(); }
    void Follow() const override { TutorialLevelManager::Instance()->ExecuteLoadTrainingWorld(); }
};
const ComponentType<TutorialFoalZoomPresenter> kType;
}
