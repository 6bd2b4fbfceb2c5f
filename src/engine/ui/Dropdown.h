#pragma once

#include "engine/Stream.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"

// One of several options, chosen from a list that opens below. The value stays when the options change.
class Dropdown : public Component, public TapHandler {
public:
    Dropdown() { interactable = true; }

    Stream<int> OnChange();  // by the player or by the game
    std::string Option() const;  // empty when the value lies past the end
    void OnTap(const PointerEvent& event) override;

    FIELD(int, value);
    FIELD(std::vector<std::string>, options);
    FIELD(bool, interactable);
    FIELD(Handle<Text>, Label);
    FIELD(Handle<Object>, List, Item);  // the list, and in it the row that each option copies
};
