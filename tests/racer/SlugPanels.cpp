/*
 * Checks the panels and cards that describe a slug: name, skills, growth, age, the effect of a
 * training, pedigree and details. Most of them learn whom to show from the name of their own
 * object, so a test opens a template, renames the object and lets a frame pass before it reads any
 * text. Some tests then change the tables or GlobalValue and expect a panel that is already open
 * to follow. Others open a new copy for each case.
 */
#include "racer/SlugPanels.h"

#include "data/UserBattleRacerModel.h"
#include "data/UserModel.h"
#include "data/UserRacerAwakeningSkillModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "engine/ui/Canvas.h"
#include "framework/state/GlobalValue.h"
#include "racer/UserRacerInfo1.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterRacerGrowthSpeedsModel.h"
#include "store/master/MasterTrainingMenuModel.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"

struct SlugPanelsTest : GameTest {
    SlugPanelsTest()
    {
        Have<UserModel>(R"([{"id": 1, "egt": 60}])");
        // Born in month 10, the slug is 50 months old in month 60. Tests that need other values
        // replace this row or the user's.
        Have<UserRacerModel>(R"([{"id": 17, "n": "イナズマ", "bgt": 10, "cli": 5, "se": 2, "ri": 3, "gsi": 1, "w": 400,
                                  "iw": 400, "cni": 18, "ex": 97, "cnst": 3, "en": 130}])");
        Play(0.1);
    }
    // Opens a copy of the template, and renames that panel in it before the first frame.
    Handle<Object> Open(const std::string& path, const std::string& panel, const std::string& name)
    {
        const auto canvas = CommonView::Instantiate(path);
        // Searches only in the new canvas, so copies left open by earlier calls cannot be found by
        // mistake.
        const auto found = canvas->FindDescendant(panel);
        // The panel looks at its name once frames run, so the new name has to be there before
        // Play.
        found->SetName(name);
        Play(0.1);
        return found;
    }
    static std::string TextOf(Handle<Object> panel, const char* part)
    {
        return panel->FindDescendant(part)->Get<Text>()->text;
    }
};

TEST_F(SlugPanelsTest, ThePanelsNameSaysWhomItShows)
{
    // Has the same number as the master slug below, so only the prefix of the name can tell the
    // two apart.
    UserBattleRacerModel::UpdateById(*Json::Read(R"([{"id": 3, "n": "ライバル", "ag": 4}])"));
    const char* const master = "ネバリヅヨシ";  // number 3 in racers.json
    const char* const nobody = "";
    // The prefix chooses the table, and a bare number means the player's own slug. UserSireInfo3
    // stays blank for an unknown prefix such as rival_, while the pedigree's header shows the
    // player's slug 17 for it and also recognises master_ behind old_. A number without a row,
    // such as 999999, gives a blank name too.
    const struct { const char* canvas; const char* panel; const char* name; const char* shown; } cases[] = {
        {"RacerDetail", "UserSireInfo3", "17", "イナズマ"},        {"RacerDetail", "UserSireInfo3", "player_17", "イナズマ"},
        {"RacerDetail", "UserSireInfo3", "master_3", master},      {"RacerDetail", "UserSireInfo3", "battle_3", "ライバル"},
        {"RacerDetail", "UserSireInfo3", "rival_17", nobody},      {"SireDetail", "UserSireInfo2", "master_999999", nobody},
        {"Pedigree", "UserRacerInfoHeader", "rival_17", "イナズマ"}, {"Pedigree", "UserRacerInfoHeader", "old_master_3", master},
    };
    for (const auto& [canvas, panel, name, shown] : cases)
        EXPECT_EQ(TextOf(Open(std::string("Prefabs/UI/Canvas - ") + canvas, panel, name), "NameValue"), shown) << name;
    // A slug without races has no record. The sample text of the template must be gone.
    EXPECT_EQ(TextOf(Open("Prefabs/UI/Canvas - RacerDetail", "UserSireInfo3", "master_3"), "RecordValue"), "");
}

TEST_F(SlugPanelsTest, OnlySkillsThatHaveAwakenedAreShownEachInItsPlace)
{
    // Skills 1 and 3 are always active; the argument is put into the JSON as the flag of skill 2.
    const auto skills = [](const char* activated) {
        return R"([{"id": 1, "uri": 17, "rsi": 1, "actv": true}, {"id": 2, "uri": 17, "rsi": 2, "actv": )" +
               std::string(activated) + R"(}, {"id": 3, "uri": 17, "rsi": 3, "actv": true}])";
    };
    // Joins the names of the places that are switched on: "13" means that the first and third are
    // visible and the second is not. A new panel is opened for each reading.
    const auto shown = [&] {
        std::string places;
        const auto panel = Open("Prefabs/UI/Canvas - RacerDetail", "UserSireInfo3", "17");
        for (const auto& place : panel->FindDescendant("Skills")->Children())
            if (place->IsActive()) places += place->Name();
        return places;
    };
    Have<UserRacerSkillModel>(skills("false"));
    EXPECT_EQ(shown(), "13");
    // This row alone changes nothing, as skill 2 itself is still inactive.
    Have<UserRacerAwakeningSkillModel>(R"([{"id": 1, "uri": 17, "rsi": 2}])");
    EXPECT_EQ(shown(), "13");
    Have<UserRacerSkillModel>(skills("true"));
    EXPECT_EQ(shown(), "12");  // the second has awakened in the current race
}

