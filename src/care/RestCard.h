#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/ExhaustionRecoveryEnum.h"
#include "ui/PriceTag.h"

// One of the ways in which a tired slug can rest; while the trainer asks, with what it would do for the selected one.
class RestCard : public Component {
public:
    void Show() const;

    FIELD(ExhaustionRecoveryEnum, recovery);
    FIELD(Handle<Image>, Picture);

private:
    FIELD(Handle<Text>, NameText, RecoveryText);
    FIELD(Optional<Text>, ExhaustionText);  // before and after
    FIELD(Handle<PriceTag>, Price);
};
