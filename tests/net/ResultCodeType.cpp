/*
 * Checks which result codes have a text of their own, which get the general error text and which
 * stay silent.
 */
#include "net/ResultCodeType.h"

#include <gtest/gtest.h>

TEST(ResultCodeType, CodesWithoutWordsOfTheirOwnAreReported)
{
    // In the general text the first digit follows 90 and the other three come after the dash: 2101
    // becomes 902-101.
    const struct { int code; std::string message; } cases[] = {
        {2101, "エラーです。\n\nエラーコード: 902-101"}, {7523, "エラーです。\n\nエラーコード: 907-523"},
        {9000, "エラーです。\n\nエラーコード: 909-000"}, {2207, "残念ながら残高不足です。"},
        {2605, "すでにフレンド申請済です。"}, {2607, ""}, {2610, "エラーです。\n\nエラーコード: 902-610"},
        {2613, ""}, {2704, ""}, {2730, ""}, {2722, "このコースでは対戦できません。"}, {2115, ""}, {8502, ""}, {0, ""}, {-5, ""}, {99999, ""},
    };
    for (const auto& [code, message] : cases)
        EXPECT_EQ(ExResultCodeType::Message(static_cast<ResultCodeType>(code)), message) << code;
}
