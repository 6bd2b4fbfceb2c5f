/*
 * A tap changes nothing but `chosen`; the watcher then sets the look of all buttons, so a change
 * of `chosen` from elsewhere shows as well.
 */
#include "ui/Choices.h"

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "framework/touch/ExCustomTrigger.h"

namespace {
const ComponentType<Choices> kType;
}

Choices::Choices()
{
    chosen = 1;
    sound = "se_16";
}

void Choices::OnStart()
{
    const auto buttons = Host()->GetBelow<Button>();
    // The first button has index 0 and stands for 1; with `chosen` at 0, none matches.
    for (int i = 0; i < std::ssize(buttons); ++i)
        ExCustomTrigger::OnClick(buttons[i], sound).Subscribe(this, [this, i] { chosen = i + 1; });

    Watch(this, [this] { return chosen; }).Subscribe(this, [this, buttons] {
        for (int i = 0; i < std::ssize(buttons); ++i)
            buttons[i]->Host()->Get<Image>()->sprite = i + 1 == chosen ? chosenLook : otherLook;
    });
}
