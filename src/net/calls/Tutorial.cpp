/*
 * Sends the requests of four phases, each through a typed Api that holds its route, its parameter
 * names and a list of data sets. Phase2a and Phase3 get their racer from SelectRacer, which
 * remembers its choice in GlobalValue::selectedRacerId. Phase4 reads that value directly, and
 * NoSelection sets it back to 0.
 */
#include "data/UserRacerModel.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "store/master/MasterTrainingMenuModel.h"

namespace {
int SelectRacer()
{
    int& selected = GlobalValue::selectedRacerId;
    // Zero or less means that nothing is selected. The first racer found is then stored as well as
    // returned, so at least one must exist.
    return selected > 0 ? selected : selected = UserRacerModel::Get()->FindAllRacer().at(0)->Id();
}
}

Stream<JsonClass> HttpClient::Phase2a()
{
    static constexpr Api<JsonClass(int userRacerId, int trainingId)> kTrain{
        "POST t/p2a", {"uri", "ti"}, {OwnerRow, Racers, Items}};
    constexpr int kSewer = 4, kAlone = 1, kHard = 2;
    return kTrain(SelectRacer(), MasterTrainingMenuModel::Get()->FindByTrainig(kSewer, kAlone, kHard)->Id());
}

Stream<JsonClass> HttpClient::Phase3()
{
    static constexpr Api<JsonClass(int userRacerId)> kFeed{"POST t/p3", {"uri"}, {OwnerRow, Racers, Items}};
    return kFeed(SelectRacer());
}

Stream<JsonClass> HttpClient::Phase4()
{
    static constexpr Api<JsonClass(int userRacerId, int raceCardId, int jockeyId)> kEnterRace{
        "POST t/p4", {"uri", "rci", "ji"}, {OwnerRow, Racers, HeldRace}};
    constexpr int kFirstJockey = 1;
    // The id goes out as stored, without SelectRacer's fallback, so a racer must be selected
    // before.
    return kEnterRace(GlobalValue::selectedRacerId, GameDataManager::Instance()->_selectRaceCardId, kFirstJockey);
}

Stream<JsonClass> HttpClient::Phase8(int sireId, int broodmareId)
{
    static constexpr Api<JsonClass(int sireId, int broodmareId, int itemId)> kBreed{
        "POST t/p8", {"si", "bi", "ii"}, {Sire, Items, Racers, Pregnancies, Skills, Factors, OwnerRow}};
    constexpr int kNoItem = 0;
    return kBreed(sireId, broodmareId, kNoItem);
}

const Step HttpClient::NoSelection{[](const Reply&) { GlobalValue::selectedRacerId = 0; }};
