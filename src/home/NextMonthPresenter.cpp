#include "home/NextMonthPresenter.h"

#include "data/UserModel.h"

namespace {
const ComponentType<NextMonthPresenter> kType;
constexpr float kSeconds = 2;
}

void NextMonthPresenter::OnStart()
{
    ActiveDontDestroyOnLoad();
    Start(Show());
}

Routine NextMonthPresenter::Show() const
{
    MonthGameObjectList.at(static_cast<std::size_t>(UserModel::Player()->InGameMonth()))->SetActive(true);
    co_await Seconds(kSeconds);
    Host()->Destroy();
}
