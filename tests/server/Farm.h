#pragma once

#include <gmock/gmock.h>

#include <random>
#include <vector>

#include "Phone.h"
#include "ServerProcess.h"
#include "TestFolder.h"
#include "data/Master.h"

namespace server {
// For tests that play by requests alone.
struct Farm : testing::Test {
    static constexpr const char* kSecret = "only the game knows";
    TestFolder folder{"DiceSeed=1\n"};  // the same random numbers in each run
    ServerProcess server{folder.path, kSecret};
    Phone phone{server.Port(), folder.path};
    const Master master{ASSETS "/master", ASSETS "/bundles"};
    int races = 0, wins = 0;

    void PlayTutorial();
    int FindRace(const json::object& racer);         // the first race that the game would offer; 0 if none
    json::object Run(const json::object& heldRace);  // a random result that follows the odds

    int Month() { return Int(phone.Owner(), "egt"); }
    int Amount(int itemId);
    std::vector<int> SlugsOf(bool (*isOfClass)(RacerClass));
    void Forget(const json::value& gone);  // deletes the slugs that a reply removes

private:
    std::mt19937 _luck{7};
};
}
