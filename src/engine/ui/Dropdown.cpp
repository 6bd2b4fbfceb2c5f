/*
 * Opens a copy of the hidden list on a layer over the whole screen, and closes it again when
 * something is chosen. Each row and the layer itself carry an OptionTrigger, whose tap leads to
 * Choose.
 */
#include "engine/ui/Dropdown.h"

#include "engine/Input.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Screen.h"

namespace {
const ComponentType<Dropdown> kType;

class OptionTrigger : public Component, public TapHandler {
public:
    void OnTap(const PointerEvent&) override
    {
        if (dropdown) dropdown->Choose(option);
    }
    Handle<Dropdown> dropdown;
    int option = -1;
};

void Listen(Object& part, Handle<Dropdown> dropdown, int option)
{
    const auto trigger = part.Add<OptionTrigger>();
    trigger->dropdown = dropdown;
    trigger->option = option;
}

Handle<Object> RootCanvasOf(Handle<Object> object)
{
    Handle<Object> canvas;
    // Goes on to the top instead of stopping at the first match, so the outermost canvas wins.
    for (; object; object = object->Parent())
        if (object->Get<Canvas>()) canvas = object;
    return canvas;
}
}

std::string Dropdown::Option() const
{
    return value >= 0 && value < std::ssize(options) ? options[static_cast<std::size_t>(value)] : "";
}

void Dropdown::OnTap(const PointerEvent&)
{
    if (!interactable || _open) return;
    const auto canvas = RootCanvasOf(Host());
    _open = Object::Make("OpenDropdown", canvas);
    _open->SetAnchoredPosition({0, 0});
    _open->SetSize(Screen::kSize);
    // Invisible, but a touch target by default, so taps beside the list land here.
    _open->Add<Box>()->color = Color::Rgba(0);
    Listen(*_open, this, -1);

    const auto list = List->Clone(List->Parent());
    list->SetParent(_open);
    list->SetActive(true);
    // Searched in the copy, so the original list keeps its row for the next time.
    const auto item = list->FindDescendant(Item->Name());
    for (std::size_t i = 0; i < options.size(); ++i) {
        const auto row = item->Clone(item->Parent());
        row->SetName(options[i]);
        row->SetActive(true);
        for (const auto& text : row->GetBelow<Text>()) text->text = options[i];
        Listen(*row, this, static_cast<int>(i));
    }
    // The pattern row has to go before LayOut, or it would take up space among the options.
    item->DestroyNow();
    _open->LayOut();
    App::Current().service<Input>().SetOpenList(this);
}

void Dropdown::Choose(int option)
{
    if (option >= 0) value = option;
    // Choose may run with no list open, as from OnDisable; the value is set all the same.
    if (!_open) return;
    _open->Destroy();
    _open = nullptr;
    App::Current().service<Input>().SetOpenList(nullptr);
}

// Fetches the text anew at each layout, so changes to `value` from code show up, too.
void Dropdown::OnLayout() { Label->text = Option(); }
