#pragma once

#include <string>

#include "framework/GrowSpeedEnum.h"

// Where pictures and texts lie among the assets.
namespace ResourcePath {
constexpr const char* COMMENTARY_MESSAGE_DATA_PATH = "Words/CommentaryMessage";
constexpr const char* COMMENTATOR_NAME_DATA_PATH = "Words/CommentatorName";
constexpr const char* JOCKEY_FACE_DATA_FOLDER = "JockeyTexture/";

std::string GetGrowthGaugePath(GrowSpeedEnum growSpeed);
}
