/*
 * Runs the guards that stand before an action: they read the user's models, then let the action go
 * on, open a dialog or bring up a screen. The fixture fills the models through Have, and most
 * tests hand Expect a table of checks, which it runs one after another. Some guards answer with a
 * bool, others throw DrevaltException, which Passes turns into a bool so that both kinds fit the
 * same table. Have changes rows by their id and leaves the others, so what a test changes lasts
 * for its later steps.
 */
#include "ui/DrevaltValidation.h"

#include "data/GameUserFriendModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/Time.h"
#include "framework/state/GlobalValue.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterStableModel.h"
#include "support/GameTest.h"
#include "ui/DrevaltException.h"

using namespace DrevaltValidation;

// The smallest farm, for one broodmare and three foals, and the smallest camp, for two racers. There is only room for
// two more foals.
struct DrevaltValidationTest : GameTest {
    DrevaltValidationTest()
    {
        // The limits in the tests below hang on these rows, so a changed amount here moves the
        // cases on both sides of a limit.
        Have<UserModel>(R"([{"id": 1, "egt": 62, "gi": 1, "gct": 3, "si": 1, "sct": 3, "cmf": 3}])");
        // The checks look an item up by igi: EnoughItem(12) finds the last row, although its ii is
        // 32.
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 500},      {"id": 2, "ii": 3, "igi": 3, "qty": 30},
                                {"id": 3, "ii": 7, "igi": 7, "qty": 0},        {"id": 4, "ii": 8, "igi": 8, "qty": 1},
                                {"id": 5, "ii": 32, "igi": 12, "qty": 1, "lt": 2}])");
        // p and f are added up, so 2 + 2 pays for 4 gems but not for 5.
        Have<UserVirtualCurrencyModel>(R"({"id": 1, "p": 2, "f": 2})");
        Have<UserRacerModel>(R"([{"id": 1, "n": "ハハ", "cli": 12}, {"id": 2, "n": "コ", "cli": 10},
                                 {"id": 3, "cli": 1, "itd": true, "ird": true}, {"id": 4, "cli": 9},
                                 {"id": 5, "cli": 13}, {"id": 6, "cli": 15}, {"id": 7, "cli": 14}])");
        Have<GameUserFriendModel>(R"([{"id": 1, "fs": 2}, {"id": 2, "fs": 3}, {"id": 3, "fs": 1}])");
    }

    // A check, and the first line of its message; empty if the check lets the action go on.
    struct Case { const char* told; std::function<bool()> mayGoOn; };
    // Runs the check first, as that is what opens the dialog, and looks for its text afterwards.
    // Answer and message have to agree: a check that lets the action go on says nothing, one that
    // refuses gives a reason. The dialog is closed before the next case, which would otherwise
    // read the old text as its own.
    void Expect(const std::vector<Case>& cases)
    {
        for (std::size_t i = 0; i < cases.size(); ++i) {
            const bool mayGoOn = cases[i].mayGoOn();
            const auto dialog = app.stage().Find("SystemValue");
            const std::string told = dialog ? dialog->Get<Text>()->text : "";
            EXPECT_EQ(mayGoOn, told.empty()) << "case " << i;
            // Without a line break find gives npos, and substr then takes the whole text.
            EXPECT_EQ(told.substr(0, told.find('\n')), cases[i].told) << "case " << i;
            if (dialog) Tap("OK");
            Play(0.1);
        }
    }
    // Makes a throwing guard fit into Case. DrevaltException alone counts as a refusal; any other
    // exception goes on up and fails the test.
    static bool Passes(const std::function<void()>& guard)
    {
        try {
            guard();
            return true;
        } catch (const DrevaltException&) {
            return false;
        }
    }
};

TEST_F(DrevaltValidationTest, WhoHasTooLittleIsTold)
{
    const char* const noGold = "所有Ｇが足りません。";
    const char* const noGems = "プルタブが足りません。";
    const char* const noItem = "アイテムがありません。";
    // Amounts stand in pairs, the last that can be paid and the first that cannot: 500 and 501
    // gold, 4 and 5 gems, 30 and 31 friend points. Item 7 has a row with qty 0, which EnoughItem
    // refuses, while EnoughItemOrCost goes on because its price can be paid instead. Items 13 and
    // 14 are not owned, so the message names the currency that is short.
    Expect({
        {"", [] { return EnoughCost(CostTypeEnum::Free, 9999); }},
        {"", [] { return EnoughCost(CostTypeEnum::Gold, 500); }},
        {noGold, [] { return EnoughCost(CostTypeEnum::Gold, 501); }},
        {"", [] { return EnoughCost(CostTypeEnum::Gem, 4); }},
        {noGems, [] { return EnoughCost(CostTypeEnum::Gem, 5); }},
        {"", [] { return EnoughCost(CostTypeEnum::FriendPoint, 30); }},
        {"フレンドポイントが足りません。", [] { return EnoughCost(CostTypeEnum::FriendPoint, 31); }},
        {noItem, [] { return EnoughItem(7); }},
        {"", [] { return EnoughItem(8); }},
        {"", [] { return EnoughItem(12); }},  // an item with a time limit counts
        {"", [] { return EnoughItemOrCost(7); }},
        {noGems, [] { return EnoughItemOrCost(13); }},
        {noGold, [] { return EnoughItemOrCost(14); }},
    });
    // The cast brings in a bare 4, which is refused even at a price of 0, where nothing could be
    // missing.
    EXPECT_FALSE(EnoughCost(static_cast<CostTypeEnum>(4), 0));
}

