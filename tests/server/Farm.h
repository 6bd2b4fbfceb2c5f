#pragma once

#include <gmock/gmock.h>

#include <random>
#include <vector>

#include "Master.h"
#include "Phone.h"
#include "ServerProcess.h"
#include "TestFolder.h"

// A player's life, by requests alone.
struct Farm : testing::Test {
    static constexpr const char* kSecret = "only the game knows";
    TestFolder folder{"DiceSeed=1\n"};  // the same luck at every run
    ServerProcess server{folder.path, kSecret};
    Phone phone{server.Port(), folder.path};
    const Master master{ASSETS "/master", ASSETS "/bundles"};
    int races = 0, wins = 0;

    void PlayTutorial();
    int FindRace(const json::object& racer);         // the first that the game would offer
    json::object Run(const json::object& heldRace);  // the result, as the crowd would expect it

    int Month() { return Int(phone.Owner(), "egt"); }
    int Amount(int itemId);
    std::vector<int> SlugsOf(bool (*isOfClass)(RacerClass));
    void Forget(const json::value& gone);  // as the game does with slugs that a reply takes away

private:
    std::mt19937 _luck{7};
};
