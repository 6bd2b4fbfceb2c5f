#pragma once

#include "data/CourseShapeModel.h"
#include "data/RaceResultModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/App.h"
#include "framework/state/GameDataManager.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/sim/GameRacerModel.h"
#include "support/GameTest.h"
#include "ways/WorldLevelManager.h"

// For tests that run a whole race of twelve. The player's slug is number 7.
struct RaceGameTest : GameTest {
    RaceGameTest()
    {
        app.Use<Templates>(std::make_unique<Scenes>(worlds));
        Have<UserModel>(R"([{"id": 1, "egt": 40, "gs": 101}])");
        Have<UserRacerModel>(R"([{"id": 17, "n": "イナズマドロン", "gsi": 6, "cnst": 1}])");
        Answer("PUT r/sr", R"({"ur": {"id": 17}})");
    }

    struct Entry { int raceCardId = 101; RacecourseWeatherEnum weather = RacecourseWeatherEnum::Sunny; int speed = 430; };
    void Enter(Entry entry)
    {
        RaceStateProcessor::Initialize();  // after an earlier race of this test
        constexpr const char* kNames[] = {"ヌメリスター", "カタツムリダマシ", "シオコショウ", "ナメクジラ", "ツユノアトサキ",
                                          "アメアガリ", "イナズマドロン", "ペタペタ", "キャベツマキ", "オオナメタロウ",
                                          "ギンイロノミチ", "ユックリズム"};
        constexpr struct { int first, second; } kColors[] = {{0, 0}, {1, 1}, {1, 3}, {3, 3}, {3, 5}, {5, 5}, {1, 5}};
        ValueList racers;
        for (int id = 1; id <= 12; ++id) {
            const bool isPlayer = id == 7;
            racers.push_back(ValueMap{
                {"n", kNames[id - 1]}, {"rt", isPlayer ? "h" : "pc"}, {"ri", isPlayer ? 17 : id}, {"ji", id}, {"eji", id},
                {"str", (id - 1) % 4 + 1}, {"sp", isPlayer ? entry.speed : 400 + 10 * (5 * id % 12)}, {"ci", 11},
                {"st", 500 + 10 * (7 * id % 12)}, {"ac", 400 + 10 * (11 * id % 12)}, {"spr", 300 + 10 * id},
                {"popularity", (id + 5) % 12 + 1}, {"cnst", 1 + id * 5 % 3}, {"gsi", 6}, {"cpi", 1 + id * 3 % 8},
                {"ci1", kColors[id % 7].first}, {"ci2", kColors[id % 7].second}, {"eyi", 1 + id * 7 % 8},
                {"ebi", 1 + id % 6}, {"ni", 1 + id % 6}, {"mi", 1 + id * 3 % 8}, {"w", 450}, {"di", 3}, {"fi", 1},
                {"asi", id == 4 ? ValueList{9} : ValueList()}, {"irs", id == 4}});
        }
        const ValueMap state{{"rc4", entry.raceCardId}, {"rcp1", 1}, {"rwp", static_cast<int>(entry.weather)}, {"jr", racers}};
        UserHoldRaceModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"tsi", Json::Write(state)}});
        const auto race = UserHoldRaceModel::Get()->First();
        GameRacerModel::Get()->InitializeField(race->JoinedRacerList());
        CourseShapeModel::Get()->InitializeCourseShape(race->MasterRacecourseInfoList());
    }

    static void GoToRace() { WorldLevelManager::Instance()->ExecuteLoadRace(); }

    // Plays until the race is in this state or a later one. Throws if it does not get there.
    void PlayUntil(RaceStateEnum state)
    {
        for (int i = 0; i < 3000 && RaceStateProcessor::Value() < state; ++i) Play(0.1);
        if (RaceStateProcessor::Value() < state) throw std::runtime_error("the race stays in " + std::string(NameOf(RaceStateProcessor::Value())));
    }
    // Loads the race, skips its title, and plays until the gate opens.
    void StartRace()
    {
        GoToRace();
        PlayUntil(RaceStateEnum::Title);
        Touch();
        PlayUntil(RaceStateEnum::Started);
    }
    // Plays until the slugs have left the course. Their last picture stays behind the result.
    void PlayUntilResult()
    {
        for (int i = 0; i < 300 && app.stage().Find("Racer"); ++i) Play(0.02);
        EXPECT_FALSE(app.stage().Find("Racer"));
    }

    std::vector<std::string> worlds;  // the names of all worlds that were loaded

private:
    // Records the worlds that are loaded. That of a victory stays empty.
    struct Scenes : Templates {
        explicit Scenes(std::vector<std::string>& loaded) : loaded(loaded) {}
        std::vector<std::unique_ptr<Object>> BuildScene(const std::string& name) override
        {
            loaded.push_back(name);
            return name.starts_with("World_Victory") ? std::vector<std::unique_ptr<Object>>() : Templates::BuildScene(name);
        }
        std::vector<std::string>& loaded;
    };
};
