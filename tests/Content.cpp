#include <algorithm>

#include "race/course/CourseLook.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterItemModel.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacecourseModel.h"
#include "support/GameTest.h"

// What a new food or place needs beside the rows that name each other, which tests/server/MasterData.cpp knows.
struct ContentTest : GameTest {
    static void ExpectPicture(const std::string& path)
    {
        EXPECT_TRUE(Files::Exists(Files::AssetsPath() + "/Pictures/" + path + ".svg")) << "there is no picture " << path;
    }
};

TEST_F(ContentTest, EveryFoodNourishesAndIsSeen)
{
    for (const auto& item : MasterItemModel::Get()->FindAll()) EXPECT_TRUE(item->IconSpriteFromAssetBundle()) << item->Name() << " has no icon";
    for (const auto& food : MasterItemModel::Get()->FindAllFood()) {
        EXPECT_TRUE(food->MasterEffect() && food->MasterEffect()->WeightStep() > 0) << food->Name();
        ExpectPicture("feed/meal_" + std::to_string(food->Id()));
    }
}

TEST_F(ContentTest, EveryPlaceHasItsLookAndItsBattles)
{
    constexpr int kForBattles = 2, kRandom = 11;
    const auto cards = MasterRaceCardModel::Get()->FindAll();
    for (const auto& place : MasterRacecoursePlaceModel::Get()->FindAll()) {
        SCOPED_TRACE(place->Name());
        EXPECT_NE(place->Id(), kRandom) << "this number means any place";
        const auto courses = MasterRacecourseModel::Get()->FindAllByRacecoursePlaceId(place->Id());
        EXPECT_FALSE(courses.empty());
        for (const auto& course : courses)
            EXPECT_TRUE(std::ranges::any_of(cards, [&](const auto& card) {
                return card->RaceUseType() == kForBattles && card->RacecourseId() == course->Id();
            })) << "no race card for battles over " << course->Distance() << " m";

        const CourseLook& look = CourseLook::Of(place->Id());
        EXPECT_EQ(look.placeId, place->Id()) << "no row in CourseLook.cpp";
        std::vector<const char*> pictures{look.sky, look.horizon, look.landmark, look.archPicture};
        pictures.insert(pictures.end(), look.trees.begin(), look.trees.end());
        for (const char* const picture : pictures) ExpectPicture(std::string("course/") + picture);
    }
}
