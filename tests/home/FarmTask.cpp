/*
 * Checks which single piece of work FarmTask::Find names for a farm. Each case replaces the slugs
 * and the month, then compares the kind of work and the racer it concerns, if there is one.
 */
#include "home/FarmTask.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "support/GameTest.h"

struct FarmTaskTest : GameTest {};

// The smallest farm has room for one broodmare and three foals, the smallest camp for two racers.
TEST_F(FarmTaskTest, TheMostUrgentWorkComesFirst)
{
    const std::string racer = R"("cli": 2)", hungry = R"("cli": 2, "ihg": true)", weary = R"("cli": 2, "ex": 99)",
                      tired = R"("cli": 2, "ex": 100)", foal = R"("cli": 10)", hungryFoal = R"("cli": 10, "ihg": true)",
                      broodmare = R"("cli": 12)", unborn = R"("cli": 16)";
    constexpr int kMarch = 2, kApril = 3;
    // Hunger comes before tiredness, and of several tired racers the first is named; 99 is not yet
    // tired, 100 is. A foal's hunger does not count. Full means that the room is exceeded: three
    // racers are too many, two are not. In March a birth is named even where April would report a
    // full grassland.
    const struct { std::vector<std::string> slugs; int month; FarmTask::Kind kind; int racerId; } cases[] = {
        {{racer, tired, hungry}, kApril, FarmTask::Feeding, 3},
        {{weary, tired, tired}, kApril, FarmTask::Rest, 2},
        {{racer, hungryFoal}, kApril, FarmTask::None, 0},
        {{racer, unborn}, kMarch, FarmTask::Birth, 0},
        {{racer, unborn}, kApril, FarmTask::None, 0},
        {{racer, racer, racer}, kApril, FarmTask::FullStable, 0},
        {{racer, racer, foal, foal, foal, broodmare}, kMarch, FarmTask::None, 0},
        {{foal, foal, foal, foal}, kMarch, FarmTask::Birth, 0},
        {{foal, foal, foal, foal}, kApril, FarmTask::FullGrassland, 0},
        {{broodmare, broodmare}, kApril, FarmTask::FullGrassland, 0},
    };
    for (const auto& [slugs, month, kind, racerId] : cases) {
        UserRacerModel::Get()->DeleteAll();
        std::string rows;
        // Ids follow the list from 1, so a racerId of 3 means the third slug.
        for (int id = 1; const auto& slug : slugs) rows += R"({"id": )" + std::to_string(id++) + ", " + slug + "},";
        // Turns the comma after the last row into the closing bracket, which needs at least one
        // slug.
        rows.back() = ']';
        Have<UserRacerModel>("[" + rows);
        Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1, "egt": )" + std::to_string(month) + "}]");
        const FarmTask task = FarmTask::Find();
        EXPECT_EQ(task.kind, kind) << rows;
        EXPECT_EQ(task.racer ? task.racer->Id() : 0, racerId) << rows;
    }
}
