#pragma once

#include <functional>

#include "engine/Stream.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"

// A field to type into. What is being composed with the desktop's input method is shown in place, but not in `text`.
class InputField : public Component, public TapHandler {
public:
    // What becomes of a character that is to stand at `index`; 0 drops it. Also asked for pasted text.
    using Filter = std::function<char16_t(const std::string& text, int index, char16_t character)>;
    Filter filter;

    Stream<std::string> OnChange();  // by the player or by the game
    bool HasFocus() const;
    void Focus();
    void OnTap(const PointerEvent& event) override;

    FIELD(std::string, text);
    FIELD(int, limit);               // in UTF-16 units; 0: none
    FIELD(bool, hasLines);           // the enter key begins a new one
    FIELD(Handle<::Text>, Text);
    FIELD(Optional<::Text>, Placeholder);
};
