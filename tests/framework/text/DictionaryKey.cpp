/*
 * Checks that keys sort Japanese names as a dictionary does, whichever kana they are written in.
 */
#include "framework/text/DictionaryKey.h"

#include <gtest/gtest.h>

TEST(DictionaryKey, PutsNamesInTheOrderOfADictionary)
{
    // Voicing only breaks ties: ガイ follows カイ but precedes カイコ. A long mark sorts as its vowel, so
    // ナーメオ comes before なめ.
    const char* const names[] = {"アメ", "カイ", "ガイ", "カイコ", "カウ", "カヶス", "カサ", "ゴール", "コタツ", "シッケ",
                                 "ジツリョク", "シマント", "ジャガ", "シャケ", "ナーメオ", "なめ", "ナメオ"};
    for (std::size_t i = 1; i < std::size(names); ++i)
        EXPECT_LT(DictionaryKey(names[i - 1]), DictionaryKey(names[i])) << names[i];
}
