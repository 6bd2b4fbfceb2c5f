#pragma once

#include <string>

// Logging for developers. The game itself never calls it.
namespace VelkoDebug {
// Log "message : msg", or only `msg`.
void Log(const std::string& msg, const std::string& message = "");
void LogWarning(const std::string& msg, const std::string& message = "");
void LogError(const std::string& msg, const std::string& message = "");

// WriteLog appends to log.txt in the folder of the player's data, if enabled. EnableWriteLog always clears that file.
void EnableWriteLog(bool enable);
void WriteLog(const std::string& str);
// From now on, writes all that the game logs to DrevaltLog.txt in that folder.
void DebugLoggerSetup();
}
