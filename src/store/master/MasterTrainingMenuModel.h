/*
 * Describes a row of the training menus: the ids of a course material, a treatment and a type,
 * which together pick the row, and the id of its effect. The getters give no way to change it.
 */
#pragma once

#include "store/master/MasterModel.h"

// A way to train on one of the courses, and its effect.
class MasterTrainingMenuEntity : public BaseEntity {
public:
    int EffectId() const { return effectId; }
    int TrainingCourseMaterialId() const { return trainingCourseMaterialId; }
    int TrainingTreatmentId() const { return trainingTreatmentId; }
    int TrainingTypeId() const { return trainingTypeId; }

private:
    FIELD(int, effectId, trainingCourseMaterialId, trainingTreatmentId, trainingTypeId);
};

class MasterTrainingMenuModel : public MasterModel<MasterTrainingMenuEntity, MasterTrainingMenuModel> {
public:
    Row<MasterTrainingMenuEntity> FindByTrainig(int materialId, int treatmentId, int typeId) const;
};
