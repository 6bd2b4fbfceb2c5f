/*
 * Edits the crown name and its place, with a preview that follows the changes. The input field and
 * IsPrefix hold the draft; nothing is sent until Save or Remove calls Send. Send closes the form
 * when the change has succeeded; otherwise the draft stays and Repeat waits for the next click.
 */
#include "social/MenuChangeCrownNamePresenter.h"

#include "data/UserModel.h"
#include "framework/text/ExString.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<MenuChangeCrownNamePresenter> kType;
}

void MenuChangeCrownNamePresenter::OnCreate()
{
    const auto owner = UserModel::Player();
    NameInputField->text = owner->CrownName();
    NameInputField->filter = ExString::DeleteEmoji;
    IsPrefix = owner->IsPrefixCrownName();

    ExCustomTrigger::OnClick(PreviousNameButton).Subscribe(this, [this] { IsPrefix = true; });
    ExCustomTrigger::OnClick(AfterNameButton).Subscribe(this, [this] { IsPrefix = false; });
    // Text and place are watched as a pair, so a change of either one redraws the preview.
    Watch(this, [this] { return std::pair(NameInputField->text, IsPrefix); }).Subscribe(this, [this] { ChangeCrownName(); });
    Repeat(this, [this] { return Remove(); });
    Repeat(this, [this] { return Save(); });
}

// Shows the name of an example slug with this crown name.
void MenuChangeCrownNamePresenter::ChangeCrownName() const
{
    const std::string name = ExString::ToKatakanaFromHiragana(NameInputField->text);
    // With はやい typed, the preview reads "ハヤイ ナメナメ" as a prefix and "ナメナメ ハヤイ" otherwise; the field
    // itself keeps the hiragana.
    CurrentNameValue->text = IsPrefix ? name + " ナメナメ" : "ナメナメ " + name;
    PreviousNameButton->Host()->Get<Image>()->sprite = IsPrefix ? SelectedSprite : UnselectedSprite;
    AfterNameButton->Host()->Get<Image>()->sprite = IsPrefix ? UnselectedSprite : SelectedSprite;
}

Routine MenuChangeCrownNamePresenter::Remove() const
{
    co_await ExCustomTrigger::OnClick(NoCrownNameButton);
    // An empty name stands for no crown name, and the draft in the field is not used.
    co_await Send("", true);
}

Routine MenuChangeCrownNamePresenter::Save() const
{
    co_await ExCustomTrigger::OnClick(ExecuteChangeNameButton);
    // This is the same conversion as in the preview, so that the word sent is the one that was
    // shown.
    const std::string name = ExString::ToKatakanaFromHiragana(NameInputField->text);
    if (DrevaltValidation::CrownName(name)) co_return;
    co_await Send(name, IsPrefix);
}

Routine MenuChangeCrownNamePresenter::Send(std::string name, bool isPrefix)
{
    const auto change = co_await HttpClient::ChangeCrownNameApi(name, isPrefix);
    if (change) LevelManager2::Instance()->ClearLastStackObject(1);
}
