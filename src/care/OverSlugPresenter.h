#pragma once

#include "data/UserRacerModel.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// The player chooses which slugs must leave, as there are more than places. Goes home at once if all have a place.
class OverSlugPresenter : public BaseViewPresenter<CommonView> {
public:
    using Racers = UserRacerModel::Racers;

    void OnStart() override;

protected:
    virtual Racers FindSlugs() const = 0;
    virtual int Limit() const = 0;
    virtual Routine SendAway(Racers chosen) = 0;  // asks first
    virtual void GoHome() const = 0;
    virtual bool MayChooseFewer() const { return false; }

    int NeedCount() const { return static_cast<int>(FindSlugs().size()) - Limit(); }
    const std::vector<int>& selectedUserRacerIdList() const { return _selectedUserRacerIdList; }
    static std::string NamesOf(const Racers& slugs);  // each on a line of its own

private:
    void MakeList();
    Routine OnClickExecuteButton();

    FIELD(Handle<ScrollView>, ListView);
    FIELD(Handle<Button>, ExecuteButton);
    FIELD(Handle<Object>, ExecuteButtonBlock);

    std::vector<int> _selectedUserRacerIdList;  // in the order of choosing
};
