#pragma once

#include <functional>

#include "engine/Input.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"

// A text field. What is being composed in an input method is shown, but is not in `text` yet. Use Watch to follow
// `text`. Focus selects all of the text.
class InputField : public Component, public TapHandler {
public:
    // Returns the character to insert at `index` instead of a typed or pasted one; 0 drops it.
    using Filter = std::function<char16_t(const std::string& text, int index, char16_t character)>;
    Filter filter;

    void Focus();       // typed text comes here from now on
    void Leave();
    bool HasFocus() const { return _hasFocus; }

    void Type(const std::string& typed);
    void Compose(std::string composed);
    void Press(Key key);
    std::string Selected() const;  // text to copy; empty if it is hidden

    void OnTap(const PointerEvent& event) override;
    void OnDisable() override;
    void OnLayout() override;

    FIELD(std::string, text);
    FIELD(int, limit);               // in UTF-16 units; 0: none
    FIELD(bool, hasLines, isHidden); // the enter key begins a new line; only dots are shown
    FIELD(bool, isKana);             // Latin letters become kana
    FIELD(Handle<::Text>, Text);
    FIELD(Optional<::Text>, Placeholder);

private:
    std::string Shown() const;

    std::string _composed;
    std::size_t _caret = 0;  // in UTF-16 units
    float _lowest = 0;       // the text's height in the template, its minimum
    bool _hasFocus = false;
    bool _isSelected = false;  // all of the text: what is typed next takes its place
};
