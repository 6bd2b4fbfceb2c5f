/*
 * Finds the block of the course at a position, first as a number and then as the block itself.
 * Blocks must be in order from start to goal, since the first one that ends at or after the
 * position is taken.
 */
#include "data/RaceCourse.h"

#include <algorithm>
#include <utility>

int GetCurrentBlock(const std::vector<CourseBlock>& blocks, float positionX)
{
    // With blocks that end at 300 and 500, position 300 is still block 1, 301 is block 2, and 501
    // falls back to the number of blocks, 2.
    const auto block = std::ranges::find_if(blocks, [=](const auto& b) { return b.totalLength >= positionX; });
    const bool isNumbered = block != blocks.end() && block->blockNumber != 0;
    return isNumbered ? block->blockNumber : static_cast<int>(blocks.size());
}

// The members are set in the order of their declaration, so `blocks` is filled before the goal is
// read from it. A goal at 1000 gives 890 with a slope and 910 without.
RaceCourse::RaceCourse(std::vector<CourseBlock> courseBlocks, bool hasSlope)
    : blocks(std::move(courseBlocks)), goalPosition(blocks.empty() ? 0 : blocks.back().totalLength),
      lastAdjustDistance(goalPosition - (hasSlope ? 110 : 90))
{
}

const CourseBlock* RaceCourse::GetCurrentCourseShape(float positionX) const
{
    // Searches by number, not by index; null if no block bears it, as on an empty course.
    const auto block = std::ranges::find(blocks, GetCurrentBlock(blocks, positionX), &CourseBlock::blockNumber);
    return block == blocks.end() ? nullptr : &*block;
}
