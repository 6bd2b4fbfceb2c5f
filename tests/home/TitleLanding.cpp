/*
 * Checks where a player lands after logging in, given the stored game state, the slugs on the farm
 * and the race data. Each round builds a farm with HaveFarm(), runs TitleLanding::ExecuteLogin(),
 * lets three seconds pass and looks at the screen; the first test also checks the scene and the
 * selected racer. The later tests take away the race result or the race itself, so that the
 * landing has to ask the server or fall back to the garden.
 */
#include "home/TitleLanding.h"

#include "data/UserHoldRaceModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "raceflow/RaceEntryTest.h"
#include "store/PlayerPrefRepository.h"
#include "ways/WorldLevelManager.h"

struct TitleLandingTest : RaceEntryTest {
    ~TitleLandingTest() override { GlobalValue::selectedRacerId = 0; }

    // The smallest farm, in March.
    static void HaveFarm(int state, const std::vector<std::string>& slugs)
    {
        // Ids follow the order of the list, starting at 1. In {foal, racer} the racer gets id 2,
        // which is why such cases expect zoomui_2 and a selection of 2.
        ValueList rows;
        for (const auto& slug : slugs) rows.push_back(*Json::Read("{" + slug + R"(, "id": )" + std::to_string(rows.size() + 1) + "}"));
        // Rows of the round before have to go first: after a farm of two, a farm of one would
        // otherwise still hold id 2.
        UserRacerModel::Get()->DeleteAll();
        UserRacerModel::Get()->UpdateAndAdd(rows);
        Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1, "egt": 26, "gs": )" + std::to_string(state) + "}]");
        // The selection is global, so it is cleared here; otherwise a landing that selects nobody
        // would show the racer of the last round.
        GlobalValue::selectedRacerId = 0;
    }
    // The player's slug came in second.
    static std::string RaceResult()
    {
        ValueList rows;
        // Twelve runners finish in the order of their ids, with times from 91 to 102. Only id 2
        // has racerTypeId 1, which marks the player's slug.
        for (int id = 1; id <= 12; ++id)
            rows.push_back(ValueMap{{"id", id}, {"order", id}, {"racerTypeId", id == 2 ? 1 : 2}, {"racerId", id}, {"jockeyId", 1},
                                    {"runningTime", 90 + id}, {"goaledMargin", 1}, {"racerName", "イナズマ"}});
        // The value of tsi is itself JSON text, so the runners are written to a string before the
        // outer row is.
        return Json::Write(ValueList{ValueMap{{"id", 1}, {"tsi", Json::Write(ValueMap{{"rrl", rows}})}}});
    }
};

