/*
 * Checks which blocks of a course form its last corner and how long that corner is. Build refills
 * the shared model for each case; then the blocks are asked one by one, and the model is asked for
 * the length.
 */
#include "data/CourseShapeModel.h"

#include <gmock/gmock.h>

namespace {
// In a turn, length is the radius: 100 over 180 degrees makes an arc of 314.159. In a straight it
// is the distance itself.
struct Block { bool isStraight; float length, degree; };

void Build(const std::vector<Block>& blocks)
{
    const auto model = CourseShapeModel::Get();
    // The model is shared, so the blocks of the case before must go first.
    model->DeleteAll();
    ValueList rows;
    // The size is read before the row is added, so the numbers begin at 1.
    for (const auto& [isStraight, length, degree] : blocks)
        rows.push_back(ValueMap{{"isStraight", isStraight}, {"length", length}, {"degree", degree},
                                {"blockNumber", static_cast<int>(rows.size()) + 1}});
    model->InitializeField(rows);
}
}

TEST(CourseShapeModel, TheLastCorner)
{
    const Block straight{true, 300, 0}, turn{false, 100, 180}, quarter{false, 100, 90}, upDown{true, 50, 270};
    const float arc = 314.15927f;
    // Straights from 230 to 310 degrees, both included, join the turns beside them: they add their
    // length but are not corners themselves. Three quarters with two such joints make 1.5 arcs +
    // 100, while 229.9 and 310.1 leave just block 3. Two plain straights at the end keep block 2
    // as the last corner, but the length is 0.
    const struct { std::vector<Block> blocks; std::string lastCorners; float length; } cases[] = {
        {{straight, turn, straight, turn, straight}, "4", arc},
        {{straight, turn, straight, quarter, upDown, quarter, straight}, "46", arc + 50},
        {{straight, turn, straight, turn}, "4", arc},
        {{straight, turn, straight, straight}, "2", 0},
        {{quarter, {true, 50, 230}, quarter, {true, 50, 310}, quarter}, "135", 1.5f * arc + 100},
        {{quarter, {true, 50, 229.9f}, quarter, {true, 50, 310.1f}}, "3", 0.5f * arc},
        {{straight}, "", 0},
    };
    for (const auto& [blocks, lastCorners, length] : cases) {
        Build(blocks);
        std::string found;
        for (const auto& block : CourseShapeModel::Get()->FindAll())
            if (block->IsLastCorner()) found += std::to_string(block->BlockNumber());
        EXPECT_EQ(found, lastCorners);
        EXPECT_NEAR(CourseShapeModel::Get()->MeasureLastCornerLength(), length, 0.001f) << lastCorners;
    }
}
