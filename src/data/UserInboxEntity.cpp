/*
 * Turns the raw fields of an inbox entry into what the player sees: names, units, amount texts and
 * times. The relation type decides which master table the relation id belongs to, so names and
 * units go through two lookups that return null for entries of another kind. Missing master rows
 * give empty texts.
 */
#include "data/UserInboxEntity.h"

#include "data/LocalTimeText.h"
#include "shared/ItemEnums.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterItemModel.h"

namespace {
constexpr const char* kNever = "9999-12-31 23:59:59";

// Text that cannot be parsed becomes a default DateTime instead of an error.
DateTime Parse(const std::string& time) { return DateTime::Parse(time).value_or(DateTime()); }

Row<MasterItemEntity> ItemIn(const UserInboxEntity& entry)
{
    switch (entry.RelationType()) {
    case UserInboxRelationEnum::Items:
    case UserInboxRelationEnum::Jokeys:
    case UserInboxRelationEnum::Tickets: return MasterItemModel::Get()->FindById(entry.RelationId());
    default: return nullptr;
    }
}

// The type is tested first because the same number may be the id of both an item and a base racer.
Row<MasterBaseRacerEntity> RacerIn(const UserInboxEntity& entry)
{
    const bool isRacer = entry.RelationType() == UserInboxRelationEnum::Racers;
    return isRacer ? MasterBaseRacerModel::Get()->FindById(entry.RelationId()) : nullptr;
}
}

std::string UserInboxEntity::AmountToString() const
{
    // Relation ids are comparable with ItemEnum just for the Items type, so both conditions are
    // needed.
    const bool isGold = r == UserInboxRelationEnum::Items && static_cast<ItemEnum>(ri) == ItemEnum::Gold;
    return isGold ? BaseCalculation::MoneyText(qty, false, true) : std::to_string(qty);
}

std::string UserInboxEntity::ItemName() const
{
    if (const auto racer = RacerIn(*this)) return racer->Name();
    const auto item = ItemIn(*this);
    return item ? item->Name() : "";
}

std::string UserInboxEntity::ItemUnit() const
{
    const auto item = ItemIn(*this);
    return item ? item->Unit() : "";
}

bool UserInboxEntity::IsSire() const
{
    const auto racer = RacerIn(*this);
    return racer && ExRacerClassEnum::IsSire(racer->ClassType());
}

bool UserInboxEntity::IsEnableAllReceive() const
{
    // Tickets, and racers that are not sires, are left out and have to be received singly.
    return r == UserInboxRelationEnum::Items || r == UserInboxRelationEnum::Jokeys || IsSire();
}

bool UserInboxEntity::IsTaken() const
{
    return s == UserInboxStatusEnum::DeletedByReceipt || s == UserInboxStatusEnum::DeletedByDiscard;
}

DateTime UserInboxEntity::EndTime() const { return Parse(et.empty() ? kNever : et); }
DateTime UserInboxEntity::CreatedTime() const { return Parse(ct); }
DateTime UserInboxEntity::UpdateTime() const { return Parse(ut); }
std::string UserInboxEntity::UpdateTimeToString() const { return LocalTimeText(ut, "MM/dd(ddd) HH:mm"); }
std::string UserInboxEntity::EndTimeToString() const { return EndTimeText(et, "MM/dd(ddd)HH:mm"); }
