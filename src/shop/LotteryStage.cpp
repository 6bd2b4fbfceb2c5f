#include "shop/LotteryStage.h"

#include "data/UserRacerEntity.h"
#include "engine/App.h"
#include "engine/Tween.h"
#include "engine/animation/Animator.h"
#include "racer/GameRacerView.h"
#include "shop/LotteryColors.h"

namespace {
const ComponentType<LotteryStage> kType;

constexpr float kRiseSeconds = 0.5f;
constexpr Vector3 kFolded{0.1f, 0.1f, 1};
}

Handle<LotteryStage> LotteryStage::Find()
{
    const auto stages = App::Current().stage().FindComponents<LotteryStage>();
    return stages.empty() ? nullptr : stages.front();
}

void LotteryStage::Present(const Row<UserRacerEntity>& sire, bool isNew) const
{
    const auto rarity = static_cast<RarityEnum>(sire->RarityId());
    SetLight(ExRarityEnum::GetRarityType(rarity));
    for (const auto& part : {Back, Front}) part->sprite = part->sprite.Styled(LotteryColors::Envelope(rarity));
    GameRacerView::InitializeSlugAppearance(AdultSlug, sire);
    First_Get->SetActive(true);
    NewRacer->SetActive(isNew);

    const auto place = AdultSlug->Parent();
    place->SetScale(kFolded);
    Tween::Scale(place, {1, 1, 1}, kRiseSeconds, Ease::OutBack);
    AdultSlug->Get<Animator>()->Play("hop_12");  // glad to be here, whatever its rank
}

void LotteryStage::Clear() const
{
    First_Get->SetActive(false);
    SetLight(RarityTypeEnum::None);
}

void LotteryStage::SetLight(RarityTypeEnum rarity) const
{
    Level_2->SetActive(rarity >= RarityTypeEnum::Rare);
    Level_3->SetActive(rarity >= RarityTypeEnum::SRare);
    Level_4->SetActive(rarity >= RarityTypeEnum::SSRare);
}
