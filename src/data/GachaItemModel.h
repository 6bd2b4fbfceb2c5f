/*
 * Four tables of plain rows that refer to one another by id, with no lookups of their own beyond
 * those of BaseModel. The two set tables pair ids, so that one lottery can appear in several
 * groups and one item in several lotteries.
 */
#pragma once

#include "store/BaseModel.h"

// How lotteries are put together, and when they are held. The server does not tell any of it yet.

class GachaGroupSetEntity : public BaseEntity {
public:
    int GroupId() const { return groupId; }
    int GachaId() const { return gachaId; }
    // Only stored here: a caller that needs the rows in this order must sort them itself.
    int SortNo() const { return sortNo; }

private:
    FIELD(int, groupId, gachaId, sortNo);
};
class GachaGroupSetModel : public BaseModel<GachaGroupSetEntity, GachaGroupSetModel> {};

class GachaItemEntity : public BaseEntity {
public:
    int GameItemId() const { return gameItemId; }
    int Rank() const { return rank; }
    int Rate() const { return rate; }

private:
    FIELD(int, gameItemId, rank, rate);
};
class GachaItemModel : public BaseModel<GachaItemEntity, GachaItemModel> {};

class GachaItemSetEntity : public BaseEntity {
public:
    int GachaId() const { return gachaId; }
    int GachaItemId() const { return gachaItemId; }
    int SortNo() const { return sortNo; }

private:
    FIELD(int, gachaId, gachaItemId, sortNo);
};
class GachaItemSetModel : public BaseModel<GachaItemSetEntity, GachaItemSetModel> {};

class GachaScheduleEntity : public BaseEntity {
public:
    // Both times are handed out as raw text, unlike those of GachaGroupEntity, so a caller has to
    // parse them before comparing.
    const std::string& StartTime() const { return startTime; }
    const std::string& EndTime() const { return endTime; }

private:
    FIELD(std::string, startTime, endTime);
};
class GachaScheduleModel : public BaseModel<GachaScheduleEntity, GachaScheduleModel> {};
