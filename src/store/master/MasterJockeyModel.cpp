/*
 * Gives jockeys their texts, pictures and contract item, and finds the chosen and the default
 * jockey. Picture names are built from resourceId rather than the row id, while the contract is
 * found by the row id.
 */
#include "store/master/MasterJockeyModel.h"

#include "framework/GameConstants.h"
#include "framework/state/GameDataManager.h"
#include "framework/text/Format.h"
#include "store/master/MasterItemModel.h"

// Pairs with the extern template line in the header, so the instantiation lives in this file.
template std::shared_ptr<MasterJockeyModel> CacheManager::GetClass();

std::string MasterJockeyEntity::NameTextToString() const { return name + GameConstants::Unit::Racer; }
// People pictures are numbered from 5000: resourceId 3 gives "people/5003_1". Mark() uses the bare
// number, "slug/jockey_3".
Sprite MasterJockeyEntity::Portrait() const { return Sprite(Format("people/{0}_1", {5000 + resourceId})); }
Sprite MasterJockeyEntity::Mark() const { return Sprite(Format("slug/jockey_{0}", {resourceId})); }

Sprite MasterJockeyEntity::Tossed(const std::string& part) const
{
    const Sprite own(Format("people/{0}_{1}", {5000 + resourceId, part}));
    // A width of 0 means that the jockey has no such picture, so the one shared by all jockeys is
    // used, for example "people/jockey_cap".
    return own.Size().x > 0 ? own : Sprite("people/jockey_" + part);
}

Row<MasterItemEntity> MasterJockeyEntity::GetMasterItemEntity() const
{
    return MasterItemModel::Get()->FindByJockeyId(Id());
}

Row<MasterJockeyEntity> MasterJockeyModel::FindSelectedRaceJockey() const
{
    // Reads through _selectJockey, so a jockey must have been selected before this is called.
    return FindById(GameDataManager::Instance()->_selectJockey->Id());
}

int MasterJockeyModel::FindMinaraiJockeyID() const
{
    // The apprentice is taken to be the row with the lowest id, so adding a jockey with a lower id
    // changes the default. An empty table gives 0.
    const auto apprentice = std::ranges::min_element(FindAll(), {}, [](const auto& jockey) { return jockey->Id(); });
    return apprentice == FindAll().end() ? 0 : (*apprentice)->Id();
}
