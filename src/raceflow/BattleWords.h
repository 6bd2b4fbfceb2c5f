/*
 * Holds the texts of the battle screens. The numbers in braces are filled by position, so a
 * changed pattern must still fit the order of the values that its callers pass.
 */
#pragma once

// What is said and asked around battles.
namespace BattleWords {
constexpr const char* Record = "対戦成績：{0}戦{1}勝";
constexpr const char* Register = "{0}を\n{1}の対戦用なめとして\n登録しますか？";
// Begins with an empty line because it is joined to the end of a question.
constexpr const char* ReplacesForEver = "\n\nいまの{0}は\nもう引退しているので、\nはずすと もどれません。";
constexpr const char* Leave = "{0}を\n対戦用なめ登録から\n削除しますか？";
constexpr const char* LeavesForEver = "\n\nもう引退しているので、\nはずすと もどれません。";
constexpr const char* LeaveConfirm = "対戦用なめを\n解除しました。";
constexpr const char* Create = "{0} {1}\n{2}スタート\n\n10億Ｇと ヤル気2で\n主催しますか？";
constexpr const char* Created = "主催レースを作成しました。";
constexpr const char* NotCreated = "主催レースを作成できませんでした。";
constexpr const char* Join = "「{0}」オーナー\nのレースに\n{1}で出ますか？";
constexpr const char* WaitingIsLost = "\n\nいま待っている対戦は なくなります。";
}
