#include "ui/TypeComment.h"

#include "engine/LettersOf.h"
#include "engine/Time.h"
#include "engine/ui/Text.h"

Routine TypeComment(Handle<Text> value, std::string comment)
{
    constexpr double kSecondsPerLetter = 0.005, kPause = 0.4;
    if (comment.empty()) co_return;
    for (const std::string& letter : LettersOf(comment)) {
        value->text += letter;
        co_await Seconds(kSecondsPerLetter);
    }
    value->text += '\n';
    co_await Seconds(kPause);
}
