#pragma once

#include <string>
#include <vector>

#include "engine/ui/Button.h"

// Shows a beginner the one thing that he can tap now: a slug sits on it, and all else lies in the shade. While something
// lies over it, such as somebody who talks, the guide is away.
class TutorialGuide : public Component {
public:
    // First a few words, when the world is light; their places {0}, {1}, … take the texts.
    static Routine Lead(std::vector<std::string> messageIds, Handle<Button> target, std::vector<std::string> texts = {});
    // Higher up where the speaker would hide what he speaks of.
    static Routine Talk(std::vector<std::string> messageIds, std::vector<std::string> texts = {}, float height = 0);
    // Shows it when nobody talks any more, and points at it until it is gone, or another one has its turn.
    static Routine PointAt(Handle<Button> target);

    void OnFrame() override;

private:
    bool CanBeTapped() const;
    void Surround() const;

    FIELD(Handle<Object>, Above, Below, Left, Right, Ring, Sitter);

    Handle<Button> _target;
};
