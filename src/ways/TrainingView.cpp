#include "ways/TrainingView.h"

#include "data/UserModel.h"
#include "engine/NameOf.h"
#include "framework/FarmEnums.h"
#include "framework/GlobalValue.h"

Handle<Object> TrainingView::SpawnEatingPrefab()
{
    const auto place = ExStableEnum::EatingObjectPosition(static_cast<StableEnum>(UserModel::Player()->StableId()));
    const auto meal = Instantiate("Prefabs/Training/Eating");
    meal->SetWorldPosition(place.position);
    meal->SetWorldEulerAngles(place.rotation);
    const std::string chosen = "Trashcan_" + std::to_string(static_cast<int>(GlobalValue::selectFeed));
    for (const auto& part : meal->Children())
        if (part->Name().starts_with("Trashcan_")) part->SetActive(part->Name() == chosen);
    return meal;
}

std::string TrainingView::TrainingAnimationName(TrainingCourseMaterialEnum course)
{
    const auto world = static_cast<TrainingAnimaitionEnum>(course);  // they stand in the same order
    return world == TrainingAnimaitionEnum::None ? "" : NameOf(world);
}
