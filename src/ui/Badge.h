#pragma once

#include "engine/ui/Text.h"

// How many things wait for the player, in a red circle of the style "badge". Without any it is hidden.
class Badge : public Component {
public:
    void Show(std::size_t count) const;

private:
    FIELD(Handle<Text>, Count);
};
