/*
 * Fills the four ability gauges in one of two ways, chosen once at the start by IsAnimation.
 * Before a training it follows the selected menu id and shows a preview for each id other than 0.
 * After a training it starts one climb from the racer's old values to its present ones. Either way
 * the old values come from GlobalValue::beforeUserRacer, which must be set by then.
 */
#include "care/TrainingEffectPresenter.h"

#include "data/UserRacerModel.h"
#include "framework/state/GlobalValue.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterTrainingMenuModel.h"

namespace {
const ComponentType<TrainingEffectPresenter> kType;

Row<MasterEffectEntity> EffectOf(int menuId)
{
    // The menu row is used without a check, so the id must belong to an existing menu.
    return MasterEffectModel::Get()->FindById(MasterTrainingMenuModel::Get()->FindById(menuId)->EffectId());
}
}

void TrainingEffectPresenter::OnStart()
{
    if (IsAnimation) return Climb();
    Watch(this, [] { return GlobalValue::selectTrainingId; })
        .Where([](int menuId) { return menuId != 0; })
        .Subscribe(this, [this](int menuId) { Preview(menuId); });
}

void TrainingEffectPresenter::Preview(int menuId) const
{
    const auto show = [](Handle<TrainingGauge> gauge, int value, int limit, int step) {
        gauge->Show(TrainingPreview::Of(value, limit, step));
    };
    const auto effect = EffectOf(menuId);
    const auto& racer = *GlobalValue::beforeUserRacer;
    show(Speed, racer.Speed(), racer.SpeedLimit(), effect->SpeedStep());
    show(Stamina, racer.Stamina(), racer.StaminaLimit(), effect->StaminaStep());
    show(Acceleration, racer.Acceleration(), racer.AccelerationLimit(), effect->AccelerationStep());
    show(Spirit, racer.Spirit(), racer.SpiritLimit(), effect->SpiritStep());
}

void TrainingEffectPresenter::Climb() const
{
    const auto climb = [](Handle<TrainingGauge> gauge, int before, int after, int step) {
        // Start does not wait for the routine, so the four gauges climb side by side.
        gauge->Start(gauge->Climb(before, after, step));
    };
    const auto effect = EffectOf(GlobalValue::selectTrainingId);
    const auto& before = *GlobalValue::beforeUserRacer;
    // Read from the model now, so the row must already hold the result of the training.
    const auto after = UserRacerModel::Get()->FindSelectRacerById();
    climb(Speed, before.Speed(), after->Speed(), effect->SpeedStep());
    climb(Stamina, before.Stamina(), after->Stamina(), effect->StaminaStep());
    climb(Acceleration, before.Acceleration(), after->Acceleration(), effect->AccelerationStep());
    climb(Spirit, before.Spirit(), after->Spirit(), effect->SpiritStep());
}
