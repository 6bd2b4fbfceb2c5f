/*
 * Shows close-ups on two paths: one routine goes through the racers by id and awaits each cut-in,
 * while a quick run starts its own the moment it begins, so the two can overlap. A cut-in switches
 * on an effect object below the racer, waits, flashes and switches it off again. The racers'
 * objects must have been placed in RacePlayback before the first cut-in. Routines and effects are
 * remembered so that Stop can end them halfway.
 */
#include "race/scene/RaceSkillPresenter.h"

#include "engine/StreamSources.h"
#include "engine/Tween.h"
#include "framework/AudioManager2.h"
#include "framework/GameConstants.h"
#include "framework/state/GameDataManager.h"
#include "framework/text/Format.h"
#include "race/scene/RacePlayback.h"
#include "race/scene/SkillEffect.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterRacerSkillModel.h"

namespace {
const ComponentType<RaceSkillPresenter> kType;

constexpr double kFirstSeconds = 2, kCutInSeconds = 1, kQuickRunGoesOn = 1.7;
constexpr float kFlashSeconds = 0.3f;
constexpr int kQuickRun = 20;  // a skill id; shown when the run begins

bool IsShown(int skillId) { return std::ranges::count(GameConstants::NoActivateSkillIdList, skillId) == 0; }
}

bool RaceSkillPresenter::HasCutIn(const GameRacerEntity& racer)
{
    // A quick run counts even when none of the listed skills is shown, for Begin gives it a cut-in
    // of its own.
    return racer.isQuickRun() || std::ranges::any_of(racer.enabledRacerSkillIdList, IsShown);
}

void RaceSkillPresenter::Begin()
{
    _running.push_back(Start(SkillRoutine()));
    for (const auto& racer : GameRacerModel::Get()->FindAll()) {
        if (!racer->isQuickRun()) continue;
        // First stands before the test for a skipped race: a quick run that begins during a skip
        // is dropped, not shown later.
        Watch(this, [racer] { return racer->activatedQuickRun(); }).Where([](bool runs) { return runs; }).First()
            .Where([] { return !GameDataManager::Instance()->isSkipped; })
            .Subscribe(this, [this, racer] { _running.push_back(Start(CutIn(racer, kQuickRun))); });
    }
}

Routine RaceSkillPresenter::SkillRoutine()
{
    co_await Seconds(kFirstSeconds);
    for (const auto& racer : GameRacerModel::Get()->OrderById())
        for (const int skillId : racer->enabledRacerSkillIdList)
            if (IsShown(skillId)) co_await CutIn(racer, skillId);
}

Routine RaceSkillPresenter::CutIn(Row<GameRacerEntity> racer, int skillId)
{
    const bool isPositive = std::ranges::count(GameConstants::PositiveSkillIdList, skillId) > 0;
    const std::string skill = MasterRacerSkillModel::Get()->FindById(skillId)->Name();
    const auto object = Host()->Get<RacePlayback>()->Racers().at(static_cast<std::size_t>(racer->Id() - 1));
    const auto effect = object->FindDescendant(isPositive ? "SkillEffect" : "SkillEffect_Negative");
    effect->Get<SkillEffect>()->label = Format("{0}:{1}\n{2}", {racer->Id(), racer->Name(), skill});
    effect->Get<SkillEffect>()->isPositive = isPositive;
    effect->SetActive(true);
    // A routine that is stopped while it waits does not reach its last line, so Stop has to switch
    // the effect off.
    _shown.push_back(effect);

    co_await Seconds(kCutInSeconds);
    co_await Flash(isPositive);
    // Makes 1 + 0.3 + 1.7 = 3 s in all for a quick run.
    if (skillId == kQuickRun) co_await Seconds(kQuickRunGoesOn);
    effect->SetActive(false);
}

// Covers the cut back to the race. The close-up of a quick run goes on behind it.
Routine RaceSkillPresenter::Flash(bool isPositive)
{
    AudioManager2::Instance()->PlaySE(isPositive ? "se_29" : "se_44", false, 1, true);
    // The colour is set with alpha 0, so that the flash fades in from nothing.
    SkillCameraWhiteout->color = isPositive ? Color{1, 1, 1, 0} : Color{0, 0, 0, 0};
    co_await Tween::Alpha(SkillCameraWhiteout, 1, kFlashSeconds / 2, Ease::Linear);
    co_await Tween::Alpha(SkillCameraWhiteout, 0, kFlashSeconds / 2, Ease::Linear);
}

void RaceSkillPresenter::Stop()
{
    // The routines end first, or one of them could bring up another effect or tween after the
    // clearing. The tweens end before the alpha is set, or they would write over it.
    for (const Running& running : _running) running.Stop();
    for (const auto& effect : _shown) effect->SetActive(false);
    Tween::KillAll(SkillCameraWhiteout);
    SkillCameraWhiteout->color.a = 0;
}
