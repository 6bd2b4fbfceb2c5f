/*
 * Edits a string in UTF-16 units and shows it with a caret. Typed and pasted text goes through
 * Type, which filters, converts and limits it unit by unit; Press moves the caret or erases;
 * Compose keeps unfinished text apart from `text`. Type and Press work on a UTF-16 copy and clamp
 * the caret first, because `text` can be set from outside in between. OnLayout then hands the
 * result of Shown to the Text part.
 */
#include "engine/ui/InputField.h"

#include <algorithm>
#include <cmath>

#include "engine/Time.h"
#include "engine/Utf16.h"
#include "engine/draw/RichText.h"
#include "engine/ui/Romaji.h"

namespace {
const ComponentType<InputField> kType;
constexpr double kBlink = 1;  // seconds

bool IsSecondHalf(char16_t unit) { return unit >= 0xdc00 && unit < 0xe000; }

// The index before or after the next character, whose surrogate pair is not split.
std::size_t Step(const std::u16string& text, std::size_t from, int way)
{
    // With a pair at 1 and 2, this goes from 1 to 3, and from 3 back to 1.
    do {
        if (way < 0 ? from == 0 : from >= text.size()) break;
        from = way < 0 ? from - 1 : from + 1;
    } while (from < text.size() && IsSecondHalf(text[from]));
    return from;
}
}

void InputField::Focus()
{
    if (_hasFocus) return;
    App::Current().service<Input>().SetTarget(this);
    _hasFocus = true;
    Press(Key::SelectAll);
}

void InputField::Leave()
{
    if (!_hasFocus) return;
    // Type takes its argument by reference and clears _composed at once, so the text is moved out
    // first. This has to come before OnDisable, which throws composed text away.
    Type(std::exchange(_composed, ""));  // text that the input method has not committed yet
    OnDisable();
    if (isKana) {
        std::u16string all = ToUtf16(text);
        Romaji::Finish(all);
        text = FromUtf16(all);
    }
}

void InputField::OnDisable()
{
    // Without the focus nothing may happen here, or the target of another field would be cleared.
    if (!std::exchange(_hasFocus, false)) return;
    _composed.clear();
    _isSelected = false;
    App::Current().service<Input>().SetTarget(nullptr);
}

void InputField::OnTap(const PointerEvent&)
{
    // A second tap lifts the selection. This is checked before Focus, or the first tap would lose
    // its selection again at once.
    if (_hasFocus) _isSelected = false;
    Focus();
}

std::string InputField::Selected() const { return _isSelected && !isHidden ? text : ""; }

void InputField::Compose(std::string composed)
{
    if (!composed.empty() && std::exchange(_isSelected, false)) text.clear();
    _composed = std::move(composed);
}

void InputField::Type(const std::string& typed)
{
    _composed.clear();
    // Emptying the text makes the clamp below put the caret at 0.
    if (!typed.empty() && std::exchange(_isSelected, false)) text.clear();
    std::u16string all = ToUtf16(text);
    _caret = std::min(_caret, all.size());
    for (char16_t character : ToUtf16(typed)) {
        if (character == u'\n' && !hasLines) continue;
        if (filter) character = filter(FromUtf16(all), static_cast<int>(_caret), character);
        if (character == 0) continue;
        std::u16string longer = all;
        longer.insert(_caret, 1, character);
        const std::size_t caret = isKana ? Romaji::Complete(longer, _caret + 1) : _caret + 1;
        const int surplus = isKana ? Romaji::Surplus(longer, caret) : 0;
        // With a limit of 5 and four kana, "sh" gets in as units 5 and 6, as its surplus is 1; "i"
        // then turns it into シ, which makes 5. Once a character does not fit, the rest is dropped.
        if (limit > 0 && std::ssize(longer) > limit + surplus) break;
        all = std::move(longer);
        _caret = caret;
    }
    text = FromUtf16(all);
}

void InputField::Press(Key key)
{
    if (!_composed.empty()) return;  // the input method handles the keys
    std::u16string all = ToUtf16(text);
    _caret = std::min(_caret, all.size());
    const std::size_t before = Step(all, _caret, -1), behind = Step(all, _caret, 1);
    // Enter keeps the selection, so that the line break typed below replaces the text.
    const bool wasSelected = key != Key::Enter && std::exchange(_isSelected, false);
    if (wasSelected && (key == Key::Backspace || key == Key::Delete)) return text.clear();
    switch (key) {
    case Key::Backspace:
        all.erase(before, _caret - before);
        _caret = before;
        break;
    case Key::Delete: all.erase(_caret, behind - _caret); break;
    case Key::Left: _caret = wasSelected ? 0 : before; break;
    case Key::Right: _caret = wasSelected ? all.size() : behind; break;
    case Key::Home: _caret = 0; break;
    case Key::End: _caret = all.size(); break;
    case Key::SelectAll:
        _caret = all.size();
        _isSelected = !all.empty();
        return;
    case Key::Enter: return hasLines ? Type("\n") : Leave();
    case Key::Back: return;
    }
    text = FromUtf16(all);
}

std::string InputField::Shown() const
{
    // One dot for each UTF-16 unit, so that _caret fits the dots too.
    const std::u16string all = isHidden ? std::u16string(ToUtf16(text).size(), u'●') : ToUtf16(text);
    if (!_hasFocus || _isSelected) return AsLetters(FromUtf16(all));
    const std::size_t caret = std::min(_caret, all.size());
    // The caret keeps its width while it is invisible, so that the letters after it do not move.
    const bool isLit = std::fmod(Time::RealSinceStart(), kBlink) < kBlink / 2;
    const std::string line = isLit ? "|" : "<color=#00000000>|</color>";
    const std::string composed = _composed.empty() ? "" : "<color=#4677c7>" + AsLetters(_composed) + "</color>";
    return AsLetters(FromUtf16(all.substr(0, caret))) + composed + line + AsLetters(FromUtf16(all.substr(caret)));
}

void InputField::OnLayout()
{
    Text->text = Shown();
    Text->isMarked = _isSelected;
    Text->isAsTyped = true;
    Object& line = *Text->Host();
    // The first layout notes the template's height, before the next line changes it.
    if (_lowest == 0) _lowest = line.Size().y;
    line.Resize({line.Size().x, std::max(_lowest, Text->PreferredHeight())});
    if (Placeholder) Placeholder->Host()->SetActive(text.empty() && !_hasFocus);
}
