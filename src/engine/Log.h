#pragma once

#include <exception>
#include <functional>
#include <string>
#include <string_view>

// Thrown to end the one tap or call that is being handled, after the player was told why. Nobody logs it.
struct Refusal : std::exception {
    const char* what() const noexcept override { return "refused"; }
};

// What the game has to say to its developers.
namespace Log {
enum class Level { Info, Warning, Error };

void Info(std::string_view text);
void Warning(std::string_view text);
void Error(std::string_view text);

// Of an exception that ended a single call: the frame goes on.
void Exception(std::exception_ptr exception);

// Makes such a call.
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