TEST_F(DrevaltValidationTest, WhoHasNoRoomIsTold)
{
    constexpr int kFoal = 1, kSire = 41, kBroodmare = 51, kRacer = 301;
    const char* const sires = "このままでは父なめ所有数を";
    const char* const friends = "フレンド枠がオーバーするため、";
    // The case that changes a friend comes last, because the changed row stays in the model for
    // whatever follows it.
    Expect({
        {"", [=] { return AvailableReceiveRacer(kFoal, 1); }},
        {"牧場に空きがありません。", [=] { return AvailableReceiveRacer(kBroodmare, 1); }},
        {"調教所に空きがありません。", [=] { return AvailableReceiveRacer(kRacer, 1); }},
        {"", [=] { return AvailableReceiveRacer(kSire, 98); }},
        {sires, [=] { return AvailableReceiveRacer(kSire, 99); }},
        {"", FriendAcceptCapacityMax},
        {friends, [] {
             // Of the three friends only the last one differs from the setup: fs goes from 1 to 2,
             // and that is enough to be refused.
             Have<GameUserFriendModel>(R"([{"id": 1, "fs": 2}, {"id": 2, "fs": 3}, {"id": 3, "fs": 2}])");
             return FriendAcceptCapacityMax();
         }},
    });
}

TEST_F(DrevaltValidationTest, NamesAndCodesHaveTheirLetters)
{
    const char* const name = "名前が正しくありません。";
    const char* const id = "引き継ぎIDに誤りがあります。";
    const char* const password = "引き継ぎパスワードに誤りがあります。";
    // SlugName, CrownName, OwnerName and EqualSlugName answer true when there is a fault, hence
    // the negation; SearchFriend and ValidateInheriting answer true when all is well.
    // SearchFriend("123", "123") is told about inviting oneself and not about the short id, so the
    // comparison comes before the length. A transfer id of seven characters is refused, as is one
    // with a 1 in it, whereas a password may hold a 1 and have 6 to 20 characters.
    Expect({
        {"", [] { return !SlugName("ヴァー"); }},
        {name, [] { return !SlugName("ア"); }},
        {name, [] { return !SlugName("アイウエオカキクケコサ"); }},
        {name, [] { return !SlugName("なめくじ"); }},
        {name, [] { return !SlugName("ナメ・クジ"); }},
        {name, [] { return !SlugName("ナメ　クジ"); }},
        {"", [] { return !CrownName("ア"); }},
        {name, [] { return !CrownName("アイウエオカ"); }},
        {"", [] { return !OwnerName("　ＡＢＣ山田めカぱ九十　"); }},
        {name, [] { return !OwnerName("ABC"); }},
        {name, [] { return !OwnerName("ﾅﾒ"); }},
        {name, [] { return !OwnerName("　　"); }},
        {"", [] { return !EqualSlugName("はは"); }},
        {"同じ名前のなめがいます。", [] { return !EqualSlugName("コ"); }},
        {"", [] { return SearchFriend("123456789", "987654321"); }},
        {"招待IDが正しくありません。", [] { return SearchFriend("12345678", "987654321"); }},
        {"自分自身を招待することはできません。", [] { return SearchFriend("123", "123"); }},
        {"", [] { return ValidateInheriting("2345678a", "aB3456"); }},
        {"", [] { return ValidateInheriting("0345678a", "12345678901234567890"); }},
        {id, [] { return ValidateInheriting("1345678a", "aB3456"); }},
        {id, [] { return ValidateInheriting("345678a", "aB3456"); }},
        {password, [] { return ValidateInheriting("2345678a", "aB345"); }},
        {password, [] { return ValidateInheriting("2345678a", "123456789012345678901"); }},
    });
    // An allowed character comes back unchanged, any other as a null character.
    EXPECT_EQ(CheckForValidCharacter(u'8'), u'8');
    EXPECT_EQ(CheckForValidCharacter(u'9'), u'\0');
    EXPECT_EQ(CheckForValidPasswordCharacter(u'Z'), u'Z');
    EXPECT_EQ(CheckForValidPasswordCharacter(u'_'), u'\0');
}

