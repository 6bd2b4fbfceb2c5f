#pragma once

#include "engine/ui/Text.h"

// Lets a field of several lines grow with what is written into it. It does not shrink again.
class VariableInputField : public Component {
public:
    void OnStart() override;

private:
    FIELD(Handle<::Text>, Text);
};
