/*
 * Chooses a slug's body size from its growth speed, and writes weight and exhaustion as text after
 * applying and limiting a change. With `isToRed` the exhaustion is emphasized as a whole, but of
 * the weight only the difference.
 */
#include "store/master/SlugUtil.h"

#include <algorithm>

#include "framework/GameConstants.h"
#include "framework/enums/BodyShapeEnum.h"
#include "framework/enums/GrowSpeedEnum.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"

int SlugUtil::GetBodySizeId(int growthSpeedId)
{
    switch (static_cast<GrowSpeedEnum>(growthSpeedId)) {
    case GrowSpeedEnum::Normal:
    case GrowSpeedEnum::Keep: return static_cast<int>(BodySizeEnum::Normal);
    case GrowSpeedEnum::Late1:
    case GrowSpeedEnum::Late2:
    case GrowSpeedEnum::Late3: return static_cast<int>(BodySizeEnum::Big);
    // Takes every other number, even one that the enum does not name.
    default: return static_cast<int>(BodySizeEnum::Small);
    }
}

std::string SlugUtil::GetWeightText(int weight, int diffWithBestWeight, bool isToRed, int weightStep)
{
    using namespace GameConstants::Value;
    const int newWeight = std::clamp(weight + weightStep, MinWeight, MaxWeight);
    // Counts the change that the limits let through: 400 with a difference of 10 and a step of 5
    // gives 405 and +15, but a step that the maximum cuts to 4 adds only 4.
    const int difference = diffWithBestWeight + newWeight - weight;
    // A negative number brings its own sign.
    std::string text = (difference > 0 ? "+" : difference == 0 ? "±" : "") + std::to_string(difference);
    if (isToRed) text = StringUtil::Emphasize(text);
    return std::to_string(newWeight) + GameConstants::Unit::Weight + "(" + text + ")";
}

std::string SlugUtil::GetExhaustionText(int exhaustion, bool isToRed, int exhaustionStep)
{
    // 30 with a step of -40 shows 0; there is no upper limit here.
    const std::string text = Format(GameConstants::String::Exhaustion, {std::max(exhaustion + exhaustionStep, 0)});
    return isToRed ? StringUtil::Emphasize(text) : text;
}
