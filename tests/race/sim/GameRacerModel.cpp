/*
 * Checks the model that holds the whole field: how racers are numbered and ranked, how skills
 * change them one after the other, and how a race is simulated and then skipped. A test first
 * fills the tables or the course, then calls InitializeField, and only then the steps that change
 * the racers. The models are shared, so each test replaces the rows it depends on.
 */
#include "race/sim/GameRacerModel.h"

#include <gmock/gmock.h>

#include "data/UserHoldRaceModel.h"
#include "data/UserModel.h"
#include "data/UserRacerAwakeningSkillModel.h"
#include "engine/App.h"
#include "framework/state/GameDataManager.h"
#include "race/sim/GoldenRaceTables.h"
#include "race/sim/RaceUtils.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterJockeySkillModel.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecourseModel.h"
#include "store/master/MasterRacerDistanceModel.h"
#include "store/master/MasterRacerSkillModel.h"

namespace {
// Deletes first, so that only the given rows remain and ids or conditions from other data cannot
// play a part.
template <class Model>
void Fill(const ValueList& rows)
{
    Model::Get()->DeleteAll();
    Model::Get()->InitializeField(rows);
}

// Wraps one effect in the JSON text that a skill row carries. Skill(1, "speed") gives an effect
// with the key speed, the value "4" and an empty list of conditions, so it applies without any.
Value Skill(int id, const std::string& effect, const std::string& condition = "")
{
    return ValueMap{{"id", id}, {"additionalInfo", R"({"effects": [{"key": ")" + effect +
                                                       R"(", "value": "4", "condition": [)" + condition + "]}]}"}};
}

// Keeps the order of the racers, which is what the tests compare.
std::vector<int> Ids(const GameRacerModel::Racers& racers)
{
    std::vector<int> ids;
    for (const auto& racer : racers) ids.push_back(racer->Id());
    return ids;
}
}

TEST(GameRacerModel, ANewFieldReplacesTheOld)
{
    App app;
    const auto model = GameRacerModel::Get();
    model->InitializeField(ValueList{ValueMap{{"sp", 1}, {"rt", "pc"}}, ValueMap{{"sp", 3}, {"rt", "pc"}}});
    model->InitializeField(ValueList{ValueMap{{"sp", 3}, {"rt", "pc"}}, ValueMap{{"sp", 5}, {"rt", "h"}},
                                     ValueMap{{"sp", 3}, {"rt", "pc"}}});
    // The ids start again at 1 with the new field. The speeds 3, 5, 3 put number 2 first, and the
    // equal ones keep the order of their ids.
    EXPECT_THAT(Ids(model->OrderByDescendingSpeed()), testing::ElementsAre(2, 1, 3));
    EXPECT_THAT(GameDataManager::Instance()->_realTimeRankingList, testing::ElementsAre(1, 2, 3));
    EXPECT_EQ(model->FindPlayer()->Id(), 2);
    EXPECT_EQ(model->FindFirstRacer()->Id(), 1);  // before the start all are at the same position
    EXPECT_EQ(model->FindLastRacer()->Id(), 3);
}

