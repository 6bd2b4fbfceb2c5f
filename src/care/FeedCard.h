#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/FeedEnum.h"
#include "store/BaseEntity.h"
#include "ui/PriceTag.h"

class MasterItemEntity;

// One of the feeds that a slug can have; while the trainer asks, with what it would do for the selected one.
class FeedCard : public Component {
public:
    void Show() const;
    Row<MasterItemEntity> Item() const;

    FIELD(FeedEnum, feed);
    FIELD(Handle<Image>, Picture);

private:
    FIELD(Handle<Text>, NameText, RecoveryText);
    FIELD(Optional<Text>, WeightText);  // before and after
    FIELD(Handle<PriceTag>, Price);
};
