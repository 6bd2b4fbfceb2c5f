/*
 * Resolves the ids in a base racer's row to other rows and makes its texts. Parents and skills are
 * looked up on each call through the master models, and ids that mean "none" give null without a
 * lookup. The name functions turn a missing parent into a placeholder, so their callers need no
 * null check.
 */
#include "store/master/MasterBaseRacerEntity.h"

#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterRacerSkillModel.h"

// The one instantiation behind the extern template declaration in MasterBaseRacerModel.h; without
// it the program would not link wherever that declaration is relied on.
template std::shared_ptr<MasterBaseRacerModel> CacheManager::GetClass();

namespace {
Row<MasterBaseRacerEntity> Find(int id) { return id == 0 ? nullptr : MasterBaseRacerModel::Get()->FindById(id); }
// Any id below 1, negative ones included, stands for an empty skill slot.
Row<MasterRacerSkillEntity> FindSkill(int id) { return id < 1 ? nullptr : MasterRacerSkillModel::Get()->FindById(id); }
std::string NameOrUnknown(const Row<MasterBaseRacerEntity>& parent)
{
    // Covers both a parent id of 0 and an id that has no row.
    return parent ? parent->Name() : GameConstants::String::UnknownSlug;
}
}

std::string MasterBaseRacerEntity::AgeToString() const { return std::to_string(age) + GameConstants::Unit::SlugAge; }

int MasterBaseRacerEntity::AmountSaleBroodmare() const
{
    return ExRarityEnum::AmountSaleBroodmare(static_cast<RarityEnum>(rarityId));
}

std::string MasterBaseRacerEntity::DistanceToString() const
{
    // The two distances come from AnySlug, which derives them from the slug's distance id.
    return Format(GameConstants::String::Distance, {DistanceMin(), DistanceMax()});
}

Row<MasterBaseRacerEntity> MasterBaseRacerEntity::Sire() const { return Find(sireId); }
Row<MasterBaseRacerEntity> MasterBaseRacerEntity::Broodmare() const { return Find(broodmareId); }
std::string MasterBaseRacerEntity::SireNameToString() const { return NameOrUnknown(Sire()); }
std::string MasterBaseRacerEntity::BroodmareNameToString() const { return NameOrUnknown(Broodmare()); }

Row<MasterRacerSkillEntity> MasterBaseRacerEntity::MasterRacerSkill1() const { return FindSkill(skillId1); }
Row<MasterRacerSkillEntity> MasterBaseRacerEntity::MasterRacerSkill2() const { return FindSkill(skillId2); }
Row<MasterRacerSkillEntity> MasterBaseRacerEntity::MasterRacerSkill3() const { return FindSkill(skillId3); }
