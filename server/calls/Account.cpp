/*
 * Handles accounts, logins, the move of a farm to another phone, and the calls with which the game
 * opens its home screen. The table Calls::Account ties paths to handlers, which read headers and
 * path words from the Call, change the player or the player file, and put named parts into the
 * reply. A transfer takes three calls: one offers a code, one adds a phone for it, and one
 * confirms it. The Put functions at the end write shared parts of replies.
 */
#include "../rules/Battles.h"
#include "../rules/Months.h"
#include "Calls.h"
#include "store/cipher/SecretBytes.h"

namespace server {
namespace {
constexpr int kWeeklyMission = 67;

// PutWeeklyMission() sets only the card and the start; the two ids keep their defaults.
struct WeeklyMission {
    int id = 1, missionId = kWeeklyMission, raceCardId = 0;
    std::string start;

    void Describe(Columns& column)
    {
        column("id", id);
        column("mi", missionId);
        column("mw", start);
        column("rci", raceCardId);
    }
};

// The game expects three strings. This server never demands an update of the game.
void PutAppVersion(Call& call) { call.PutText("c", R"({"v":"1.0.6721","b":"46721","f":"false"})"); }

void PutMasterVersion(Call& call)
{
    // The same hash serves as both values. It is inserted without escaping, so it must not contain
    // quotes.
    const std::string& hash = call.world.master.Hash();
    call.PutText("m", R"({"v":")" + hash + R"(","h":")" + hash + R"("})");
}

// Callers evaluate this before AddPhone(), so a request without a password adds no phone.
std::string NewPassword(const Call& call)
{
    const std::string& password = call.request.Header("cp");
    if (password.empty()) throw Refusal(Why::WrongPassword);
    return password;
}

void Welcome(Call& call, const PlayerFile::Phone& phone)
{
    call.PutWord("at", phone.token);
    call.PutWord("cc", phone.code);
    PutAppVersion(call);
    Calls::PutWeeklyMission(call);
    PutMasterVersion(call);
}

void NewAccount(Call& call) { Welcome(call, call.file.AddPhone(NewPassword(call))); }

// A new account for a farm whose game has none. Only for the game that started this server: others need a transfer
// code.
void OpenFarmAgain(Call& call)
{
    // 0 stands both for a caller that did not start the server and for a file without a starter.
    // Both get the same answer.
    const int player = call.isFromStarter ? call.file.FindStarter() : 0;
    if (player == 0) return call.PutText("none", "true");
    Welcome(call, call.file.AddPhone(player, NewPassword(call)));
}

// Why an account is unknown: it belongs to another file than this one.
Why WhyUnknown(const Call& call)
{
    // Checked first, so that other callers learn nothing about the state of the farm.
    if (!call.isFromStarter) return Why::NoClient;
    if (call.file.FindStarter() != 0) return Why::OtherFarm;
    return call.file.HasDamagedOne() ? Why::FarmIsDamaged : Why::NoClient;
}

void LogIn(Call& call)
{
    const std::string token = call.file.LogIn(call.request.Header("cc"), call.request.Header("cp"));
    if (token.empty()) throw Refusal(WhyUnknown(call));
    call.Enter(call.file.FindPlayer(token));
    if (call.isFromStarter) call.file.SetStarter(call.player().id);
    Player& player = call.player();
    const Moment now = Clock::Now();
    // An empty login text reads as 0, which lies in week 0, so a first login counts as one in a
    // new week.
    Diary& diary = player.TheDiary();
    // At the first login of a week, the game opens the weekly mission again.
    if (Clock::Week(Clock::Read(diary.login)) != Clock::Week(now))
        player.missions.RemoveWhere([](const CompletedMission& row) { return row.missionId == kWeeklyMission; });
    // Without an owner row, the reply has neither `logins` nor `news`.
    if (Owner* owner = player.owners.Find(Player::kOnly)) {
        if (!diary.login.empty()) owner->lastLogin = diary.login;
        call.PutText("logins", std::to_string(++owner->logins));
        call.PutWord("news", owner->lastDaily);
    }
    // Overwritten only now: the comparison of weeks and lastLogin above need the time of the
    // previous login.
    diary.login = Clock::Text(now);

    PutAppVersion(call);
    call.PutWord("at", token);
    call.PutText("ulb", R"({"id":0})");
    call.PutText("copies", call.file.CopiesUsed());  // if it grows, the game may have newer rows than this server
    Calls::PutWeeklyMission(call);
    PutMasterVersion(call);
}

void OfferTransfer(Call& call)
{
    const std::string& password = call.request.Header("p");
    // The limits count bytes, not letters.
    if (password.size() < 6 || password.size() > 20) throw Refusal(Why::BadTransferPassword);
    const auto offer = call.file.OfferTransfer(call.player().id, password);
    call.PutWord("at", call.request.Header("at"));
    call.PutWord("cnc", offer.code);
    call.PutWord("et", Clock::Text(offer.end));
}

void TakeTransfer(Call& call)
{
    const int player = call.file.FindTransfer(call.Word(0), call.request.Header("p"));
    // Returns instead of throwing; with a thrown Refusal, none of the changes of this call would
    // be saved.
    if (player == 0) return call.RefuseLater(Why::WrongTransferPassword);
    // Comes before the next check, so a player's own code gives SamePhone even when its transfer
    // is done.
    if (player == call.player().id) throw Refusal(Why::SamePhone);
    if (call.file.IsTransferDone(call.Word(0))) throw Refusal(Why::NoTransferCode);

    // The server makes up this password, so the reply has to carry it: the new phone needs it as
    // `cp` to log in.
    const std::string password = SecretText(16);
    const auto phone = call.file.AddPhone(player, password);
    call.PutWord("at", phone.token);
    call.PutWord("cc", phone.code);
    call.PutWord("cp", password);
    PutAppVersion(call);
}

void ConfirmTransfer(Call& call)
{
    const int id = call.file.FindTransfer(call.Word(0), call.request.Header("p"));
    if (id == 0) return call.RefuseLater(Why::WrongTransferPassword);
    // A repeated confirmation skips this step and gets the same kind of reply, so the game may ask
    // again.
    if (!call.file.IsTransferDone(call.Word(0))) call.file.ConfirmTransfer(call.Word(0), id);
    // The gems are those of the farm that the code belongs to, not those of call.player().
    Player moved(call.file, call.world, id);
    call.Put("vc", moved.TheGems());
    call.PutWord("status", "ok");
}

void GoHome(Call& call)
{
    Player& player = call.player();
    Owner& owner = player.TheOwner();
    // Must be noted before the state is set back below, which would erase the sign of the ending.
    owner.hasEnded |= owner.state == GameState::Ending;
    // A race that was entered must still be run, unless its card no longer exists.
    const bool isRaceGone = owner.state == GameState::RaceSelect &&
                            !call.world.master.raceCards.Find(player.TheDiary().heldCardId);
    if (isRaceGone || owner.state == GameState::RaceResult || owner.state == GameState::Ending) owner.state = GameState::Normal;
    Calls::PutOwner(call);
}

void DailyInfo(Call& call)
{
    Player& player = call.player();
    // Both steps run before the parts of the reply are put, so that inbox, owner and gems show
    // what they changed.
    const auto [daily, total] = Months::Greet(player, Clock::Now());
    Battles::GiveBackLost(player);

    Calls::PutInbox(call);
    Calls::PutOwner(call);
    Calls::PutGems(call);
    call.PutText("lb", R"({"cbi":)" + std::to_string(daily) + R"(,"tbi":)" + std::to_string(total) + "}");
}

void Greeting(Call&) {}
}

// What stands for the * in a path reaches the handler as call.Word(0). The calls that create an
// account or log in are open to all, since their callers have no token yet.
const Endpoints Calls::Account{
    {"POST", "a", NewAccount, For::All},
    {"POST", "a/l", LogIn, For::All},
    {"POST", "a/r", OpenFarmAgain, For::All},
    {"GET", "c", OfferTransfer, For::Beginners},
    {"PUT", "c/*", TakeTransfer, For::Beginners},
    {"POST", "c/*", ConfirmTransfer, For::Beginners},
    {"PUT", "u/h", GoHome},
    {"GET", "u/d", DailyInfo},
    {"GET", "u/ve", Greeting, For::All},
};

void Calls::PutWeeklyMission(Call& call)
{
    std::vector<int> cards;
    for (const RaceCard& card : call.world.master.raceCards) {
        const bool isForWinners = card.racerClass >= RacerClass::ENTRY_CLASS && card.racerClass <= RacerClass::HIGHEST_CLASS;
        if (isForWinners && card.grade == Grade::None && card.useType == 0) cards.push_back(card.id);
    }
    // The card follows from the week number alone, so nothing is stored and each call within a
    // week names the same one. With 10 cards, week 100 gives place 700 % 10 = 0 and week 101 gives
    // 707 % 10 = 7.
    const int week = Clock::Week(Clock::Now());
    call.Put("wm", WeeklyMission{.raceCardId = cards.at(static_cast<std::size_t>(week * 7) % cards.size()),
                                 .start = Clock::Text(Clock::WeekStart(week))});
}

void Calls::PutOwner(Call& call) { call.Put("u", call.player().TheOwner()); }
void Calls::PutGems(Call& call) { call.Put("vc", call.player().TheGems()); }
void Calls::PutItems(Call& call)
{
    // Done first, so that stacks it changes are in the list of changed items.
    call.player().EmptyEndedItems();
    call.PutList("ui", call.player().items.Changed());
}

void Calls::PutGold(Call& call) { call.Put("ui", call.player().Stack(ItemId::Gold)); }

// The ids 3 and 5 become the rows {"id":3} and {"id":5}.
void Calls::PutIds(Call& call, const char* key, const std::vector<int>& ids)
{
    RowList rows;
    for (const int id : ids) rows.Add(R"({"id":)" + std::to_string(id) + '}');
    call.PutText(key, rows.Text());
}
}
