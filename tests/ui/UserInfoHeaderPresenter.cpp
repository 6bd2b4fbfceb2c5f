/*
 * Changes gold and gems under an open header and checks the sound and the new label. Own writes
 * both models and plays a moment so that the header can notice.
 */
#include "ui/UserInfoHeaderPresenter.h"

#include "data/UserItemModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "framework/AudioManager2.h"
#include "support/GameTest.h"

struct UserInfoHeaderPresenterTest : GameTest {
    void Own(int gold, int gems)
    {
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "qty": )" + std::to_string(gold) + "}]");
        // p stays at 10 and f takes the rest, so gems should not be below 10.
        Have<UserVirtualCurrencyModel>(R"({"id": 1, "p": 10, "f": )" + std::to_string(gems - 10) + "}");
        Play(0.1);
    }
};

TEST_F(UserInfoHeaderPresenterTest, WhatIsSpentCanBeHeard)
{
    const auto sound = AudioManager2::Instance();
    for (const char* const name : {"se_40", "se_41"}) sound->AddClip(AudioClip(name, 60));
    Own(3000, 40);
    CommonView::CreateUserInfoHeader();

    const struct { int gold, gems; bool isHeard, isSilenced; std::string label; } cases[] = {
        {3000, 40, false, false, "3000万"}, {2500, 40, true, false, "2500万"}, {32500, 50, false, false, "3億2500万"},
        {32500, 45, true, false, "45"},     {32500, 44, false, true, "44"},    {32500, 43, true, false, "43"},
    };
    // Each case is measured against the one before: less of either is heard, more is not. Clearing
    // IsPlaySE silences one change only, as 43 is heard again without setting it back.
    for (const auto& [gold, gems, isHeard, isSilenced, label] : cases) {
        sound->StopAllSE();
        if (isSilenced) UserVirtualCurrencyModel::Player()->IsPlaySE = false;
        Own(gold, gems);
        EXPECT_EQ(sound->IsSEPlaying(), isHeard) << label;
        EXPECT_TRUE(Sees(label)) << label;
    }
}
