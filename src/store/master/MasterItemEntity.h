/*
 * Describes one kind of item as a read-only row: what it is, what it costs, how many may be held
 * and how long it lasts. The getters hand out the stored fields unchanged, some both as an enum
 * and as a plain number. Only the effect and the icon need a lookup elsewhere, and both are
 * resolved anew on each call.
 */
#pragma once

#include "engine/draw/Sprite.h"
#include "shared/ItemEnums.h"
#include "store/BaseEntity.h"

// Declared only, to keep the effect table out of this header; code that reads the returned row
// must include MasterEffectModel.h.
class MasterEffectEntity;

// Something that can be owned, paid with or used up.
class MasterItemEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }
    const std::string& Description() const { return description; }
    const std::string& Unit() const { return unit; }  // the word after an amount
    ItemCategoryEnum ItemCategory() const { return category; }
    // Also marks variants: MasterItemModel::FindAllFood() keeps just the foods whose group number
    // equals their own id.
    int ItemGroupId() const { return static_cast<int>(groupId); }
    ::ItemGroupEnum ItemGroupEnum() const { return groupId; }
    // Says which table RelationId() points into, so the two must be read together.
    ItemRelationEnum Relation() const { return relation; }
    int RelationId() const { return relationId; }  // the jockey's id, if the item is a jockey's contract

    CostTypeEnum CostType() const { return costId; }
    int Cost() const { return cost; }
    // These three look at the currency alone, so an item priced at 0 gems is not free by this
    // test.
    bool IsCostTypeFree() const { return costId == CostTypeEnum::Free; }
    bool IsCostTypeGem() const { return costId == CostTypeEnum::Gem; }
    bool IsCostTypeGold() const { return costId == CostTypeEnum::Gold; }

    int MinQuantity() const { return minQty; }
    int MaxQuantity() const { return maxQty; }  // the most that the owner may hold
    int DefaultQuantity() const { return defaultQty; }
    bool IsForSale() const { return isForSale; }
    int Disposable() const { return disposable; }
    // Only the exact value 1 counts; any other nonzero number gives false.
    bool IsDisposable() const { return disposable == 1; }
    ItemLimitTypeEnum LimitType() const { return limitType; }
    int LimitTypeId() const { return static_cast<int>(limitType); }
    int LifeTime() const { return lifeTime; }
    // Both times are handed out as the stored text, not parsed.
    const std::string& StartTime() const { return startTime; }
    const std::string& EndTime() const { return endTime; }

    const std::string& DrugEffect() const { return drugEffect; }
    Row<MasterEffectEntity> MasterEffect() const;
    Sprite IconSpriteFromAssetBundle() const;

private:
    FIELD(std::string, name);
    FIELD(ItemCategoryEnum, category);
    // The leading colons are needed because the getter ItemGroupEnum() hides the enum of the same
    // name inside this class.
    FIELD(::ItemGroupEnum, groupId);
    FIELD(ItemRelationEnum, relation);
    FIELD(int, relationId, beforeId);
    FIELD(std::string, description, unit);
    FIELD(CostTypeEnum, costId);
    FIELD(int, cost);
    // May be empty; IconSpriteFromAssetBundle() then falls back to the default icon.
    FIELD(std::string, iconFile);
    FIELD(bool, isForSale);
    FIELD(int, defaultQty, maxQty, minQty, effectId, disposable);
    FIELD(std::string, drugEffect);
    FIELD(ItemLimitTypeEnum, limitType);
    FIELD(int, lifeTime);
    FIELD(std::string, startTime, endTime);
};
