#pragma once

#include "engine/ui/Text.h"
#include "framework/BaseMonoBehaviour.h"
#include "racer/SlugIconProperty.h"

// The face in the notch of the heart, when both parents come from the same slug. It is hidden when they do not.
class SharedAncestorPresenter : public BaseMonoBehaviour {
public:
    void OnStart() override;

private:
    FIELD(Handle<Text>, NameValue);
    FIELD(::SlugIconProperty, SlugIconProperty);
};
