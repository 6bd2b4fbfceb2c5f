#pragma once

#include <string>

#include "framework/enums/GrowSpeedEnum.h"

// Where pictures and texts lie among the assets.
namespace ResourcePath {
constexpr const char* COMMENTARY_MESSAGE_DATA_PATH = "Words/CommentaryMessage";
constexpr const char* COMMENTATOR_NAME_DATA_PATH = "Words/CommentatorName";
constexpr const char* JOCKEY_FACE_DATA_FOLDER = "JockeyTexture/";

std::string GetGrowthGaugePath(GrowSpeedEnum growSpeed);
std::string GetItemPath(int id);
std::string GetItemPackPath();
std::string GetGemPath(int id);

// The two advertisements and the story of the newspaper that reports a win.
std::string GetNewspaperAd1Path(int id);
std::string GetNewspaperAd2Path(int id);
std::string GetNewspaperStoryPath(int id);
}
