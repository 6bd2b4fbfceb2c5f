#pragma once

#include "framework/BasePresenter.h"

// The card of a new month, with one of the player's slugs. It stays when the world changes below it.
class NextMonthPresenter : public BasePresenter {
public:
    static constexpr double kSeconds = 2;  // until it goes

    void OnStart() override;

private:
    void ShowSlug() const;
    Routine Show() const;

    FIELD(std::vector<Handle<Object>>, MonthGameObjectList);
    FIELD(Handle<Object>, AdultSlug, FoalSlug);
};
