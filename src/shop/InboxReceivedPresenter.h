#pragma once

#include "engine/Subject.h"
#include "engine/ui/Dropdown.h"
#include "shop/MailList.h"

// The letters that wait. The player takes one after the other, throws some away, or takes all at once that need no
// decision.
class InboxReceivedPresenter : public MailList {
public:
    void OnStart() override;

private:
    using Letter = Row<UserInboxEntity>;

    void Prepare(const Handle<Object>& row) override;
    void UpdateUserInboxList();

    Routine OnClickReceivedButton() const;
    Routine OnClickTrashButton() const;
    Routine ReceiveAll() const;

    FIELD(Handle<Dropdown>, SortButton);
    FIELD(Handle<Button>, ReceivedAllButton);
    FIELD(Handle<Object>, ReceiveAllButtonBlock);

    Subject<Letter> _received, _trashed;  // letters whose buttons were tapped
};
