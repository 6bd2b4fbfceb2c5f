/*
 * Builds the race calendar in three levels: the schedule adds a row for each month, the month
 * clones a node for each of its graded races, and that node writes the facts of one card. Months
 * count from 0 throughout and become 1 to 12 only in the text.
 */
#include "raceflow/RaceSchedulePresenter.h"

#include <sstream>

#include "framework/ExCollection.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacecourseModel.h"

namespace {
const ComponentType<RaceSchedulePresenter> kSchedule;
const ComponentType<RaceScheduleListNodePresenter> kMonth;
const ComponentType<RaceScheduleListDeepNodePresenter> kRace;

// Sorts by age, the youngest first, then by grade, the greatest first.
int PlaceInMonth(const Row<MasterRaceCardEntity>& card) { return card->RaceAgeConditionId() * 10000 + card->RaceGradeId(); }

// There is no room for a third line: the first two become one.
std::string OnTwoLines(const std::string& name)
{
    std::istringstream lines(name);
    std::string first, second, third;
    // Stops at the first line that is missing, so names of one or two lines come back unchanged.
    // Lines A, B and C become AB and C; a fourth would be dropped.
    const bool hasThree = std::getline(lines, first) && std::getline(lines, second) && std::getline(lines, third);
    return hasThree ? first + second + "\n" + third : name;
}
}

void RaceSchedulePresenter::OnStart()
{
    for (int month = 0; month < GameConstants::Value::MonthsInYear; ++month)
        ListView->AddRow()->Get<RaceScheduleListNodePresenter>()->Show(month);
}

void RaceScheduleListNodePresenter::Show(int month) const
{
    MonthValue->text = Format("{0}月", {month + 1});
    const auto cards = MasterRaceCardModel::Get()->FindAllGradeRaceByMonth(month);
    // Age outweighs grade in the sorting key: age 1 with grade 9 gives 10009 and comes before age
    // 2 with grade 3, which gives 20003. This holds as long as grade ids stay below 10000.
    for (const auto& card : ExCollection::OrderBy(cards, PlaceInMonth))
        Node->Clone(Content)->Get<RaceScheduleListDeepNodePresenter>()->Show(*card);
}

void RaceScheduleListDeepNodePresenter::Show(const MasterRaceCardEntity& card) const
{
    RaceCourceValue->text = card.RacecourseName();
    RaceGradeValue->text = ExRaceGradeEnum::Name(card.RaceGradeType());
    RaceGradeValue->color = ExRaceGradeEnum::TextColor(card.RaceGradeType());
    RaceNameValue->text = OnTwoLines(card.Name());
    RaceConditionValue->text = card.AgeCondition() + card.SexName();
    RaceDistanceValue->text = card.RacecourseEntity()->DistanceToString();
}
