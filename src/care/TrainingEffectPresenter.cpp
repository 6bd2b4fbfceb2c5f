#include "care/TrainingEffectPresenter.h"

#include "care/TrainingPreview.h"
#include "data/UserRacerEntity.h"
#include "framework/GameColor.h"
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
    const auto show = [](Handle<Text> rank, Handle<Slider> before, Handle<Slider> after, const TrainingPreview& preview) {
        rank->text = ExRarityEnum::Name(preview.rank);
        GameColor::SetRankColor(rank, preview.rank);
        before->value = preview.before;
        after->value = preview.after;
    };
    const auto& racer = *GlobalValue::beforeUserRacer;
    show(SpeedRankValue, SpeedSlider, AfterTrainingSpeedSlider,
         TrainingPreview::Of(racer.Speed(), racer.SpeedLimit(), effect->SpeedStep()));
    show(StaminaRankValue, StaminaSlider, AfterTrainingStaminaSlider,
         TrainingPreview::Of(racer.Stamina(), racer.StaminaLimit(), effect->StaminaStep()));
    show(AccelerationRankValue, AccelerationSlider, AfterTrainingAccelerationSlider,
         TrainingPreview::Of(racer.Acceleration(), racer.AccelerationLimit(), effect->AccelerationStep()));
    show(SpiritRankValue, SpiritSlider, AfterTrainingSpiritSlider,
         TrainingPreview::Of(racer.Spirit(), racer.SpiritLimit(), effect->SpiritStep()));
}
