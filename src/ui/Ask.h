#pragma once

#include <string>
#include <vector>

#include "engine/Routine.h"
#include "engine/draw/Painter.h"
#include "ui/ScreenEnums.h"

// Messages and questions to the player. Each routine ends when the player has answered and the window is closed.

// Shows a message of the speaker that it names. `texts` replace {0}, {1}, … in it.
RoutineOf<bool> AskYesNo(std::string messageId, std::vector<std::string> texts = {});
// For the tutorial: "no" is visible, but the player can only choose "yes".
RoutineOf<bool> AskBeginner(std::string messageId, std::vector<std::string> texts = {});
Routine Tell(std::string messageId, std::vector<std::string> texts = {},
             CommentaryWindowTypeEnum window = CommentaryWindowTypeEnum::WindowOnly);
// Only the "ok" button closes the window; a touch elsewhere and the back key do not.
Routine TellUntilOk(std::string messageId, std::vector<std::string> texts = {},
                    CommentaryWindowTypeEnum window = CommentaryWindowTypeEnum::OkButton);

// The same in a dialog. They take the text itself, not the id of a message.
RoutineOf<bool> AskYesNoDialog(std::string question, HorizontalAlign align = HorizontalAlign::Center);
Routine AskBeginnerInDialog(std::string question, HorizontalAlign align = HorizontalAlign::Center);
Routine TellInDialog(std::string message, HorizontalAlign align = HorizontalAlign::Center);

// Shows why something is not possible, and returns false: `return gold >= price || Refuse("所有Ｇが足りません。");`
bool Refuse(const std::string& why);