TEST_F(SlugPanelsTest, TheGrowthClimbsItsHillMonthByMonth)
{
    // The months in the table count from the start of growth, so the birth month is worked out
    // backwards. With bgt = 60 - start - 45 the slug is start + 45 months old, which is month 45
    // of its growth.
    const int start = MasterRacerGrowthSpeedsModel::Get()->GetTimeFollowGrowSpeedId(1);
    // The marker moves 8 to the right each month, so 45 gives 360. It stops at 368, the value of
    // month 46, which is why 47 does not give 376. Before the start it is hidden.
    const struct { int month; bool isShown; float x; } cases[] = {
        {-1, false, 0}, {0, true, 0}, {45, true, 360}, {47, true, 368}};
    for (const auto& [month, isShown, x] : cases) {
        Have<UserRacerModel>(R"([{"id": 17, "bgt": )" + std::to_string(60 - start - month) + "}]");
        const auto panel = Open("Prefabs/UI/Canvas - RacerDetail", "UserSireInfo3", "17");
        const auto marker = panel->FindDescendant("GlowValue")->Find("Image");
        EXPECT_EQ(marker->IsActive(), isShown) << month;
        if (isShown) EXPECT_EQ(marker->AnchoredPosition().x, x) << month;
    }
}

TEST_F(SlugPanelsTest, TheCardFollowsTheMonthAndShowsWhatATrainingWouldDo)
{
    const auto panel = CommonView::InstantiateRootObject("Prefabs/Racer/UserRacerInfo1");
    panel->SetName("17");
    Play(0.1);
    // 60 - 10 = 50 months are four full years. Ten months later it is 60 months, exactly five
    // years, and the open card has to notice this by itself.
    EXPECT_EQ(TextOf(panel, "AgeValue"), "4歳");
    Have<UserModel>(R"([{"id": 1, "egt": 70}])");
    Play(0.1);
    EXPECT_EQ(TextOf(panel, "AgeValue"), "5歳");

    // Switches the preview on. The chosen training then leads to its effect through effectId, and
    // the open card shows the outcome after the next frames.
    panel->Get<::UserRacerInfo1>()->ApplyTrainigEffect();
    Have<MasterTrainingMenuModel>(R"([{"id": 1, "effectId": 1}])");
    Have<MasterEffectModel>(R"([{"id": 1, "conditionStep": 5, "exhaustionStep": 2, "weightStep": -3}])");
    GlobalValue::selectTrainingId = 1;
    Play(0.1);
    EXPECT_EQ(TextOf(panel, "ConditionValue"), "60%↑");
    EXPECT_EQ(TextOf(panel, "ExhaustionValue"), "<color=#d03f3d>100%</color>");
}

TEST_F(SlugPanelsTest, TheWayToThePedigreeStaysOpen)
{
    const auto panel = Open("Prefabs/UI/Canvas - SireDetail", "UserSireInfo2", "17");
    // Energy may exceed 100 and is not cut off.
    EXPECT_EQ(TextOf(panel, "EnergyValue"), "130%");
    Refuse("GET p/u/17");
    Tap("PedigreeButton");
    // Closes the message about the refused request. The pedigree must not have opened, and its
    // button has to work again below.
    Tap("OkButton");
    EXPECT_FALSE(Sees("Canvas - Pedigree"));
    Answer("GET p/u/17", R"({"pu": {"pl": []}})");
    Tap("PedigreeButton");
    Play(0.5);
    EXPECT_TRUE(Sees("Canvas - Pedigree"));
}

TEST_F(SlugPanelsTest, ABroodmaresCardTellsAtOnceWhoseFoalSheCarries)
{
    const auto card = CommonView::InstantiateRootObject("Prefabs/Racer/UserBroodMareInfo1");
    card->SetName("17");
    Play(0.1);
    // The card is already open, and no Play follows before the check. It has to react to the
    // changed table itself and not in a later frame.
    Have<UserRacerPregnancyHistoryModel>(R"([{"id": 1, "bi": 17, "fi": 20, "sn": "ゴロゴロウ", "pgt": 60}])");
    EXPECT_EQ(TextOf(card, "CommentValue"), "妊娠中（ゴロゴロウ）");
}

TEST_F(SlugPanelsTest, DetailsOpenAgainAndAgainUntilTheirButtonIsDisabled)
{
    const auto canvas = CommonView::InstantiateRootObject("Prefabs/UI/Canvas - Exhaustion");
    // This card is not renamed. It takes its slug from the selection, which has to be set before
    // the first frame.
    GlobalValue::selectedRacerId = 17;
    Play(0.1);
    CommentaryManager::Instance()->ShowWindow(false);
    // The second round shows that closing the details leaves everything ready to open them again.
    for (int i = 0; i < 2; ++i) {
        Tap("DetailButton");
        Play(0.1);
        EXPECT_TRUE(Sees("player_17"));
        EXPECT_FALSE(canvas->Get<Canvas>()->IsEnabled());
        Tap("もどる");
        // Opening the details has disabled the card's canvas. It has to be enabled again before
        // its button can be tapped in the next round.
        LevelManager2::Instance()->SetActiveRootObjectCanvas(true);
        Play(1);
    }
    canvas->GetFirstBelow<::UserRacerInfo1>()->DisableDetailButton();
    Tap("DetailButton");
    Play(0.1);
    EXPECT_FALSE(Sees("player_17"));
}
