/*
 * Answers questions about the slugs in the battle team and narrows the team's add and remove
 * notifications to one place. IsIn holds the test for a place, which the lookup and both event
 * streams share.
 */
#include "data/UserBattleRacerModel.h"

#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/text/StringUtil.h"
#include "store/master/MasterJockeyModel.h"

namespace {
auto IsIn(BattleRegisterTypeEnum place)
{
    // Captures the place by value, because the test lives on inside a stream after the function
    // that made it has returned.
    return [=](const UserBattleRacerEntity& racer) { return racer.BattleRacerTypeId() == place; };
}

template <class Change>
Stream<Change> Only(BattleRegisterTypeEnum place, const Stream<Change>& changes)
{
    return changes.Where([isInPlace = IsIn(place)](const Change& change) { return isInPlace(*change.item); });
}
}

bool UserBattleRacerEntity::StillRaces() const
{
    // The slug on the farm is looked up afresh, since this row is only a copy: null means that it
    // is gone.
    const auto racer = UserRacerModel::Get()->FindById(uri);
    return racer && ExRacerClassEnum::IsRacer(racer->RacerClassType());
}

Row<MasterJockeyEntity> UserBattleRacerEntity::MasterJockey() const { return MasterJockeyModel::Get()->FindById(ji); }
std::string UserBattleRacerEntity::AgeText() const { return std::to_string(ag) + GameConstants::Unit::SlugAge; }
const char* UserBattleRacerEntity::NoParent() const { return GameConstants::String::None; }

std::string UserBattleRacerEntity::WeightString(bool isToRed, int weightStep) const
{
    const auto emphasize = [=](const std::string& text) {
        return isToRed ? StringUtil::Emphasize(text) : text;
    };
    // The step is added before comparing: weight 410, step 10 and ideal weight 400 give 420 and a
    // difference of 20, shown as "420kg(+20)".
    const int weight = Weight() + weightStep, difference = weight - IdealWeight();
    const std::string text = emphasize(std::to_string(weight) + GameConstants::Unit::Weight);
    if (difference == 0) return text;
    // A negative number brings its own sign, so only the plus is added. The brackets stay outside
    // the emphasis.
    return text + "(" + emphasize((difference > 0 ? "+" : "") + std::to_string(difference)) + ")";
}

Row<UserBattleRacerEntity> UserBattleRacerModel::FindByBattleRacerType(BattleRegisterTypeEnum battleRacerTypeId)
{
    return FindBy(IsIn(battleRacerTypeId));
}

Row<UserBattleRacerEntity> UserBattleRacerModel::FindByUserRacerId(int userRacerId)
{
    // Gives a single row even if the slug holds several places.
    return FindBy([=](const UserBattleRacerEntity& racer) { return racer.UserRacerId() == userRacerId; });
}

Stream<UserBattleRacerModel::Change> UserBattleRacerModel::AddEvent(BattleRegisterTypeEnum battleRacerTypeId)
{
    return Only(battleRacerTypeId, ObserveAdd());
}

Stream<UserBattleRacerModel::Change> UserBattleRacerModel::RemoveEvent(BattleRegisterTypeEnum battleRacerTypeId)
{
    return Only(battleRacerTypeId, ObserveRemove());
}
