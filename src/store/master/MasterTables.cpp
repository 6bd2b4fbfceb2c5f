/*
 * Ties each master table to its key in the server's document, and updates or loads them all in one
 * pass. Both passes walk kTables and reach the models through BaseTable, so neither knows a
 * concrete type. Apply hands each table its rows and has it save them; Load reads the saved files
 * back in. Load needs a file for each table, so on a device without them Apply has to come first.
 */
#include "store/master/MasterTables.h"

#include "store/ExIO.h"
#include "store/master/MasterAdustEventsModel.h"
#include "store/master/MasterBaseRacerInbreedFactorModel.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterContinuationLoginBonusModel.h"
#include "store/master/MasterDownloadModel.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterEnergyRecoveryModel.h"
#include "store/master/MasterGameConstantModel.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterHometownModel.h"
#include "store/master/MasterItemGroupSetsModel.h"
#include "store/master/MasterItemModel.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterJockeySkillModel.h"
#include "store/master/MasterKnicksModel.h"
#include "store/master/MasterMissionModel.h"
#include "store/master/MasterRaceAgeConditionModel.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacePrizeItemModel.h"
#include "store/master/MasterRacecourseInfoModel.h"
#include "store/master/MasterRacecourseModel.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "store/master/MasterRacerColorModel.h"
#include "store/master/MasterRacerConditionCycleModel.h"
#include "store/master/MasterRacerCoverDistanceModel.h"
#include "store/master/MasterRacerDistanceModel.h"
#include "store/master/MasterRacerGrowthSpeedsModel.h"
#include "store/master/MasterRacerRarityModel.h"
#include "store/master/MasterRacerSkillConflictModel.h"
#include "store/master/MasterRacerSkillModel.h"
#include "store/master/MasterRandomRivalRacerNameModel.h"
#include "store/master/MasterRandomRivalRacerNameNgPairModel.h"
#include "store/master/MasterSaleRacerTimeSlotModel.h"
#include "store/master/MasterShopGemModel.h"
#include "store/master/MasterShopItemModel.h"
#include "store/master/MasterShopPromotionModel.h"
#include "store/master/MasterSireSellPriceModel.h"
#include "store/master/MasterStableModel.h"
#include "store/master/MasterTipsModel.h"
#include "store/master/MasterTotalLoginBonusModel.h"
#include "store/master/MasterTrainingMenuModel.h"

namespace {
// Makes the entry for one model. The lambda captures nothing, so it converts to the plain function
// pointer that Table holds, and its stated return type turns the model's own pointer into one to
// BaseTable. Model::Get() runs only when the entry is used, which lets the array be built at
// compile time.
template <class Model>
constexpr MasterTables::Table As(const char* key)
{
    return {key, []() -> std::shared_ptr<BaseTable> { return Model::Get(); }};
}

// A table that is not listed here is neither updated by Apply nor filled by Load. The keys must
// match the document and may differ from the class names: MasterDownloadModel goes by
// "asset_versions". The order decides which tables are already done when one of them fails.
constexpr MasterTables::Table kTables[] = {
    As<MasterBaseRacerModel>("racers"),
    As<MasterBaseRacerInbreedFactorModel>("racer_inbreed_factor_sets"),
    As<MasterRacerColorModel>("racer_colors"),
    As<MasterRacerDistanceModel>("racer_distances"),
    As<MasterGameConstantModel>("game_constants"),
    As<MasterRacerConditionCycleModel>("racer_condition_cycle"),
    As<MasterEffectModel>("effects"),
    As<MasterGrasslandModel>("grasslands"),
    As<MasterRacerGrowthSpeedsModel>("racer_growth_speeds"),
    As<MasterHometownModel>("hometowns"),
    As<MasterItemModel>("items"),
    As<MasterJockeyModel>("jockeys"),
    As<MasterJockeySkillModel>("jockey_skills"),
    As<MasterKnicksModel>("knicks"),
    As<MasterItemGroupSetsModel>("item_group_sets"),
    As<MasterRaceAgeConditionModel>("race_age_conditions"),
    As<MasterRaceCardModel>("race_cards"),
    As<MasterRacePrizeItemModel>("race_prize_items"),
    As<MasterRacerSkillModel>("racer_skills"),
    As<MasterRacerSkillConflictModel>("racer_skill_conflicts"),
    As<MasterRacecourseModel>("racecourses"),
    As<MasterRacecourseInfoModel>("racecourse_info"),
    As<MasterRacecoursePlaceModel>("racecourse_places"),
    As<MasterRacerRarityModel>("racer_rarities"),
    As<MasterRandomRivalRacerNameModel>("random_rival_racer_names"),
    As<MasterRandomRivalRacerNameNgPairModel>("random_rival_racer_names_ng_pairs"),
    As<MasterSaleRacerTimeSlotModel>("sale_racer_time_slots"),
    As<MasterShopGemModel>("shop_gems"),
    As<MasterShopItemModel>("shop_items"),
    As<MasterShopPromotionModel>("shop_promotion"),
    As<MasterSireSellPriceModel>("sire_sell_prices"),
    As<MasterStableModel>("stables"),
    As<MasterTrainingMenuModel>("training_menus"),
    As<MasterEnergyRecoveryModel>("energy_recoveries"),
    As<MasterMissionModel>("missions"),
    As<MasterRacerCoverDistanceModel>("racer_covered_distances"),
    As<MasterContinuationLoginBonusModel>("login_continuation_bonuses"),
    As<MasterTotalLoginBonusModel>("login_total_bonuses"),
    As<MasterDownloadModel>("asset_versions"),
    As<MasterAdustEventsModel>("adjust_events"),
    As<MasterTipsModel>("tips"),
};
}

// A view of the static array: nothing is copied, and it stays valid while the program runs.
std::span<const MasterTables::Table> MasterTables::All() { return kTables; }

void MasterTables::Apply(const ValueMap& document)
{
    // Rows are found by key, so the order inside the document does not matter. There is no
    // rollback: if the third table throws, the first two keep their new rows, and those after it
    // are not touched.
    for (const Table& table : kTables) table.Get()->UpdateAndSave(document[table.key].List());
}

void MasterTables::Load()
{
    for (const Table& table : kTables) {
        // Asked before loading, so that the message can name the key, as in "the file of racers is
        // missing". The tables ahead of it are filled by then and the later ones are not, so a
        // caller that catches this must not take the data as complete.
        if (!table.Get()->HasFile()) throw ReadFailure(std::string("the file of ") + table.key + " is missing");
        table.Get()->Load();
    }
}
