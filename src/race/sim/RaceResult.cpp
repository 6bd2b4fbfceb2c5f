/*
 * Turns a finished simulation into the rows of RaceResultModel, and those rows into the request
 * body for the server. Write has to run first: PostBody reads the place, time and margin of the
 * player back from the rows and takes the rest from its racer.
 */
#include "race/sim/RaceResult.h"

#include "data/RaceResultModel.h"
#include "engine/Json.h"
#include "framework/state/GameDataManager.h"
#include "race/sim/GameRacerModel.h"

void RaceResult::Write(const SimulatedRace& race)
{
    const auto results = RaceResultModel::Get();
    results->DeleteAll();
    int order = 0;
    for (const Finisher& finisher : race.finishers) {
        const auto racer = GameRacerModel::Get()->FindById(finisher.id);
        results->UpdateAndAdd(ValueMap{
            {"id", racer->Id()},
            {"order", ++order},
            {"racerTypeId", static_cast<int>(racer->RaceRacerType())},
            {"racerId", racer->racerId()},
            {"runningTime", finisher.runningTime},
            {"goaledMargin", finisher.goaledMargin},
            {"racerName", racer->Name()},
            {"jockeyId", racer->jockeyId()},
        });
    }
    // Comes after the loop because a shared place depends on the racer before. `order` itself
    // counts 1, 2, 3 without ties.
    results->CalculateRealOrder();

    GameDataManager::Instance()->_remain600mOrder = race.remain600mOrder;
    GameDataManager::Instance()->_remain200mOrder = race.remain200mOrder;
}

ValueMap RaceResult::PostBody(int raceCardId)
{
    const auto results = RaceResultModel::Get();
    // The rows travel as JSON text inside the body, under `rrl`, and not as nested values.
    ValueList rows;
    for (const auto& result : results->FindAll()) rows.push_back(result->StoredFields());

    const auto player = GameRacerModel::Get()->FindPlayer();
    const auto result = results->FindPlayer();
    return {
        {"uri", player->racerId()},
        {"rci", raceCardId},
        {"ro", result->RealOrder()},
        {"rt", result->RunningTime()},
        {"ji", player->jockeyId()},
        {"m", result->GoaledMargin()},
        {"rsti", static_cast<int>(player->Strategy())},
        {"tsi", Json::Write(ValueMap{{"rrl", rows}})},
    };
}
