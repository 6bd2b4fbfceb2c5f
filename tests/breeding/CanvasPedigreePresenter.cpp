/*
 * Fills a pedigree of three generations and reads it back in its display modes. It opens with
 * names and home towns; "すべて" adds the inbreeding factors, ShowInbredFactor() leaves the factors
 * alone, and "名前" returns to the start.
 */
#include "breeding/CanvasPedigreePresenter.h"

#include "data/GameRacerPedigreeModel.h"
#include "engine/ui/Text.h"
#include "support/GameTest.h"
#include "ui/CommonView.h"

struct CanvasPedigreePresenterTest : GameTest {};

TEST_F(CanvasPedigreePresenterTest, WhoStandsInItTwiceIsRed)
{
    Have<GameRacerPedigreeModel>(R"([
        {"id": 1, "p": "s", "n": "イナズマ", "ht": "湖畔"}, {"id": 2, "p": "b", "n": "サクラ", "ibf1": "スピード", "ibfi1": 1, "ibf2": "気性難", "ibfi2": 10},
        {"id": 3, "p": "ss", "n": "ゴロゴロウ"}, {"id": 4, "p": "bs", "n": "ゴロゴロウ"}, {"id": 5, "p": "sb", "n": ""}, {"id": 6, "p": "bb", "n": ""},
        {"id": 7, "p": "sss", "n": "ドロンコ", "ht": "中部"}, {"id": 8, "p": "ssb"}, {"id": 9, "p": "sbs"}, {"id": 10, "p": "sbb"},
        {"id": 11, "p": "bss"}, {"id": 12, "p": "bsb"}, {"id": 13, "p": "bbs"}, {"id": 14, "p": "bbb"}])");
    CommonView::CreatePedigree();
    Play(1);
    // Looks up a single place, because Sees() would not tell which of the two namesakes is
    // coloured.
    const auto name = [](const char* place) {
        return App::Current().stage().Find("HomeTownAndNameValues")->Find(place)->FindDescendant("Value")->Get<Text>()->text;
    };
    // ゴロゴロウ is the father of both parents, "ss" and "bs", so both entries get the colour tag. An
    // empty name becomes 不明.
    const std::string shared = "<color=#d03f3d>ゴロゴロウ</color>";
    const struct { const char* place; std::string name; } cases[] = {
        {"s", "イナズマ"}, {"ss", shared}, {"bs", shared}, {"sb", "不明"}, {"bb", "不明"}};
    for (const auto& [place, expected] : cases) EXPECT_EQ(name(place), expected) << place;

    EXPECT_FALSE(Sees("スピード"));
    Tap("すべて");
    Play(0.1);
    EXPECT_TRUE(Sees("スピード"));
    Photograph("breeding/pedigree");
    App::Current().stage().FindComponent<CanvasPedigreePresenter>()->ShowInbredFactor();
    Play(0.1);
    EXPECT_TRUE(Sees("スピード"));
    EXPECT_FALSE(Sees("イナズマ") || Sees("湖畔"));
    Tap("名前");
    Play(0.1);
    EXPECT_FALSE(Sees("スピード"));
    EXPECT_TRUE(Sees("イナズマ") && Sees("湖畔"));
}
