#include "../rules/Racing.h"

#include "Calls.h"

namespace {
constexpr int kActionPoints = 2;

void Enter(Call& call)
{
    Player& player = call.player();
    if (player.TheOwner().state != GameState::Normal) throw Refusal(Why::WrongState);
    player.UseActionPoints(kActionPoints);
    const int racerId = call.Int("uri"), jockeyId = call.Int("ji");
    Racing::Enter(player, call.world.balance, racerId, call.Int("rci"), jockeyId);
    player.TheOwner().state = GameState::RaceSelect;

    call.PutList("urs", player.skills.Changed());
    call.PutAll("aurs", player.awakenings);
    Calls::PutOwner(call);
    call.Put("utsi", player.heldRace.Get(Player::kOnly, Why::ServerFailed));
    call.Put("ur", player.RacerOf(racerId));
    call.PutList("ui", player.items.Changed());
    call.Put("urj", *player.jockeys.FindWhere([&](const RacerJockey& pair) {
        return pair.racerId == racerId && pair.jockeyId == jockeyId;
    }));
    Calls::PutGems(call);
}

void CardsOfThisMonth(Call& call) { call.PutAll("grc", call.player().runCards); }

// The result screen shows how skills awaken, so the reply still has them asleep.
void AwakenSkills(Player& player)
{
    for (const Skill& awakening : player.awakenings.All())
        for (Skill& skill : player.skills.All())
            if (skill.racerId == awakening.racerId && skill.skillId == awakening.skillId) skill.isActive = true;
    player.awakenings.RemoveWhere([](const Skill&) { return true; });
}

void Finish(Call& call, GameState from, GameState to)
{
    constexpr std::size_t kLongestResult = 64 * 1024;
    Player& player = call.player();
    Owner& owner = player.TheOwner();
    if (owner.state != from) throw Refusal(Why::WrongState);
    const Racing::Result result{
        .racerId = call.Int("uri"),
        .raceCardId = call.Int("rci"),
        .order = call.Int("ro"),
        .strategy = call.Int("rsti"),
        .time = call.Real("rt"),
        .margin = call.Real("m"),
        .rows = call.Text("tsi"),
    };
    if (result.rows.size() > kLongestResult) throw Refusal(Why::BadParameter);
    const RaceRecord& record = Racing::Finish(player, call.world.balance, result);
    if (to != GameState::Normal) owner.state = to;

    Calls::PutOwner(call);
    call.Put("ur", player.RacerOf(result.racerId));
    call.Put("utsi", player.savedResult.Get(Player::kOnly, Why::ServerFailed));
    Calls::PutGold(call);
    call.Put("urr", record);
    call.PutList("urs", player.skills.Changed());
    call.PutAll("aurs", player.awakenings);
    AwakenSkills(player);
}
}

const Endpoints Calls::Races{
    {"POST", "r/r", Enter},
    {"GET", "r/pr", CardsOfThisMonth},
    {"PUT", "r/sr", [](Call& call) { Finish(call, GameState::RaceSelect, GameState::Normal); }},
    {"PUT", "t/p5", [](Call& call) { Finish(call, GameState::RaceEntered, GameState::RaceRun); }},
};
