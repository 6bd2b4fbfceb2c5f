#pragma once

#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// Greets each new month at home, and asks before the game ends.
class HomeScenePresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    Routine NextMonthAnimationRoutine() const;
    Routine AskToQuit() const;
    static std::string GetRuleMessageId();  // what the advisor says in this month; may be empty

    Running _greeting;
};
