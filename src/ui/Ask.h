#pragma once

#include <string>
#include <vector>

#include "engine/Routine.h"
#include "engine/draw/Painter.h"
#include "framework/ScreenEnums.h"

// What the game has to say and to ask, each in one line of a screen. Routines go on when the player has answered, and
// the window is closed by then.

// Somebody talks, whom the message names; its places {0}, {1}, … take the texts.
RoutineOf<bool> AskYesNo(std::string messageId, std::vector<std::string> texts = {});
// To a beginner, who is led: he sees "no", but can only agree.
RoutineOf<bool> AskBeginner(std::string messageId, std::vector<std::string> texts = {});
Routine Tell(std::string messageId, std::vector<std::string> texts = {},
             CommentaryWindowTypeEnum window = CommentaryWindowTypeEnum::WindowOnly);
// Neither touch nor back key will do.
Routine TellUntilOk(std::string messageId, std::vector<std::string> texts = {},
                    CommentaryWindowTypeEnum window = CommentaryWindowTypeEnum::OkButton);

// The same in a dialog, with words of its own.
RoutineOf<bool> AskYesNoDialog(std::string question, HorizontalAlign align = HorizontalAlign::Center);
Routine AskBeginnerInDialog(std::string question, HorizontalAlign align = HorizontalAlign::Center);
Routine TellInDialog(std::string message, HorizontalAlign align = HorizontalAlign::Center);

// Tells the player why something is not possible, and is no: `return gold >= price || Refuse("所有Ｇが足りません。");`
bool Refuse(const std::string& why);
