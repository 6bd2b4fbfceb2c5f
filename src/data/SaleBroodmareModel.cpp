/*
 * Builds the month's broodmare offers from the master data and records purchases.
 * OffersOfThisMonth is the common source: Initialize stores its result, and IsOfThisMonth compares
 * the stored rows with a fresh one. No month is stored with the rows.
 */
#include "data/SaleBroodmareModel.h"

#include "data/UserModel.h"
#include "framework/ExCollection.h"
#include "shared/Breeding.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterGameConstantModel.h"
#include "store/master/MasterSaleRacerTimeSlotModel.h"

Row<MasterBaseRacerEntity> SaleBroodmareEntity::MasterBaseRacer() const
{
    return MasterBaseRacerModel::Get()->FindById(racerId);
}

namespace {
auto OffersOfThisMonth()
{
    // Counts months from the start of the game, not from zero, to choose the sale slot.
    const int month = UserModel::ElapsedGameTime() - MasterGameConstantModel::INITIAL_ELAPSED_GAME_TIME();
    const auto offers = MasterSaleRacerTimeSlotModel::Get()->FindAllBySlotId(Rules::SaleSlotOf(month));
    return ExCollection::OrderBy(offers, [](const auto& offer) {
        const auto broodmare = offer->BaseRacerEntity();
        // An offer without a master row sorts as rarity 0 instead of failing.
        return broodmare ? broodmare->RarityId() : 0;
    });
}
}

bool SaleBroodmareModel::IsOfThisMonth() const
{
    constexpr auto racerId = [](const auto& offer) { return offer->RacerId(); };
    // Length and order must match as well, so the table has to keep the order in which Initialize
    // added the rows.
    return std::ranges::equal(FindAll(), OffersOfThisMonth(), {}, racerId, racerId);
}

void SaleBroodmareModel::Initialize()
{
    ValueList rows;
    // The ids are the positions 0, 1, 2 and so on, because the size is read before the row is
    // added.
    for (const auto& offer : OffersOfThisMonth())
        rows.push_back(ValueMap{{"id", static_cast<int>(rows.size())}, {"racerId", offer->RacerId()}});
    // The old rows go first, so that no surplus offer or isBuy mark of the last month remains.
    DeleteAll();
    UpdateAndAdd(rows);
    TrySave();  // after a failure, the shop builds the offers again when it opens
}

void SaleBroodmareModel::UpdateBuyBroodmare(int racerId)
{
    const auto broodmare = FindWhere([=](const auto& offer) { return offer.RacerId() == racerId; });
    if (!broodmare) return;
    broodmare->UpdateField({{"isBuy", true}});
    Save();
}
