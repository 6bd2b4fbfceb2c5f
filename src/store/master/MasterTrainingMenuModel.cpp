#include "store/master/MasterTrainingMenuModel.h"

#include "framework/TrainingEnums.h"

Row<MasterTrainingMenuEntity> MasterTrainingMenuModel::FindByTrainig(int materialId, int treatmentId, int typeId) const
{
    // In the sewer there is only one way to train.
    if (materialId == static_cast<int>(TrainingCourseMaterialEnum::Groove)) treatmentId = typeId = 0;
    return FindWhere([=](const auto& menu) {
        return menu.TrainingCourseMaterialId() == materialId && menu.TrainingTreatmentId() == treatmentId &&
               menu.TrainingTypeId() == typeId;
    });
}
