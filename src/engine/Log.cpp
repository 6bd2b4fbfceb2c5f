/*
 * Sends each message to the listener if one is set, else to standard error with a prefix for its
 * level.
 */
#include "engine/Log.h"

#include <cstdio>

namespace {
Log::Listener theListener;

void Say(Log::Level level, std::string_view text)
{
    if (theListener) {
        theListener(level, std::string(text));
        return;
    }
    // Indexed by Level, so the order must match that enumeration.
    static constexpr const char* kNames[] = {"", "warning: ", "error: "};
    // A string_view need not end in a zero byte, so its length is passed along.
    std::fprintf(stderr, "%s%.*s\n", kNames[static_cast<int>(level)], static_cast<int>(text.size()), text.data());
}
}

void Log::Info(std::string_view text) { Say(Level::Info, text); }
void Log::Warning(std::string_view text) { Say(Level::Warning, text); }
void Log::Error(std::string_view text) { Say(Level::Error, text); }
void Log::SetListener(Listener listener) { theListener = std::move(listener); }

void Log::Exception(std::exception_ptr exception)
{
    // An exception_ptr can only be examined by rethrowing it. Refusal derives from std::exception,
    // so it must be caught first.
    try {
        std::rethrow_exception(exception);
    } catch (const Refusal&) {
        // The player has been told.
    } catch (const std::exception& error) {
        Error(error.what());
    } catch (...) {
        Error("an unknown exception");
    }
}
