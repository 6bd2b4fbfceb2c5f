/*
 * Gathers literals for options, skills, races, the offer wall, labels and dialogs. String holds
 * labels, Unit bare words to set beside a number, and DialogMessage longer texts with line breaks
 * made by hand. A numbered placeholder binds the caller to the order of its values. Many texts
 * also carry rich-text tags, which must stay whole when the wording changes.
 */
#pragma once

#include "shared/Numbers.h"

// The fixed numbers and texts of the game. Format fills in the texts with {0}, {1}, …
namespace GameConstants {
// The keys of the player's options in Preferences.
constexpr const char* OPTION_NOTIFICATION = "Option-Notification";
// An option is stored under this exact text, so a changed key would leave the player's earlier
// choice unread.
constexpr const char* OPTION_APMAX = "Option-ApMax";
constexpr const char* OPTION_BGM = "Option-BGM";
constexpr const char* OPTION_SE = "Option-SE";

constexpr const char* BackKeyNotWork = "ここでバックキーは無効です。";
constexpr const char* OpensInBrowser = "ブラウザで 読む ページです。";
constexpr const char* CRASH_REPORT_RUNTIME_ERROR = "RuntimeError";

// Ids of skills: those that a race does not show, and those that help the racer itself.
constexpr int NoActivateSkillIdList[] = {3, 6, 11, 14, 15, 18, 19, 20, 28, 29, 30};
// Skills 3, 15, 18, 28 and 30 stand in both lists: a skill may help its racer and still not be
// shown. Test the two lists separately.
constexpr int PositiveSkillIdList[] = {1, 2, 3, 7, 8, 9, 10, 15, 18, 21, 22, 28, 30};

// Added to a racer's parameters at the start. The index is its StrategyEnum.
struct StrategyAdjustment { float speed, stamina, accleration, spirit; };
// Five rows, for the indices 0 to 4; a larger index would read past the end. With zeros
// throughout, adding a row leaves the parameters as they are.
constexpr StrategyAdjustment RACE_STRATEGY_PARAMETER_ADJUSTMENT[] = {
    {0, 0, 0, 0}, {0, 0, 0, 0}, {0, 0, 0, 0}, {0, 0, 0, 0}, {0, 0, 0, 0}};

// For the offer wall: the categories of events, and the numbers of the variables by which it groups players.
namespace OfferWall {
constexpr const char* Tutorial = "チュートリアル";
constexpr const char* Gacha = "なめクジ";
constexpr const char* BuyItem = "アイテム購入";
constexpr const char* BuyBroodmare = "母なめ購入";
constexpr const char* Racer = "なめ";
constexpr const char* Option = "オプション";
constexpr const char* Friend = "フレンド";

// Counts on from 2: Facilities is 3, Friends 4, Year 5. A name put in between would shift the
// numbers after it and so mix up the variables.
enum Cohort { TotalG1Wins = 2, Facilities, Friends, Year };
}

namespace String {
constexpr const char* Left = "左";
constexpr const char* Right = "右";
constexpr const char* In = "内";
constexpr const char* Out = "外";
constexpr const char* Straight = "直線";
constexpr const char* Slope = "坂";
constexpr const char* TightTurn = "小回り";
constexpr const char* ApMaxNotificationMessage = "オーナー、ヤル気が満タンになりました。時は来た！ それだけです！";
// The unit is in the text, so pass the bare number: 12 gives "体重 12kg 回復".
constexpr const char* FeedRecovery = "体重 {0}kg 回復";
constexpr const char* ExhaustionRecovery = "疲労 {0}% 回復";
constexpr const char* UnknownSlug = "不明";
constexpr const char* UserItemQuantity = "{0}所有";
constexpr const char* BroodmareSireName = "(母の父：{0})";
// Takes the place of the text above when the name is not known. It has no placeholder to fill.
constexpr const char* BroodmareSireUnknownName = "(母の父：不明)";
// An ordinal: 3 gives "3年目", the third year.
constexpr const char* CountYear = "{0}年目";
constexpr const char* Sire = "父：{0}";
constexpr const char* Broodmare = "母：{0}";
constexpr const char* Exhaustion = "{0}%";
constexpr const char* None = "なし";
// Reads "パスワードを表示しない". The negative spaces draw the letters together by an amount chosen for each
// pair, so new wording needs new spacing.
constexpr const char* NotShowPassword =
    "パ<space=-6>ス<space=-12>ワ<space=-10>ー<space=-12>ド<space=-8>"
    "を<space=-8>表<space=-6>示<space=-8>し<space=-10>な<space=-5>い";
// Reads "パスワードを表示する". The letters it shares with the label above have the same spacing; keep them
// equal, or they shift when one label replaces the other.
constexpr const char* ShowPassword =
    "パ<space=-6>ス<space=-12>ワ<space=-10>ー<space=-12>"
    "ド<space=-8>を<space=-8>表<space=-6>示<space=-8>す<space=-12>る";
constexpr const char* ChildBirthCountDown = "あ<space=-7>と{0}ヶ<space=-7>月";
// The minus belongs to the text, raised a little by voffset, so {0} must come without a sign: 5
// and 20 give "ヤル気-5(20)".
constexpr const char* ConsumeStaminaValue = "ヤル気<space=2><voffset=3>-</voffset>{0}({1})";
constexpr const char* SortReceiveNewestFirst = "入手が新しい順";
constexpr const char* SortReceiveOldestFirst = "入手が古い順";
constexpr const char* SortReceiveByType = "種類別";
constexpr const char* GachaBonusCount = "{0}回分";
constexpr const char* BonusProfit = "{0}おトク!";
// For several draws in a row: 10 gives "10回連続で引く". GachaCount below leaves out 連続, "in a row".
constexpr const char* GachaCountContinuous = "{0}<space=-4>回<space=-4>連<space=-4>続<space=-8>で<space=-6>引<space=-14>く";
constexpr const char* GachaCount = "{0}<space=-4>回<space=-4>引<space=-14>く";
constexpr const char* NormalGacha = "ノーマルなめクジ";
// The values are set in as they come, so pass the shorter distance first: 1000 and 1600 give
// "1000m-1600m".
constexpr const char* Distance = "{0}m-{1}m";
constexpr const char* ExpirationDate = "有効期限";
constexpr const char* RecommendedRace =
    "オ<space=-12>ス<space=-12>ス<space=-14>メ<space=-16>レ<space=-12>ー<space=-14>ス";
constexpr const char* OtherRaces =
    "そ<space=-12>の<space=-6>他<space=-6>の<space=-12>レ<space=-12>ー<space=-10>ス";
// Requests, wins, losses: 10, 3 and 7 give "…これまで10回依頼（3勝 7敗）".
constexpr const char* JockeyHistory = "…これまで{0}回依頼（{1}勝 {2}敗）";
}

namespace Unit {
// These have no placeholder, so the caller joins them to its number and minds the side: 倍 follows
// the number, オッズ goes before it.
constexpr const char* Length = "m";
constexpr const char* Month = "ヶ月";
constexpr const char* Year = "年";
constexpr const char* SlugAge = "歳";
// Means a jockey, while OfferWall::Racer means a slug; the two are not interchangeable.
constexpr const char* Racer = "騎手";
constexpr const char* Popularity = "番人気";
constexpr const char* Weight = "kg";
constexpr const char* Odds = "オッズ";
constexpr const char* Double = "倍";
constexpr const char* Battle = "戦";
constexpr const char* Win = "勝";
constexpr const char* Lose = "負";
constexpr const char* Hometown = "出身";
constexpr const char* Hour = "時";
constexpr const char* SlugCount = "匹";
}

namespace DialogMessage {
// The limits, 6 to 20 letters and digits, are mere words here. Whatever checks the password must
// use the same ones.
constexpr const char* InadequentPassword = "パスワードに不備があります。\n設定できるのは\n6〜20文字の半角英数のみです。";
constexpr const char* MissmatchPassword = "設定したパスワードと\n確認用に入力したパスワードが\n一致しません。";
// The size tag closes right after {0}, so the name alone changes size and the question keeps the
// label's own.
constexpr const char* SubmitSlugName = "<size=40>{0}</size>\n\nこの名前で　よろしいですか？";
constexpr const char* SubmitUserName = "{0}\n\nこの名前で　よろしいですか？";
constexpr const char* NetworkUnconnect = "ネットワークに接続できません。\n通信環境の良い環境でお試しください。";
constexpr const char* NetworkConnectError = "通信エラーが発生しました。\n通信環境の良い環境でお試しください。";
// Concerns the game's own server, so it advises a retry and then a restart, not a better
// connection as the network texts do.
constexpr const char* LocalServerGone =
    "ゲームのサーバーが こたえません。\n\nもういちど ためして だめなら、\nゲームを ひらきなおしてください。";
constexpr const char* NetworkTimeout = "タイムアウトが発生しました。\n通信環境の良い環境でお試しください。";
constexpr const char* BackToTitle = "エラーが発生しました。\nタイトルに戻ります。";
constexpr const char* CannotSave = "データを保存できませんでした。\n端末の空き容量をお確かめください。";
constexpr const char* ProhibitWord = "使えない言葉が含まれているため、\nその名前は使えません。";
// Reports a finished repair, so show it after the copy has been put back.
constexpr const char* FromTheCopy = "牧場の記録が こわれていたので、\nひかえから もどしました。";
// Promises that a new farm begins after OK. Until then the player may close the game and put a
// copy back, so nothing new may be written before the answer.
constexpr const char* FarmIsLost =
    "牧場の記録が みつかりません。\n\nフォルダの ひかえがあれば、いま\nゲームを閉じて もどしてください。\n"
    "なければ、OK のあと\nあたらしい牧場が はじまります。";
// Here the record exists but cannot be opened. The text names both files and says that the damaged
// one is kept, so it must be set aside under that name first. {0} goes below in small type.
constexpr const char* FarmIsDamaged =
    "牧場の記録 players.db が\nこわれていて、ひらけません。\n\nフォルダの ひかえがあれば、いま\nゲームを閉じて もどしてください。\n"
    "なければ、OK のあと\nあたらしい牧場が はじまります。\n\nこわれた記録は players.db.damaged\nとして とってあります。\n"
    "<size=18>{0}</size>";
// No new farm this time: after OK, 「はじめる」 opens the farm of the record that is there now.
constexpr const char* FarmIsReplaced =
    "牧場の記録 players.db が、\nべつのものに かわっています。\n\nOK のあと「はじめる」をおすと、\nその記録の牧場が ひらきます。";
// Sends the player to 「データ引き継ぎ」 on the title screen; the quoted name must match that button.
constexpr const char* AccountIsLost =
    "牧場をひらく 鍵のファイルが\n読めません。\n\n引き継ぎIDがあれば、タイトルの\n「データ引き継ぎ」で もどせます。\n"
    "なければ、あたらしい牧場が\nはじまります。";
constexpr const char* EnergyRecovery = "この父なめは子作りできません。\nエネルギー回復を行いますか？";
// {0} is the path of the folder that the player is told to copy, with the game closed.
constexpr const char* CopyTheFolder =
    "牧場は このパソコンの中にあります。\n\n引っこしは、ゲームを閉じて\nこのフォルダを コピーするだけです。\n<size=18>{0}</size>";
// Spells out the key of the setting, so renaming that key means changing this text too.
constexpr const char* PageWithoutAddress =
    "このページの アドレスが\n設定されていません。\n<size=18>settings の DREVALT_WEB_URI_PRODUCT</size>";
// Promises that the letter stays on this computer and is sent nowhere. The code that stores it has
// to keep to that.
constexpr const char* LetterStaysHere =
    "お手紙は このパソコンの中に\nしまわれ、どこにも送られません。\n\n先に「よくある質問」を\nごらんください。\nそれでも お手紙を書きますか？";
constexpr const char* LetterIsKept = "お手紙を しまいました。\n<size=18>{0}</size>";
constexpr const char* FailureContinuation = "データの引き継ぎに失敗しました。";
constexpr const char* CompleteContinuation = "データの引き継ぎが完了しました。";
// Speaks of a better chance, not a certainty. The spaces at the start of the later lines set them
// in under the text after ※.
constexpr const char* AttentionUseDrug =
    "※「禁断のクスリ」とは、男女の産み分けの効く\n  といわれる謎のクスリです。\n"
    "  使うことで希望の性別になりやすくなりますが\n  100％ではありません。\n";
// A name that ends in Confirm holds the report afterwards, not the question: RejectFriend asks,
// RejectFriendConfirm says that it is done. ConfirmUseDrug, with the word in front, is a question.
constexpr const char* RejectFriend = "「{0}」オーナー\nからのフレンド申請を拒否しますか？";
constexpr const char* RejectFriendConfirm = "フレンド申請を拒否しました。";
constexpr const char* CancelFriendRequest = "「{0}」オーナー\nへのフレンド申請を解除しますか？";
constexpr const char* CancelFriendRequestConfirm = "フレンド申請を解除しました。";
constexpr const char* NoFriendRequests = "申請中のオーナーがいません。";
constexpr const char* AcceptFriend = "「{0}」オーナー\nからフレンド申請が 届いています。\n\n承認しますか？";
constexpr const char* AcceptFriendConfirm = "フレンド申請を承認しました。";
// Ends an existing friendship, while CancelFriendRequest withdraws a request that is still open.
constexpr const char* CancellFriend = "「{0}」オーナー\n\n\tとのフレンドを解除しますか？";
constexpr const char* CancellFriendConfirm = "フレンドを解除しました。";
constexpr const char* GachaNomal = "ノーマルなめクジ（1日1回無料）を\n引きます。よろしいですか？";
constexpr const char* TrashItem = "{0}\nを破棄しますか？";
constexpr const char* TrashItemConfirm = "{0}\nを破棄しました。";
constexpr const char* EmptyReceivedBox = "受け取りボックスは空です。";
constexpr const char* AllRececived = "一括で受け取りました。\n\n詳細は受け取り履歴をご確認ください。";
constexpr const char* OverSire = "所有できる 父なめ が\n上限を超えています。\n父なめ を売却してください。";
constexpr const char* ReceivedGachaTicket = "{0}\nを使用しますか？";
constexpr const char* ReceiveItem = "{0}\nを受け取りました。";
constexpr const char* NoInBoxHistory = "受け取り履歴はありません。";
// At 12:00 this allows 12:05 to 14:00. The check of the entered time must use the same two limits.
constexpr const char* InvalidBattleTime = "指定できる時刻は、現在時刻から\n5分以上後で、最大2時間後までです。";
// {2} and {3} are the number of breedings before and after this one. The text does no sums, so the
// caller passes both.
constexpr const char* ExecuteBreed = "父なめ  {0}\n母なめ  {1}\n\nで  子作りを行いますか？\n\n  子作り回数  {2}回 → {3}回";
constexpr const char* SelectRacer = "「{0}」\nでよろしいですか？";
constexpr const char* SelectRacerConfirm = "「{0}」\nを手に入れました。";
constexpr const char* NonePrize = "獲得した賞金はありません。";
// {0} is the place. {1} must bring its own unit, since none follows it here.
constexpr const char* GetPrize = "{0}着　賞金　{1}を\n獲得しました！";
constexpr const char* PostFailed =
    "つぶやきに失敗しました。\nTwitter からログアウトします。\n再度つぶやく場合は\n「つぶやく」ボタンを押してください。";
// This and the next two take the same four values: name, number of draws, balance before and
// balance after. They differ in the currency, and the one for gems calls it プルタブ.
constexpr const char* FpGacha = "{0}を　{1}回引きます。\nよろしいですか？\n\nフレンドポイント\n{2} → {3}";
constexpr const char* GoldGacha = "{0}を　{1}回引きます。\nよろしいですか？\n\nゴールド\n{2} → {3}";
constexpr const char* GemGacha = "{0}を　{1}回引きます。\nよろしいですか？\n\nプルタブ\n{2} → {3}";
// The empty line at the end keeps whatever is appended apart from the question.
constexpr const char* Parchase = "「{0}」を\n購入しますか？\n\n";
constexpr const char* ParchaseConfirm = "「{0}」\nを購入しました。\nアイテムは直接付与されます。\n受け取りボックスには送られません。";
// Just spaces stand between the three values, so an arrow between two amounts has to be passed as
// a value itself.
constexpr const char* ParchaseUserItem = "所有数 {0} {1} {2}\n";
constexpr const char* ParchaseUserGem = "プルタブ {0} {1} {2}";
constexpr const char* ParchaseUserGold = "お金 {0} {1} {2}";
// A draw's extra has to be collected from 「受け取り」, whereas ParchaseConfirm says that bought items
// are credited directly.
constexpr const char* GetGachaOmake = "なめクジのオマケをゲットしました!!\n「受け取り」から受け取って下さい。";
constexpr const char* UpdateAppVersion = "アプリがバージョンアップしました。\nストアから更新してください。";
// The colour is GameColor::Red written out, since a literal cannot refer to it; change the two
// together.
constexpr const char* ConfirmUseDrug = "<color=#d03f3d>「禁断のクスリ」</color>を　使いますか？\n\n\n";
}
}
