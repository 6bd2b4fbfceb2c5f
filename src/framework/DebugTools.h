#pragma once

#include <functional>
#include <map>
#include <string>
#include <vector>

#include "engine/Log.h"
#include "engine/Stage.h"

// Shows logged errors to developers in a window of the game: `Log::SetListener(DebugManager::LogHandler)`.
namespace DebugManager {
inline std::function<Handle<Object>(const std::string& message)> CreateErrorWindow;  // set by ui/CommonView.cpp

void LogHandler(Log::Level level, const std::string& text);
// Shows an error if it takes more than 100 frames of play.
void DebugLoadAssetLoopCheck(const SceneLoad& load, const std::string& name);
}

// Writes curves for a spreadsheet, into the folder of the player's data.
namespace EditorDebugUtil {
void WriteCsv(const std::string& filename, const std::map<float, float>& values);
void WriteCsv(const std::string& filename, const std::map<float, std::vector<float>>& values);  // each line ends with 0
}
