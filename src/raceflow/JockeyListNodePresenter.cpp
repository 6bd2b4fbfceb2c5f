/*
 * Shows a jockey in a list and, on request, makes that one the chosen jockey. Show stores the row
 * that a later tap puts into GameDataManager. The stamp animation is a separate routine for
 * callers to await.
 */
#include "raceflow/JockeyListNodePresenter.h"

#include "engine/Tween.h"
#include "framework/AudioManager2.h"
#include "framework/state/GameDataManager.h"
#include "framework/touch/ExCustomTrigger.h"
#include "store/master/MasterJockeyModel.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<JockeyListNodePresenter> kType;
}

void JockeyListNodePresenter::OnStart()
{
    ExCustomTrigger::OnClick(RequestJockeyButton).Subscribe(this, [this] {
        // The choice is stored before the screen closes, so it is in place for whatever appears
        // next.
        GameDataManager::Instance()->_selectJockey = _jockey;
        LevelManager2::Instance()->ClearLastStackObject(1);
    });
}

void JockeyListNodePresenter::Show(const Row<MasterJockeyEntity>& jockey)
{
    _jockey = jockey;
    JockeyProperty.Initialize(jockey);
}

Routine JockeyListNodePresenter::StampAnimationRoutine() const
{
    const auto scale = [this](float size, float seconds) {
        return Tween::Scale(StampGameObject, Vector3(size), seconds);
    };
    StampGameObject->SetActive(true);
    // One beat takes 0.1 seconds, three take 0.3. With the 0.3 of the first scaling the stamp
    // moves for 0.6 seconds, well within the 1.5 that the routine waits.
    const auto beat = Tween::Sequence(StampGameObject).Then(scale(1, 0.05f)).Then(scale(0.95f, 0.05f)).Times(3);
    Tween::Sequence(StampGameObject).Then(scale(0.95f, 0.3f)).Then(beat);
    AudioManager2::Instance()->PlaySE("se_43");
    co_await Seconds(1.5);
}