TEST_F(TitleLandingTest, ThePlayerGoesOnWhereHeHasLeft)
{
    // The held race, its result and the pregnancy stay the same for all cases, so only the state
    // and the slugs decide where a case leads.
    Have<UserHoldRaceModel>("[" + HeldRace(523) + "]");
    Have<UserSaveRaceResultModel>(RaceResult());
    // The ids 2 and 1 fit the farm {broodmare, unborn}, where the broodmare is row 1 and the
    // unborn slug row 2.
    Have<UserRacerPregnancyHistoryModel>(R"([{"id": 1, "fi": 2, "bi": 1}])");
    const std::string racer = R"("cli": 2)", hungry = R"("cli": 2, "ihg": true)", tired = R"("cli": 2, "ex": 100, "n": "ヘトヘトデス")",
                      foal = R"("cli": 10, "bgt": 20)", broodmare = R"("cli": 12)", unborn = R"("cli": 16)";
    using enum CurrentSceneEnum;
    // In state 1 the slugs decide: two racers lead to the garden, a third to the screen for too
    // many, and a hungry or tired one to its own screen with that racer selected. A selection of 0
    // means that nobody is selected.
    const struct { int state; std::vector<std::string> slugs; CurrentSceneEnum world; const char* seen; int selected; } cases[] = {
        {9, {}, Boot, "Canvas - TutorialSelectFoalSlug", 0},
        {10, {foal}, HomeGarden, "Canvas - TutorialSubmitFirstRacerName", 0},
        {11, {foal}, HomeGarden, "zoomui_1", 1},
        {12, {foal, racer}, HomeTrainingRoom, "zoomui_2", 2},
        {13, {foal, racer}, HomeTrainingRoom, "Canvas - TutorialFeed", 2},
        {14, {foal, racer}, HomeTrainingRoom, "zoomui_2", 2},
        {15, {foal, racer}, Other, "Canvas - RacePaddock", 2},
        {16, {foal, racer}, Other, "Canvas - RaceResult", 0},
        {17, {racer, broodmare}, HomeGarden, "zoomui_2", 2},
        {18, {racer, broodmare}, HomeGarden, "zoomui_2", 2},
        {19, {racer, broodmare}, HomeGarden, "zoomui_2", 2},
        {101, {racer}, Other, "Canvas - RacePaddock", 0},
        {102, {foal, racer}, Other, "Canvas - RaceResult", 0},
        {103, {racer}, Other, "SubtitleOpeningText", 0},
        {7, {racer}, HomeGarden, "Canvas - Garden", 0},  // an unknown state, from a later release
        {1, {racer, racer}, HomeGarden, "Canvas - Garden", 0},
        {1, {racer, hungry}, HomeTrainingRoom, "Canvas - Feed", 2},
        {1, {racer, tired}, HomeTrainingRoom, "Canvas - Exhaustion", 2},
        {1, {racer, tired}, HomeTrainingRoom, "ヘトヘトデス", 2},
        {1, {broodmare, unborn}, Other, "うまれた！", 0},
        {1, {racer, racer, racer}, HomeTrainingRoom, "Canvas - OverRetireRacer", 0},
        {1, {broodmare, broodmare}, HomeGarden, "Canvas - OverSellBroodMare", 0},
    };
    for (const auto& [state, slugs, world, seen, selected] : cases) {
        HaveFarm(state, slugs);
        TitleLanding::ExecuteLogin();
        Play(3);
        EXPECT_TRUE(Sees(seen)) << state;
        EXPECT_EQ(WorldLevelManager::Instance()->CurrentSceneEnum(), world) << seen;
        EXPECT_EQ(GlobalValue::selectedRacerId, selected) << seen;
    }
}

// The race has been run, but the game has no result, or only that of an earlier race.
TEST_F(TitleLandingTest, AResultThatIsLostComesFromTheServer)
{
    const auto goOn = [this](int state) {
        HaveFarm(state, {R"("cli": 2)"});
        TitleLanding::ExecuteLogin();
        Play(3);
    };
    // Without a stored result the landing has to ask for it. When that fails, the player confirms
    // the dialog and is back at the title.
    Refuse("GET r/sr");
    goOn(102);
    Tap("OK");
    Play(1);
    Touch();
    Play(1);
    EXPECT_TRUE(Sees("はじめる"));

    // The server answers but has no result either. The state is then set back to 1 through u/h,
    // and the player lands in the garden.
    Answer("GET r/sr", R"({"utsi": []})");
    Answer("PUT u/h", R"({"u": {"id": 1, "gs": 1}})");
    goOn(102);
    EXPECT_TRUE(Sees("Canvas - Garden"));

    Have<UserHoldRaceModel>("[" + HeldRace(523) + "]");
    for (const auto& [state, seen] : {std::pair(102, "Canvas - RaceResult"), std::pair(103, "SubtitleOpeningText")}) {
        // Comes before each landing, so that a result kept from the round for state 102 does not
        // count for 103 and the server has to be asked again.
        UserSaveRaceResultModel::Get()->UpdateInProgress();
        Answer("GET r/sr", R"({"utsi": )" + RaceResult() + "}");
        goOn(state);
        EXPECT_TRUE(Sees(seen));
    }
}

TEST_F(TitleLandingTest, ARaceThatWasTakenOutOfTheGameKeepsNobodyOut)
{
    Have<UserHoldRaceModel>("[" + HeldRace(999'999) + "]");
    // A result is at hand, so it is the unknown race alone that sends both states to the garden.
    Have<UserSaveRaceResultModel>(RaceResult());
    for (const int state : {101, 102}) {
        HaveFarm(state, {R"("cli": 2)"});
        Answer("PUT u/h", R"({"u": {"id": 1, "gs": 1}})");
        TitleLanding::ExecuteLogin();
        Play(3);
        EXPECT_TRUE(Sees("Canvas - Garden")) << state;
    }
}
