/*
 * Picks a message id for a slug from its popularity rank and, for the favourite alone, from
 * whether the held race is a G1.
 */
#include "raceflow/PaddockRacerView.h"

#include "data/UserHoldRaceModel.h"
#include "framework/text/Lines.h"
#include "race/sim/GameRacerEntity.h"
#include "store/master/MasterRaceCardEntity.h"

namespace {
const Lines kFavourite{"03070201", "03070202", "03070203", "03070204", "03070205"},
    kFavouriteOfGreatRace{"03070231", "03070232", "03070233", "03070234", "03070235"},
    kSecond{"03070206", "03070207", "03070208", "03070209", "03070210"},
    kLastButOne{"03070211", "03070212", "03070213", "03070214", "03070215"},
    kLast{"03070216", "03070217", "03070218", "03070219", "03070220"},
    kBetween{"03070221", "03070222", "03070223", "03070224", "03070225",
             "03070226", "03070227", "03070228", "03070229", "03070230"};

// Ranks 11 and 12 are fixed, not counted from the size of the field: in a field of ten, the last
// gets a line from kBetween. The returned reference stays valid because the lists are constants of
// this file.
const Lines& LinesFor(int popularity, bool isG1)
{
    switch (popularity) {
    case 1: return isG1 ? kFavouriteOfGreatRace : kFavourite;
    case 2: return kSecond;
    case 11: return kLastButOne;
    case 12: return kLast;
    default: return kBetween;
    }
}
}

std::string PaddockRacerView::GetCommentatorText(const GameRacerEntity& racer)
{
    const auto card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    return LinesFor(racer.Popularity(), card->RaceGradeType() == RaceGradeEnum::G1).Draw();
}
