#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseMonoBehaviour.h"
#include "shared/ItemEnums.h"
#include "store/master/MasterItemEntity.h"
#include "ui/PriceTag.h"

// A drug that makes a son or a daughter likelier.
class DrugCard : public Component {
public:
    Row<MasterItemEntity> Item() const;

    FIELD(ItemEnum, drug);
    FIELD(Handle<Image>, Picture);
    FIELD(Handle<PriceTag>, Price);
};

// The drug that the adviser asks about.
class DrugDetail : public Component {
public:
    void Show(const DrugCard& card) const;

    FIELD(Handle<PriceTag>, Price);

private:
    FIELD(Handle<Image>, Picture);
    FIELD(Handle<Text>, NameText, DescriptionText);
};

// The shelf with the drugs, from which the player takes one or none.
class DrugShelf : public BaseMonoBehaviour {
public:
    // Null if the player takes none.
    RoutineOf<Row<MasterItemEntity>> Choose();

private:
    RoutineOf<Handle<DrugCard>> Touched() const;
    static RoutineOf<bool> IsWanted(Handle<DrugCard> card);

    FIELD(Handle<Button>, SelectDrugBackButton);
};
