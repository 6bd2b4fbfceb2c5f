/*
 * Fills the cards of a broodmare and of a foal when they start: first the parts that all slugs
 * share, then a comment about the sire, last the button that opens the details. Without a user
 * racer both stop before the button is connected.
 */
#include "racer/UserMotherAndChildInfo.h"

#include "data/UserRacerPregnancyHistoryModel.h"
#include "racer/DetailButtonRoutine.h"
#include "racer/FillParts.h"
#include "racer/Labels.h"

namespace {
const ComponentType<UserBroodMareInfo1> kBroodMare;
const ComponentType<UserFoalInfo1> kFoal;
}

void UserBroodMareInfo1::OnStart()
{
    ShowSlug(BaseSlugProperty);
    // While this card is open, no other broodmare can conceive.
    UserRacerPregnancyHistoryModel::Get()->ObserveAdd().Subscribe(this, [this](const auto& added) {
        ShowPregnancy(added.item->SireName());
    });
    if (!_userRacer) return;

    const auto last = UserRacerPregnancyHistoryModel::Get()->FindByBroodmareId(_userRacer->Id());
    // The last entry may be of a pregnancy that is over, so it counts only while IsPregnancy
    // holds.
    if (last && last->IsPregnancy()) ShowPregnancy(last->SireName());
    else SetText(CommentValue, "おなかに 子は いません");
    // The callback holds a copy of the id, so it needs neither this card nor its racer later.
    OpenDetailsByButton(Host(), DetailButton, [id = _userRacer->Id()] {
        CommonView::CreateBroodmareDetail(id, RaceRacerTypeEnum::PLAYER);
    });
}

void UserBroodMareInfo1::ShowPregnancy(const std::string& sireName) { SetText(CommentValue, "妊娠中（" + sireName + "）"); }

void UserFoalInfo1::OnStart()
{
    ShowSlug(BaseSlugProperty);
    // Stays on the card only if there is no user racer; otherwise the text below replaces it.
    if (_masterRacer) SetText(CommentValue, _masterRacer->SireNameText());
    if (!_userRacer) return;

    SetText(CommentValue, _userRacer->SireNameText());
    OpenDetailsByButton(Host(), DetailButton, [id = _userRacer->Id()] {
        CommonView::CreateFoalDetail(id, RaceRacerTypeEnum::PLAYER);
    });
}
