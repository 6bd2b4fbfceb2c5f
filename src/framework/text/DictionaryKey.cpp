#include "framework/text/DictionaryKey.h"

#include "engine/Utf16.h"
#include "framework/text/ExString.h"

namespace {
// The letters in the first text count as those below them.
constexpr std::u16string_view kVariants = u"ァィゥェォガギグゲゴザジズゼゾダヂッヅデドバパビピブプベペボポャュョヮヴヵヶ";
constexpr std::u16string_view kLetters = u"アイウエオカキクケコサシスセソタチツツテトハハヒヒフフヘヘホホヤユヨワウカケ";
static_assert(kVariants.size() == kLetters.size());

// Five to a row, so that the letters of a column have the same vowel.
constexpr std::u16string_view kSounds =
    u"アイウエオカキクケコサシスセソタチツテトナニヌネノハヒフヘホマミムメモヤイユエヨラリルレロワイウエヲ";
}

std::string DictionaryKey(std::string_view name)
{
    const std::string katakana = ExString::ToKatakanaFromHiragana(name);
    std::u16string key;
    for (char16_t letter : ToUtf16(katakana)) {
        if (const auto place = kVariants.find(letter); place != kVariants.npos) letter = kLetters[place];
        if (letter == u'ー' && !key.empty())  // counts as the vowel that it lengthens
            if (const auto place = kSounds.find(key.back()); place != kSounds.npos) letter = kSounds[place % 5];
        key += letter;
    }
    return FromUtf16(key) + '\0' + katakana;  // カイ comes before ガイ
}
