/*
 * Runs the base class's jockey selection with tutorial steps put in: the guide points at the go
 * button, the entry is sent as Phase4, and the paddock is loaded as the next screen.
 */
#include "net/HttpClient.h"
#include "raceflow/JockeySelectPresenter.h"
#include "tutorial/TutorialGuide.h"
#include "ui/Ask.h"
#include "ways/TutorialLevelManager.h"

namespace {
// In the first race an apprentice rides, who costs nothing.
class TutorialSelectJockeyPresenter : public JockeySelectPresenter {
public:
    void OnStart() override
    {
        JockeySelectPresenter::OnStart();
        Start(TutorialGuide::Lead({"90240101", "90240102", "90240103"}, ExecuteGoJockeyButton));
    }

private:
    RoutineOf<bool> Ask(std::string messageId, std::string jockey) const override
    {
        // The message offers no refusal, so the answer is true once it is confirmed.
        co_await TellUntilOk(messageId, {jockey});
        co_return true;
    }
    Stream<Unit> EnterRace() const override { return HttpClient::Phase4().AsUnit(); }
    void ShowRaceCard() const override { TutorialLevelManager::Instance()->ExecuteLoadPaddock(); }
};
const ComponentType<TutorialSelectJockeyPresenter> kType;
}
