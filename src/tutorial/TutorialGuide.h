#pragma once

#include <string>
#include <vector>

#include "engine/ui/Button.h"

// Shows a beginner the one button to tap: a slug sits on it, and the rest of the screen is shaded. Hidden while
// something covers the button, such as a message.
class TutorialGuide : public Component {
public:
    // Talk, then PointAt. The texts replace {0}, {1}, … in the messages.
    static Routine Lead(std::vector<std::string> messageIds, Handle<Button> target, std::vector<std::string> texts = {});
    // Waits until the screen is no longer fading. `height` moves the window up, where it would hide what it speaks of.
    static Routine Talk(std::vector<std::string> messageIds, std::vector<std::string> texts = {}, float height = 0);
    // Waits until no message is open, then shows the button and points at it until it is gone or PointAt is called
    // again.
    static Routine PointAt(Handle<Button> target);

    void OnFrame() override;

private:
    bool CanBeTapped() const;
    void Surround() const;

    FIELD(Handle<Object>, Above, Below, Left, Right, Ring, Sitter);

    Handle<Button> _target;
};
