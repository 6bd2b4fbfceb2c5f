#pragma once

#include "shared/ItemEnums.h"
#include "store/BaseModel.h"

// A lottery: what one go costs, and how many slugs it gives. Its id is the number of its GachaEnum.
class GachaEntity : public BaseEntity {
public:
    int GachaId() const { return gachaId; }
    int GachaGroupId() const { return gachaGroupId; }
    const std::string& Name() const { return n; }
    const std::string& Comment() const { return cm; }
    bool IsExistedComment() const { return !cm.empty(); }
    const std::string& Url() const { return u; }

    int CostId() const { return static_cast<int>(ci); }  // the number of a currency, or of a ticket
    CostTypeEnum CostType() const { return ci; }
    int Cost() const { return cs; }
    std::string CostToString() const;
    int Count() const { return cn; }        // slugs that are paid for
    int BonusCount() const { return bc; }   // and slugs that are added for free
    bool IsBonus() const { return bc > 0; }
    std::string CountToString() const;
    std::string BonusCountToString() const;
    std::string ConfirmText() const;  // the question before a draw, with what the player has and will have

    int GuaranteedRank() const { return gr; }
    int Limit() const { return l; }
    const std::string& StartTime() const { return st; }
    const std::string& EndTime() const { return et; }

private:
    std::string Ask(const char* question, const std::string& name, std::int64_t owned) const;

    FIELD(int, gachaId, gachaGroupId);
    FIELD(std::string, n, cm);
    FIELD(CostTypeEnum, ci);
    FIELD(int, cs, gr, l, t, bc, cn);
    FIELD(std::string, st, et, u);
};

// The lotteries on offer, as last sent by the server.
class GachaModel : public BaseModel<GachaEntity, GachaModel> {
public:
    std::vector<Row<GachaEntity>> FindAllByGachaGroupId(int gachaGroupId) const;
    Row<GachaEntity> FindByGachaId(int gachaId) const;
    Row<GachaEntity> FindDailyGacha() const;  // free once a day
    Row<GachaEntity> FindTicketGachaByRelationId(int relation_id) const;  // by the ticket's item id
};

// What comes along with a lottery.
class GachaBonusPackEntity : public BaseEntity {
public:
    int GachaId() const { return gi; }
    bool IsGachaBonus(int gachaId) const { return gi == gachaId; }
    const std::string& URL() const { return ur; }

private:
    FIELD(int, gi);
    FIELD(std::string, de, ur);
};

class GachaBonusPackModel : public BaseModel<GachaBonusPackEntity, GachaBonusPackModel> {
public:
    bool IsGachaBonus(int gachaId) const;
};
