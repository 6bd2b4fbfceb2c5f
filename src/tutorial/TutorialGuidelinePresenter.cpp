/*
 * Connects the buttons of the terms screen: two open pages to read, agreeing goes on to the
 * owner's name, and disagreeing returns to the title. The last is a component of its own, whose
 * routine swaps music and screens while the picture is dark.
 */
#include "tutorial/TutorialGuidelinePresenter.h"

#include "engine/App.h"
#include "framework/AppDefine.h"
#include "framework/AudioManager2.h"
#include "framework/touch/ExCustomTrigger.h"
#include "home/TitleScenePresenter.h"
#include "ui/BackButtonPresenter.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ui/OpenPage.h"

namespace {
const ComponentType<TutorialGuidelinePresenter> kType;

// Leads back to the title, for players who do not agree.
class DisagreeButtonPresenter : public BackButtonPresenter {
    void DoWhenButtonDown() override { Start(BackToTitleScene()); }
    static Routine BackToTitleScene();
};
const ComponentType<DisagreeButtonPresenter> kDisagree;
}

void TutorialGuidelinePresenter::OnStart()
{
    AudioManager2::Instance()->PlayBGM("bgm_39");
    // Subscribed rather than awaited, so that the pages can be opened in any order and more than
    // once before the player decides.
    ExCustomTrigger::OnClick(LicenseButton).Subscribe(this, [] { OpenPage(AppDefine::LINK_EULA()); });
    ExCustomTrigger::OnClick(PrivacyButton).Subscribe(this, [] {
        OpenPage(AppDefine::LINK_PRIVACY_POLYCY());
    });
    ExCustomTrigger::OnClick(AgreeButton).Subscribe(this, [] { GetView()->CreateOwnerNameUI(); });
}

Routine DisagreeButtonPresenter::BackToTitleScene()
{
    co_await FadeManager::Instance()->ExecuteFadeOut();
    AudioManager2::Instance()->StopBGM();
    co_await Seconds(0.2);
    AudioManager2::Instance()->PlayBGM("bgm_01");
    // This and the clearing come before the fade in, so the player does not see the change. The
    // title's presenter must still be on the stage.
    App::Current().stage().FindComponent<TitleScenePresenter>()->RestoreTitle();
    LevelManager2::Instance()->ClearStackRootObject();
    FadeManager::Instance()->ExecuteFadeIn(0.2f);
}
