#pragma once

#include "data/GachaModel.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "ui/PriceTag.h"

// One lottery: a button that draws, its price, and, on some, a badge for what makes it special. Hidden if it is null.
class LotteryOffer : public Component {
public:
    void Show(const Row<GachaEntity>& lottery);
    // Shows a group's lotteries in their order, as many as there are offers.
    static void ShowAll(const std::vector<Handle<LotteryOffer>>& offers, const std::vector<Row<GachaEntity>>& lotteries);

private:
    void ShowBonus() const;
    Routine Buy() const;

    Row<GachaEntity> _lottery;

    FIELD(Handle<Button>, GachaButton);
    FIELD(Handle<Text>, ButtonText);
    FIELD(Handle<PriceTag>, Price);
    FIELD(Optional<Object>, Bonus);
    FIELD(Optional<Text>, BonusText);
};
