/*
 * Keeps the header's texts and badges in step with the player's data, and answers its buttons.
 * Initialize sets up watches, each pairing a getter with a function that shows the value, and
 * starts the repeated routines for ending the month and for the mail. They are bound to the screen
 * that is passed in, since this object is a plain group of fields and no component itself.
 */
#include "home/HomeHeaderProperty.h"

#include "data/GameUserMissionModel.h"
#include "data/UserInboxModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/animation/TweenAnimation.h"
#include "framework/AppDefine.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "home/MonthAdvance.h"
#include "net/HttpClient.h"
#include "ui/ActionChecker.h"
#include "ui/LevelManager2.h"
#include "ways/MainView.h"
#include "ways/WorldLevelManager.h"

namespace {
constexpr std::size_t kFullInbox = 200;  // from this count on, the server is asked for the letters

// Takes the result of a Create call. Null means that no screen was made: then the home must stay
// visible, or the player would see neither.
void HideHome(Handle<Object> screen)
{
    if (screen) LevelManager2::Instance()->SetActiveRootObjectCanvas(false);
}

std::size_t CountLetters() { return UserInboxModel::Get()->FindAllNotReceived().size(); }

std::size_t CountClearedMissions()
{
    const auto isCleared = [](const auto& mission) { return mission.MissionStatusType() == MissionStatusEnum::Cleared; };
    return GameUserMissionModel::Get()->FindAllWhere(isCleared).size();
}
}

void HomeHeaderProperty::Initialize(Handle<BasePresenter> mainView) const
{
    ActionChecker::UpdateCanActionFlag();
    InitializeBadge(mainView);

    const auto follow = [&](auto get, auto show) { Watch(mainView.get(), get).Subscribe(mainView, show); };
    // Months and years count from 0 in the data, so month 2 is shown as 3.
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
    // Checked only once: a header set up during the tutorial does not begin to invite when the
    // tutorial ends.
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
    Watch(screen.get(), CountLetters).Subscribe(screen, [this, screen](std::size_t count) {
        // 199 letters are shown at once. From 200 on, the badge waits for the server's answer and
        // then shows 200, even if there are 250.
        if (count < kFullInbox) return MailBadge->Show(count);
        HttpClient::GetInboxItemListApi(0).Subscribe(screen, [this] { MailBadge->Show(kFullInbox); });
    });
    Watch(screen.get(), CountClearedMissions).Subscribe(screen, [this](std::size_t count) { MissionBadge->Show(count); });
}

void HomeHeaderProperty::Invite(bool isMonthDone) const
{
    const auto movement = NextDateButton->Host()->Get<TweenAnimation>();
    if (isMonthDone) return movement->Play();
    movement->Pause();
    // The animation may be paused halfway, so the button gets its normal size back.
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
    // Fetched anew at each tap. Without an answer no screen opens, and the home stays as it is.
    const auto letters = co_await HttpClient::GetInboxItemListApi(0);
    if (letters) HideHome(MainView::CreateMailUI());
}
