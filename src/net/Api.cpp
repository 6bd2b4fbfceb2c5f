/*
 * Turns a declared call and its arguments into a request and applies the reply to the local
 * tables. Fill builds the request; AskForReply marks the tables and attaches what to do on a reply
 * or a refusal. Ask builds on it, drops the content of the reply and adds a transaction if a step
 * names a repository. Send runs no steps.
 */
#include "net/Api.h"

#include "engine/Json.h"
#include "framework/AppDefine.h"
#include "net/BaseHttpClient.h"
#include "net/CallHeaders.h"
#include "net/EscapePath.h"
#include "net/NetworkManager.h"
#include "store/BaseTable.h"
#include "store/db/Transaction.h"

int Reply::Argument(std::size_t place) const { return StoredRow::Convert<int>(_arguments.at(place), "an argument"); }

HttpRequest AnyApi::Fill(const ValueList& arguments) const
{
    const std::string_view request = _request;
    const auto space = request.find(' ');
    std::string path(request.substr(space + 1));
    ValueMap body;
    auto key = _keys.begin();
    // For "POST /a/{0}" with the key "name", the arguments 7 and "Momo" give the path "/a/7" and a
    // body with name = "Momo".
    for (std::size_t i = 0; i < arguments.size(); ++i) {
        const std::string place = "{" + std::to_string(i) + "}";
        const auto at = path.find(place);
        if (at != path.npos)
            path.replace(at, place.size(), EscapePath(StoredRow::Convert<std::string>(arguments[i], "an argument")));
        else if (*key) body.Append(*key++, arguments[i]);
        else if (const auto whole = arguments[i].Map()) body = *whole;
    }

    HttpRequest filled{.method = std::string(request.substr(0, space)),
                       .address = AppDefine::REQUEST_URI() + path,
                       .headers = CallHeaders({"Content-Type", "at", "Accept-Encoding"})};
    if (filled.method != "GET") filled.body = Json::Write(body);
    return filled;
}

Stream<JsonClass> AnyApi::AskForReply(ValueList arguments) const
{
    BaseHttpClient::Call call{.request = Fill(arguments)};
    std::vector<std::shared_ptr<BaseTable>> tables;
    for (const Step* step : AllSteps()) {
        const auto table = step->table ? step->table() : nullptr;
        // Steps may share a table; it is listed once, so that it is marked and saved once for each
        // call.
        if (table && std::ranges::find(tables, table) == tables.end()) tables.push_back(table);
        call.changesTables |= step->table || step->repository;
    }
    for (const auto& table : tables) table->ExpectReply();
    // Arguments and tables are captured by value, as the reply can come after this function has
    // returned. The Api object is captured by pointer and must outlive the call.
    call.apply = [this, arguments, tables](const JsonClass& json) {
        const Reply reply(json, arguments);
        for (const Step* step : AllSteps()) step->apply(reply);
        for (const auto& table : tables) table->HearReply();
        for (const auto& table : tables) table->Save();
    };
    call.refuse = [tables] {
        // No step runs on a refusal, so the tables are told of the reply but not saved.
        for (const auto& table : tables) table->HearReply();
    };
    return BaseHttpClient::WithErrorHandling(call);
}

void AnyApi::Send(const ValueList& arguments) const { NetworkManager::SendAside(Fill(arguments)); }

Stream<Unit> AnyApi::Ask(ValueList arguments) const
{
    const auto call = AskForReply(std::move(arguments)).AsUnit();
    Velko::DB::Transaction::Repositories repositories;
    for (const Step* step : AllSteps())
        if (step->repository) repositories.push_back(step->repository());
    return repositories.empty() ? call : Velko::DB::Transaction::Execute(repositories, call);
}
