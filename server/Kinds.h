#pragma once

// Numbers that game and server give the same meaning.

enum class RacerClass {
    None, BeforeDebut, NoVictory, Entry, Middle, High, Highest, BeforeDebutEarly, NoVictoryEarly, EntryEarly,
    Child, SaleBroodmare, Broodmare, SaleSire, Sire, RentalSire, Fetus
};
constexpr bool IsRunning(RacerClass c) { return c >= RacerClass::BeforeDebut && c <= RacerClass::EntryEarly; }
constexpr bool IsFoal(RacerClass c) { return c == RacerClass::Child; }
constexpr bool IsBroodmare(RacerClass c) { return c == RacerClass::SaleBroodmare || c == RacerClass::Broodmare; }
constexpr bool IsSire(RacerClass c) { return c >= RacerClass::SaleSire && c <= RacerClass::RentalSire; }

enum class Sex { None, Male, Female, Neither };
enum class Grade { None, G1, G2, G3 };
enum class Currency { Free, Gem, Gold, FriendPoint };
enum class ItemCategory { None, Gem, Gold, Point, Ticket, Food, Rest, Spa, Essence, Encourage, Jockey };
enum class ItemLimit { None, LifeTime, Expire };

// Where the player stands; a returning player lands there.
enum class GameState {
    Normal = 1,
    TutorialStart = 9, FirstSlug, Named, InStable, Trained, Fed, RaceEntered, RaceRun, MonthPassed, SireDrawn, Mated,
    RaceSelect = 101, RaceResult, Ending
};

enum class InboxKind { Item = 1, Jockey, Racer, Ticket };
enum class InboxStatus { Waiting, Received, Discarded, Expired };
enum class FriendStatus { None, Invited, Friend, Invite };  // Invited: by the other; Invite: by the player

// Items that rules name.
namespace ItemId {
constexpr int Gem = 1, Gold = 2, FriendPoint = 3, Water = 6, Swill = 7, RestOneMonth = 10, RestTwoMonths = 11,
              Spa = 12, Drink = 13, RareTicket = 18;
}
