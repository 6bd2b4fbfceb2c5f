/*
 * Answers questions about the course and the leader from the shared models, and turns numbers into
 * the texts of the result. Distances are sums over the blocks of CourseShapeModel; the questions
 * about the leader read its position, some of them together with the goal position in
 * GameDataManager. Nothing is cached here, so the answers follow the models. GetRannkingList is
 * the one function that also writes to the racers.
 */
#include "race/sim/RaceUtils.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>

#include "data/CourseShapeModel.h"
#include "data/RaceResultEntity.h"
#include "data/UserHoldRaceModel.h"
#include "engine/Object.h"
#include "framework/ExCollection.h"
#include "framework/state/GameDataManager.h"
#include "framework/text/Format.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterRaceCardEntity.h"

namespace {
struct Margin { float upTo; const char* text; };
// Must stay ascending, because the first row whose bound reaches the margin wins: 1.2 m passes the
// bound 1 and lands on the row up to 1.5, "3/4".
constexpr Margin kMargins[] = {
    {0, "同着"},       {0.2f, "ツノ"},    {0.4f, "アタマ"},  {0.8f, "クビ"}, {1, "1/2"},
    {1.5f, "3/4"},     {2, "１"},         {2.5f, "１ 1/4"},  {3, "１ 1/2"},  {3.5f, "１ 3/4"},
    {4, "２"},         {5, "２ 1/2"},     {6, "３"},         {7, "３ 1/2"},  {8, "４"},
    {10, "５"},        {12, "６"},        {14, "７"},        {16, "８"},     {18, "９"},
    {20, "10"},
};
// Indexed by the gate number itself, so entry 0 stands before gate 1. Gate 6 reads 5, gate 12
// reads 8.
constexpr int kGateFrames[] = {1, 1, 2, 3, 4, 5, 5, 6, 6, 7, 7, 8, 8};
constexpr int kStraightOnlyRacecourse = 901;

// Courses of one or two blocks have no corners: all distances below are then the length of the first block.
bool HasCorners() { return CourseShapeModel::Count() >= 3; }

// Metres from the start to the first block of that kind.
float DistanceTo(bool (CourseShapeEntity::*isKind)() const)
{
    const auto course = CourseShapeModel::Get();
    if (!HasCorners()) return course->First()->MeasureBlockDistance();
    float distance = 0;
    for (const auto& block : course->FindAll()) {
        // Stops before adding, so the block that was looked for does not count. If there is none,
        // the result is the length of the whole course.
        if ((*block.*isKind)()) break;
        distance += block->MeasureBlockDistance();
    }
    return distance;
}

Row<GameRacerEntity> TopRacer() { return GameRacerModel::Get()->FindFirstRacer(); }
}

std::string RaceUtils::RunningtimeText(float runningTime)
{
    // An infinite time would make fmod return NaN, and converting that to int is undefined.
    if (!std::isfinite(runningTime) || runningTime <= 0) return "";
    // Whole hours are dropped: 3,661,000 ms leave 61,000 and show as 01:01:00.
    const int time = static_cast<int>(std::fmod(runningTime, 3'600'000.0f));
    return Format("{0:00}:{1:00}:{2:00}", {time / 60'000, time / 1000 % 60, time % 1000 / 10});
}

std::string RaceUtils::CalculateMargin(float margin)
{
    // A negative margin also stops at the first row; above 20 m no row fits.
    const auto row = std::ranges::find_if(kMargins, [=](const Margin& m) { return margin <= m.upTo; });
    return row == std::end(kMargins) ? "大差" : row->text;
}

std::string RaceResultEntity::goaledMarginToString() const { return RaceUtils::CalculateMargin(goaledMargin); }

int RaceUtils::GetGateFrameNumber(int gateNumber)
{
    // Numbers outside 0 to 12 get frame 1 instead of reading past the table.
    const bool isGate = gateNumber >= 0 && gateNumber < static_cast<int>(std::size(kGateFrames));
    return isGate ? kGateFrames[gateNumber] : 1;
}

int RaceUtils::GetCurrentBlock(float posx)
{
    return ::GetCurrentBlock(CourseShapeModel::Get()->Blocks(), posx);
}

float RaceUtils::GetDistanceTo3rdCorner() { return DistanceTo(&CourseShapeEntity::IsLastCorner); }

float RaceUtils::GetDistanceTo4thCorner()
{
    // The turn may consist of several blocks: with 150 m and 100 m, 125 m are added to its
    // beginning. Without corners this stays 0.
    float corner = 0;
    if (HasCorners())
        for (const auto& block : CourseShapeModel::Get()->FindAll())
            if (block->IsLastCorner()) corner += block->MeasureBlockDistance();
    return GetDistanceTo3rdCorner() + 0.5f * corner;
}

float RaceUtils::GetDistanceToLastStraight() { return DistanceTo(&CourseShapeEntity::IsLastStraight); }

bool RaceUtils::IsStraightOnlyCourse()
{
    return UserHoldRaceModel::Get()->First()->MasterRaceCard()->RacecourseId() == kStraightOnlyRacecourse;
}

bool RaceUtils::IsTopRacerThroughXXXm(float d) { return TopRacer()->presentPosition.x >= d; }

bool RaceUtils::IsTopRacerThroughRemainXXXm(float d)
{
    return IsTopRacerThroughXXXm(GameDataManager::Instance()->_goalPosition - d);
}

float RaceUtils::GetTopRacerRemainXXXm()
{
    return GameDataManager::Instance()->_goalPosition - TopRacer()->presentPosition.x;
}

bool RaceUtils::IsBackStraight()
{
    // Takes the end of the step, while the other questions about the leader take the shown
    // position.
    const float position = TopRacer()->nextRunningParameter.position.x;
    const auto course = CourseShapeModel::Get();
    if (!HasCorners()) return position <= course->First()->Length();
    const auto block = course->FindWhere([=](const CourseShapeEntity& b) { return b.TotalLength() >= position; });
    return block && block->IsBackStraight();
}

std::vector<int> RaceUtils::GetRannkingList()
{
    const auto position = [](const auto& racer) { return racer->presentPosition.x; };
    std::vector<int> ranking;
    for (const auto& racer : ExCollection::OrderByDescending(GameRacerModel::Get()->OrderById(), position)) {
        ranking.push_back(racer->Id());
        racer->PresentOrder = static_cast<int>(ranking.size());
    }
    return ranking;
}

bool RaceUtils::IsInsideRacerGameObject(const Object& racer, const Object& targetRacer, bool isRightTurn)
{
    const bool isBeforeIt = glm::dot(targetRacer.WorldPosition() - racer.WorldPosition(), racer.Forward()) >= 0;
    return isBeforeIt == isRightTurn;
}
