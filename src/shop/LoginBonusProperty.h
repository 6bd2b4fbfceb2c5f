#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "racer/SlugIconProperty.h"
#include "store/master/MasterTotalLoginBonusModel.h"

// A day in the calendar of log-ins, and its present. A cell without a day is not there.
class LoginBonusProperty : public Component {
public:
    void Initialize(const Row<MasterTotalLoginBonusEntity>& day, bool isDone);
    void Darken() const;  // below the large stamp, which brings its own tick

private:
    FIELD(Handle<Text>, DayText);
    FIELD(Handle<Image>, ItemImage);
    FIELD(Handle<Object>, NamekujiIcon, CompletedPanel, Tick);
    FIELD(::SlugIconProperty, SlugIconProperty);
};
