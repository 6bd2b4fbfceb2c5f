#pragma once

#include "engine/ui/Text.h"

// How many friend points the player has. The header has no room for them: they stand where they are spent.
class FriendPoints : public Component {
public:
    void OnStart() override;

private:
    FIELD(Handle<Text>, FriendPointText);
};
