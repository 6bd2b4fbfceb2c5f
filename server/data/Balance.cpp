/*
 * Fills a Balance from its JSON file. The constructor reads the file as one text and hands it to
 * RowText::Read, which calls Describe with a reader; Describe pairs each key with its field, and
 * the reader sets the field from the value under that key.
 */
#include "Balance.h"

#include <fstream>
#include <iterator>
#include <stdexcept>

namespace server {
Balance::Balance(const std::string& path)
{
    std::ifstream file(path);
    if (!file) throw std::runtime_error("cannot read " + path);
    // The defaults from the header are already set when this runs, so a key that the file lacks
    // leaves its default. Invalid JSON or a value of the wrong type throws, and then no Balance is
    // created.
    RowText::Read(std::string(std::istreambuf_iterator<char>(file), {}), *this);
}

// A new field needs a line here, or it keeps its default whatever the file says. Read does not
// report missing keys, so a misspelt key has the same effect, without an error.
void Balance::Describe(Columns& column)
{
    column("firstRacerAge", firstRacerAge);
    column("firstGrowthPercent", firstGrowthPercent);
    column("firstCondition", firstCondition);
    column("growthPerMonth", growthPerMonth);
    column("agingPerMonth", agingPerMonth);
    column("restPerMonth", restPerMonth);
    column("lowFormPerMonth", lowFormPerMonth);
    column("weightPercent", weightPercent);
    column("raceExhaustion", raceExhaustion);
    column("raceWeightLoss", raceWeightLoss);
    column("raceCondition", raceCondition);
    column("awakeningPercent", awakeningPercent);
    // A list is replaced as a whole and gets as many entries as the file has.
    column("rivalStrengthByClass", rivalStrengthByClass);
    column("rivalStrengthByGrade", rivalStrengthByGrade);
    column("rivalSpread", rivalSpread);
    column("evenPercent", evenPercent);
    column("headStart", headStart);
    column("firstHeadStart", firstHeadStart);
    column("leastEvenPercent", leastEvenPercent);
    column("lateEvenPercent", lateEvenPercent);
    column("lateHeadStart", lateHeadStart);
    column("oddsSharpness", oddsSharpness);
    column("raceAbility", raceAbility);
    column("sprintPercent", sprintPercent);
    column("firstFame", firstFame);
    column("famePercent", famePercent);
    column("mostFame", mostFame);
    column("groundTenths", groundTenths);
    column("turnTenths", turnTenths);
    column("strengthByPrize", strengthByPrize);
    column("gradedPercentByAge", gradedPercentByAge);
    column("saleSireEnergy", saleSireEnergy);
    column("ownSireEnergy", ownSireEnergy);
    column("rentalSireEnergy", rentalSireEnergy);
    column("matingEnergy", matingEnergy);
    column("foalLuck", foalLuck);
    column("foalSpread", foalSpread);
    column("skillPercent", skillPercent);
    column("factorPoints", factorPoints);
    column("mostCommonAncestors", mostCommonAncestors);
    column("friendLimit", friendLimit);
    column("neighbourVisitPercent", neighbourVisitPercent);
    column("endingRaceCardId", endingRaceCardId);
}
}
