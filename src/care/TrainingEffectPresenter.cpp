#include "care/TrainingEffectPresenter.h"

#include "data/UserRacerEntity.h"
#include "framework/GlobalValue.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterTrainingMenuModel.h"

namespace {
const ComponentType<TrainingEffectPresenter> kType;
}

void TrainingEffectPresenter::OnStart()
{
    Watch(this, [] { return GlobalValue::selectTrainingId; })
        .Where([](int menuId) { return menuId != 0; })
        .Subscribe(this, [this](int menuId) { Preview(menuId); });
}

void TrainingEffectPresenter::Preview(int menuId) const
{
    const auto effect = MasterEffectModel::Get()->FindById(MasterTrainingMenuModel::Get()->FindById(menuId)->EffectId());
    const auto& racer = *GlobalValue::beforeUserRacer;
    Speed->Show(TrainingPreview::Of(racer.Speed(), racer.SpeedLimit(), effect->SpeedStep()));
    Stamina->Show(TrainingPreview::Of(racer.Stamina(), racer.StaminaLimit(), effect->StaminaStep()));
    Acceleration->Show(TrainingPreview::Of(racer.Acceleration(), racer.AccelerationLimit(), effect->AccelerationStep()));
    Spirit->Show(TrainingPreview::Of(racer.Spirit(), racer.SpiritLimit(), effect->SpiritStep()));
}
