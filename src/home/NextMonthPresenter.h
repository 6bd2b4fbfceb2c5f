#pragma once

#include "framework/BasePresenter.h"

// The card of a new month. It stays for two seconds, also when the world changes below it.
class NextMonthPresenter : public GameCore::BasePresenter {
public:
    void OnStart() override;

private:
    Routine Show() const;

    FIELD(std::vector<Handle<Object>>, MonthGameObjectList);
};
