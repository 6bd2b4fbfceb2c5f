/*
 * Shows the outcome of an energy recovery: the gauge runs from the old energy to the new while the
 * adviser's message waits for its OK, which leads back to the garden. OnStart works out both
 * values and then starts the two routines side by side; neither waits for the other. It reads the
 * recovered amount before Congratulate resets the recovery parameters.
 */
#include "breeding/EnergyResultPresenter.h"

#include <algorithm>
#include <cmath>

#include "breeding/EnergyBarSteps.h"
#include "data/EnergyCalculation.h"
#include "data/GameUserMissionModel.h"
#include "data/UserRacerModel.h"
#include "engine/Time.h"
#include "framework/AudioManager2.h"
#include "framework/ExNumber.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "ui/Ask.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<EnergyResultPresenter> kType;
}

void EnergyResultPresenter::OnStart()
{
    GameUserMissionModel::Get()->ClearMission(MissionEnum::RecoverEnergy);
    const auto sire = UserRacerModel::Get()->FindById(ExNumber::ToInt(Host()->Name(), 0));
    UserSireInfo->SetName("player_" + Host()->Name());
    _after = sire->Energy();
    // The stored sire already has his new energy, so the old value comes from subtraction: with
    // 150 now and an amount of 40, the gauge starts at 110.
    _before = _after - GlobalValue::_energyRecoveryRecoveryAmount;
    EnergyValue->text = Format("{0}%", {EnergyCalculation::GetPercent(_after)});

    AudioManager2::Instance()->PlaySE("se_42");
    ShowIncreaseBreedCount(0);
    Start(AnimateSliderOverTime());
    Start(Congratulate());
}

void EnergyResultPresenter::ShowIncreaseBreedCount(int count) const
{
    // With counts of 2 before and 5 after, a call with 1 shows 3 as the total and 2+3 in the
    // brackets.
    const int before = EnergyCalculation::GetCount(_before), gained = EnergyCalculation::GetCount(_after) - before;
    BreedCountValue->text =
        Format("あと{0}({1}+{2})回", {StringUtil::Size(StringUtil::Emphasize(std::to_string(before + count)), 32), before,
                                      StringUtil::Emphasize(std::to_string(gained))});
}

Routine EnergyResultPresenter::AnimateSliderOverTime() const
{
    const auto steps = EnergyBarSteps(_before, _after);
    for (int count = 0; count < std::ssize(steps); ++count) {
        const auto [from, to, seconds] = steps[static_cast<std::size_t>(count)];
        // The first step keeps the count that OnStart has shown; each later one adds one.
        if (count > 0) ShowIncreaseBreedCount(count);
        EnergySlider->value = from;
        for (float time = 0; time < seconds;) {
            co_await NextFrame();
            time += Time::Delta();
            // The last frame may overshoot, so the share is capped: 0.6 of 0.5 seconds counts as
            // 1, and the step ends exactly at `to`.
            EnergySlider->value = std::lerp(from, to, std::min(time / seconds, 1.0f));
        }
    }
}

Routine EnergyResultPresenter::Congratulate() const
{
    co_await TellUntilOk("09020103", {}, CommentaryWindowTypeEnum::OkButtonWithoutSemitransPanel);
    GlobalValue::ResetEnergyRecoveryParameters();
    WorldLevelManager::Instance()->ExecuteLoadGarden();
}
