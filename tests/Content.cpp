#include "engine/NameOf.h"
#include "engine/Templates.h"
#include "framework/GameConstants.h"
#include "framework/text/ExString.h"
#include "race/course/Course.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterItemModel.h"
#include "store/master/MasterMissionModel.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "store/master/MasterRacerSkillModel.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"

// What a new food, place or mission needs besides correct ids, which tests/server/MasterData.cpp checks.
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

TEST_F(ContentTest, EveryPlaceHasItsRacesAndItsLook)
{
    constexpr int kRandom = 11;
    const std::string crowd = Files::ReadText(Files::AssetsPath() + "/Pictures/course/spectator.svg");
    for (const auto& place : MasterRacecoursePlaceModel::Get()->FindAll()) {
        SCOPED_TRACE(place->Name());
        EXPECT_NE(place->Id(), kRandom) << "this number means any place";
        EXPECT_TRUE(MasterRaceCardModel::Get()->FindWhere([&](const auto& card) {
            return card.RaceUseType() == 0 && card.RacecoursePlaceEntity()->Id() == place->Id();
        })) << "no race is run there";

        const auto course = Templates::Load("Prefabs/ForScene/Course_" + std::to_string(place->Id()) + "_1")->Get<Course>();
        EXPECT_FALSE(course->trees.empty());
        std::vector<Sprite> pictures{course->sky, course->horizon, course->landmark};
        if (course->arch) pictures.push_back(course->arch);
        pictures.insert(pictures.end(), course->trees.begin(), course->trees.end());
        for (const Sprite& picture : pictures) ExpectPicture(picture.Path());
        EXPECT_NE(crowd.find("class=\"" + course->crowd), crowd.npos) << "nobody in the crowd has a " << course->crowd;
    }
}

TEST_F(ContentTest, EverySkillIsExplainedAndShownForWhatItIs)
{
    const auto isIn = [](const auto& ids, int id) { return std::ranges::count(ids, id) > 0; };
    for (const auto& skill : MasterRacerSkillModel::Get()->FindAll()) {
        SCOPED_TRACE(skill->Name());
        for (const std::string message : {"031201", "031202"})  // an error in the log names a missing one
            CommentaryManager::Instance()->GetCommentaryMessage(message + ExString::D2ToString(skill->Id()));
        if (isIn(GameConstants::NoActivateSkillIdList, skill->Id())) continue;
        const bool helps = std::ranges::none_of(skill->ParameterList(), [](const auto& effect) {
            return std::min({effect.speed, effect.stamina, effect.acceleration, effect.spirit}) < 0 ||
                   effect.lateStartAddRate > 0;
        });
        EXPECT_EQ(isIn(GameConstants::PositiveSkillIdList, skill->Id()), helps);
    }
}

TEST_F(ContentTest, EveryMissionCanBeFulfilled)
{
    for (const auto& mission : MasterMissionModel::Get()->FindAll())
        EXPECT_FALSE(NameOf(static_cast<MissionEnum>(mission->Id())).empty())
            << mission->Name() << " needs a member of MissionEnum, and code that calls ClearMission with it";
}
