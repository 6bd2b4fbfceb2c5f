/*
 * Fills one panel with the player's present farm or camp. Both public methods turn the rented
 * master row into a Facility, and a shared Show writes its picture, size, remaining contract time
 * and places.
 */
#include "shop/RentedFacilityPresenter.h"

#include "data/UserModel.h"
#include "framework/text/Format.h"
#include "shop/Facility.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterStableModel.h"

namespace {
const ComponentType<RentedFacilityPresenter> kType;
}

void RentedFacilityPresenter::ShowGrassland()
{
    Show(Facility::Of(*UserModel::Player()->MasterGrassland()));
}

void RentedFacilityPresenter::ShowStable()
{
    Show(Facility::Of(*UserModel::Player()->MasterStable()));
}

void RentedFacilityPresenter::Show(const Facility& facility)
{
    ItemIcon->sprite = facility.picture;
    ItemNameText->text = Format("現在のサイズ：{0}", {facility.name});
    // The contract is counted in months here, and TimeText turns them into words.
    const std::string timeLeft = BaseCalculation::TimeText(facility.monthsLeft);
    DescriptionText->text = Format("残り契約期間：{0}\n{1}", {timeLeft, facility.PlacesText()});
}
