/*
 * Shows the contact letter for a last look, then sends it or goes back. OnStart builds one ticket
 * from the contact fields in GlobalValue and the player's name and client code, so those fields
 * must be filled before this view starts. The same ticket supplies the question on screen and the
 * JSON that Send passes to ContactFormApi. If AppDefine::KeepsLetters() is true, the wording
 * changes and the closing dialog names the folder path of the letters.
 */
#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "engine/Files.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/AppDefine.h"
#include "framework/BaseViewPresenter.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "social/SupportTicket.h"
#include "ui/Ask.h"
#include "ui/LevelManager2.h"
#include "ways/MenuView.h"

namespace {
constexpr const char* kQuestion =
    "以下の内容で送信しますか？\n\nお問い合わせの種類:{0}\n\nメールアドレス:{1}\n\nお問い合わせ内容:\n{2}";

// Leaves out {1}, the mail address, but keeps {2} for the text, because both questions are filled
// from the same three arguments.
constexpr const char* kQuestionHere =
    "この お手紙を しまいますか？\n\nお問い合わせの種類:{0}\n\nお問い合わせ内容:\n{2}";

// Shows the letter once more before it is sent.
class ConfirmContactPresenter : public BaseViewPresenter<MenuView> {
public:
    void OnStart() override
    {
        const SupportTicket ticket{GlobalValue::_contactType, GlobalValue::_contactMailAddress, GlobalValue::_contactText,
                                   UserModel::Player()->Name(), UserAccountModel::Get()->First()->ClientCode()};
        ConfirmText->text = Format(AppDefine::KeepsLetters() ? kQuestionHere : kQuestion,
                                   {ExContactFormTypeEnum::GetText(ticket.type), StringUtil::AsTyped(ticket.mailAddress),
                                    StringUtil::AsTyped(ticket.text)});
        if (AppDefine::KeepsLetters()) YesButton->Host()->GetFirstBelow<Text>()->text = "しまう";
        ExCustomTrigger::OnClick(NoButton).Subscribe(this, [] { LevelManager2::Instance()->ClearLastStackObject(1); });
        Repeat(this, [this, letter = ticket.ToJson()] { return Send(letter); });
    }

private:
    static std::string LettersPath() { return Files::PersistentDataPath() + "/letters.txt"; }

    // Takes the letter by value, so the coroutine has its own copy while it waits for the click
    // and the reply.
    Routine Send(std::string letter) const
    {
        co_await ExCustomTrigger::OnClick(YesButton);
        const auto sending = co_await HttpClient::ContactFormApi(letter);
        // A failed request ends this run with the draft and both views untouched.
        if (!sending) co_return;
        GlobalValue::_contactDraft.clear();
        co_await TellInDialog(AppDefine::KeepsLetters() ? Format(GameConstants::DialogMessage::LetterIsKept, {LettersPath()})
                                                        : "送信が完了しました。");
        // Removes two views, where NoButton removes one and so returns to the form.
        LevelManager2::Instance()->ClearLastStackObject(2);  // with the form
    }

    FIELD(Handle<Text>, ConfirmText);
    FIELD(Handle<Button>, YesButton, NoButton);
};
const ComponentType<ConfirmContactPresenter> kType;
}
