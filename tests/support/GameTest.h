#pragma once

#include "engine/Templates.h"
#include "support/PlayerTest.h"
#include "ui/BootScenePresenter.h"

// Plays the whole game, from where it is ready but has not gone to the title: with the player's tables and a server
// that says what the test tells it to.
struct GameTest : PlayerTest {
    GameTest()
    {
        Templates::Load("Prefabs/ForScene/GameManager")->Clone();
        Object::Make("BootScene")->Add<BootScenePresenter>()->SetEnabled(false);
    }
};
