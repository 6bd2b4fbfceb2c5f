/*
 * Ties names to the ids of particular race cards and states the range that these ids span. The
 * numbers are ids from the data, not a sequence, so they are written out and must not be
 * renumbered.
 */
#pragma once

#include "engine/NameOf.h"

// The great races, by the ids of their race cards.
enum class RaceCardEnum {
    NamenameHai = 352,
    NRATankyoriKinen = 355,
    NamenameOukaSyo = 419,
    NamenameSatsukiSyo = 420,
    NamenameTaisyoSpring = 445,
    NRA3SaiMileHai = 517,
    NamenameDarby = 518,
    NamenameOaks = 519,
    NRAMileZyoouHai = 544,
    NRAMileKinen = 638,
    NamenameGrandPrix = 639,
    NamenameTankyoriStakes = 946,
    NamenameSyuukaSyo = 1024,
    NamenameKikkaSyo = 1025,
    NamenameTaisyoAutumn = 1051,
    NamenameMileHai = 1148,
    NamenameZyoouHai = 1149,
    NamenameWorldCup = 1150,
    Namename2SaiStakes = 1221,
    NRA2SaiFillyStakes = 1222,
    NRAGrandPrix = 1248,
    DidOvavurZimotobetsuZyoouHai1 = 1249,
    DidOvavurOkawariMouippai = 1250,
    DidOvavurZimotobetsuZyoouHai2 = 1251,
    DidOvavurOoSushi = 1252,
};
// Holds the lowest and highest id above: 901 numbers for 25 members. Widen it when a card outside
// these bounds is added.
template <>
inline constexpr MemberRange kMemberRange<RaceCardEnum>{352, 1252};

// Splits defeats by whether the racer was popular; a win has just one kind.
enum class RaceResultCommentTypeEnum { Win, LosePopular, LoseNoPopular };
