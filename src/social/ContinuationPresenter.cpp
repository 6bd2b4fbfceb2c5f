/*
 * Leads the player through the pages for a continuation code in a single coroutine, Lead. When
 * AppDefine::PlaysAtHome() is true, it merely names the data folder, clears the backup mission and
 * closes. Otherwise an account with a code is asked on view5, and one without is taken through
 * view1 and view2 to the password on view3. Both paths end in a loop around view6, which shows the
 * code and lets the player choose a new password.
 */
#include "social/ContinuationPresenter.h"

#include "data/GameUserMissionModel.h"
#include "data/UserAccountModel.h"
#include "engine/Files.h"
#include "engine/StreamSources.h"
#include "framework/AppDefine.h"
#include "framework/GameConstants.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "ui/Ask.h"
#include "ui/BackButtonPresenter.h"
#include "ui/BackKey.h"
#include "ui/DrevaltValidation.h"

namespace {
const ComponentType<ContinuationPresenter> kType;

Row<UserAccountEntity> Account() { return UserAccountModel::Get()->First(); }

// FirstOf gives the position of the event that came first. Position 0 is the yes button; 1, the no
// button, and 2, the back key, both count as no.
RoutineOf<bool> IsYes(Handle<Button> yes, Handle<Button> no)
{
    const auto saysNo = ExCustomTrigger::OnClick(no, "se_17").AsUnit();
    co_return co_await FirstOf({ExCustomTrigger::OnClick(yes).AsUnit(), saysNo, OnBackKey(no->Host(), MayGoBack)}) == 0;
}
}

void ContinuationPresenter::OnStart()
{
    for (const auto& field : {view3PasswordInputField, view3ConfirmInputField})
        field->filter = [](const std::string&, int, char16_t typed) {
            return DrevaltValidation::CheckForValidPasswordCharacter(typed);
        };
    ExCustomTrigger::OnClick(view6ShowButton).Subscribe(this, [this] { ShowCode(!_isHidden); });
    Start(Lead());
}

Routine ContinuationPresenter::Lead()
{
    if (AppDefine::PlaysAtHome()) {
        // No page equals nullptr, so all of them are hidden behind the dialog.
        TurnTo(nullptr, true);
        co_await TellInDialog(Format(GameConstants::DialogMessage::CopyTheFolder, {Files::PersistentDataPath()}));
        GameUserMissionModel::Get()->ClearMission(MissionEnum::RegistBackup);  // the player now knows how to move it
        co_return Close();
    }
    if (Account()->HasContinuationCode()) {
        TurnTo(view5, false);
        const bool yes = co_await IsYes(view5YesButton, view5NoButton);
        if (!yes) co_return Close();
    } else {
        TurnTo(view1, true);
        co_await ExCustomTrigger::OnClick(view1NextButton);
        TurnTo(view2, false);
        const bool yes = co_await IsYes(view2YesButton, view2NoButton);
        if (!yes) co_return Close();
        co_await ChoosePassword();
    }
    // The loop has no exit of its own; the page is shown with the back button so that the player
    // can leave. After a new password the next round reads the account again and hides the
    // password.
    while (true) {
        TurnTo(view6, true);
        ShowCode(true);
        co_await ExCustomTrigger::OnClick(view6ReContinuationButton);
        co_await ChoosePassword();
    }
}

Routine ContinuationPresenter::ChoosePassword()
{
    TurnTo(view3, true);
    // The body can be empty because IsCodeIssued waits for a click on every attempt. The fields
    // are cleared after success, so a refused password can still be corrected.
    while (!co_await IsCodeIssued()) {}
    view3PasswordInputField->text.clear();
    view3ConfirmInputField->text.clear();
}

RoutineOf<bool> ContinuationPresenter::IsCodeIssued()
{
    co_await ExCustomTrigger::OnClick(view3SettingButton);
    const std::string password = view3PasswordInputField->text;
    if (!ExString::IsRangeByLength(password, 6, 20))
        co_return Refuse(GameConstants::DialogMessage::InadequentPassword);
    if (password != view3ConfirmInputField->text)
        co_return Refuse(GameConstants::DialogMessage::MissmatchPassword);
    const auto code = co_await HttpClient::CreateContinuationCodeApi(password);
    // Here the reply counts just as success or failure; ShowCode takes the code itself from the
    // account.
    co_return static_cast<bool>(code);
}

void ContinuationPresenter::TurnTo(const Handle<Object>& page, bool hasWayBack) const
{
    for (const auto& each : {view1, view2, view3, view5, view6}) each->SetActive(each == page);
    backButton->Host()->SetActive(hasWayBack);
}

void ContinuationPresenter::ShowCode(bool isHidden)
{
    _isHidden = isHidden;
    const std::string& password = Account()->ContinuationPassword();
    view6IdValue->text = Account()->ContinuationCode();
    view6PasswordValue->text = isHidden ? ExString::ReplaceAll(password, "＊") : password;
    view6ExpireValue->text = Account()->ContinuationExpireToString();
    view6ShowButtonText->text = isHidden ? GameConstants::String::ShowPassword : GameConstants::String::NotShowPassword;
}

void ContinuationPresenter::Close() const { BackButtonPresenter::Of(Host())->DoWhenButtonDown(); }
