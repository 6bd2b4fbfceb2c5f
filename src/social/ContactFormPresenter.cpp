/*
 * Collects the type, mail address and text of a letter and hands them to the confirmation view
 * through GlobalValue. The text is also copied to a draft while it is being typed, and OnStart
 * puts that draft back when the form is opened again. GoOn checks the input and opens the
 * confirmation after the three values are stored.
 */
#include "engine/NameOf.h"
#include "engine/ui/Button.h"
#include "engine/ui/Dropdown.h"
#include "engine/ui/InputField.h"
#include "framework/AppDefine.h"
#include "framework/BaseViewPresenter.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/ExString.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/Ask.h"
#include "ways/MenuView.h"

namespace {
// A letter to the support desk. It stays as typed until it has been sent.
class ContactFormPresenter : public BaseViewPresenter<MenuView> {
public:
    void OnStart() override
    {
        for (const auto type : Types()) SortButton->options.push_back(ExContactFormTypeEnum::GetText(type));
        MailAddress->SetActive(!AppDefine::KeepsLetters());
        StaysHere->SetActive(AppDefine::KeepsLetters());
        for (const auto& field : {MailAddressInputField, InquiryInputField}) field->filter = ExString::DeleteEmoji;
        // Must come before the watch below, which overwrites the draft with whatever the field
        // holds.
        InquiryInputField->text = GlobalValue::_contactDraft;  // restores what was typed before
        Watch(this, [this] { return InquiryInputField->text; }).Subscribe(this, [](const std::string& text) {
            GlobalValue::_contactDraft = text;
        });
        ExCustomTrigger::OnClick(SendButton).Subscribe(this, [this] { GoOn(); });
    }

private:
    // If letters are kept on this computer, there are no payments to ask about.
    static std::vector<ContactFormTypeEnum> Types()
    {
        // OnStart fills the dropdown from this list and GoOn uses the dropdown's value as an index
        // into it, so both need the same order. Removing Payment moves the types after it up by
        // one in both places.
        const auto all = MembersOf<ContactFormTypeEnum>();
        std::vector<ContactFormTypeEnum> types(all.begin(), all.end());
        if (AppDefine::KeepsLetters()) std::erase(types, ContactFormTypeEnum::Payment);
        return types;
    }

    void GoOn() const
    {
        // The value is a position in the filtered list, not the number of the enum member. A
        // position outside the list makes at() throw.
        const auto type = Types().at(static_cast<std::size_t>(SortButton->value));
        if (type == ContactFormTypeEnum::PlaceHolder) {
            Refuse("お問い合わせの種類を\n選択してください。");
        } else if (!AppDefine::KeepsLetters() && !StringUtil::IsValidEmail(MailAddressInputField->text)) {
            // This check is skipped when letters are kept, since OnStart has then hidden the
            // address field.
            Refuse("メールアドレスが\n有効な形式ではありません。");
        } else if (InquiryInputField->text.empty()) {
            Refuse("お問い合わせ内容が\n入力されていません。");
        } else {
            GlobalValue::_contactType = type;
            GlobalValue::_contactMailAddress = MailAddressInputField->text;
            GlobalValue::_contactText = InquiryInputField->text;
            MenuView::CreateConfirmContact();
        }
    }

    FIELD(Handle<InputField>, MailAddressInputField, InquiryInputField);
    FIELD(Handle<Dropdown>, SortButton);
    FIELD(Handle<Button>, SendButton);
    FIELD(Handle<Object>, MailAddress, StaysHere);
};
const ComponentType<ContactFormPresenter> kType;
}
