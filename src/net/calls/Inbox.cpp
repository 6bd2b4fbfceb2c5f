/*
 * Removes entries from the inbox once the server confirms that they were taken or discarded, and
 * loads the history. Ids come from the reply, so an entry that it does not name stays.
 */
#include "data/UserInboxModel.h"
#include "net/HttpClient.h"
#include "net/TableSteps.h"

namespace {
void Take(const Reply& reply)
{
    for (const int id : reply.NeedIds("uib")) UserInboxModel::Get()->DeleteById(id);
}
}

const Step HttpClient::AllTakenFromInbox{Take, TableSteps::Table<UserInboxModel>};

// If the reply has no items, the entry stays in the inbox.
const Step HttpClient::TakenFromInbox{
    [](const Reply& reply) {
        if (!reply["ui"].IsNull()) Take(reply);
    },
    TableSteps::Table<UserInboxModel>};

const Step HttpClient::Discarded{
    [](const Reply& reply) { UserInboxModel::Get()->DeleteById(reply.NeedId()); },
    TableSteps::Table<UserInboxModel>};

const Step HttpClient::InboxHistory{[](const Reply& reply) {
    // The history is replaced, not merged, so entries from an earlier reply disappear.
    UserInboxHistoryModel::Get()->DeleteAll();
    UserInboxHistoryModel::Get()->UpdateAndAdd(reply["uib"]);
}};
