#pragma once

#include <exception>
#include <functional>
#include <string>
#include <string_view>

// Thrown to abort the current tap or callback after the player has been shown the reason. It is not logged.
struct Refusal : std::exception {
    const char* what() const noexcept override { return "refused"; }
};

// Messages for developers, on standard error.
namespace Log {
enum class Level { Info, Warning, Error };

void Info(std::string_view text);
void Warning(std::string_view text);
void Error(std::string_view text);

// Logs an exception, but no Refusal.
void Exception(std::exception_ptr exception);

// Runs `call` and logs what it throws, so that the rest of the frame still runs.
template <class Call>
void Guard(const Call& call)
{
    try {
        call();
    } catch (...) {
        Exception(std::current_exception());
    }
}

using Listener = std::function<void(Level, const std::string&)>;
void SetListener(Listener listener);  // in place of standard error; an empty one restores it
}
