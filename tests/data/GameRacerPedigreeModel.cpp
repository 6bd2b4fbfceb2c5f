/*
 * Checks that the pedigree table holds the rows of one mating, and that a new list replaces the
 * old one.
 */
#include "data/GameRacerPedigreeModel.h"

#include "store/StoreTest.h"

struct GameRacerPedigreeModelTest : StoreTest {};

TEST_F(GameRacerPedigreeModelTest, EachMatingHasItsOwn)
{
    const auto table = GameRacerPedigreeModel::Get();
    // Rows with the same id, or without one, are kept side by side instead of overwriting each
    // other.
    Have<GameRacerPedigreeModel>(
        R"([{"id": 1, "p": "s", "n": "ナメ"}, {"id": 1, "p": "ss", "n": null}, {"p": "sb", "ht": "千葉"}])");
    ASSERT_EQ(table->FindAll().size(), 3u);
    EXPECT_EQ(table->FindAll()[0]->Name(), "ナメ");
    EXPECT_EQ(table->FindAll()[1]->Name(), "なし");
    EXPECT_EQ(table->FindAll()[2]->Hometown(), "千葉");

    Have<GameRacerPedigreeModel>(R"([{"p": "s"}])");
    EXPECT_EQ(table->FindAll().size(), 1u);
    // A null value empties the table.
    table->UpdateAndSave(Value());
    EXPECT_TRUE(table->FindAll().empty());
}