TEST_F(DrevaltValidationTest, WhatComesTooEarlyOrTooLateIsRefused)
{
    const char* const tooOld = "この母なめは子作りできません。";
    const char* const start = "指定できる時刻は、現在時刻から";
    // The start is worked out when the case runs and not when the table is built, so the time that
    // earlier cases take cannot eat into an offset right at the limit, such as 300.
    const auto startsIn = [](double seconds) {
        return [=] { return Passes([=] { InRangeBattleCreateTime(Time::UtcNow().AddSeconds(seconds)); }); };
    };
    // Both ends of a range belong to it: ages 3 to 10, and a start 300 to 7200 seconds from now.
    Expect({
        {tooOld, [] { return BreedableBroodmareAge(2); }},
        {"", [] { return BreedableBroodmareAge(3); }},
        {"", [] { return BreedableBroodmareAge(10); }},
        {tooOld, [] { return BreedableBroodmareAge(11); }},
        {start, startsIn(299)},
        {"", startsIn(300)},
        {"", startsIn(7200)},
        {start, startsIn(7201)},
        {"今月はもうレースに出走できません。", [] { return !Raced(3); }},
        {"", [] { return !Raced(4); }},
        {"今月はもう調教できません。", [] { return Passes([] { Trained(3); }); }},
        {"", [] { return Passes([] { Trained(4); }); }},
    });

    // This check shows no message.
    EXPECT_TRUE(FacilitiesContract());
    // One more in egt, 63 after 62, turns the answer.
    Have<UserModel>(R"([{"id": 1, "egt": 63}])");
    EXPECT_FALSE(FacilitiesContract());
}

TEST_F(DrevaltValidationTest, ASireTakesOnlySoMuchEnergy)
{
    // Sires 6 and 7 would each add 40.
    Have<UserRacerModel>(R"([{"id": 5, "ri": 1, "hi": 1, "en": 9820}, {"id": 6, "ri": 1, "hi": 2}, {"id": 7, "ri": 1, "hi": 2}])");
    // Sire 5 is the one to be fed and 6 is chosen already, so the check has to count 6 as well
    // when it is asked about 7.
    GlobalValue::_selectEnergyRecoveryBaseSireId = 5;
    GlobalValue::_energyRecoveryElementOrderHolderList = {6};
    const auto add = [] { return Passes([] { OverMaxEnergy(UserRacerModel::Get()->FindById(7)); }); };
    // 9820 + 40 + 40 makes 9900, which is still allowed.
    Expect({{"", add}});
    // Only en changes, and 9821 + 80 = 9901 is one too many. Sires 6 and 7 stay as they were.
    Have<UserRacerModel>(R"([{"id": 5, "en": 9821}])");
    Expect({{"これ以上は回復出来ません。", add}});
    // These values are global and would otherwise reach into the next test.
    GlobalValue::ResetEnergyRecoveryParameters();
}

TEST_F(DrevaltValidationTest, WhoeverDoesNotFitHasToGo)
{
    const auto farm = MasterGrasslandModel::Get()->First();
    const auto camp = MasterStableModel::Get()->First();
    // Called without Passes, so the test fails right here if the animals of the setup do not fit.
    EnoughFarmCapacity(farm);
    EnoughStableCapacity(camp);
    // The excess is what is owned plus the newcomers less the room: 2 + 1 - 2 racers, 1 + 4 - 3
    // foals, 1 + 1 - 1 broodmares.
    const struct { const char* newcomers; std::function<void()> guard; const char* screen; const char* excess; } cases[] = {
        {R"([{"id": 11, "cli": 1}])", [=] { EnoughStableCapacity(camp); }, "Canvas - OverRetireRacer", ">1<"},
        {R"([{"id": 12, "cli": 10}, {"id": 13, "cli": 10}, {"id": 14, "cli": 10}, {"id": 15, "cli": 10}])",
         [=] { EnoughFarmCapacity(farm); }, "Canvas - OverSellFoal", ">2<"},
        {R"([{"id": 16, "cli": 11}])", [=] { EnoughFarmCapacity(farm); }, "Canvas - OverSellBroodMare", ">1<"},
    };
    for (const auto& [newcomers, guard, screen, excess] : cases) {
        // Newcomers stay for the later cases. In the last one there are still two foals too many,
        // yet the screen for the broodmares is the one that comes up.
        Have<UserRacerModel>(newcomers);
        EXPECT_FALSE(Passes(guard));
        Play(3);
        EXPECT_TRUE(Sees(screen));
        // The number stands between two tags, and searching with their brackets keeps a 1 from
        // being found within an 11.
        EXPECT_NE(app.stage().Find("CommentValue")->Get<Text>()->text.find(excess), std::string::npos) << screen;
        Tap("OkButton");
        Play(0.1);
        EXPECT_FALSE(Sees("CommentValue"));
    }
}
