#include "shop/RentedFacilityPresenter.h"

#include <algorithm>

#include "data/UserModel.h"
#include "framework/Format.h"
#include "shop/Facility.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterStableModel.h"

namespace {
const ComponentType<RentedFacilityPresenter> kType;
}

void RentedFacilityPresenter::ShowGrassland()
{
    const auto owner = UserModel::Player();
    Show(Facility::Of(*owner->MasterGrassland()), owner->GrasslandMonthsLeft());
}

void RentedFacilityPresenter::ShowStable()
{
    const auto owner = UserModel::Player();
    Show(Facility::Of(*owner->MasterStable()), owner->StableMonthsLeft());
}

void RentedFacilityPresenter::Show(const Facility& facility, int monthsLeft)
{
    ItemIcon->sprite = facility.picture;
    ItemNameText->text = Format("現在のサイズ：{0}", {facility.name});
    DescriptionText->text = Format("残り契約期間：{0}\n{1}", {BaseCalculation::TimeText(std::max(monthsLeft, 0)), facility.PlacesText()});
}
