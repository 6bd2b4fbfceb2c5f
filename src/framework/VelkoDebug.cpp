/*
 * Feeds the logs for developers. Log and its two siblings join their texts and pass them to the
 * engine's log, while WriteLog appends lines with the time to a file of its own as long as isWrite
 * is set. DebugLoggerSetup starts a separate record and sets a listener that copies the engine's
 * log into it. So a text given to Log reaches the record once the setup has run, but a text given
 * to WriteLog does not.
 */
#include "framework/VelkoDebug.h"

#include "engine/Files.h"
#include "engine/Log.h"
#include "engine/Time.h"

namespace {
bool isWrite = false;

// The second argument comes out in front: "5" and "speed" give "speed : 5".
std::string Join(const std::string& msg, const std::string& message)
{
    return message.empty() ? msg : message + " : " + msg;
}
std::string LogPath() { return Files::PersistentDataPath() + "/log.txt"; }
std::string RecordPath() { return Files::PersistentDataPath() + "/DrevaltLog.txt"; }
std::string Now() { return Time::LocalNow().Text("yyyy-MM-ddTHH:mm:ss"); }

void DebugLoggerHandle(Log::Level level, const std::string& text)
{
    // Indexed by the number of the level, so the names must stand in the order of Log::Level.
    static constexpr const char* kNames[] = {"Log", "Warning", "Error"};
    Files::Append(RecordPath(), "Time: " + Now() + "\n" + text + "\n\t\t" + kNames[static_cast<int>(level)] + "\n\n");
}
}

void VelkoDebug::Log(const std::string& msg, const std::string& message) { ::Log::Info(Join(msg, message)); }
void VelkoDebug::LogWarning(const std::string& msg, const std::string& message) { ::Log::Warning(Join(msg, message)); }
void VelkoDebug::LogError(const std::string& msg, const std::string& message) { ::Log::Error(Join(msg, message)); }

void VelkoDebug::EnableWriteLog(bool enable)
{
    isWrite = enable;
    Files::Write(LogPath(), "");
    ::Log::Info("VelkoDebug:StreamWriter:" + LogPath());
}

void VelkoDebug::WriteLog(const std::string& str)
{
    if (isWrite) Files::Append(LogPath(), Now() + ": " + str + "\n");
}

void VelkoDebug::DebugLoggerSetup()
{
    const std::string line(18, '=');
    // The heading is written before the listener is set, because Write replaces the file and would
    // wipe out entries already appended.
    Files::Write(RecordPath(), line + "\n   Drevalt Debug Log\n" + line + "\n\nTIME: " + Now() + "\n\n\n");
    ::Log::SetListener(DebugLoggerHandle);
}
