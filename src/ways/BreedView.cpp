/*
 * Opens the confirmation of a pair and chooses the template for the mating. The mare is not passed
 * in but read from GlobalValue::selectedRacerId, which has to be set before OpenConfirm.
 */
#include "ways/BreedView.h"

#include "engine/Templates.h"
#include "framework/state/GlobalValue.h"
#include "shared/ItemEnums.h"

void BreedView::OpenConfirm(const CanvasTemplate& screen, const std::string& messageId, const std::string& slugName,
                            int selectSireId)
{
    const auto confirm = screen();
    // If the screen does not open, the slug name from before is kept.
    if (!confirm) return;
    confirm->SetName(confirm->Name() + "_" + messageId + "_" + std::to_string(selectSireId));
    SetRacer(confirm, "UserSireInfo2", selectSireId, RaceRacerTypeEnum::PLAYER);
    SetRacer(confirm, "UserBroodmareInfo2", GlobalValue::selectedRacerId, RaceRacerTypeEnum::PLAYER);
    GlobalValue::_breedSlugName = slugName;
}

Handle<Object> BreedView::GetBreedAnimationObject(int itemId)
{
    // Weak and strong extracts share a template; an id that is none of the four gets the normal
    // one.
    switch (static_cast<ItemEnum>(itemId)) {
    case ItemEnum::MaleExtractWeak:
    case ItemEnum::MaleExtractStrong: return Templates::Load("Prefabs/Breed/Mating_Male_Extract");
    case ItemEnum::FemaleExtractWeak:
    case ItemEnum::FemaleExtractStrong: return Templates::Load("Prefabs/Breed/Mating_Female_Extract");
    default: return Templates::Load("Prefabs/Breed/Mating_Normal");
    }
}
