#pragma once

#include "engine/Vector.h"
#include "store/BaseEntity.h"

// A straight or a turn of the course that is about to be run.
class CourseShapeEntity : public BaseEntity {
public:
    int BlockNumber() const { return blockNumber; }  // counted from the start
    bool IsStraight() const { return isStraight; }
    bool IsCourner() const { return !isStraight; }
    bool IsLastStraight() const { return isLastStraight; }
    bool IsBackStraight() const { return isBackStraight; }
    int CameraPatternId() const { return cameraPatternId; }

    Vector3 ReferencePoint() const { return referencePoint; }  // where a straight begins; the centre of a turn
    float Length() const { return length; }                    // of a turn: its radius
    float StartDegree() const { return startDegree; }          // where a turn begins, seen from its centre
    float Degree() const { return degree; }                    // the direction of a straight, the angle of a turn
    float TotalLength() const { return totalLength; }          // from the start to the end of this block
    float MeasureBlockDistance() const;

    bool IsUpdownStraight() const { return isStraight && degree >= 230 && degree <= 310; }
    bool IsLastCorner() const;  // no ordinary straight lies between this turn and the last one

private:
    FIELD(bool, isStraight);
    FIELD(Vector3, referencePoint);
    FIELD(float, length, totalLength);
    FIELD(bool, isLastStraight);
    FIELD(float, startDegree, degree);
    FIELD(int, cameraPatternId);
    FIELD(bool, isBackStraight);
    FIELD(int, blockNumber);
};
