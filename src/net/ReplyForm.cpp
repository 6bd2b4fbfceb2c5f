/*
 * Turns a raw HTTP reply into JSON or an exception. Parse settles the gateway and maintenance
 * statuses first, then decrypts according to the form, reads the JSON, sets the server time and
 * finally looks for a refusal code. Refuse maps that code to an exception, after updating local
 * data for the few codes that need it.
 */
#include "net/ReplyForm.h"

#include "data/DailyGachaModel.h"
#include "data/ServerTime.h"
#include "data/UserItemModel.h"
#include "engine/Json.h"
#include "engine/Log.h"
#include "engine/device/Reports.h"
#include "engine/net/Gzip.h"
#include "engine/net/Http.h"
#include "framework/ExNumber.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "net/GameException.h"
#include "net/HttpClient.h"
#include "net/ServerMaintenance.h"
#include "net/TransportKeys.h"
#include "store/cipher/Transport.h"
#include "store/master/MasterItemModel.h"
#include "ui/CommonView.h"

namespace {
std::string Unpack(const HttpReply& reply)
{
    // Other encodings pass through unchanged, as plain text does.
    if (reply.Header("Content-Encoding") != "gzip") return reply.body;
    // 268,435,456 bytes, the limit handed to the unpacker.
    constexpr std::size_t kLongest = 256 * 1024 * 1024;
    auto text = Gzip::Unpack(reply.body, kLongest);
    if (!text) throw std::runtime_error("a reply is badly packed");
    return std::move(*text);
}

JsonClass ReadJson(const std::string& text)
{
    auto json = Json::Read(text);
    if (json) return JsonClass(std::move(*json));
    // A file server's answer for a missing file.
    if (text.find("<Error>") != text.npos)
        CommonView::CreateSystemWindow("ダウンロード中にエラーが発生しました。", true)->CloseWindowByOk();
    // Reached after the error window too, so the caller gets a failure in both cases.
    throw std::runtime_error("a reply is no JSON");
}

std::string ItemName(const JsonClass& payload)
{
    const auto item = MasterItemModel::Get()->FindById(ExNumber::ToInt(payload.NeedPart("i").NeedText("id"), 0));
    return item->Name();
}

void DeleteExpired(const JsonClass& payload)
{
    // The local rows are updated before the server is asked to delete the same ids.
    UserItemModel::Get()->UpdateAndSave(payload["ui"]);
    HttpClient::DeleteExpiredItemApi(payload.NeedIds("ui"));
}

// For some codes, the message here is more precise than that of ExResultCodeType.
std::string MessageOf(ResultCodeType code, const JsonClass& reply)
{
    switch (code) {
    case ResultCodeType::UserErrorNameHasNGWord: return "禁止語句が含まれています。";
    case ResultCodeType::UserItemErrorOverQuantityItem:
        return Format("{0}はこれ以上受け取れません。", {ItemName(reply.NeedPart("payload"))});
    case ResultCodeType::FriendErrorCouldNotRemoveFriend:
        return "すでに相手がフレンドを削除しています。\n再読み込みしてください。\n(戻る→フレンドリスト)";
    case ResultCodeType::FriendErrorAlreadyRequestedFriend:
        return "すでにフレンドになっているか\nフレンド申請中のため、\n申請できませんでした。";
    default: return ExResultCodeType::Message(code);
    }
}

[[noreturn]] void Refuse(const JsonClass& reply)
{
    const auto code = static_cast<ResultCodeType>(ExNumber::ToInt(reply.NeedText("code"), 0));
    Log::Info("the server refuses: " + std::to_string(static_cast<int>(code)) + " " + NameOf(code));
    // Leaves before the message lookup, because an expired session has its own exception type.
    if (code == ResultCodeType::CommonErrorAccessTokenExpired)
        throw ClientErrorAccessTokenExpiredException("セッションが切れました。\nタイトルへ戻ります。");

    const std::string message = MessageOf(code, reply);
    // A reply without a payload dictionary ends in a ValueError here, not in the GameException
    // below.
    if (code == ResultCodeType::UserItemErrorItemExpired) DeleteExpired(reply.NeedPart("payload"));
    if (code == ResultCodeType::GachaErrorReachTheLimit) {
        GlobalValue::isCheatDailyGacha = true;
        DailyGachaModel::Get()->SetExecuted();
    }
    // Matches the numbered fallback text of ExResultCodeType::Message, so codes with a text of
    // their own are not reported. For code 2101 the part after the colon is 902-101.
    if (message.find("エラーコード:") != message.npos)
        CrashReports::Get().Report(GameConstants::CRASH_REPORT_RUNTIME_ERROR, ExString::SubStringAfter(message, ": "));
    throw GameException(code, message);
}
}

JsonClass Parse(const HttpReply& reply, ReplyForm form)
{
    constexpr int kBadRequest = 400, kBadGateway = 502, kServiceUnavailable = 503;
    // Tested before unpacking, so the body of such a reply does not matter.
    if (reply.status == kBadGateway) throw BadGateWayException();
    std::string text = Unpack(reply);
    // The notice is read without decryption, whatever the form.
    if (reply.status == kServiceUnavailable)
        throw ServiceUnavailableException(ServerMaintenance::ToString(ReadJson(text)));

    // Servers other than the game's report an error by the status alone.
    if ((form == ReplyForm::Plain || form == ReplyForm::Letter) && reply.status >= kBadRequest)
        throw HttpError("the server has answered " + std::to_string(reply.status));
    // Encrypted forms get here with an error status as well, since their body can hold the code
    // that explains it.
    if (form == ReplyForm::Api) text = Transport::Open(text, TransportKeys::Reply());
    if (form == ReplyForm::MasterData) text = Transport::OpenDocument(text, TransportKeys::MasterData());
    const JsonClass json = ReadJson(text);
    const std::string date = reply.Header("Date");
    // Comes before Refuse, so a refusal also sets the clock. An Api date is passed on unchecked, a
    // Letter date only if it parses.
    if (form == ReplyForm::Api || (form == ReplyForm::Letter && DateTime::Parse(date))) ServerTime::Initialize(date);
    // The key alone marks a refusal, whatever its value. A reply whose top level is a list has no
    // dictionary and passes.
    if (json.GetDictionary() && json.GetDictionary()->Contains("code")) Refuse(json);
    return json;
}
