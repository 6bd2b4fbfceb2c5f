/*
 * Fills the common panel fields from any of three kinds of slug rows. Each Initialize overload
 * prepares the words that its row expresses differently and passes them to Fill, which does the
 * shared work. InitializeBackground can also be called alone, to set just the colours and picture
 * that depend on sex.
 */
#include "racer/BaseSlugProperty.h"

#include "data/UserBattleRacerModel.h"
#include "data/UserRacerEntity.h"
#include "framework/ExGameObject.h"
#include "racer/GameRacerView.h"
#include "racer/Labels.h"
#include "racer/SlugAge.h"
#include "store/master/MasterBaseRacerEntity.h"
#include "store/master/MasterRacerRarityModel.h"

template <class Racer>
void BaseSlugProperty::Fill(const Row<Racer>& racer, const Words& words, bool isYoungFoal)
{
    SetText(NameValue, racer->Name());
    SetText(SexValue, words.sex);
    SetText(AgeValue, words.age);
    SetText(ClassValue, words.className);
    const auto rarity = racer->MasterRarity();
    // The rank is set even if no rarity row is found, with an empty name.
    SetRank(RankValue, static_cast<RarityEnum>(racer->RarityId()), rarity ? rarity->Name() : "");
    InitializeBackground(racer->SexType());

    ExGameObject::SafeSetActive(AdultSlug, !isYoungFoal);
    ExGameObject::SafeSetActive(FoalSlug, isYoungFoal);
    // Only the figure that is shown gets dressed, and a template may lack it. The row's type
    // selects the overload of InitializeSlugAppearance.
    if (const auto slug = isYoungFoal ? FoalSlug : AdultSlug) GameRacerView::InitializeSlugAppearance(slug, racer);
}

void BaseSlugProperty::Initialize(const Row<UserRacerEntity>& userRacer)
{
    const auto type = userRacer->RacerClassType();
    // Sires for sale or rent show no age, so the text is emptied rather than left as it was.
    const bool isOffered = type == RacerClassEnum::SALE_SIRE || type == RacerClassEnum::RENTAL_SIRE;
    const std::string age = isOffered ? "" : userRacer->AgeToString();
    Fill(userRacer, {ExSexEnum::Name(userRacer->SexType()), age, userRacer->ClassName()}, IsYoungFoal(*userRacer));
}

// A broodmare offered by the shop. All of them are six years old.
void BaseSlugProperty::Initialize(const Row<MasterBaseRacerEntity>& masterRacer)
{
    Fill(masterRacer, {masterRacer->SexName(), "6歳", masterRacer->ClassNameToString()}, false);
}

void BaseSlugProperty::Initialize(const Row<UserBattleRacerEntity>& userBattleRacer)
{
    // Battle racers are shown with the adult figure whatever their age.
    Fill(userBattleRacer,
         {ExSexEnum::Name(userBattleRacer->SexType()), userBattleRacer->AgeText(), userBattleRacer->ClassName()}, false);
}

void BaseSlugProperty::InitializeBackground(SexEnum sexType)
{
    const bool isFemale = sexType == SexEnum::Female;
    if (Background) Background->sprite = isFemale ? ImgWomen : ImgMen;
    if (SexValue) SexValue->color = isFemale ? ColorWomen : ColorMen;
}
