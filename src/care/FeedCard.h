#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "store/BaseEntity.h"
#include "ui/PriceTag.h"

// One kind of feed. In the trainer's question it also shows what it would do for the selected slug.
class FeedCard : public Component {
public:
    void Show(const Row<MasterItemEntity>& food);
    const Row<MasterItemEntity>& Food() const { return _food; }

private:
    FIELD(Handle<Image>, Picture);
    FIELD(Handle<Text>, NameText, RecoveryText);
    FIELD(Optional<Text>, WeightText);  // before and after
    FIELD(Handle<PriceTag>, Price);

    Row<MasterItemEntity> _food;
};
