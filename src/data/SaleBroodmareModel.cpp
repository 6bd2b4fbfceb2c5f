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

void SaleBroodmareModel::Initialize()
{
    const int month = UserModel::ElapsedGameTime() - MasterGameConstantModel::INITIAL_ELAPSED_GAME_TIME();
    const auto offers = MasterSaleRacerTimeSlotModel::Get()->FindAllBySlotId(Rules::SaleSlotOf(month));
    const auto rarity = [](const auto& offer) {
        const auto broodmare = offer->BaseRacerEntity();
        return broodmare ? broodmare->RarityId() : 0;
    };

    ValueList rows;
    for (const auto& offer : ExCollection::OrderBy(offers, rarity))
        rows.push_back(ValueMap{{"id", static_cast<int>(rows.size())}, {"racerId", offer->RacerId()}});
    DeleteAll();
    UpdateAndSave(rows);
}

void SaleBroodmareModel::UpdateBuyBroodmare(int racerId)
{
    const auto broodmare = FindWhere([=](const auto& offer) { return offer.RacerId() == racerId; });
    if (!broodmare) return;
    broodmare->UpdateField({{"isBuy", true}});
    Save();
}
