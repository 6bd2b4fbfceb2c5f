/*
 * Appends 200 letters a second, then a line break.
 */
#include "ui/TypeComment.h"

#include "engine/LettersOf.h"
#include "engine/Time.h"
#include "engine/ui/Text.h"

Routine TypeComment(Handle<Text> value, std::string comment)
{
    constexpr double kSecondsPerLetter = 0.005, kPause = 0.4;
    if (comment.empty()) co_return;
    double timeLeft = 0;  // seconds, in this frame
    for (const std::string& letter : LettersOf(comment)) {
        value->text += letter;
        // Time left over goes to the next letter, so a frame of 1/60 second brings about three.
        for (timeLeft -= kSecondsPerLetter; timeLeft < 0; timeLeft += Time::Delta()) co_await NextFrame();
    }
    value->text += '\n';
    co_await Seconds(kPause);
}
