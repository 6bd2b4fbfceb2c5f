/*
 * Turns typed Latin letters into katakana in place and keeps the caret right as the text shrinks.
 * Complete looks at the run of letters before the caret: a vowel ends a syllable, which is looked
 * up in kSyllables, while a consonant, a hyphen or an apostrophe can close an "n" before it. It
 * counts on being called after each inserted character, as InputField::Type does. Finish deals
 * with an "n" left at the end.
 */
#include "engine/ui/Romaji.h"

#include <algorithm>
#include <string_view>

namespace {
// A vowel's place in here is the index into `kana` below.
constexpr std::u16string_view kVowels = u"aiueo";

// The kana are in the order of kVowels. The first match counts, so "ky" comes before "y".
constexpr struct { std::u16string_view letters; std::u16string_view kana[5]; } kSyllables[] = {
    {u"ky", {u"キャ", u"キィ", u"キュ", u"キェ", u"キョ"}},  {u"gy", {u"ギャ", u"ギィ", u"ギュ", u"ギェ", u"ギョ"}},
    {u"sh", {u"シャ", u"シ", u"シュ", u"シェ", u"ショ"}},    {u"sy", {u"シャ", u"シィ", u"シュ", u"シェ", u"ショ"}},
    {u"ch", {u"チャ", u"チ", u"チュ", u"チェ", u"チョ"}},    {u"ty", {u"チャ", u"チィ", u"チュ", u"チェ", u"チョ"}},
    {u"ts", {u"ツァ", u"ツィ", u"ツ", u"ツェ", u"ツォ"}},    {u"ny", {u"ニャ", u"ニィ", u"ニュ", u"ニェ", u"ニョ"}},
    {u"hy", {u"ヒャ", u"ヒィ", u"ヒュ", u"ヒェ", u"ヒョ"}},  {u"my", {u"ミャ", u"ミィ", u"ミュ", u"ミェ", u"ミョ"}},
    {u"ry", {u"リャ", u"リィ", u"リュ", u"リェ", u"リョ"}},  {u"by", {u"ビャ", u"ビィ", u"ビュ", u"ビェ", u"ビョ"}},
    {u"py", {u"ピャ", u"ピィ", u"ピュ", u"ピェ", u"ピョ"}},  {u"jy", {u"ジャ", u"ジィ", u"ジュ", u"ジェ", u"ジョ"}},
    {u"zy", {u"ジャ", u"ジィ", u"ジュ", u"ジェ", u"ジョ"}},  {u"dy", {u"ヂャ", u"ヂィ", u"ヂュ", u"ヂェ", u"ヂョ"}},
    {u"th", {u"テャ", u"ティ", u"テュ", u"テェ", u"テョ"}},  {u"dh", {u"デャ", u"ディ", u"デュ", u"デェ", u"デョ"}},
    {u"xy", {u"ャ", u"ィ", u"ュ", u"ェ", u"ョ"}},
    {u"k", {u"カ", u"キ", u"ク", u"ケ", u"コ"}},             {u"g", {u"ガ", u"ギ", u"グ", u"ゲ", u"ゴ"}},
    {u"s", {u"サ", u"シ", u"ス", u"セ", u"ソ"}},             {u"z", {u"ザ", u"ジ", u"ズ", u"ゼ", u"ゾ"}},
    {u"t", {u"タ", u"チ", u"ツ", u"テ", u"ト"}},             {u"d", {u"ダ", u"ヂ", u"ヅ", u"デ", u"ド"}},
    {u"n", {u"ナ", u"ニ", u"ヌ", u"ネ", u"ノ"}},             {u"h", {u"ハ", u"ヒ", u"フ", u"ヘ", u"ホ"}},
    {u"b", {u"バ", u"ビ", u"ブ", u"ベ", u"ボ"}},             {u"p", {u"パ", u"ピ", u"プ", u"ペ", u"ポ"}},
    {u"m", {u"マ", u"ミ", u"ム", u"メ", u"モ"}},             {u"y", {u"ヤ", u"イ", u"ユ", u"イェ", u"ヨ"}},
    {u"r", {u"ラ", u"リ", u"ル", u"レ", u"ロ"}},             {u"l", {u"ラ", u"リ", u"ル", u"レ", u"ロ"}},
    {u"w", {u"ワ", u"ウィ", u"ウ", u"ウェ", u"ヲ"}},         {u"f", {u"ファ", u"フィ", u"フ", u"フェ", u"フォ"}},
    {u"v", {u"ヴァ", u"ヴィ", u"ヴ", u"ヴェ", u"ヴォ"}},     {u"j", {u"ジャ", u"ジ", u"ジュ", u"ジェ", u"ジョ"}},
    {u"c", {u"カ", u"シ", u"ク", u"セ", u"コ"}},             {u"x", {u"ァ", u"ィ", u"ゥ", u"ェ", u"ォ"}},
    {u"", {u"ア", u"イ", u"ウ", u"エ", u"オ"}},
};

char16_t Small(char16_t letter) { return letter >= u'A' && letter <= u'Z' ? letter - u'A' + u'a' : letter; }
bool IsLetter(char16_t letter) { return letter >= u'a' && letter <= u'z'; }
bool IsVowel(char16_t letter) { return kVowels.find(letter) != kVowels.npos; }

// Converts an "n" without a vowel. Drops the second one of "nn". Returns how much shorter the text has become.
std::size_t CloseN(std::u16string& text, std::size_t at)
{
    // Typing "nn" gives "ンn", as the second one may still begin ナ. If it does not, it is closed in
    // its turn, and dropped because it follows ン.
    text[at] = u'ン';
    if (at == 0 || text[at - 1] != u'ン') return 0;
    text.erase(at, 1);
    return 1;
}

std::u16string LettersBefore(const std::u16string& text, std::size_t caret)
{
    // Small letters, one for each unit of the text, so that a count of them is also a count of
    // units to replace.
    std::u16string letters;
    while (caret > 0 && IsLetter(Small(text[caret - 1]))) letters.insert(letters.begin(), Small(text[--caret]));
    return letters;
}
}

