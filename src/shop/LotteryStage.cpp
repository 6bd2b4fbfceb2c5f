/*
 * Stages the entrance of a drawn sire. Present prepares light, envelope and slug before it starts
 * two movements at once: Rise moves the slug's parent, while the animator plays on the slug
 * itself. Clear puts out the light and the banner again.
 */
#include "shop/LotteryStage.h"

#include "data/UserRacerEntity.h"
#include "engine/App.h"
#include "engine/Tween.h"
#include "engine/animation/Animator.h"
#include "racer/GameRacerView.h"
#include "shop/LotteryColors.h"

namespace {
const ComponentType<LotteryStage> kType;
}

Handle<LotteryStage> LotteryStage::Find() { return App::Current().stage().FindComponent<LotteryStage>(); }

// Read once, before Rise moves the parent away from it.
void LotteryStage::OnCreate() { _home = AdultSlug->Parent()->AnchoredPosition(); }

void LotteryStage::Present(const Row<UserRacerEntity>& sire, bool isNew) const
{
    const auto rarity = static_cast<RarityEnum>(sire->RarityId());
    SetLight(ExRarityEnum::GetRarityType(rarity));
    for (const auto& part : {Back, Front}) part->sprite = part->sprite.Styled(LotteryColors::Envelope(rarity));
    GameRacerView::InitializeSlugAppearance(AdultSlug, sire);
    First_Get->SetActive(true);
    NewRacer->SetActive(isNew);

    Rise();
    AdultSlug->Get<Animator>()->Play("hop_12");
}

// The slug shoots up a little too far, then settles.
void LotteryStage::Rise() const
{
    constexpr float kTooFar = 40, kRiseSeconds = 0.3f, kSettleSeconds = 0.2f;
    constexpr Vector3 kFolded{0.1f, 0.1f, 1};
    const auto place = AdultSlug->Parent();
    // Folded and put back first, so each entrance starts alike, even after an earlier sire.
    place->SetScale(kFolded);
    place->SetAnchoredPosition(_home);
    // Growing and rising share the first 0.3 seconds; the way back from 40 above takes another
    // 0.2.
    Tween::Sequence(place)
        .Then(Tween::Scale(place, {1, 1, 1}, kRiseSeconds))
        .With(Tween::AnchoredPosition(place, _home + Vector2{0, kTooFar}, kRiseSeconds))
        .Then(Tween::AnchoredPosition(place, _home, kSettleSeconds, Ease::InOutQuad));
}

void LotteryStage::Clear() const
{
    First_Get->SetActive(false);
    SetLight(RarityTypeEnum::None);
}

void LotteryStage::SetLight(RarityTypeEnum rarity) const
{
    // The levels add up: SRare lights Level_2 and Level_3, Normal none. This needs the enum's
    // values to rise with the rarity.
    Level_2->SetActive(rarity >= RarityTypeEnum::Rare);
    Level_3->SetActive(rarity >= RarityTypeEnum::SRare);
    Level_4->SetActive(rarity >= RarityTypeEnum::SSRare);
}
