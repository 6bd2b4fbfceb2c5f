/*
 * Connects the buttons of the help menu with web pages, with further screens and with the ending.
 * Clicks on the web links are set up from one table, whereas the credits depend on the player's
 * progress. That progress is read when the screen starts, so the credits button keeps its state
 * until the screen is opened again.
 */
#include "data/UserModel.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/AppDefine.h"
#include "framework/BaseViewPresenter.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/LevelManager2.h"
#include "ui/OpenPage.h"
#include "ways/MenuView.h"
#include "ways/WorldLevelManager.h"

namespace {
// Help, and all that is to be read about the game.
class HelpAndOtherPresenter : public BaseViewPresenter<MenuView> {
public:
    void OnStart() override
    {
        // The table holds functions, not addresses, so an address is asked for only at the click.
        // A further link needs a row here besides its button.
        const struct { Handle<Button> button; std::string (*address)(); } pages[] = {
            {OfficialSiteButton, AppDefine::LINK_OFFICIAL},  {OfficialTwitterButton, AppDefine::LINK_TWITTER},
            {TermOfServiceButton, AppDefine::LINK_EULA},     {PrivacyPolicyButton, AppDefine::LINK_PRIVACY_POLYCY},
            {LawsAndRegulationsButton, AppDefine::LINK_LEGAL},
        };
        // The lambda copies the function pointer, because the table is gone once OnStart returns.
        for (const auto& [button, address] : pages)
            ExCustomTrigger::OnClick(button).Subscribe(this, [address] { OpenPage(address()); });
        // The game need not have a page on a social network.
        OfficialTwitterButton->Host()->SetActive(AppDefine::LINK_TWITTER() != AppDefine::LINK_OFFICIAL());

        ExCustomTrigger::OnClick(HelpButton).Subscribe(this, [] { MenuView::CreateHelpTop(); });
        ExCustomTrigger::OnClick(OptOutButton).Subscribe(this, [] { MenuView::CreateOptOut(); });
        OfferCredits();
    }

private:
    void OfferCredits()
    {
        CreditsBlock->SetActive(!UserModel::Player()->HasEnded());
        if (!UserModel::Player()->HasEnded()) {
            CreditsButton->Host()->GetFirstBelow<Text>()->text = "???";
            return;
        }
        ExCustomTrigger::OnClick(CreditsButton).Subscribe(this, [] {
            LevelManager2::Instance()->ResetSelectedFooterUI();
            WorldLevelManager::ExecuteLoadEndingWorld();
        });
    }

    FIELD(Handle<Button>, HelpButton, OfficialSiteButton, OfficialTwitterButton, CreditsButton, TermOfServiceButton,
          PrivacyPolicyButton, LawsAndRegulationsButton, OptOutButton);
    FIELD(Handle<Object>, CreditsBlock);
};
const ComponentType<HelpAndOtherPresenter> kType;
}
