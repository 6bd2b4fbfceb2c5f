/*
 * Sets up the meal in the training camp from the selected feed, and names the scene of a training
 * course.
 */
#include "ways/TrainingView.h"

#include "data/UserModel.h"
#include "engine/NameOf.h"
#include "engine/animation/TweenAnimation.h"
#include "engine/draw/World.h"
#include "framework/enums/FarmEnums.h"
#include "framework/state/GlobalValue.h"

Handle<Object> TrainingView::SpawnEatingPrefab()
{
    const auto place = ExStableEnum::EatingObjectPosition(static_cast<StableEnum>(UserModel::Player()->StableId()));
    const auto meal = Instantiate("Prefabs/Training/Eating");
    meal->SetWorldPosition(place.position);
    meal->SetWorldEulerAngles(place.rotation);
    const auto dish = meal->FindDescendant("Trashcan")->Get<Standee>();
    dish->picture = Sprite("feed/meal_" + std::to_string(static_cast<int>(GlobalValue::selectFeed)));
    // A picture of 250 by 120 gives a dish of 2.5 by 1.2, which is wider than high and so does not
    // play its animation at the start.
    const Vector2 size = dish->picture.Size() / 100.0f;
    dish->size = {size.x, size.y, 0};
    dish->Host()->Get<TweenAnimation>()->playsAtStart = size.x < size.y;  // a wide dish does not rock
    return meal;
}

std::string TrainingView::TrainingAnimationName(TrainingCourseMaterialEnum course)
{
    // The cast goes by number, so a value inserted into only one of the enums would lead later
    // courses to the wrong scene.
    const auto world = static_cast<TrainingAnimaitionEnum>(course);  // both enums have the same order
    return world == TrainingAnimaitionEnum::None ? "" : NameOf(world);
}
