#pragma once

#include <string>
#include <vector>

class Object;

// Small questions about the current race, and the texts of its finish.
namespace RaceUtils {
std::string RunningtimeText(float runningTime);  // 95432 ms are "01:35:43"
std::string CalculateMargin(float margin);       // metres, as the announcer says them
int GetGateFrameNumber(int gateNumber);          // 1 to 8: from gate 5 on, two gates share a frame

int GetCurrentBlock(float posx);
float GetDistanceTo3rdCorner();  // where the last turn begins
float GetDistanceTo4thCorner();  // the middle of the last turn
float GetDistanceToLastStraight();
bool IsStraightOnlyCourse();

// Where the leader of the current step is.
bool IsTopRacerThroughXXXm(float d);
bool IsTopRacerThroughRemainXXXm(float d);
float GetTopRacerRemainXXXm();  // metres that it still has to run
bool IsBackStraight();

std::vector<int> GetRannkingList();  // the entry numbers, leader first; also sets each racer's PresentOrder

// Whether the target runs nearer to the inside rail. `isRightTurn`: the course runs clockwise.
bool IsInsideRacerGameObject(const Object& racer, const Object& targetRacer, bool isRightTurn);
}
