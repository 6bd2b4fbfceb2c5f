/*
 * Reads the race being held out of tsi, a JSON text that is parsed again at each call. Read picks
 * one entry from its top level, ReadList expects that entry to be a list, and ToInt accepts a
 * number in either form; the entity's methods turn the results into master rows, enum values or
 * the player's slug.
 */
#include "data/UserHoldRaceModel.h"

#include "data/UserRacerModel.h"
#include "engine/Json.h"
#include "framework/ExNumber.h"
#include "framework/enums/RaceRacerTypeEnum.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacecourseInfoModel.h"

template std::shared_ptr<UserHoldRaceModel> CacheManager::GetClass();

namespace {
Value Read(const std::string& state, std::string_view key)
{
    const auto document = Json::Read(state);
    const auto entries = document ? document->Map() : nullptr;
    // Text that is not JSON, or whose top level is not a map, gives an empty Value.
    return entries ? (*entries)[key] : Value();
}

ValueList ReadList(const std::string& state, std::string_view key)
{
    const auto list = Read(state, key).List();
    return list ? *list : ValueList();
}

// The server may write a number as a text.
int ToInt(const Value& value) { return ExNumber::ToInt(value.Text() ? *value.Text() : Json::Write(value), 0); }
}

ValueList UserHoldRaceEntity::JoinedRacerList() const { return ReadList(tsi, "jr"); }

Row<UserRacerEntity> UserHoldRaceEntity::PlayerRacer() const
{
    for (const Value& joined : JoinedRacerList()) {
        const auto racer = joined.Map();
        // An entry that is not a map, or whose "rt" is not a text, leaves this null and is passed
        // over.
        const std::string* type = racer ? (*racer)["rt"].Text() : nullptr;
        if (type && ExRaceRacerTypeEnum::TypeByName2(*type) == RaceRacerTypeEnum::PLAYER)
            return UserRacerModel::Get()->FindById(ToInt((*racer)["ri"]));
    }
    return nullptr;
}

Row<MasterRaceCardEntity> UserHoldRaceEntity::MasterRaceCard() const
{
    // Both 17 and "17" under "rc4" lead to the card with id 17.
    return MasterRaceCardModel::Get()->FindById(ToInt(Read(tsi, "rc4")));
}

std::vector<Row<MasterRacecourseInfoEntity>> UserHoldRaceEntity::MasterRacecourseInfoList() const
{
    const auto card = MasterRaceCard();
    // Without a card there is no racecourse id to search by, so the list is empty.
    if (!card) return {};
    return MasterRacecourseInfoModel::Get()->FindAllByRacecourseTypeId(card->RacecourseId());
}

RaceCourseConditionEnum UserHoldRaceEntity::RaceCourseConditionType() const
{
    return static_cast<RaceCourseConditionEnum>(ToInt(Read(tsi, "rcp1")));
}

RacecourseWeatherEnum UserHoldRaceEntity::RaceCourseWeatherType() const
{
    return static_cast<RacecourseWeatherEnum>(ToInt(Read(tsi, "rwp")));
}

ValueList UserSaveRaceResultEntity::RaceResultList() const { return ReadList(tsi, "rrl"); }
