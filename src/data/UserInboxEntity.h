#pragma once

#include "engine/DateTime.h"
#include "shared/InboxEnums.h"
#include "store/BaseEntity.h"

// An item, jockey's contract, slug or lottery ticket in the player's inbox, or one that was taken from it.
class UserInboxEntity : public BaseEntity {
public:
    UserInboxRelationEnum RelationType() const { return r; }
    int RelationId() const { return ri; }  // of the master item, or of the base racer
    int Amount() const { return qty; }
    std::string AmountToString() const;
    std::string ItemName() const;
    std::string ItemUnit() const;
    const std::string& Description() const { return d; }

    bool IsSire() const;
    bool IsRental() const { return er; }        // a slug that is only lent
    bool IsEnableDelete() const { return ed; }  // may be thrown away
    bool IsEnableAllReceive() const;            // can be received together with all others

    UserInboxStatusEnum StatusType() const { return s; }
    bool IsTaken() const;  // or thrown away, by the player
    UserInboxLimitTypeEnum LimitType() const { return lt; }
    int LifeTime() const { return l; }

    // In UTC.
    DateTime EndTime() const;  // 9999-12-31 23:59:59 if it never expires
    DateTime CreatedTime() const;
    DateTime UpdateTime() const;
    std::string UpdateTimeToString() const;
    std::string EndTimeToString() const;

private:
    FIELD(std::string, uc);
    FIELD(int, gi);
    FIELD(UserInboxRelationEnum, r);
    FIELD(int, ri, qty);
    FIELD(UserInboxLimitTypeEnum, lt);
    FIELD(int, l);
    FIELD(std::string, et);
    FIELD(bool, ed, er);
    FIELD(UserInboxStatusEnum, s);
    FIELD(std::string, d, ct, ut);
};
