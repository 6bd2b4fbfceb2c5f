/*
 * Pins the walk for form ids on both sides of each change: 10, 11 and 12 show that 11 stands
 * alone, and 21 gives an empty name. The second argument picks one of two variants, which are the
 * same for "7_Hutyou".
 */
#include "raceflow/PaddockRacerPresenter.h"

#include "support/AppTest.h"

TEST(PaddockRacerPresenter, ItsFormShowsInItsWalk)
{
    const struct { int formId; const char *first, *second; } cases[] = {
        {0, "5_Koutyou1", "6_Koutyou2"}, {1, "7_Hutyou", "7_Hutyou"}, {7, "7_Hutyou", "7_Hutyou"},
        {8, "5_Koutyou1", "6_Koutyou2"}, {10, "5_Koutyou1", "6_Koutyou2"}, {11, "3_Zekkoutyou1", "4_Zekkoutyou2"},
        {12, "5_Koutyou1", "6_Koutyou2"}, {14, "5_Koutyou1", "6_Koutyou2"}, {15, "7_Hutyou", "7_Hutyou"},
        {20, "7_Hutyou", "7_Hutyou"}, {21, "", ""},
    };
    for (const auto& [formId, first, second] : cases) {
        EXPECT_EQ(PaddockRacerPresenter::GetPaddockAnimatorParameterName(formId, 1), first) << formId;
        EXPECT_EQ(PaddockRacerPresenter::GetPaddockAnimatorParameterName(formId, 2), second) << formId;
    }
}
