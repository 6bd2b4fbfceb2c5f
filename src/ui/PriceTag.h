#pragma once

#include <cstdint>

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "shared/ItemEnums.h"
#include "ui/CurrencyProperty.h"

class MasterItemEntity;

// What something costs, on a pill of the style "price-tag": nothing, gold, gems, friend points, or a piece of what the
// player owns already.
class PriceTag : public Component {
public:
    void Show(CostTypeEnum costType, std::int64_t price);
    // Shows how many the player owns: those that expire, with a ribbon, or else the others. If the player owns none, it
    // shows the price and returns true.
    bool Show(const MasterItemEntity& item);
    const std::string& Words() const { return PriceText->text; }

private:
    void ShowOwned(int itemId, std::int64_t amount);
    void Show(ItemEnum icon, const std::string& text);

    FIELD(::CurrencyProperty, CurrencyProperty);
    FIELD(Handle<Image>, PriceIcon);
    FIELD(Handle<Text>, PriceText);
    FIELD(Handle<Object>, PriceRibbon);
    FIELD(bool, hasUnit);  // "20万Ｇ" for "20万", "3枚" for "3"
};
