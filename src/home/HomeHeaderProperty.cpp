#include "home/HomeHeaderProperty.h"

#include <algorithm>

#include "data/GameUserMissionModel.h"
#include "data/UserInboxModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/animation/TweenAnimation.h"
#include "framework/AppDefine.h"
#include "framework/ExCustomTrigger.h"
#include "framework/Format.h"
#include "framework/GameConstants.h"
#include "framework/GlobalValue.h"
#include "framework/StringUtil.h"
#include "home/MainView.h"
#include "home/MonthAdvance.h"
#include "home/WorldLevelManager.h"
#include "net/HttpClient.h"
#include "ui/ActionChecker.h"
#include "ui/LevelManager2.h"

namespace {
constexpr int kMost = 99;        // that a badge shows
constexpr int kFullInbox = 200;  // from here on the server is asked what is really there

void ShowBadge(Handle<Button> button, int count)
{
    const auto badge = button->Host()->FindDescendant("Badge");
    badge->SetActive(count > 0);
    if (count > 0) badge->FindDescendant("Value")->Get<Text>()->text = std::to_string(count);
}

void HideHome(Handle<Object> screen)
{
    if (screen) LevelManager2::Instance()->SetActiveRootObjectCanvas(false);
}

int CountLetters() { return static_cast<int>(UserInboxModel::Get()->FindAllNotReceived().size()); }

int CountClearedMissions()
{
    return static_cast<int>(std::ranges::count_if(GameUserMissionModel::Get()->FindAll(), [](const auto& mission) {
        return mission->MissionStatusType() == MissionStatusEnum::Cleared;
    }));
}
}

void HomeHeaderProperty::Initialize(Handle<GameCore::BasePresenter> mainView) const
{
    ActionChecker::UpdateCanActionFlag();
    InitializeBadge(mainView);

    const auto follow = [&](auto get, auto show) { Watch(mainView.get(), get).Subscribe(mainView, show); };
    follow([] { return UserModel::Player()->InGameMonth(); },
           [this](int month) { MonthValue->text = std::to_string(month + 1); });
    follow([] { return UserModel::Player()->InGameYear(); },
           [this](int year) { YearValue->text = Format(GameConstants::String::CountYear, {year + 1}); });
    follow([] { return UserModel::Player()->ActivePoints(); }, [this](int points) {
        StaminaText->text = Format(GameConstants::String::ConsumeStaminaValue, {GameConstants::Value::ApNextMonth, points});
    });
    follow([] { return UserRacerModel::Get()->IsBirthDue(); }, [](bool isBirthDue) {
        if (isBirthDue) WorldLevelManager::Instance()->ExecuteLoadBirthWorld();
    });
    if (!UserModel::Player()->IsGameStateTutorial())
        follow([] { return !GlobalValue::_isRemainActionInMonth; }, [this](bool isDone) { Invite(isDone); });

    Repeat(mainView.get(), [this, mainView] { return OnClickNextDateButton(mainView); });
    Repeat(mainView.get(), [this] { return OnClickMailButton(); });
    ExCustomTrigger::OnClick(MissionButton).Subscribe(mainView, [] { HideHome(MainView::CreateMissionUI()); });
    ExCustomTrigger::OnClick(NewsButton).Subscribe(mainView, [] {
        MainView::CreateNewsWebView(AppDefine::LINK_NEWS() + "?" + StringUtil::GetRandomString(8));
        LevelManager2::Instance()->SetActiveRootObjectCanvas(false);
    });
}

void HomeHeaderProperty::InitializeBadge(Handle<Component> screen) const
{
    Watch(screen.get(), CountLetters).Subscribe(screen, [this, screen](int count) {
        if (count < kFullInbox) return ShowBadge(MailButton, std::min(count, kMost));
        HttpClient::GetInboxItemListApi(0).Subscribe(screen, [this] { ShowBadge(MailButton, kMost); });
    });
    Watch(screen.get(), CountClearedMissions).Subscribe(screen, [this](int count) { ShowBadge(MissionButton, count); });
}

void HomeHeaderProperty::Invite(bool isMonthDone) const
{
    const auto movement = NextDateButton->Host()->Get<TweenAnimation>();
    if (isMonthDone) return movement->Play();
    movement->Pause();
    NextDateButton->Host()->SetScale({1, 1, 1});
}

Routine HomeHeaderProperty::OnClickNextDateButton(Handle<Component> screen) const
{
    co_await ExCustomTrigger::OnClick(NextDateButton);
    co_await MonthAdvance::Run(screen);
}

Routine HomeHeaderProperty::OnClickMailButton() const
{
    co_await ExCustomTrigger::OnClick(MailButton);
    const auto letters = co_await HttpClient::GetInboxItemListApi(0);
    if (letters) HideHome(MainView::CreateMailUI());
}
