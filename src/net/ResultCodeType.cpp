/*
 * Finds the Japanese text that the player sees for a refusal code. Message tries the table first,
 * then the codes that are deliberately silent, and builds a numbered error text for what remains.
 * This order matters, because the silent ranges also cover codes that have a row in the table.
 * ReplyForm.cpp puts its own wording ahead of this lookup for some codes, and recognises the
 * numbered text by its label.
 */
#include "net/ResultCodeType.h"

#include "framework/GameConstants.h"

namespace {
using Code = ResultCodeType;

// Searched from the top, so a second row for the same code would never be used. The order of rows
// has no other effect. A code that is left out is not an error: it becomes silent or gets the
// numbered text. The array is constexpr, so a text taken from elsewhere, such as
// InvalidBattleTime, has to be a constant too.
constexpr struct { Code code; const char* text; } kTexts[] = {
    {Code::UserErrorCouldNotDecreaseGem, "残念ながら残高不足です。"},
    {Code::UserErrorTooManyChildrenInGrassland, "今の牧場のサイズではこれ以上入りません。"},
    {Code::UserErrorTooManyChildrenOrBroodmareInGrassland, "今の牧場のサイズではこれ以上入りません。"},
    {Code::UserErrorTooManyRacerInStable, "今の合宿所のサイズではこれ以上入りません。"},
    {Code::UserErrorNotEnoughAmountItem, "残高が不足しています。"},
    {Code::UserErrorNameHasNGWord, "使えない言葉が含まれているため、その名前は使えません。"},
    {Code::UserErrorExpiredGrassland, "牧場の契約が切れています。"},
    {Code::UserErrorExpiredStable, "合宿所の契約が切れています。"},
    {Code::UserErrorCouldNotRaceAlreadyRaced, "今月はすでに出走済みです。"},
    {Code::UserErrorInvalidName, "使えない文字が使われている、又は文字数に問題があります。"},
    {Code::UserErrorNotZenkakuKana, "全角カタカタ以外の文字が含まれています。"},
    {Code::UserErrorMoreThan4ConsecutiveNumbers, "連続5文字以上の数字は入力できません。"},
    {Code::UserRacerErrorAlreadyTrained, "今月はすでに調教済みです。"},
    {Code::UserRacerErrorNotEnoughSpaceStable, "今の合宿所のサイズではこれ以上入りません。"},
    {Code::UserRacerErrorNotEnoughSpaceGlassland, "今の牧場のサイズではこれ以上入りません。"},
    {Code::UserRacerErrorTooMuchExhaustionForRace, "疲労度100%のため、出走できません。"},
    {Code::UserRacerErrorCouldNotRaceBecauseRaced, "今月はすでに出走済みです。"},
    {Code::UserRacerErrorCouldNotRaceBecauseResting, "お休み中のため、出走できません。"},
    {Code::UserRacerErrorCouldNotRaceBecauseAge, "出走条件が合わないため、出走できません。"},
    {Code::UserItemErrorItemExpired, "使用期限を過ぎているため使えません。\n削除します。"},
    {Code::BreedErrorBroodmareAgeNotWithin, "子作りできる年齢ではありません。"},
    {Code::BreedErrorExcessInbreeding, "インブリードが強すぎて子作りできません。"},
    {Code::BreedErrorsAlreadyPregnant, "この母なめは妊娠中です。"},
    {Code::BreedErrorSireHasNoEnergy, "子作り可能回数が0なので、エネルギー回復してください。"},
    {Code::FriendErrorNotFoundFriend, "フレンドがみつかりませんでした。"},
    {Code::FriendErrorNotFoundRequestFriend, "フレンド申請がありません。"},
    {Code::FriendErrorCouldNotAddFriendRequest, "フレンド枠の最大数を越えました。"},
    {Code::FriendErrorAlreadyRequestedFriend, "すでにフレンド申請済です。"},
    {Code::FriendErrorCouldNotRequestFriendMyself, "自分にフレンド申請しようとしています。"},
    {Code::FriendErrorNotFoundFriendRequest, "すでに相手がフレンド申請を\n承認または拒否しています。\n再読み込みしてください。\n(戻る→フレンドリスト)"},
    {Code::FriendErrorAlreadyFriends, "すでにフレンドになっています。"},
    {Code::BattleErrorNotFoundUserRacer, "対戦用なめがみつかりませんでした。"},
    {Code::BattleErrorNotFoundBattle, "対戦レースがみつかりませんでした。"},
    {Code::BattleErrorInvalidStartTime, GameConstants::DialogMessage::InvalidBattleTime},
    {Code::BattleErrorCouldNotRemoveUserRacer, "このなめは 対戦を待っています。\nおわるまで 枠から はずせません。"},
    {Code::BattleErrorInvalidSex, "性別が合わないため、\nこの対戦には出られません。"},
    {Code::BattleErrorInvalidAge, "年齢が合わないため、\nこの対戦には出られません。"},
    {Code::BattleErrorInvalidRarity, "ランクが高すぎるため、\nこの対戦には出られません。"},
    {Code::BattleErrorInvalidColor, "体の色が合わないため、\nこの対戦には出られません。"},
    {Code::BattleErrorInvalidJockey, "主戦騎手が見習いではないため、\nこの対戦には出られません。"},
    {Code::BattleErrorInvalidRacecourse, "このコースでは対戦できません。"},
    {Code::BattleErrorInvalidBattleRacerType, "この枠には登録できません。"},
    {Code::BattleErrorCouldNotStartBattle, "この対戦レースは、いまは\nはじめられません。"},
    {Code::BattleErrorNotFoundInvitationId, "そのレースIDの対戦レースは\nみつかりませんでした。"},
    {Code::ContinuationErrorInvalidContinuationCode, "引き継ぎIDが無効です。"},
    {Code::ContinuationErrorNotFoundContinuationCode, "引き継ぎIDが見つかりません。"},
    {Code::ContinuationErrorInvalidContinuationPassword, "引き継ぎパスワードが無効です。"},
    {Code::ContinuationErrorNotFoundContinuationPassword, "引き継ぎパスワードが正しくありません。"},
    {Code::ContinuationErrorAlreadyDone, "すでに引き継ぎが完了しています。"},
    {Code::ContinuationErrorSameClient, "同じ端末で引き継ぎを行おうとしています。"},
    {Code::ContinuationErrorAccountLocked, "5回連続で入力に失敗したため\n引き継ぎIDをロックしました。\n\n10分後にやり直してください。"},
    {Code::GachaErrorReachTheLimit, "なめクジをひける制限回数に\n達しています。"},
    {Code::GachaErrorInsufficientBalance, "残念ながら残高不足です。"},
};

// Codes without a message: those for greetings after a race, and battle errors that are not in kTexts.
bool HasNoText(Code code)
{
    // The ranges are 2607 to 2609 and 2701 to 2730, with 2613 on its own between them. They follow
    // the order in the enum, so a member added inside a range becomes silent without a change
    // here. FriendErrorCouldNotRemoveAllRequest, 2610, lies just outside and gets a number.
    return (code >= Code::FriendErrorTimeoutEncourage && code <= Code::FriendErrorAlreadyDoneRequestEncourage) ||
           code == Code::FriendErrorNoFriends ||
           (code >= Code::BattleErrorUserRacerExists && code <= Code::BattleErrorCouldNotBecomeBattleRacer);
}
}

std::string ExResultCodeType::Message(ResultCodeType code)
{
    // Has to precede HasNoText: BattleErrorInvalidStartTime is 2708, inside the silent range, and
    // still shows its text.
    for (const auto& [known, text] : kTexts)
        if (known == code) return text;
    // A number without a member, such as 2115, has no name and gives an empty message too.
    if (HasNoText(code) || NameOf(code).empty()) return "";
    // The members have four digits, which are split after the first: 2101 becomes 902-101 and 9201
    // becomes 909-201.
    const std::string number = std::to_string(static_cast<int>(code));
    // Refuse searches for this label and cuts the text after the colon and space, so a change of
    // wording here must be made there too.
    return "エラーです。\n\nエラーコード: 90" + number.substr(0, 1) + "-" + number.substr(1);
}
