#pragma once

#include <string>

// Notes of those who develop the game. The game itself never calls them.
namespace VelkoDebug {
// "where : what", or only what.
void Log(const std::string& msg, const std::string& message = "");
void LogWarning(const std::string& msg, const std::string& message = "");
void LogError(const std::string& msg, const std::string& message = "");

// Beside the player's data: log.txt for what is written there on purpose, begun anew by each call …
void EnableWriteLog(bool enable);
void WriteLog(const std::string& str);
// … and DrevaltLog.txt for all that the game logs from now on.
void DebugLoggerSetup();
}
