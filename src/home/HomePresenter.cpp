#include "home/HomePresenter.h"

#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "ui/DrevaltValidation.h"

void HomePresenter::OnStart()
{
    HomeHeaderProperty.Initialize(this);
    Repeat(this, [this] { return OnClickWayOut(); });
    Watch(this, [this] { return HomeName(); }).Subscribe(this, [this](const std::string& name) { NameLabel()->text = name; });
    ExCustomTrigger::OnClick(ExtendButton).Subscribe(this, [this] { Extend(); });
}

// On a new day, fetches the day's news first, and stays if that fails.
Routine HomePresenter::OnClickWayOut() const
{
    co_await ExCustomTrigger::OnClick(WayOut());
    if (DrevaltValidation::IsChangedDayForDailyTime() && !co_await HttpClient::GetDailyInfoApi()) co_return;
    Leave();
}
