/*
 * Holds the letters of a tab and hands them to the scroll content row by row. A row's name is the
 * index of its letter: GetItem writes it and LetterOf reads it back.
 */
#include "shop/MailList.h"

#include "framework/ExNumber.h"
#include "framework/text/Format.h"
#include "store/master/MasterGameConstantModel.h"

void MailList::OnCreate() { scrollContent->Initialize(this); }

void MailList::ShowLetters(std::vector<Row<UserInboxEntity>> letters)
{
    _letters = std::move(letters);
    // Needs the new letters in place, since the content asks this object for them.
    scrollContent->Reflesh();
    InBoxAmountValue->text = Format("{0} / {1}", {ScrollItemsCount(), MasterGameConstantModel::MAX_RECEIVE_MAIL_COUNT()});
}

Row<UserInboxEntity> MailList::LetterOf(const Handle<Object>& row) const
{
    return _letters.at(static_cast<std::size_t>(ExNumber::ToInt(row->Name(), 0)));
}

Handle<Object> MailList::GetItem(int index, Handle<Object> row)
{
    const bool isNew = !row;
    if (isNew) row = ScrollView->row->Clone(Host());
    if (isNew) Prepare(row);
    row->SetName(std::to_string(index));
    row->Get<MailListNodePresenter>()->Show(_letters[static_cast<std::size_t>(index)]);
    return row;
}
