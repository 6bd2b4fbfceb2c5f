/*
 * Fills a racer's card once, then again whenever the elapsed game time changes. Its button can be
 * hidden or merely disabled.
 */
#include "racer/UserRacerInfo1.h"

#include "data/UserModel.h"
#include "framework/touch/ObservableTriggers.h"
#include "racer/DetailButtonRoutine.h"
#include "racer/FillParts.h"

namespace {
const ComponentType<UserRacerInfo1> kType;
}

void UserRacerInfo1::OnStart()
{
    ShowSlug(BaseSlugProperty, SlugDetail3Property);
    if (!_userRacer) return;

    // ShowSlug has just filled the card, so the first value is skipped.
    Watch(this, UserModel::ElapsedGameTime).Skip(1).Subscribe(this, [this] {
        FillParts(_userRacer, Host(), BaseSlugProperty, SlugDetail3Property);
    });
    OpenDetailsByButton(Host(), DetailButton, [id = _userRacer->Id()] {
        CommonView::CreateRacerDetail(id, RaceRacerTypeEnum::PLAYER, true);
    });
}

void UserRacerInfo1::RemoveDetailButton()
{
    if (DetailButton) DetailButton->Host()->SetActive(false);
}

void UserRacerInfo1::DisableDetailButton()
{
    if (!DetailButton) return;
    DetailButton->interactable = false;
    // The trigger has a switch of its own. GetOrAdd creates a missing one, so it can be off before
    // OnStart.
    DetailButton->Host()->GetOrAdd<ObservableSingleTapTrigger>()->SetEnabled(false);
}
