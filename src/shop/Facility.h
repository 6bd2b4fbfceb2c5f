#pragma once

#include <string>
#include <vector>

#include "engine/Row.h"
#include "engine/draw/Sprite.h"
#include "framework/enums/AchievementEnums.h"
#include "net/Api.h"
#include "shared/ItemEnums.h"

class MasterGrasslandEntity;
class MasterStableEntity;

// A farm or a camp that the player can rent for five years. Their contracts differ only in these fields.
struct Facility {
    struct Places { const char* whose; int count, nowCount, taken; };

    int id;
    std::string name;
    Sprite picture;
    CostTypeEnum costType;
    int cost;
    std::vector<Places> places;
    int monthsLeft;  // of the present contract; a new one replaces it
    const char* crowdedText;  // shown if the slugs that live in the present one do not fit
    AchievementEnum largest;
    const Api<void(int id)>& sign;

    static Facility Of(const MasterGrasslandEntity& farm);
    static Facility Of(const MasterStableEntity& camp);

    bool IsCrowded() const;
    std::string PlacesText() const;
    std::string ChangeText() const;  // from the present one
};
