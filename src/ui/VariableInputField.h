#pragma once

#include "engine/ui/Text.h"

// Makes a field of several lines as high as its text, if the text is higher than kFirstHeight.
class VariableInputField : public Component {
public:
    void OnStart() override;

private:
    FIELD(Handle<::Text>, Text);
};
