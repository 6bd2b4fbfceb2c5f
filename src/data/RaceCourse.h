#pragma once

#include <vector>

// A straight or a turn.
struct CourseBlock {
    int blockNumber = 0;  // counted from 1
    bool isStraight = true;
    bool isLastStraight = false;
    float length = 0;       // of a turn: its radius
    float totalLength = 0;  // from the start line to the end of this block
};

// The number of the block at `positionX`, or of the last block past the goal.
int GetCurrentBlock(const std::vector<CourseBlock>& blocks, float positionX);

// The way from the start line to the goal.
struct RaceCourse {
    RaceCourse(std::vector<CourseBlock> blocks, bool hasSlope);

    const CourseBlock* GetCurrentCourseShape(float positionX) const;

    std::vector<CourseBlock> blocks;
    float goalPosition = 0;
    float lastAdjustDistance = 0;  // from this position on, the leader is slowed down
};
