/*
 * Helps developers with error windows and with curves written as CSV. The windows come from a
 * function that another part of the game sets, so it is tested before each use; until then errors
 * open no window.
 */
#include "framework/DebugTools.h"

#include <sstream>

#include "engine/Files.h"
#include "engine/Stream.h"
#include "engine/Time.h"

void DebugManager::LogHandler(Log::Level level, const std::string& text)
{
    if (level == Log::Level::Error && CreateErrorWindow) CreateErrorWindow(text);
}

void DebugManager::DebugLoadAssetLoopCheck(const SceneLoad& load, const std::string& name)
{
    constexpr int kPatience = 100;
    // The limit is fixed at the call: a load begun at frame 500 may last through frame 600 and is
    // reported at 601. Returning false ends the watch, so there is one report at most.
    streams::EachFrame(FramePhase(), [=, end = Time::FrameOfPlay() + kPatience] {
        if (load.IsDone()) return false;
        if (Time::FrameOfPlay() <= end) return true;
        // The window is kept across scenes, so that a change of scene does not take it away.
        if (CreateErrorWindow)
            CreateErrorWindow("[Debug]Scene AssetBundle Load Failed:" + name)->Root()->KeepAcrossScenes();
        return false;
    });
}

void EditorDebugUtil::WriteCsv(const std::string& filename, const std::map<float, float>& values)
{
    std::ostringstream lines;
    for (const auto& [key, value] : values) lines << key << ',' << value << '\n';
    Files::Write(Files::PersistentDataPath() + "/" + filename, lines.str());
}

void EditorDebugUtil::WriteCsv(const std::string& filename, const std::map<float, std::vector<float>>& values)
{
    std::ostringstream lines;
    for (const auto& [key, row] : values) {
        lines << key << ',';
        for (const float value : row) lines << value << ',';
        // Completes the comma after the last value: key 1 with the values 2 and 3 becomes
        // "1,2,3,0".
        lines << "0\n";
    }
    Files::Write(Files::PersistentDataPath() + "/" + filename, lines.str());
}
