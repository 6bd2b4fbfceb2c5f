/*
 * Opens the guide to the game, the FAQ and the contact form. The first two open straight at the
 * click, while the form comes only after a dialog has been confirmed. OnClickContact runs under
 * Repeat, so a player who says no can press the button again.
 */
#include "data/GameUserMissionModel.h"
#include "engine/ui/Button.h"
#include "framework/AppDefine.h"
#include "framework/BaseViewPresenter.h"
#include "framework/GameConstants.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/Ask.h"
#include "ways/MenuView.h"

namespace {
constexpr const char* kBeforeContact =
    "お問い合わせについて\n\n・少しでも早い問題解決のため、お問い合わせされる前にFAQをご覧ください。\n\n"
    "・複数のメールアドレスを使ってお問い合わせされますと、送信が行き違いになることがありますので、"
    "同じメールアドレスをお使い頂けますようお願いいたします。\n\n上記を承認した上、お問い合わせを行いますか？";

// How the game is played, what many have asked, and the way to the support desk.
class HelpTopPresenter : public BaseViewPresenter<MenuView> {
public:
    void OnStart() override
    {
        ExCustomTrigger::OnClick(HowToPlayButton).Subscribe(this, [] {
            // The mission counts the click itself and does not wait for the page to load.
            GameUserMissionModel::Get()->ClearMission(MissionEnum::SeeHelp);
            MenuView::CreateGeneralWebView(AppDefine::LINK_HOW_TO_PLAY());
        });
        ExCustomTrigger::OnClick(FaqButton).Subscribe(this, [] { MenuView::CreateGeneralWebView(AppDefine::LINK_FAQ()); });
        Repeat(this, [this] { return OnClickContact(); });
    }

private:
    Routine OnClickContact() const
    {
        co_await ExCustomTrigger::OnClick(ContactButton);
        // Only the chosen branch is awaited, so one dialog appears: LetterStaysHere if
        // KeepsLetters is true, otherwise kBeforeContact. Either way a yes opens the same form.
        const bool yes = AppDefine::KeepsLetters()
                             ? co_await AskYesNoDialog(GameConstants::DialogMessage::LetterStaysHere)
                             : co_await AskYesNoDialog(kBeforeContact, HorizontalAlign::Left);
        if (yes) MenuView::CreateContactForm();
    }

    FIELD(Handle<Button>, HowToPlayButton, FaqButton, ContactButton);
};
const ComponentType<HelpTopPresenter> kType;
}
