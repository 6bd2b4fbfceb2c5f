/*
 * Provides the fixture that the tests of race entry share: a player, an item and one slug, number
 * 3, which is also the selected one. `HeldRace` builds the server's row for a race with twelve
 * runners. Tests wrap that row in brackets to fill a table, or put it into a server answer.
 */
#pragma once

#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/enums/RacecourseEnums.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"

// For tests from the choice of a race to its start. The player's slug イナズマ is in the camp in May.
struct RaceEntryTest : GameTest {
    RaceEntryTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 28, "gi": 2, "si": 1, "gct": 40, "sct": 40, "ap": 8, "n": "ミドリ"}])");
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 500}])");
        Have<UserRacerModel>(R"([{"id": 3, "n": "イナズマ", "cli": 4, "se": 1, "bgt": -20, "ci1": 6, "ci2": 6, "eyi": 6,
            "ebi": 3, "ni": 2, "mi": 1, "cpi": 5, "di": 5, "fi": 3, "sp": 70, "st": 60, "ac": 50, "spr": 40,
            "w": 402, "iw": 400, "ri": 8, "hi": 3, "sirn": "ゴロゴロウ", "brmn": "サクラ"}])");
        GlobalValue::selectedRacerId = 3;
    }

    // The row that the server sends for an entered race: runners, race card, ground and weather.
    static std::string HeldRace(int raceCardId, RacecourseWeatherEnum weather = RacecourseWeatherEnum::Sunny)
    {
        constexpr const char* kNames[] = {"カゼマカセ", "ゴロゴロウ", "シロップ", "ドロンコキング", "アメフラシノムスメ",
                                          "ヌメリスター", "イナズマ", "ノンビリヤ", "コケマクラ", "ツユノサキ", "シズクチャン",
                                          "アジサイロード"};
        ValueList field;
        for (int id = 1; id <= 12; ++id) {
            // Runner 7 is the player's, and its `ri` of 3 must match the slug in the constructor.
            // The others get 101 to 112, which cannot collide with it.
            const bool isOwn = id == 7;
            // All values come from the id, so the field is the same in every run. As 5 and 12
            // share no factor, `ji` gives each runner a different jockey from 1 to 12; runner 7
            // gets 1 + 35 % 12 = 12.
            field.push_back(ValueMap{{"id", id}, {"rt", isOwn ? "h" : "pc"}, {"ri", isOwn ? 3 : 100 + id}, {"n", kNames[id - 1]},
                {"ji", 1 + id * 5 % 12}, {"se", 2 - id % 2}, {"ag", 3 + id % 3}, {"w", 388 + 9 * id}, {"iw", 400 + 7 * id},
                {"os", 24 + id * 47 % 500}, {"sp", 40 + id * 31 % 60}, {"st", 40 + id * 17 % 60}, {"ac", 40 + id * 43 % 60},
                {"spr", 40 + id * 23 % 60}, {"str", 1 + id % 4}, {"ci", 1 + id * 7 % 20}, {"di", 5}, {"fi", 3}, {"cnst", 1 + id % 3},
                {"gsi", 5}, {"cpi", 1 + id % 5}, {"ci1", 1 + id % 7}, {"ci2", 1 + id % 7}, {"eyi", 1 + id % 8}, {"ebi", 1 + id % 6},
                {"ni", 1 + id % 5}, {"mi", 1 + id % 8}});
        }
        const ValueMap state{{"rc4", raceCardId}, {"rcp1", 1}, {"rwp", static_cast<int>(weather)}, {"jr", field}};
        // The state is written twice: `tsi` is a string that itself holds JSON, so its quotes have
        // to be escaped within the row.
        return Json::Write(ValueMap{{"id", 1}, {"tsi", Json::Write(state)}});
    }
};
