/*
 * Gives the object the preferred height of its text and keeps the width.
 */
#include "ui/VariableInputField.h"

#include "engine/Stream.h"

namespace {
const ComponentType<VariableInputField> kType;
constexpr float kFirstHeight = 245;
}

void VariableInputField::OnStart()
{
    // Heights up to 245 are dropped: after 300, a shorter text of 200 leaves the field at 300.
    Watch(this, [this] { return Text->PreferredHeight(); })
        .Where([](float height) { return height > kFirstHeight; })
        .Subscribe(this, [this](float height) { Host()->SetSize({Host()->Size().x, height}); });
}
