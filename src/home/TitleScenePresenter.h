#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// The title: the way into the game, and out of it.
class TitleScenePresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<Button>, GameStartButton, ContinuationButton);
    FIELD(Handle<Text>, VersionText);
};
