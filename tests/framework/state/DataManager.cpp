/*
 * Checks the store that keeps objects under a key across scene changes, and the lookup of
 * commentary lines. An object keeps its place and components while stored, and its key becomes
 * free when it is deleted or the object is destroyed.
 */
#include "framework/state/DataManager.h"

#include "engine/ui/Text.h"
#include "support/AppTest.h"

struct DataManagerTest : AppTest {
    const Handle<DataManager> data = DataManager::Instance();
};

TEST_F(DataManagerTest, AnObjectIsFoundInEveryWorldUntilItsKeyIsGivenUp)
{
    const auto plate = Object::Make("plate", Object::Make("farm")), other = Object::Make("other");
    plate->Add<Text>()->text = "なめ";
    plate->SetPosition({10, 0, 0});
    data->SetResourceGameObject("plate", plate);
    // The key is taken, so plate stays and other is left untouched, still without a parent.
    data->SetResourceGameObject("plate", other);
    EXPECT_FALSE(other->Parent());

    app.stage().Load("World_Kuji_Scene");
    Play(0.1);
    EXPECT_EQ(data->GetResourceComponent<Text>("plate")->text, "なめ");
    EXPECT_EQ(plate->Position(), Vector3(10, 0, 0));
    // Gives up only the key; the object itself lives on.
    data->DeleteResource("plate");
    EXPECT_FALSE(data->GetResourceGameObject("plate"));
    EXPECT_TRUE(plate);

    data->SetResourceGameObject("plate", plate);
    plate->DestroyNow();
    const auto next = Object::Make("next");
    // A destroyed object no longer holds its key, so next may take it.
    data->SetResourceGameObject("plate", next);
    EXPECT_EQ(data->GetResourceGameObject("plate"), next);
}

TEST_F(DataManagerTest, AMissingLineSaysSo)
{
    EXPECT_FALSE(data->GetCommentaryMessage("10060107").message0.empty());
    // An unknown id yields a visible text instead of failing.
    EXPECT_EQ(data->GetCommentaryMessage("x").message0, "NOT EXIST ID");
}
