#pragma once

#include <gtest/gtest.h>

#include <string>
#include <vector>

#include "engine/App.h"
#include "engine/Log.h"

enum class Key;

// Plays the game like a person: waits until a thing can be reached, and leaves a moment between two touches. Each test
// has a phone on which the game was never played, dice that always fall alike, and a clock that only `Play` moves.
// An error in the log fails it, and a test that fails leaves a picture of the screen.
struct AppTest : testing::Test {
    void TearDown() override;

    // Things are called by their names in the template, or by the words that stand on them; "3/BuyButton" is the one
    // in line 3 of a list. Slugs in the world have their ids as names.
    void Tap(const std::string& what);
    bool Sees(const std::string& what) const;
    bool Reaches(const std::string& what) const;  // a tap on it would count
    bool ScrollsTo(const std::string& what);      // by the wheel, down the list in the middle
    void Touch();  // the screen, where nothing can be tapped
    void TapAt(Vector2 place);  // y goes down from the top left
    void Type(const std::string& text);
    void Back();   // presses the back key once
    void PressEnter();  // the enter key, as unhurried as a touch
    void Play(double seconds);

    void Photograph(const std::string& name);  // the screen, as build/test/pictures/NAME.png
    // The log will tell of one that has these words in it.
    void ExpectError(const std::string& words) { _phone.errors.push_back(words); }

protected:
    static std::string PicturePath(const std::string& name);  // beside the test's program, wherever that is started

private:
    struct Phone {
        Phone();
        ~Phone();
        void Hear(Log::Level level, const std::string& text);

        std::string home;
        std::vector<std::string> errors;  // expected and not yet told
    };
    Phone _phone;  // outlives the game, which may save when it ends

public:
    App app;

private:
    void Rest();  // until the next touch
    void Press(Key key);

    double _nextTouch = 0;
};
