#pragma once

#include <functional>
#include <map>
#include <string>
#include <vector>

#include "engine/Log.h"
#include "engine/Stage.h"

// Shows developers in the game's own window what went wrong: `Log::SetListener(DebugManager::LogHandler)`.
namespace DebugManager {
inline std::function<Handle<Object>(const std::string& message)> CreateErrorWindow;  // the maker of windows sets this

void LogHandler(Log::Level level, const std::string& text);
// Tells of one that takes over 100 frames of play.
void DebugLoadAssetLoopCheck(const SceneLoad& load, const std::string& name);
}

// Curves for a spreadsheet, as files beside the player's data.
namespace EditorDebugUtil {
void WriteCsv(const std::string& filename, const std::map<float, float>& values);
void WriteCsv(const std::string& filename, const std::map<float, std::vector<float>>& values);  // each line ends with 0
}
