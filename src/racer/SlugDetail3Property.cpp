/*
 * Fills the part of a slug's panel with its record, prize money, form, growth and jockey, and
 * previews what a training would do to its form. Initialize for a player's slug comes first, as it
 * keeps the row from which ApplyTrainigEffect works out its preview. The other kinds of row have
 * no growth to show and hide the marker.
 */
#include "racer/SlugDetail3Property.h"

#include <algorithm>

#include "data/UserBattleRacerModel.h"
#include "data/UserRacerEntity.h"
#include "engine/ui/Image.h"
#include "framework/ExGameObject.h"
#include "framework/GameConstants.h"
#include "framework/ResourcePath.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/StringUtil.h"
#include "racer/Labels.h"
#include "racer/SlugColors.h"
#include "shared/Racing.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterTrainingMenuModel.h"

namespace {
std::string ExhaustionAfter(const UserRacerEntity& racer, int step)
{
    // The same step can tire slugs differently, as their constitution counts too.
    const int exhaustion = racer.Exhaustion() + Rules::FatigueOf(step, racer.ConstitutionId());
    // The text stops at 100%: a slug at 85 that gains 20 would reach 105 and gets an emphasized
    // "100%".
    if (exhaustion >= 100) return StringUtil::Emphasize("100%");
    return StringUtil::Color(std::to_string(exhaustion) + "%", GameColor::Text);
}
}

void SlugDetail3Property::Initialize(const Row<UserRacerEntity>& userRacer)
{
    _userRacer = userRacer;
    SetText(RecordValue, "  " + userRacer->BattleCountToString() + "  " + userRacer->CountWinToString());
    SetText(PrizeMoneyValue, BaseCalculation::MoneyText(userRacer->Sum_Money(), true, true));
    SetText(ConditionValue, ExConditionEnum::Name(userRacer->ConditionType()));
    SetText(WeightValue, userRacer->WeightString(false, 0));
    SetText(ExhaustionValue, userRacer->GetExhaustionString(false, 0));
    // The slider takes a fraction, so an exhaustion of 45 becomes 0.45.
    if (ExhaustionSlider) ExhaustionSlider->value = static_cast<float>(userRacer->Exhaustion()) / 100;
    if (GlowValue) ShowGrowth(*userRacer);
    // Cleared, because only a battle row brings a jockey.
    SetText(MainJockeyNameValue, "");
}

void SlugDetail3Property::Initialize(const Row<UserBattleRacerEntity>& userBattleRacer)
{
    SetText(ConditionValue, ExConditionEnum::Name(userBattleRacer->ConditionType()));
    SetText(WeightValue, userBattleRacer->WeightString(false, 0));
    SetText(ExhaustionValue, std::to_string(userBattleRacer->Exhaustion()) + "%");
    const auto jockey = userBattleRacer->MasterJockey();
    SetText(MainJockeyNameValue, jockey ? jockey->NameTextToString() : GameConstants::String::None);
    HideGrowth();
}

void SlugDetail3Property::HideGrowth()
{
    ExGameObject::SafeSetActive(ExGameObject::SafeFindChild(GlowValue, "Image"), false);
}

// A small slug marks the current month on the curve of its growth.
void SlugDetail3Property::ShowGrowth(const UserRacerEntity& racer)
{
    // Each month moves the marker by 8 units, and it stops at 368, which is month 46. Month 10
    // stands at 80, month 50 still at 368.
    constexpr float kPerMonth = 8, kEnd = 368;
    const int month = BaseCalculation::CalcurateGrowthGaugeMonth(racer);
    const auto marker = GlowValue->Find("Image");
    // A negative month means that there is no growth to show: the marker goes, and the curve and
    // the "Text" child stay untouched.
    ExGameObject::SafeSetActive(marker, month >= 0);
    if (month < 0) return;

    GlowValue->Get<Image>()->sprite = Sprite(ResourcePath::GetGrowthGaugePath(racer.GrowSpeedType()));
    ExGameObject::SetActiveChild(GlowValue, "Text", false);
    if (!marker) return;
    marker->SetAnchoredPosition({std::min(kPerMonth * static_cast<float>(month), kEnd), 0});
    const auto face = marker->Get<Image>();
    // The marker takes the body colour of this slug through the same style sheet as the large
    // pictures.
    if (face) face->sprite = face->sprite.Styled(SlugColors(racer.BodyColor()));
}

void SlugDetail3Property::ExecuteTrainingEffectAnimation()
{
    // Only the values that a training can change; Emphasize passes over labels that the panel
    // lacks.
    for (const Handle<Text> label : {ConditionValue, WeightValue, ExhaustionValue}) Emphasize(label);
}

void SlugDetail3Property::ApplyTrainigEffect(Handle<Object> go)
{
    // The watch ends with `go`, but its callback uses `this`, so the property must live at least
    // as long.
    Watch(&*go, [] { return GlobalValue::selectTrainingId; }).Subscribe(go, [this](int trainingId) {
        const auto menu = MasterTrainingMenuModel::Get()->FindById(trainingId);
        const auto effect = menu ? MasterEffectModel::Get()->FindById(menu->EffectId()) : nullptr;
        // Without a known training, its effect or a stored row, the labels keep their last text.
        if (!effect || !_userRacer) return;
        const auto& racer = *_userRacer;
        // Worked out from the stored row, which isn't changed, so choosing one training after
        // another doesn't add up their effects.
        SetText(ConditionValue, racer.ConditionAfter(effect->ConditionStep()));
        SetText(WeightValue, racer.WeightString(false, effect->WeightStep()));
        SetText(ExhaustionValue, ExhaustionAfter(racer, effect->ExhaustionStep()));
    });
}
