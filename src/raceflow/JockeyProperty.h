#pragma once

#include "engine/Row.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "ui/PriceTag.h"

class MasterJockeyEntity;

// A jockey's card: who it is, what it can do, and what it has done for the selected slug.
class JockeyProperty {
public:
    using IsFieldGroup = void;

    void Initialize(const Row<MasterJockeyEntity>& masterJockey) const;

private:
    FIELD(Handle<Image>, JockeyImage);
    FIELD(Handle<Text>, JockeyNameValue, JockeyWinCountValue, JockeySkillValue, JockeyAbilityDescriptionValue,
          JockeyDescriptionValue);
    FIELD(Handle<PriceTag>, JockeyCost);
    FIELD(Optional<Text>, JockeyCostCaption);  // of his fee, or of the tickets that the player holds
};
