/*
 * Draws one day of the calendar, with either a slug or an item as its present.
 */
#include "shop/LoginBonusProperty.h"

#include "framework/text/Format.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterItemModel.h"

namespace {
const ComponentType<LoginBonusProperty> kType;
}

void LoginBonusProperty::Initialize(const Row<MasterTotalLoginBonusEntity>& day, bool isDone)
{
    Host()->SetActive(static_cast<bool>(day));
    // A null day is hidden and must not be read below.
    if (!day) return;

    const bool isSlug = day->RelationType() == MasterTotalLoginBonusEntity::RelationEnum::Racer;
    ItemImage->Host()->SetActive(!isSlug);
    NamekujiIcon->SetActive(isSlug);
    CompletedPanel->SetActive(isDone);
    DayText->text = Format("{0}日目", {day->Count()});
    // Returns here because a racer's relation id is a key among the racers, not among the items.
    if (isSlug) return SlugIconProperty.Initialize(MasterBaseRacerModel::Get()->FindById(day->RelationId()));
    // Without an icon the image keeps the sprite it has.
    if (const Sprite icon = MasterItemModel::Get()->FindById(day->RelationId())->IconSpriteFromAssetBundle())
        ItemImage->sprite = icon;
}

void LoginBonusProperty::Darken() const
{
    Tick->SetActive(false);
    CompletedPanel->SetActive(true);
}
