/*
 * Builds a farm by sending the tutorial's calls to the local game server in their order, so that a
 * derived test begins with rows the server knows too. The order matters, since later calls take
 * their ids from rows that earlier ones have brought.
 */
#pragma once

#include "data/UserRacerModel.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "net/LocalServerTest.h"
#include "net/RaceResultHttpClient.h"

// For tests with a farm on the local game server. The tutorial has been completed by requests.
struct FarmTest : LocalServerTest {
    FarmTest()
    {
        constexpr int kFirstRace = 303;
        const auto racers = UserRacerModel::Get();
        Ask(HttpClient::AuthNewApi());
        Ask(HttpClient::Start("ヴェルコ"));
        Ask(HttpClient::Phase0(1));
        // The first slug is there only after Phase0.
        const int slugId = GlobalValue::selectedRacerId = racers->First()->Id();
        Ask(HttpClient::Phase1(slugId, "アメノソラ"));
        Ask(HttpClient::Phase2(slugId));
        Ask(HttpClient::Phase2a());
        Ask(HttpClient::Phase3());
        // Phase4 takes no argument, so the race is chosen beforehand. The result sent to Phase5
        // names the same race.
        GameDataManager::Instance()->_selectRaceCardId = kFirstRace;
        Ask(HttpClient::Phase4());
        Ask(RaceResultHttpClient::Phase5({{"uri", slugId}, {"rci", kFirstRace}, {"ro", 1}, {"rt", 95432.6}, {"ji", 1},
                                          {"m", 1.5}, {"rsti", 2}, {"tsi", R"({"rrl":[]})"}},
                                         racers->First()->AgeMonth(), racers->First()->ClassId()));
        Ask(HttpClient::Phase6());
        Ask(HttpClient::Phase7());
        Ask(HttpClient::Phase8(racers->FindAllSire().at(0)->Id(), racers->FindAllBroodMare().at(0)->Id()));
        Ask(HttpClient::Finish());
        Ask(HttpClient::UpdateGameStateHomeApi());
    }
};
