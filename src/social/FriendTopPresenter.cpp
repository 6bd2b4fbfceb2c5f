/*
 * Leads from the top screen to the friend lists and the search. The three lists go through Open,
 * which waits for the click, fetches and only then opens; the search opens at once, without a
 * fetch. After a failed fetch nothing opens, and Repeat waits for the next click.
 */
#include "social/FriendTopPresenter.h"

#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"

namespace {
const ComponentType<FriendTopPresenter> kType;
}

void FriendTopPresenter::OnStart()
{
    ExCustomTrigger::OnClick(friendSerachButton).Subscribe(this, [] { FriendView::CreateFriendSearch(); });
    Repeat(this, [this] { return Open(friendListButton, FriendView::CreateFriendList); });
    Repeat(this, [this] { return Open(friendRequestButton, FriendView::CreateFriendRequest); });
    Repeat(this, [this] { return Open(friendAcceptButton, FriendView::CreateFriendAccept); });
    // The badge follows the model, so the screens that answer requests need not call this one.
    Watch(this, [] { return GameUserFriendModel::Get()->FindAllInvitedFriends().size(); })
        .Subscribe(this, [this](std::size_t requests) { acceptBadge->Show(requests); });
}

// Fetches the list first, as other owners may have changed it.
Routine FriendTopPresenter::Open(Handle<Button> button, CanvasTemplate list) const
{
    co_await ExCustomTrigger::OnClick(button);
    const auto reply = co_await HttpClient::GetFriendListApi();
    if (reply) list();
}
