/*
 * Looks up a training menu by its course material, treatment and type, all three of which must
 * match.
 */
#include "store/master/MasterTrainingMenuModel.h"

#include "framework/enums/TrainingEnums.h"

Row<MasterTrainingMenuEntity> MasterTrainingMenuModel::FindByTrainig(int materialId, int treatmentId, int typeId) const
{
    // Groove is the sewer, which has only one training menu.
    if (materialId == static_cast<int>(TrainingCourseMaterialEnum::Groove)) treatmentId = typeId = 0;
    // The copies are taken after the change above: Groove with treatment 3 and type 2 looks for
    // the row with 0 and 0.
    return FindWhere([=](const auto& menu) {
        return menu.TrainingCourseMaterialId() == materialId && menu.TrainingTreatmentId() == treatmentId &&
               menu.TrainingTypeId() == typeId;
    });
}
