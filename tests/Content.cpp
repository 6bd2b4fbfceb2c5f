/*
 * Checks game content through the game's own models, so that a new row in the master data fails
 * here if its picture, trophy, course, message or enum member was forgotten. The tests walk the
 * tables row by row and use EXPECT, so one run lists several gaps instead of stopping at the
 * first. Most only read tables and files; the trophy test also fills in won races and enters the
 * exhibition room to see what it shows.
 */
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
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
#include "ways/WorldLevelManager.h"

// What a new food, race, place or mission needs besides correct ids, which tests/server/MasterData.cpp checks.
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
        // The picture is found by the food's id: food 7 needs Pictures/feed/meal_7.svg under the
        // assets path.
        ExpectPicture("feed/meal_" + std::to_string(food->Id()));
    }
}

TEST_F(ContentTest, EveryG1RaceHasItsTrophy)
{
    const auto races = MasterRaceCardModel::Get()->FindAllWhere(
        [](const auto& race) { return race.RaceGradeType() == RaceGradeEnum::G1; });
    Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1}])");
    for (const auto& race : races)  // the room shows only the trophies of races that were won
        UserRaceRecordModel::Get()->UpdateAndAdd(ValueMap{{"id", race->Id()}, {"rci", race->Id()}, {"ro", 1}});
    // The way into the room is a routine that runs over several frames, so game time must pass
    // before the trophies can be looked up on the stage.
    WorldLevelManager::Instance()->ExecuteLoadExhibitionRoom();
    Play(2);
    for (const auto& race : races)
        EXPECT_TRUE(app.stage().Find("Trophy_" + std::to_string(race->Id())))
            << race->Name() << " has no trophy in World_Trophy_Room_Scene.xml";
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
        // The arch is optional and is checked only if the course has one. The sky, the horizon and
        // the landmark go into the list unconditionally, so a course without one of them fails.
        if (course->arch) pictures.push_back(course->arch);
        pictures.insert(pictures.end(), course->trees.begin(), course->trees.end());
        for (const Sprite& picture : pictures) ExpectPicture(picture.Path());
        // The closing quote is left out of the search, so a class attribute that merely begins
        // with this word also counts.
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
        // One bad value in one effect is enough to make a skill harmful: speed 5 with stamina -1
        // has the minimum -1, so the skill must not be in PositiveSkillIdList. A late start counts
        // the other way round, because there a positive rate is the drawback.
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
