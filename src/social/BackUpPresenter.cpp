/*
 * Moves a farm from another device to this one. The player first agrees, then enters a code and a
 * password, and MoveIn takes them through a fixed chain of server calls. Each call needs the one
 * before it, and a failure before the confirmation leads back to the form. Once the confirmation
 * has been tried, the screen closes whether or not it succeeded.
 */
#include "social/BackUpPresenter.h"

#include "data/DailyGachaModel.h"
#include "data/UserAccountModel.h"
#include "engine/StreamSources.h"
#include "framework/GameConstants.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "ui/Ask.h"
#include "ui/BackButtonPresenter.h"
#include "ui/DrevaltValidation.h"

namespace {
const ComponentType<BackUpPresenter> kType;

// Adapts a check of a single character to the input field's filter, which also passes the text and
// the position. Both are ignored here.
InputField::Filter Only(char16_t (*filter)(char16_t))
{
    return [=](const std::string&, int, char16_t typed) { return filter(typed); };
}
}

void BackUpPresenter::OnStart()
{
    inheritingInputField->filter = Only(DrevaltValidation::CheckForValidCharacter);
    passwordInputField->filter = Only(DrevaltValidation::CheckForValidPasswordCharacter);
    Start(Ask());
}

Routine BackUpPresenter::Ask()
{
    // The answer is the index of the button tapped first: 0 for yes, 1 for no.
    const int answer = co_await FirstOf({ExCustomTrigger::OnClick(yesButton).AsUnit(), ExCustomTrigger::OnClick(noButton).AsUnit()});
    if (answer != 0) co_return Close();
    view7->SetActive(false);
    view8->SetActive(true);
    // Each run of MoveIn handles one tap, so after a wrong code or a failed call the player can
    // try again.
    Repeat(this, [this] { return MoveIn(); });
}

// This device keeps its own farm until all tables of the other one have arrived.
Routine BackUpPresenter::MoveIn()
{
    co_await ExCustomTrigger::OnClick(configurationButton);
    const std::string code = inheritingInputField->text, password = passwordInputField->text;
    if (!DrevaltValidation::ValidateInheriting(code, password)) co_return;
    const auto login = co_await HttpClient::AuthLoginApi();
    if (!login) co_return;
    // The token of this device's own account is read after the login and before the other farm's
    // data is fetched. The confirmation needs it together with the code and the password.
    const std::string oldToken = UserAccountModel::Get()->First()->Token();
    const auto farm = co_await HttpClient::ExecuteContinuationApi(code, password);
    if (!farm) co_return;
    const auto tables = co_await HttpClient::GetAllUserDataApi(*farm);
    if (!tables) co_return;

    const auto confirmation = co_await HttpClient::ConfirmContinuationApi(code, password, oldToken);
    // By now the other farm's tables have arrived. If the confirmation fails, the account rows are
    // deleted so that they don't stay in use.
    if (confirmation) DailyGachaModel::Get()->SetExecuted();
    else UserAccountModel::Get()->DeleteAll();  // the title loads the account from its file
    co_await TellInDialog(confirmation ? GameConstants::DialogMessage::CompleteContinuation
                                       : GameConstants::DialogMessage::FailureContinuation);
    Close();
}

void BackUpPresenter::Close() const { BackButtonPresenter::Of(Host())->DoWhenButtonDown(); }
