/*
 * Holds the numbers that tune the rules, as plain fields that the constructor fills from a JSON
 * file. The values given here apply where the file has no such key.
 */
#pragma once

#include <string>
#include <vector>

#include "Columns.h"

namespace server {
// The numbers of the rules, from balance.json. README.md tells what each is for.
struct Balance {
    explicit Balance(const std::string& path);

    int firstRacerAge = 0, firstGrowthPercent = 0, firstCondition = 0;
    // The defaults are not all 0: without its key, lowFormPerMonth is 1.
    int growthPerMonth = 0, agingPerMonth = 0, restPerMonth = 0, lowFormPerMonth = 1, weightPercent = 0;
    int raceExhaustion = 0, raceWeightLoss = 0, raceCondition = 0, awakeningPercent = 0;
    // The lists start empty and their length comes from the file, so it must have an entry for
    // each index that the rules use.
    std::vector<int> rivalStrengthByClass, rivalStrengthByGrade;
    int rivalSpread = 0, evenPercent = 0, leastEvenPercent = 0, lateEvenPercent = 0;
    std::vector<int> firstHeadStart;
    int headStart = 0, lateHeadStart = 0, oddsSharpness = 1;
    int raceAbility = 0, sprintPercent = 0, groundTenths = 0, turnTenths = 0;
    int strengthByPrize = 0, firstFame = 0, famePercent = 0, mostFame = 0;
    std::vector<int> gradedPercentByAge;
    int saleSireEnergy = 0, ownSireEnergy = 0, rentalSireEnergy = 0, matingEnergy = 0;
    int foalLuck = 0, foalSpread = 0, skillPercent = 0, factorPoints = 0, mostCommonAncestors = 0;
    int friendLimit = 0, neighbourVisitPercent = 0;
    int endingRaceCardId = 0;

    void Describe(Columns& column);
};
}
