#pragma once

#include <string>
#include <vector>

class Object;

// Small questions about the current race, and the texts of its finish.
namespace RaceUtils {
std::string RunningtimeText(float runningTime);  // 95432 ms are "01:35:43"
std::string CalculateMargin(float margin);       // metres, as the announcer says them
int GetGateFrameNumber(int gateNumber);          // of eight: later gates share one

int GetCurrentBlock(float posx);
float GetDistanceTo3rdCorner();  // the last turn begins
float GetDistanceTo4thCorner();  // it is half run
float GetDistanceToLastStraight();
bool IsStraightOnlyCourse();

// Where the leader of the current step is.
bool IsTopRacerThroughXXXm(float d);
bool IsTopRacerThroughRemainXXXm(float d);
float GetTopRacerRemainXXXm();  // metres that it still has to run
bool IsBackStraight();

std::vector<int> GetRannkingList();  // the entry numbers as the field runs now; tells each racer its place

// Whether the target runs nearer to the rail, as their objects stand on a course with that turn.
bool IsInsideRacerGameObject(const Object& racer, const Object& targetRacer, bool isRightTurn);
}
