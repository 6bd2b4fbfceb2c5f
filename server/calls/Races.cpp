/*
 * Takes a player into a race and records how it ended. Enter moves the owner from Normal to
 * RaceSelect and holds the race; Finish takes the result from the game, lets Count record it, and
 * moves the owner on to RaceResult or Ending. The tutorial shares Finish, but comes from
 * RaceEntered and goes to RaceRun. Both steps recognise a repeated request and do not pay or count
 * twice.
 */
#include "../rules/Racing.h"
#include "Calls.h"

namespace server {
namespace {
void Enter(Call& call)
{
    Player& player = call.player();
    Owner& owner = player.TheOwner();
    const Diary& diary = player.TheDiary();
    const int racerId = call.Int("uri"), raceCardId = call.Int("rci"), jockeyId = call.Int("ji");
    // If the reply was lost, the game asks again. It then gets the race that is already entered, and pays nothing.
    const bool waits = owner.state == GameState::RaceSelect && diary.heldRacerId == racerId &&
                       diary.heldCardId == raceCardId && diary.heldJockeyId == jockeyId;
    if (!waits) {
        // A request that differs from the held race in racer, card or jockey is no repeat. It gets
        // here while the state is still RaceSelect, and is refused.
        if (owner.state != GameState::Normal) throw Refusal(Why::WrongState);
        player.UseActionPoints(GameConstants::Value::ApRace);
        Racing::Enter(player, racerId, raceCardId, jockeyId);
        owner.state = GameState::RaceSelect;
    }

    call.PutAll("urs", player.skills);
    call.PutAll("aurs", player.awakenings);
    Calls::PutOwner(call);
    call.Put("utsi", player.heldRace.Get(Player::kOnly, Why::ServerFailed));
    call.Put("ur", player.RacerOf(racerId));
    // Must come before the items are written, so that the reply shows them as they are after this.
    player.EmptyEndedItems();
    call.PutAll("ui", player.items);
    // The result is used without a test, so a row for this racer and jockey must exist once the
    // race is entered.
    call.Put("urj", *player.jockeys.FindWhere([&](const RacerJockey& pair) {
        return pair.racerId == racerId && pair.jockeyId == jockeyId;
    }));
    Calls::PutGems(call);
}

// Called after the reply is written, which still has these skills as inactive: the result screen shows how they awaken.
void AwakenSkills(Player& player)
{
    for (const Skill& awakening : player.awakenings.All())
        for (Skill& skill : player.skills.All())
            if (skill.racerId == awakening.racerId && skill.skillId == awakening.skillId) skill.isActive = true;
    // Without this, the same awakenings would be sent and applied again after the next report.
    player.awakenings.Clear();
}

// Counts a race only once. If the reply was lost, the game reports it again, and gets the same record.
const RaceRecord& Count(Call& call, GameStateEnum from, const Racing::Result& result)
{
    Player& player = call.player();
    const Owner& owner = player.TheOwner();
    if (from == GameState::RaceEntered && !player.IsGuided()) throw Refusal(Why::NotThisTutorialStep);
    // This must come before the test of the state: the first report has already moved the state
    // on, so a repeat would fail that test. A repeat has the same racer and card in the same
    // month. A record from month 12 is refused once the owner is in month 13.
    if (const RaceRecord* counted = player.records.Find(player.TheDiary().heldRecordId)) {
        const bool isSame = counted->racerId == result.racerId && counted->raceCardId == result.raceCardId;
        if (!isSame || counted->month != owner.month) throw Refusal(Why::WrongState);
        return *counted;
    }
    if (owner.state != from) throw Refusal(Why::WrongState);
    return Racing::Finish(player, result);
}

GameStateEnum StateAfter(const Balance& balance, const Owner& owner, const RaceRecord& record)
{
    // The ending needs first place in the one race that the balance names, and is not shown again
    // once hasEnded is set.
    const bool isEnding = record.order == 1 && record.raceCardId == balance.endingRaceCardId && !owner.hasEnded;
    return isEnding ? GameState::Ending : GameState::RaceResult;
}

void Finish(Call& call, GameStateEnum from)
{
    constexpr std::size_t kLongestResult = 64 * 1024;
    Player& player = call.player();
    Owner& owner = player.TheOwner();
    const Racing::Result result{
        .racerId = call.Int("uri"),
        .raceCardId = call.Int("rci"),
        .order = call.Int("ro"),
        .strategy = call.Int("rsti"),
        .time = call.Real("rt"),
        .margin = call.Real("m"),
        .rows = call.Text("tsi"),
    };
    // Checked before Count, so a text of more than 65536 bytes is refused before anything is
    // recorded.
    if (result.rows.size() > kLongestResult) throw Refusal(Why::BadParameter);
    const RaceRecord& record = Count(call, from, result);
    const bool isFirst = from == GameState::RaceEntered;
    // In the tutorial the place does not matter: a win and a loss both lead to RaceRun, the state
    // that the tutorial's PassMonth waits for.
    owner.state = isFirst ? GameState::RaceRun : StateAfter(call.world.balance, owner, record);

    Calls::PutOwner(call);
    call.Put("ur", player.RacerOf(result.racerId));
    call.Put("utsi", player.savedResult.Get(Player::kOnly, Why::ServerFailed));
    Calls::PutGold(call);
    call.Put("urr", record);
    call.PutAll("urs", player.skills);
    call.PutAll("aurs", player.awakenings);
    call.PutList("uib", player.inbox.Changed());
    AwakenSkills(player);
}
}

const Endpoints Calls::Races{
    {"POST", "r/r", Enter},
    {"GET", "r/pr", [](Call& call) { call.PutAll("grc", call.player().runCards); }},
    {"GET", "r/sr", [](Call& call) { call.PutAll("utsi", call.player().savedResult); }},
    {"PUT", "r/sr", [](Call& call) { Finish(call, GameState::RaceSelect); }},
    {"PUT", "t/p5", [](Call& call) { Finish(call, GameState::RaceEntered); }, For::Beginners},
};
}