std::size_t Romaji::Complete(std::u16string& text, std::size_t caret)
{
    std::u16string letters = LettersBefore(text, caret);
    const auto replace = [&](std::size_t count, std::u16string_view kana) {
        // For "kyo" with the caret at 3, three units become キョ and the caret goes to 2.
        text.replace(caret - count, count, kana);
        return caret - count + kana.size();
    };

    if (caret > 1 && text[caret - 1] == u'\'' && Small(text[caret - 2]) == u'n') {
        text.erase(--caret, 1);
        return caret - CloseN(text, caret - 1);
    }
    if (letters.empty()) {
        if (caret == 0 || text[caret - 1] != u'-') return caret;
        // The caret has to move before `replace` uses it, or the wrong unit would be replaced.
        if (caret > 1 && Small(text[caret - 2]) == u'n') caret -= CloseN(text, caret - 2);
        return replace(1, u"ー");
    }
    const char16_t last = letters.back();
    letters.pop_back();
    // An "n" before another consonant gets no vowel any more: "nk" becomes "ンk". But "ny" waits,
    // as it may become ニャ.
    if (!IsVowel(last)) return letters.ends_with(u'n') && last != u'y' ? caret - CloseN(text, caret - 2) : caret;

    // The last entry has no letters and matches anything, so a syllable is always found.
    const auto& syllable = *std::ranges::find_if(
        kSyllables, [&](const auto& each) { return letters.ends_with(each.letters); });
    letters.resize(letters.size() - syllable.letters.size());
    std::u16string kana(syllable.kana[kVowels.find(last)]);
    // For "tta" the letters left over end with another "t", which gives ッタ; "tcha" gives ッチャ. The
    // doubled letter is replaced as well, hence the isDoubled in the count.
    const bool isDoubled = (!syllable.letters.empty() && letters.ends_with(syllable.letters.front())) ||
                           (syllable.letters == u"ch" && letters.ends_with(u't'));
    if (isDoubled) kana.insert(kana.begin(), u'ッ');
    return replace(syllable.letters.size() + 1 + isDoubled, kana);
}

int Romaji::Surplus(const std::u16string& text, std::size_t caret)
{
    constexpr int kMost = 2;  // "ssh" may become ッシ
    // One letter stands for at least one kana and is no surplus: "k" gives 0, "sh" 1 and "ssh" 2.
    return std::clamp(static_cast<int>(LettersBefore(text, caret).size()) - 1, 0, kMost);
}

void Romaji::Finish(std::u16string& text)
{
    if (!text.empty() && Small(text.back()) == u'n') CloseN(text, text.size() - 1);
}
