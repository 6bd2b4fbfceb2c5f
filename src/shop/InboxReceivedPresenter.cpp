/*
 * Shows the waiting letters and lets the player take one, discard one or take many at once. A tap
 * on a row's button puts the row's letter into a subject, and a repeated routine awaits that
 * subject, so one routine for each action serves all rows. The routines don't touch the list
 * themselves: a watch on the waiting letters and the chosen order redraws it.
 */
#include "shop/InboxReceivedPresenter.h"

#include <algorithm>
#include <tuple>

#include "data/UserInboxModel.h"
#include "framework/AudioManager2.h"
#include "framework/ExCollection.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "shop/OpenLetter.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"

using namespace GameConstants::DialogMessage;

namespace {
const ComponentType<InboxReceivedPresenter> kType;

using Letters = std::vector<Row<UserInboxEntity>>;

Letters Waiting() { return UserInboxModel::Get()->FindAllNotReceived(); }
bool IsAnyForAll() { return std::ranges::any_of(Waiting(), &UserInboxEntity::IsEnableAllReceive); }

// `order` is the index in the options of SortButton: 1 is oldest first, 2 is by type, and anything
// else is newest first.
Letters SortInBoxList(const Letters& letters, int order)
{
    const auto byKind = [](const auto& letter) { return std::tuple(letter->RelationType(), letter->RelationId()); };
    if (order == 2) return ExCollection::OrderBy(letters, byKind);
    // Sorted by id first and by time second, so that letters of the same time stay in the order of
    // their ids. This relies on both sorts keeping equal elements in place: ids 7 and 3 with equal
    // times come out as 3, 7.
    const auto byThing = ExCollection::OrderBy(letters, [](const auto& letter) { return letter->RelationId(); });
    const auto byTime = [](const auto& letter) { return letter->CreatedTime(); };
    return order == 1 ? ExCollection::OrderBy(byThing, byTime) : ExCollection::OrderByDescending(byThing, byTime);
}
}

void InboxReceivedPresenter::OnStart()
{
    using namespace GameConstants::String;
    SortButton->options = {SortReceiveNewestFirst, SortReceiveOldestFirst, SortReceiveByType};
    Watch(this, [this] { return std::tuple(Waiting(), SortButton->value); }).Subscribe(this, [this] {
        UpdateUserInboxList();
    });
    // The first value is skipped, so the sound goes with a later change of the order, not with the
    // opening.
    Watch(this, [this] { return SortButton->value; }).Skip(1).Subscribe(this, [] {
        AudioManager2::Instance()->PlaySE("se_16");
    });
    Repeat(this, [this] { return OnClickReceivedButton(); });
    Repeat(this, [this] { return OnClickTrashButton(); });
    Repeat(this, [this] { return ReceiveAll(); });
    if (Waiting().empty()) Start(TellInDialog(EmptyReceivedBox));
}

void InboxReceivedPresenter::Prepare(const Handle<Object>& row)
{
    const auto letter = row->Get<MailReceiveListNodePresenter>();
    // The letter is looked up at the tap and not here, because scrolling gives the same row other
    // letters.
    ExCustomTrigger::OnClick(letter->ReceiveButton).Subscribe(this, [=, this] { _received.Next(LetterOf(row)); });
    ExCustomTrigger::OnClick(letter->TrashButton).Subscribe(this, [=, this] { _trashed.Next(LetterOf(row)); });
}

void InboxReceivedPresenter::UpdateUserInboxList()
{
    ShowLetters(SortInBoxList(Waiting(), SortButton->value));
    ReceiveAllButtonBlock->SetActive(!IsAnyForAll());
}

Routine InboxReceivedPresenter::OnClickReceivedButton() const
{
    const auto letter = co_await _received;
    co_await OpenLetter(*letter);
}

Routine InboxReceivedPresenter::OnClickTrashButton() const
{
    const auto letter = co_await _trashed;
    const std::string name = (*letter)->ItemName();
    const bool yes = co_await AskYesNoDialog(Format(TrashItem, {name}));
    if (!yes) co_return;
    const auto reply = co_await HttpClient::DiscardInboxItemApi((*letter)->Id());
    if (reply) co_await TellInDialog(Format(TrashItemConfirm, {name}));
}

Routine InboxReceivedPresenter::ReceiveAll() const
{
    co_await ExCustomTrigger::OnClick(ReceivedAllButton);
    const int sires = UserInboxModel::Get()->CountAllNotReceivedSires();
    // The check for sires is made only if some are waiting.
    if (!IsAnyForAll() || (sires > 0 && !DrevaltValidation::GachaOverSire(sires))) co_return;
    const auto before = Waiting().size();
    const auto reply = co_await HttpClient::ReceiveAllInboxItemApi();
    if (!reply) co_return;
    // A good reply doesn't mean that something was taken, so the counts are compared: 5 before and
    // 3 after is a success, 5 and 5 leads to the other message.
    const bool isAnyTaken = Waiting().size() < before;
    co_await TellInDialog(isAnyTaken ? AllRececived : "今は 受け取れるものが\nありません。");
}
