/*
 * Builds the paths of pictures from a folder, a fixed stem and a number. It does not look whether
 * such an asset exists.
 */
#include "framework/ResourcePath.h"

std::string ResourcePath::GetGrowthGaugePath(GrowSpeedEnum growSpeed)
{
    // Compares by the order of the enum, so moving its members changes the pictures. A bound
    // itself falls to the next gauge: Early1 gives 2, Late1 gives 3.
    const int gauge = growSpeed < GrowSpeedEnum::Early1  ? 1
                      : growSpeed < GrowSpeedEnum::Late1 ? 2
                      : growSpeed < GrowSpeedEnum::Keep  ? 3
                                                         : 4;
    return "GrowthGaugeTexture/seicho_gauge_" + std::to_string(gauge);
}

std::string ResourcePath::GetItemPath(int id) { return "ItemTexture/" + std::to_string(id); }
std::string ResourcePath::GetItemPackPath() { return "ItemTexture/pack"; }
std::string ResourcePath::GetGemPath(int id) { return "GemTexture/" + std::to_string(id); }
// The id is put in without padding, so 7 gives "NewspaperTexture/ad1_7".
std::string ResourcePath::GetNewspaperAd1Path(int id) { return "NewspaperTexture/ad1_" + std::to_string(id); }
std::string ResourcePath::GetNewspaperAd2Path(int id) { return "NewspaperTexture/ad2_" + std::to_string(id); }
std::string ResourcePath::GetNewspaperStoryPath(int id) { return "NewspaperTexture/story_" + std::to_string(id); }
