/*
 * Fills a jockey's card from the master data and from the player's own race records. It keeps
 * nothing itself, so Initialize has to run again when the jockey or the records change.
 */
#include "raceflow/JockeyProperty.h"

#include "data/UserRaceRecordModel.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "store/master/MasterItemEntity.h"
#include "store/master/MasterJockeyModel.h"

void JockeyProperty::Initialize(const Row<MasterJockeyEntity>& masterJockey) const
{
    const int id = masterJockey->Id();
    const auto records = UserRaceRecordModel::Get();
    JockeyImage->sprite = masterJockey->Portrait();
    JockeyNameValue->text = masterJockey->NameTextToString();
    // The values go in by position: rides first, then the two counts for true and false.
    JockeyWinCountValue->text = Format(GameConstants::String::JockeyHistory,
                                       {records->FindRideCountByJockeyId(id), records->FindWinOrLossCountByJockeyId(id, true),
                                        records->FindWinOrLossCountByJockeyId(id, false)});
    // Show fills in the cost and also reports whether it is a fee, which decides the caption.
    // Layouts without a caption are allowed.
    const bool hasFee = JockeyCost->Show(*masterJockey->GetMasterItemEntity());
    if (JockeyCostCaption) JockeyCostCaption->text = hasFee ? "依頼料" : "手持ちの券";
    JockeySkillValue->text = masterJockey->AbilityName();
    JockeyAbilityDescriptionValue->text = masterJockey->AbilityDescription();
    JockeyDescriptionValue->text = masterJockey->Description();
}
