#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/TutorialView.h"

// A new player reads the terms, and goes on or back to the title.
class TutorialGuidelinePresenter : public BaseViewPresenter<TutorialView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<Button>, LicenseButton, PrivacyButton, AgreeButton);
};
