/*
 * Gives the shared choosing screen all racers and the stable's limit, and retires the chosen ones.
 * The base class calls these overrides: it counts with the first two, and hands over the choice
 * once enough are selected.
 */
#include "care/OverSlugPresenter.h"
#include "data/UserModel.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "store/master/MasterStableModel.h"
#include "ui/Ask.h"
#include "ways/WorldLevelManager.h"

namespace {
// The camp is too small for its racers: some have to end their careers.
class OverRetireSlugPresenter : public OverSlugPresenter {
    Racers FindSlugs() const override { return UserRacerModel::Get()->FindAllRacer(); }
    int Limit() const override { return UserModel::Player()->MasterStable()->RacerLimit(); }
    void GoHome() const override { WorldLevelManager::Instance()->ExecuteLoadTraining(); }

    Routine SendAway(Racers chosen) override
    {
        // A no, or a failed request, ends the routine here with the selection unchanged.
        if (!co_await AskYesNoDialog(NamesOf(chosen) + "を引退しますか？")) co_return;
        if (!co_await HttpClient::MultipleRetireApi(selectedUserRacerIdList())) co_return;
        // Set before the world loads, as the farewell there reads its slugs from this list.
        GlobalValue::_retireUserRacerList = chosen;
        WorldLevelManager::ExecuteLoadRetireWorldReturnToTraining();
    }
};
const ComponentType<OverRetireSlugPresenter> kType;
}
