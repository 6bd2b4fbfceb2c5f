/*
 * Checks the naming of a foal that came as a present and already bears a name. Loading the garden
 * decides whether the player is asked. The first test goes through rejected names to an accepted
 * one; the second covers which slugs are left in peace.
 */
#include "breeding/MailReceiveRacerNamePresenter.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "store/master/MasterBaseRacerModel.h"
#include "support/GameTest.h"
#include "ways/WorldLevelManager.h"

struct MailReceiveRacerNamePresenterTest : GameTest {};

TEST_F(MailReceiveRacerNamePresenterTest, APresentGetsANameOfItsOwn)
{
    Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 30, "gi": 2, "si": 1, "gct": 20, "sct": 20, "cn": "ドロン", "ipcn": true}])");
    Have<UserRacerModel>(R"([{"id": 3, "n": "サクラ", "cli": 12},
        {"id": 9, "n": "ノンビリシズク", "cli": 10, "se": 1, "bgt": 20, "ci1": 6, "ci2": 6, "sirn": "イナズマ", "brmn": "サクラ"}])");
    WorldLevelManager::Instance()->ExecuteLoadGarden();
    Play(4);
    Touch();
    Touch();
    Photograph("breeding/present");
    EXPECT_TRUE(Sees("名前")) << "nobody has written in the field yet";
    Tap("ChangeNameButton");
    Play(1);
    Tap("もどる");
    // Hiragana counts as katakana, so "さくら" collides with サクラ, racer 3. One character is too
    // short, and a space is not allowed within a name.
    const struct { const char* typed; const char* answer; } refused[] = {
        {"ア", "名前が正しくありません。\n全角カタカナで2～10文字です。"},
        {"アサ ツユ", "名前が正しくありません。\n全角カタカナで2～10文字です。"},
        {"さくら", "同じ名前のなめがいます。"},
        {"ノンビリシズク", "同じ名前のなめがいます。"},  // the name that it came with
    };
    for (const auto& [typed, answer] : refused) {
        Tap("NameInputField");
        Type(typed);
        Tap("この名前にする");
        Play(0.5);
        EXPECT_TRUE(Sees(answer)) << typed;
        Tap("OK");
    }
    Tap("NameInputField");
    Type("あさつゆー");
    // The path and the reply hold the name's owner, 9; the stored name is the katakana form of
    // what was typed.
    Answer("PUT ur/9/n", R"({"u": {"id": 1}, "ur": {"id": 9, "n": "アサツユー"}, "urph": []})");
    Tap("この名前にする");
    Tap("はい");
    Play(3);
    Touch();
    Play(4);
    EXPECT_EQ(UserRacerModel::Get()->FindById(9)->Name(), "アサツユー");
    EXPECT_TRUE(Sees("次の月へ"));
}

// The player may have chosen a name from racers.json, as おまかせ proposes such names, too.
TEST_F(MailReceiveRacerNamePresenterTest, OnlyThoseWithoutANameAreAskedForIt)
{
    // The first and the last case give racer 9 the same name; without the flag `inm` he is asked
    // for a new one, even with another slug beside him.
    const struct { const char* slugs; bool isAsked; } cases[] = {
        {R"([{"id": 9, "n": "ツユノハシリ", "cli": 10, "inm": true}])", false},
        {R"([{"id": 9, "n": "アサツユー", "cli": 10}])", false},  // named before the flag `inm` existed
        {R"([{"id": 9, "n": "オープニングムスメ", "cli": 10}])", false},  // keeps this name
        {R"([{"id": 9, "n": "ツユノハシリ", "cli": 10}, {"id": 10, "n": "サクラ", "cli": 12}])", true},
    };
    Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 30, "gi": 2, "si": 1, "gct": 20, "sct": 20}])");
    // Makes this name one of a base racer, which is why its bearer in the third case is not asked.
    Have<MasterBaseRacerModel>(R"([{"id": 999, "name": "オープニングムスメ"}])");
    for (const auto& [slugs, isAsked] : cases) {
        // Otherwise slugs of an earlier case would still be there when the garden looks for
        // nameless ones.
        UserRacerModel::Get()->DeleteAll();
        Have<UserRacerModel>(slugs);
        WorldLevelManager::Instance()->ExecuteLoadGarden();
        Play(4);
        EXPECT_EQ(Sees("ExecuteNameButton"), isAsked) << slugs;
    }
}
