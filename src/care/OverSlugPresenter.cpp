/*
 * Runs the choice of slugs that must leave: it fills the list, records taps and passes the chosen
 * rows to `SendAway` of the derived class. The list of ids is the shared state: the lines change
 * it, and the block over the button and the execute routine read it.
 */
#include "care/OverSlugPresenter.h"

#include "care/OverSellSlugListNodePresenter.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/Ask.h"
#include "ui/FillList.h"

void OverSlugPresenter::OnStart()
{
    // With 12 slugs and 10 places, 2 are needed; at 10 or fewer slugs no list is made.
    if (NeedCount() <= 0) return GoHome();
    MakeList();
    Watch(this, [this] { return _selectedUserRacerIdList.empty(); }).Subscribe(this, [this](bool isNobodyChosen) {
        ExecuteButtonBlock->SetActive(isNobodyChosen);
    });
    Repeat(this, [this] { return OnClickExecuteButton(); });
}

void OverSlugPresenter::MakeList()
{
    for (const auto& line : FillList<OverSellSlugListNodePresenter>(ListView, FindSlugs()))
        ExCustomTrigger::OnClick(line->SelectButton).Subscribe(this, [this, line] {
            // Each tap toggles: if the id was there, it is removed, otherwise it is added at the
            // end. The mark on the line follows the same result, so both stay in step.
            const bool wasChosen = std::erase(_selectedUserRacerIdList, line->slugId()) > 0;
            if (!wasChosen) _selectedUserRacerIdList.push_back(line->slugId());
            line->SetSelected(!wasChosen);
        });
}

Routine OverSlugPresenter::OnClickExecuteButton()
{
    co_await ExCustomTrigger::OnClick(ExecuteButton);
    Racers chosen;
    // Looks the rows up at the time of the tap, so they are current.
    for (const int id : _selectedUserRacerIdList) chosen.push_back(UserRacerModel::Get()->FindById(id));
    // Choosing more than needed is allowed; only too few are turned away, unless the derived class
    // permits it.
    const bool areTooFew = !MayChooseFewer() && std::ssize(chosen) < NeedCount();
    co_await (areTooFew ? TellInDialog(Format("{0}匹 選択してください。", {NeedCount()})) : SendAway(chosen));
}

std::string OverSlugPresenter::NamesOf(const Racers& slugs)
{
    std::string names;
    for (const auto& slug : slugs) names += slug->Name() + "\n";
    return names;
}