TEST(GameRacerModel, SkillsBuildOnOneAnother)
{
    App app;
    Fill<MasterRacecoursePlaceModel>({ValueMap{{"id", 1}}});
    Fill<MasterRacecourseModel>({ValueMap{{"id", 1}, {"racecoursePlaceId", 1}, {"distance", 1000}}});
    // The course is 1000 long. Row 1 begins there, while row 2 begins only at 1390, which costs
    // the last slug some of its speed.
    Fill<MasterRacerDistanceModel>({ValueMap{{"id", 1}, {"min", 1000}}, ValueMap{{"id", 2}, {"min", 1390}}});
    // The value of the jockey takes the place of the "4" in the skill: the speed rises from 0 to
    // 30.
    Fill<MasterJockeyModel>({ValueMap{{"id", 1}, {"jockeySkillId", 1}, {"value", 30}}});
    Fill<MasterJockeySkillModel>({Skill(1, "speed")});
    Fill<MasterRacerSkillModel>({Skill(1, "strategy"), Skill(2, "speed", R"({"key": "is_slow_pace", "value": "1"})"),
                                 Skill(20, "enable_quick_run")});
    Fill<UserHoldRaceModel>({ValueMap{{"tsi", R"({"rcp1": 1, "rwp": 1})"}}});
    Fill<UserModel>({ValueMap{{"egt", 0}}});
    // Only this row gives skill 20 to a slug. Its number 8 is that of the player's slug and also
    // of the rival before it.
    Fill<UserRacerAwakeningSkillModel>({ValueMap{{"uri", 8}, {"rsi", 20}}});
    const auto raceCard = NewRow<MasterRaceCardEntity>();
    raceCard->UpdateField({{"racecourseId", 1}});

    // Six are forced to run behind: only who comes after them finds a slow pace. Only the player's slug awakens, though
    // a rival has the same number.
    ValueList racers;
    for (int i = 0; i < 6; ++i) racers.push_back(ValueMap{{"eji", 1}, {"asi", ValueList{1, 2}}, {"di", 1}, {"fi", 1}});
    // There is no skill 99 in the table, so it is passed over and does not appear among the
    // enabled ones.
    racers.push_back(ValueMap{{"eji", 1}, {"asi", ValueList{2, 99}}, {"ri", 8}, {"rt", "pc"}, {"di", 1}, {"fi", 1}});
    racers.push_back(ValueMap{{"eji", 1}, {"asi", ValueList{}}, {"ri", 8}, {"rt", "h"}, {"di", 2}, {"fi", 1}});
    const auto model = GameRacerModel::Get();
    model->InitializeField(racers);
    model->UpdatePropertyBySkills(*raceCard);

    // The first six have skill 2 as well, but find no slow pace and stay at 30. The seventh finds
    // one and gets 30 + 4 = 34. The eighth has the quick run and drops from 30 to 20 because of
    // the distance.
    const struct { int id; std::vector<int> skillIds; int speed; } cases[] = {
        {1, {1}, 30}, {6, {1}, 30}, {7, {2}, 34}, {8, {20}, 20},  // the course is too short for the last one
    };
    for (const auto& [id, skillIds, speed] : cases) {
        EXPECT_EQ(model->FindById(id)->enabledRacerSkillIdList, skillIds) << id;
        EXPECT_EQ(model->FindById(id)->Speed(), speed) << id;
        EXPECT_EQ(model->FindById(id)->isQuickRun(), id == 8);
    }
}

TEST(GameRacerModel, RunsTheFieldOnTheCourse)
{
    App app;
    GoldenRace::BuildCourse();
    ValueList racers;
    for (const auto& [id, strategy, speed, stamina, accleration, spirit] : GoldenRace::Entrants())
        racers.push_back(ValueMap{{"str", strategy}, {"sp", speed}, {"st", stamina}, {"ac", accleration},
                                  {"spr", spirit}, {"ci", 11}, {"irs", id == 4}, {"iqr", id == 7}, {"ils", id == 9}});
    const auto model = GameRacerModel::Get();
    model->InitializeField(racers);
    model->UpdatePropertyInStart();
    // Has to follow UpdatePropertyInStart, so that the simulation runs on the abilities of the
    // day. Form 11 takes nothing off them.
    model->CalcRealParameterValues();

    const SimulatedRace race = model->SimulateRace(false);
    EXPECT_EQ(race.finishers[0].id, 9);
    // Compared exactly: even a different order of the float operations in the simulation could
    // show up here.
    EXPECT_EQ(race.finishers[0].runningTime, 76736.3047f);
    // The simulation leaves the racers of the model at the start line. They move only when a
    // result is applied, as by UpdateSkipPosition.
    EXPECT_EQ(model->FindById(9)->nextRunningParameter.position.x, 0);

    model->UpdateSkipPosition(race.steps, race.skipSteps.at(kSkipToGoal));
    // The skip has to bring position, ranking list and present order into line with each other,
    // not just move the slugs.
    EXPECT_EQ(Ids(model->OrderByPositionX())[0], 9);
    EXPECT_EQ(RaceUtils::GetRannkingList()[0], 9);
    EXPECT_EQ(model->FindById(9)->PresentOrder, 1);
    EXPECT_EQ(RaceUtils::GetCurrentBlock(model->FindById(9)->presentPosition.x), 5);
}
