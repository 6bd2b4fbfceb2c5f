#include "tutorial/TutorialGuidelinePresenter.h"

#include "engine/App.h"
#include "engine/device/Device.h"
#include "engine/ui/Canvas.h"
#include "framework/AppDefine.h"
#include "framework/AudioManager2.h"
#include "framework/ExCustomTrigger.h"
#include "home/TitleScenePresenter.h"
#include "ui/BackKey.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<TutorialGuidelinePresenter> kType;
constexpr const char* kBackSound = "se_17";
}

void TutorialGuidelinePresenter::InitializeGuideline()
{
    AudioManager2::Instance()->PlayBGM("bgm_39");
    ExCustomTrigger::OnClick(LicenseButton).Subscribe(this, [] { Device::Get().OpenAddress(AppDefine::LINK_EULA()); });
    ExCustomTrigger::OnClick(PrivacyButton).Subscribe(this, [] {
        Device::Get().OpenAddress(AppDefine::LINK_PRIVACY_POLYCY());
    });
    ExCustomTrigger::OnClick(AgreeButton).Subscribe(this, [] { GetView()->CreateOwnerNameUI(); });
    ExCustomTrigger::OnClick(DisagreeButton, kBackSound).Subscribe(this, [this] {
        Start([this]() -> Routine {
            co_await FadeManager::Instance()->ExecuteFadeOut();
            co_await BackToTitleScene();
        });
    });

    const auto canvas = LevelManager2::Instance()->GetRootCanvas(Host());
    OnBackKey(Host(), [canvas] { return canvas->IsEnabled() && MayGoBack(); }).First().Subscribe(this, [this] {
        AudioManager2::Instance()->PlaySE(kBackSound);
        Start(BackToTitleScene());
    });
}

Routine TutorialGuidelinePresenter::BackToTitleScene()
{
    AudioManager2::Instance()->StopBGM();
    co_await Seconds(0.2);
    AudioManager2::Instance()->PlayBGM("bgm_01");
    App::Current().stage().FindComponent<TitleScenePresenter>()->RestoreTitle();
    LevelManager2::Instance()->ClearStackRootObject();  // he may have agreed meanwhile
    FadeManager::Instance()->ExecuteFadeIn(0.2f);
}
