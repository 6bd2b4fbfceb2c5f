/*
 * Lets code at any depth of a call give up by throwing a Refusal, which carries a number for the
 * game and a JSON object with details. Refusal does not derive from std::exception, so a handler
 * for that type does not catch it.
 */
#pragma once

#include <string>
#include <utility>

namespace server {
// Why the server refuses a call. The numbers are those of the game's ResultCodeType.
enum class Why {
    // Each name has its number written out, so lines can be moved or added without shifting the
    // others. A number must not be changed to close a gap, since the game has its own meaning for
    // it.
    NoBaseRacer = 2101, NoRaceCard = 2102, NoJockey = 2105, NoMission = 2107, NoItem = 2108, NotOnSale = 2110,
    NoStable = 2114,
    NoOwner = 2201, TooFewActionPoints = 2205, TooFewGems = 2207, NoShopItem = 2212, NoGrassland = 2214,
    WrongState = 2215, FarmIsFull = 2219, StableIsFull = 2220, NoInboxEntry = 2223, ForbiddenWord = 2231,
    GrasslandContractEnded = 2232, StableContractEnded = 2233, BadName = 2237, NoTable = 2238, NotKatakana = 2239,
    NotThisTutorialStep = 2240, MissionIsDone = 2245,
    NotThisSlug = 2302, NoFood = 2303, NoRest = 2304, NoRacer = 2309, NoTraining = 2310, CannotBecomeParent = 2319,
    CannotBecomeRacer = 2320, CannotRecoverEnergy = 2322, Itself = 2324, IsTrained = 2325, IsExhausted = 2328,
    IsRaced = 2329, IsResting = 2330, NotOpenToIt = 2331, NoMaterial = 2332,
    TooFewItems = 2403, TooManyItems = 2404, ItemsEnded = 2409,
    NoSire = 2505, NoBroodmare = 2506, WrongAge = 2507, CannotBreed = 2509, NoSuchDrug = 2510, TooCloselyRelated = 2511,
    IsPregnant = 2512, SireIsTired = 2514,
    NoFriend = 2601, NoFriendRequest = 2602, NotAFriend = 2603, TooManyFriends = 2604, AlreadyAsked = 2605,
    NotYourself = 2606, RequestIsGone = 2611,
    NoBattleRacer = 2702, NoBattle = 2703, BadStartTime = 2708, WaitsForBattle = 2709,
    WrongSex = 2717, WrongBattleAge = 2718, WrongRank = 2719, WrongColor = 2720, WrongJockey = 2721,
    NoCourseForBattle = 2722, NotThisSlot = 2725, BattleIsOver = 2726, NoBattleId = 2729,
    SessionEnded = 7002, OtherFarm = 7003, NoClient = 7004, WrongPassword = 7005, BadSignature = 7008,
    NoSuchCall = 7509,
    ServerFailed = 8003, BadParameter = 8004,
    NoTransferCode = 8302, BadTransferPassword = 8303, WrongTransferPassword = 8304,
    AlreadyMoved = 8305, SamePhone = 8306, TransferLocked = 8307,
    NoLottery = 8403, DrawnToday = 8405,
    CannotSave = 9000, FarmIsDamaged = 9001,
};

// Thrown to refuse a call. None of its changes are saved then.
struct Refusal {
    // Without details the payload is an empty object, so it is still valid JSON. A caller that
    // passes its own text must make sure that it is, as nothing here checks it.
    explicit Refusal(Why why, std::string payload = "{}") : why(why), payload(std::move(payload)) {}

    Why why;
    std::string payload;  // a JSON object
};
}
