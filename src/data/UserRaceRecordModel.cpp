/*
 * Serves the race records of the player's slugs, with grade and prize derived from the master race
 * card. Queries about one slug go through CareerOf, which groups the whole table by slug once and
 * reuses the groups until the table's version changes. Queries by jockey, card or grade filter the
 * table directly. Code that changes the table must therefore raise the version.
 */
#include "data/UserRaceRecordModel.h"

#include <algorithm>

#include "framework/ExCollection.h"
#include "framework/state/GlobalValue.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterRaceCardModel.h"

template std::shared_ptr<UserRaceRecordModel> CacheManager::GetClass();

using Records = UserRaceRecordModel::Records;

Row<MasterRaceCardEntity> UserRaceRecordEntity::RaceCard() const { return MasterRaceCardModel::Get()->FindById(rci); }

RaceGradeEnum UserRaceRecordEntity::RaceGradeType() const
{
    const auto raceCard = RaceCard();
    return raceCard ? raceCard->RaceGradeType() : RaceGradeEnum::None;
}

int UserRaceRecordEntity::Money() const
{
    const auto raceCard = RaceCard();
    // The prize depends on the finishing place and is not stored in the record; an unknown card
    // gives 0.
    return raceCard ? raceCard->GetPrizeMoney(ro) : 0;
}

const Records& UserRaceRecordModel::CareerOf(int userRacerId) const
{
    // The exchange notes the current version and returns the one that the cache was built for, so
    // a difference triggers one rebuild.
    if (std::exchange(_careersVersion, _version) != _version) {
        _careers.clear();
        // Nothing is sorted here: each career keeps the order of the table.
        for (const auto& record : FindAll()) _careers[record->userRacerId()].push_back(record);
    }
    // A slug without records gets an empty list, so the reference is valid for it, too.
    return _careers[userRacerId];
}

Records UserRaceRecordModel::FindAllByUserRacerId(int userRacerId) const
{
    // Sorts into a new list; the cached one stays oldest first.
    return ExCollection::OrderByDescending(CareerOf(userRacerId), &UserRaceRecordEntity::inGameTime);
}

Records UserRaceRecordModel::FindSelectUserRacerRecordList() const { return CareerOf(GlobalValue::selectedRacerId); }

Records UserRaceRecordModel::FindAllByJockeyId(int jockeyId) const
{
    return FindAllWhere([=](const auto& record) { return record.jockeyId() == jockeyId; });
}

Records UserRaceRecordModel::FindAllByRaceCardId(int id) const
{
    return FindAllWhere([=](const auto& record) { return record.raceCardId() == id; });
}

Records UserRaceRecordModel::FindAllByRaceGradeType(RaceGradeEnum gradeEnum) const
{
    return FindAllWhere([=](const auto& record) { return record.RaceGradeType() == gradeEnum; });
}

std::vector<UserRaceRecordModel::RideCount> UserRaceRecordModel::FindTopRideJockeyIDList() const
{
    // Jockeys enter in the order of their first ride. Rides with 7, 9, 7, 9, 4 give counts of 2, 2
    // and 1; reversed, that is 4, 9, 7, and sorting by count gives 9, 7, 4.
    std::vector<RideCount> rides;
    for (const auto& record : FindSelectUserRacerRecordList()) {
        const auto known = std::ranges::find(rides, record->jockeyId(), &RideCount::jockeyId);
        if (known == rides.end()) rides.push_back({record->jockeyId(), 1});
        else ++known->count;
    }
    if (rides.empty()) return {{MasterJockeyModel::Get()->FindMinaraiJockeyID(), 0}};

    // Among jockeys with equally many rides, the one with the latest first ride comes first.
    std::ranges::reverse(rides);
    return ExCollection::OrderByDescending(rides, &RideCount::count);
}

int UserRaceRecordModel::FindRideCountByJockeyId(int jockeyID) const
{
    return static_cast<int>(
        std::ranges::count(CareerOf(GlobalValue::selectedRacerId), jockeyID, &UserRaceRecordEntity::jockeyId));
}

int UserRaceRecordModel::FindWinOrLossCountByJockeyId(int jockeyID, bool isWin) const
{
    return static_cast<int>(std::ranges::count_if(CareerOf(GlobalValue::selectedRacerId), [=](const auto& record) {
        // With isWin false, any place other than the first counts as a loss.
        return record->jockeyId() == jockeyID && record->IsWin() == isWin;
    }));
}

void UserRaceRecordModel::DeleteByUserRacerId(int id)
{
    std::erase(_entityList, FindWhere([=](const auto& record) { return record.userRacerId() == id; }));
    // The list was changed directly, so without this CareerOf would go on returning the deleted
    // record.
    ++_version;
}
