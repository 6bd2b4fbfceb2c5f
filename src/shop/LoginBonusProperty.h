#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "racer/SlugIconProperty.h"
#include "store/master/MasterTotalLoginBonusModel.h"

// A day in the calendar of log-ins, with its present. Hidden if `day` is null.
class LoginBonusProperty : public Component {
public:
    void Initialize(const Row<MasterTotalLoginBonusEntity>& day, bool isDone);
    void Darken() const;  // under the large stamp, which has a tick of its own

private:
    FIELD(Handle<Text>, DayText);
    FIELD(Handle<Image>, ItemImage);
    FIELD(Handle<Object>, NamekujiIcon, CompletedPanel, Tick);
    FIELD(::SlugIconProperty, SlugIconProperty);
};
