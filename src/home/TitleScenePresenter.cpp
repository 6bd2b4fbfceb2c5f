#include "home/TitleScenePresenter.h"

#include "engine/App.h"
#include "framework/AppDefine.h"
#include "framework/AudioManager2.h"
#include "framework/ExCustomTrigger.h"
#include "framework/Format.h"
#include "ui/BackKey.h"

namespace {
const ComponentType<TitleScenePresenter> kType;
}

void TitleScenePresenter::OnStart()
{
    AudioManager2::Instance()->PlayBGM("bgm_01");
    VersionText->text = Format("バージョン {0}", {AppDefine::GetBundleVersion()});

    for (const auto& button : {GameStartButton, ContinuationButton})
        ExCustomTrigger::OnClick(button).Subscribe(this, [] { CommonView::CreateToast("牧場は ただいま準備中です。"); });

    OnBackKey(Host(), MayGoBack).Subscribe(this, [] {
        AudioManager2::Instance()->PlaySE("se_17");
        App::Current().Quit();
    });
}
