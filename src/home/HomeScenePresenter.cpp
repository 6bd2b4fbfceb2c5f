/*
 * Waits until nothing covers the home before it greets a new month, and lets the back key ask
 * about quitting only then. A change of the month starts the greeting, which shows the animation,
 * the login bonus and perhaps a tip, one after the other. IsAtRest guards both the greeting and
 * the question.
 */
#include "home/HomeScenePresenter.h"

#include "data/UserModel.h"
#include "engine/App.h"
#include "framework/AudioManager2.h"
#include "framework/state/GlobalValue.h"
#include "store/master/MasterTipsModel.h"
#include "ui/Ask.h"
#include "ui/BackKey.h"
#include "ui/CommentaryManager.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<HomeScenePresenter> kType;

bool IsAtHome()
{
    const auto world = WorldLevelManager::Instance()->CurrentSceneEnum();
    return world == CurrentSceneEnum::HomeGarden || world == CurrentSceneEnum::HomeTrainingRoom;
}

bool IsAtRest()
{
    return !FadeManager::IsFading().Value() && !CommentaryManager::Instance()->IsShowWindow() &&
           !LevelManager2::Instance()->ExistChildInStackObject() && IsAtHome();
}
}

void HomeScenePresenter::OnStart()
{
    Watch(this, [] { return UserModel::Player()->InGameMonth(); }).Subscribe(this, [this] {
        _greeting.Stop();  // of the month before, if it was not shown yet
        _greeting = Start(NextMonthAnimationRoutine());
    });
    const auto mayQuit = [] { return MayGoBack() && !GlobalValue::_ignoreQuit && IsAtRest(); };
    OnBackKey(Host(), mayQuit, "").Subscribe(this, [this] { Start(AskToQuit()); });
}

Routine HomeScenePresenter::NextMonthAnimationRoutine() const
{
    co_await NextFrame();
    co_await Until(IsAtRest);
    // No taps while the animation plays.
    LevelManager2::SetActiveEventSystem(false);
    CommonView::CreateNextMonthAnimation();
    co_await Seconds(1.5);
    co_await WorldLevelManager::Instance()->ShowLoginBonusRoutine();
    co_await NextFrame();
    LevelManager2::SetActiveEventSystem(true);

    const std::string tip = GetRuleMessageId();
    if (tip.empty()) co_return;
    // The login bonus may lie over the home by now, so the tip waits for rest once more.
    co_await Until(IsAtRest);
    AudioManager2::Instance()->PlaySE("se_20");
    co_await Tell(tip);
}

std::string HomeScenePresenter::GetRuleMessageId()
{
    const auto owner = UserModel::Player();
    const auto tip = MasterTipsModel::Get()->FindWhere([&](const auto& tip) {
        // The tips count years and months from 1, the player from 0: year 0 and month 2 of the
        // player match the tip for year 1, month 3.
        return tip.Year() == owner->InGameYear() + 1 && tip.Month() == owner->InGameMonth() + 1;
    });
    return tip ? tip->MessageId() : "";
}

Routine HomeScenePresenter::AskToQuit() const
{
    if (co_await AskYesNoDialog("アプリを終了しますか？")) App::Current().Quit();
}
