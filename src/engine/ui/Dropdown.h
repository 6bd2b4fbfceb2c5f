#pragma once

#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"

// One of several options, chosen from a list that opens below. `value` stays when the options change. It has no event:
// use Watch to follow it.
class Dropdown : public Component, public TapHandler {
public:
    Dropdown() { interactable = true; }

    std::string Option() const;  // empty if `value` is past the end
    void OnTap(const PointerEvent& event) override;
    void Choose(int option);     // closes the list; -1 leaves the value as it is
    void OnDisable() override { Choose(-1); }
    void OnLayout() override;

    FIELD(int, value);
    FIELD(std::vector<std::string>, options);
    FIELD(bool, interactable);
    FIELD(Handle<Text>, Label);
    FIELD(Handle<Object>, List, Item);  // the hidden list, and in it the row that each option copies

private:
    Handle<Object> _open;  // covers the screen: a tap beside the list closes it
};
