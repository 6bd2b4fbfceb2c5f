/*
 * Fills one face of the grid from a sire's row and keeps that row, so that a tap handler can ask
 * for it later through sire(). The mark is set apart from this, by SetSelected, and Show leaves it
 * as it is.
 */
#include "breeding/SireIconPresenter.h"

#include "data/UserRacerEntity.h"
#include "framework/ExGameObject.h"
#include "framework/text/Format.h"
#include "racer/Labels.h"
#include "store/master/MasterHometownModel.h"

namespace {
const ComponentType<SireIconPresenter> kType;
}

void SireIconPresenter::Show(const Row<UserRacerEntity>& sire)
{
    _sire = sire;
    SlugIconProperty.Initialize(sire);
    const auto rarity = static_cast<RarityEnum>(sire->RarityId());
    SetRank(RankValue, rarity, ExRarityEnum::Name(rarity));
    const auto hometown = sire->MasterHometown();
    // A sire may have no hometown, and then the text is emptied so that none remains from an
    // earlier Show.
    SetText(HomeTownValue, hometown ? hometown->Name() : "");
    // Sires that the player has raised can mate without limit.
    SeedCountValue->text = sire->RacerClassType() == RacerClassEnum::SIRE ? "∞" : Format("{0}回", {sire->SeedCount()});
    ExGameObject::SafeSetActive(TripleCrownImage, sire->IsSankan());
    ExGameObject::SafeSetActive(SextupleCrownImage, sire->IsRokkan());
    ExGameObject::SafeSetActive(HallOfFameCrownImage, sire->IsDendo());
    ExGameObject::SafeSetActive(RentalImage, sire->RacerClassType() == RacerClassEnum::RENTAL_SIRE);
}

void SireIconPresenter::SetSelected(bool isSelected)
{
    FrameImage->SetActive(isSelected);
    BlockImage->SetActive(isSelected);
}
