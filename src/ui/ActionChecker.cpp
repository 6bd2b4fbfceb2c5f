/*
 * Searches the player's slugs for one with something left to do, and stores the combined answer in
 * a global flag. With no slugs at all the answer is false.
 */
#include "ui/ActionChecker.h"

#include <algorithm>

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "store/master/BaseCalculation.h"

bool ActionChecker::CanPregnancy()
{
    return UserModel::Player()->InGameMonth() == GameConstants::Value::PregnancyAvailableMonth &&
           std::ranges::any_of(UserRacerModel::Get()->FildAllPregnancyAvailableBroodmare(), [](const auto& broodmare) {
               // A broodmare with a recorded pregnancy no longer counts.
               return !UserRacerPregnancyHistoryModel::Get()->FindPregnancyBroodmareByBroodmareId(broodmare->Id());
           });
}

bool ActionChecker::CanStable()
{
    return std::ranges::any_of(UserRacerModel::Get()->FindAllFoal(),
                               [](const auto& foal) { return BaseCalculation::CalculateGrowSpeedTime(*foal) <= 0; });
}

bool ActionChecker::CanRacerAction()
{
    // One open action is enough: a slug that has raced but not trained still counts.
    return std::ranges::any_of(UserRacerModel::Get()->FindAllRacer(),
                               [](const auto& racer) { return !racer->IsRaced() || !racer->IsTrained(); });
}

bool ActionChecker::CanAction() { return CanPregnancy() || CanStable() || CanRacerAction(); }
// The flag is a snapshot, so call this again after an action has changed the answer.
void ActionChecker::UpdateCanActionFlag() { GlobalValue::_isRemainActionInMonth = CanAction(); }
