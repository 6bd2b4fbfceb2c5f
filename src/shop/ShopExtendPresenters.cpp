/*
 * Fills the two screens where a farm or a camp is rented: the present contract on top and the
 * others in a list below. The farm screen has a second use, recognized by its object's name, for
 * newborn foals without a place.
 */
#include "shop/ShopExtendPresenters.h"

#include "data/UserModel.h"
#include "shop/ShopExtendListNodePresenter.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterStableModel.h"
#include "ui/FillList.h"

namespace {
const ComponentType<ShopExtendGrasslandPresenter> kFarmType;
const ComponentType<ShopExtendStablePresenter> kCampType;
}

void ShopExtendGrasslandPresenter::OnStart()
{
    const int rentedId = UserModel::Player()->GrasslandId();
    const bool isFoalOver = Host()->Name() == "foalover";
    auto farms = MasterGrasslandModel::Get()->FindAllNotContract();
    // In that case farms with a lower id than the rented one are dropped: with farm 3 rented, 1
    // and 2 disappear.
    if (isFoalOver) std::erase_if(farms, [=](const auto& farm) { return farm->Id() < rentedId; });

    Rented->ShowGrassland();
    // The flag is set after the lines are filled. That is early enough, since they read it only
    // after a tap.
    for (const auto& line : FillList<ShopExtendFarmListNodePresenter>(ScrollView, farms)) line->isFoalOver = isFoalOver;
}

void ShopExtendStablePresenter::OnStart()
{
    Rented->ShowStable();
    FillList<ShopExtendStableListNodePresenter>(ScrollView, MasterStableModel::Get()->FindAllNotContract());
}
