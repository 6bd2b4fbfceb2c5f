#pragma once

#include "engine/ui/Text.h"
#include "framework/BaseMonoBehaviour.h"
#include "racer/SlugIconProperty.h"

// The face of an ancestor that both parents share, in the notch of the heart. Hidden if they share none.
class SharedAncestorPresenter : public BaseMonoBehaviour {
public:
    void OnStart() override;

private:
    FIELD(Handle<Text>, NameValue);
    FIELD(::SlugIconProperty, SlugIconProperty);
};
