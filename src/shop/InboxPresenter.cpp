/*
 * Switches the inbox between its two tabs. Two repeated routines each wait for a tap on one tab's
 * button, request that tab's letters and then let Show flip the tabs and buttons together. If the
 * request fails, the open tab stays as it is.
 */
#include "shop/InboxPresenter.h"

#include "data/UserInboxModel.h"
#include "framework/GameConstants.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "ui/Ask.h"

namespace {
const ComponentType<InboxPresenter> kType;
}

void InboxPresenter::OnStart()
{
    Show(false);
    Repeat(this, [this] { return OnClickReceivedButton(); });
    Repeat(this, [this] { return OnClickHistoryButton(); });
}

Routine InboxPresenter::OnClickReceivedButton()
{
    co_await ExCustomTrigger::OnClick(ReceivedButton);
    const auto letters = co_await HttpClient::GetInboxItemListApi(0);
    // No list is filled here: the received tab watches the model and redraws itself, whereas the
    // history has to be told.
    if (letters) Show(false);
}

Routine InboxPresenter::OnClickHistoryButton()
{
    co_await ExCustomTrigger::OnClick(HistoryButton);
    const auto letters = co_await HttpClient::GetInboxHistoryListApi();
    if (!letters) co_return;
    // Tested after the request, which may have brought new letters.
    if (UserInboxHistoryModel::Get()->FindAllHistory().empty())
        co_return co_await TellInDialog(GameConstants::DialogMessage::NoInBoxHistory);
    Show(true);
    InboxHistoryPresenter->UpdateUserInboxHistoryList();
}

void InboxPresenter::Show(bool isHistory) const
{
    InboxHistoryPresenter->Host()->SetActive(isHistory);
    InboxReceivedPresenter->Host()->SetActive(!isHistory);
    ReceivedButton->Host()->SetActive(isHistory);
    HistoryButton->Host()->SetActive(!isHistory);
}
