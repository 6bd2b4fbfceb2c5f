/*
 * Shows one of two buttons by the stored opt-out; a click stores the new value, then reads it back
 * to choose the button, so the screen follows the setting itself.
 */
#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "framework/Privacy.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ways/MenuView.h"

namespace {
// Lets the player refuse the reports on how he plays, or allow them again.
class OptOutPresenter : public BaseViewPresenter<MenuView> {
public:
    void OnCreate() override
    {
        ToggleButton();
        // StopOptOutButton switches the opt-out on, whatever its name suggests; it is the one
        // shown while reports are allowed.
        ExCustomTrigger::OnClick(StopOptOutButton).Subscribe(this, [this] { SetOptOut(true); });
        ExCustomTrigger::OnClick(StartOptOutButton).Subscribe(this, [this] { SetOptOut(false); });
    }

private:
    void SetOptOut(bool isOptOut) const
    {
        PrivacySettings::SetOptOut(isOptOut);
        ToggleButton();
    }

    void ToggleButton() const
    {
        const bool isOptOut = PrivacySettings::IsOptOut();
        StopOptOutButton->Host()->SetActive(!isOptOut);
        StartOptOutButton->Host()->SetActive(isOptOut);
    }

    FIELD(Handle<Button>, StopOptOutButton, StartOptOutButton);
};
const ComponentType<OptOutPresenter> kType;
}
