#pragma once

#include <gtest/gtest.h>

#include <string>

#include "engine/App.h"

// Plays the game like a person: waits until a thing can be reached, and leaves a moment between two touches. Each test
// has a phone on which the game was never played, dice that always fall alike, and a clock that only `Play` moves.
struct AppTest : testing::Test {
    // Things are called by their names in the template, or by the words that stand on them.
    void Tap(const std::string& what);
    bool Sees(const std::string& what) const;
    void Touch();  // the screen, where nothing can be tapped
    void TapAt(Vector2 place);  // y goes down from the top left
    void Type(const std::string& text);
    void Back();   // presses the back key once
    void Play(double seconds);

private:
    struct Phone {
        Phone();
        ~Phone();
        std::string home;
    };
    Phone _phone;  // outlives the game, which may save when it ends

public:
    App app;

private:
    void Rest();  // until the next touch

    double _nextTouch = 0;
};
