/*
 * Shows prices on the tag of a cloned feed card and reads icon, text and ribbon back as one
 * string. Show takes a cost type with a price, or an item, for which what the user owns goes
 * before the price.
 */
#include "ui/PriceTag.h"

#include "data/UserItemModel.h"
#include "store/master/MasterItemModel.h"
#include "support/GameTest.h"

struct PriceTagTest : GameTest {
    std::string Shown() const
    {
        const auto part = [this](const char* name) { return screen->FindDescendant(name); };
        return part("PriceIcon")->Get<Image>()->sprite.Name() + " " + part("PriceText")->Get<Text>()->text +
               (part("PriceRibbon")->IsActive() ? " 期限つき" : "");
    }

    const Handle<Object> screen = Templates::Load("Prefabs/Care/FeedCard")->Clone();
    // Searched for below screen, which therefore has to be declared first.
    const Handle<PriceTag> price = screen->GetFirstBelow<PriceTag>();
};

TEST_F(PriceTagTest, SaysWhatItIsPaidWith)
{
    // Gold is counted in units of 万, so 20000 reads 2億. A price of 0 in gold looks the same as
    // Free, which ignores its price.
    const struct { CostTypeEnum type; int price; std::string shown; } cases[] = {
        {CostTypeEnum::Free, 5, "free 無料"},
        {CostTypeEnum::Gold, 0, "free 無料"},
        {CostTypeEnum::Gold, 20000, "coin 2億"},
        {CostTypeEnum::Gem, 30, "pull_tab 30"},
        {CostTypeEnum::FriendPoint, 300, "faces 300"},
    };
    for (const auto& [type, cost, shown] : cases) {
        price->Show(type, cost);
        EXPECT_EQ(Shown(), shown);
    }
}

TEST_F(PriceTagTest, WhatIsOwnedIsUsedUpFirst)
{
    const auto swill = MasterItemModel::Get()->FindById(7), jockey = MasterItemModel::Get()->FindById(102);
    const struct { std::string owned; Row<MasterItemEntity> item; std::string shown; } cases[] = {
        {"[]", swill, "coin 30万"},
        {R"([{"id": 1, "ii": 7, "igi": 7, "qty": 0}])", swill, "coin 30万"},
        {R"([{"id": 1, "qty": 3}])", swill, "bag 3"},
        {R"([{"id": 2, "ii": 37, "igi": 7, "qty": 2}, {"id": 3, "ii": 37, "igi": 7, "qty": 4}])", swill, "bag 6 期限つき"},
        {"[]", jockey, "coin 50万"},
        {R"([{"id": 4, "ii": 102, "igi": 102, "qty": 1}])", jockey, "bag 1"},
    };
    // Rows stay from case to case. With 3 ordinary ones still owned, the limited ones are shown
    // alone: 2 + 4 = 6, not 9.
    for (const auto& [owned, item, shown] : cases) {
        Have<UserItemModel>(owned);
        price->Show(*item);
        EXPECT_EQ(Shown(), shown);
    }
}
