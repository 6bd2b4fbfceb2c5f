#pragma once

#include <gtest/gtest.h>

#include <string>
#include <vector>

#include "engine/App.h"
#include "engine/Log.h"

enum class Key;

// Plays the game like a person: waits until an object can be tapped, and pauses between two touches. Each test starts
// with an empty data folder and the same random seed; time passes only by these functions.
// An error in the log fails the test. A failed test saves a picture of the screen in build/test/pictures/failed.
struct AppTest : testing::Test {
    void TearDown() override;

    // Objects are found by their name in the template or by their text. "3/BuyButton" is the BuyButton below the
    // object "3", such as a row of a list. Slugs in the world have their ids as names.
    void Tap(const std::string& what);
    bool Sees(const std::string& what) const;
    bool Reaches(const std::string& what) const;  // whether a tap would hit it now
    bool ScrollsTo(const std::string& what);      // turns the wheel over the list in the middle
    void Touch();  // touches the screen where nothing can be tapped
    void TapAt(Vector2 place);  // y goes down from the top left
    void Type(const std::string& text);
    void Back();   // presses the back key once
    void PressEnter();  // presses the enter key; pauses like a touch
    void Play(double seconds);

    void Photograph(const std::string& name);  // saves the screen as build/test/pictures/NAME.png
    // Allows one error in the log that contains these words. The test fails if it does not come.
    void ExpectError(const std::string& words) { _phone.errors.push_back(words); }

protected:
    static std::string PicturePath(const std::string& name);  // beside the test program

private:
    struct Phone {
        Phone();
        ~Phone();
        void Hear(Log::Level level, const std::string& text);

        std::string home;
        std::vector<std::string> errors;  // expected, but not logged yet
    };
    Phone _phone;  // outlives the game, which may save when it ends

public:
    App app;

private:
    void Rest();  // plays until the next touch is due
    void Press(Key key);

    double _nextTouch = 0;
};
