#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/enums/ExhaustionRecoveryEnum.h"
#include "ui/PriceTag.h"

// One of the ways to rest. In the trainer's question it also shows what it would do for the selected slug.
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
