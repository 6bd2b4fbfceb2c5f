/*
 * Leads a new player through the tutorial, one call for each step. The owner's state is the
 * thread: Begin creates the owner, then Step lets each handler run only in its own state and moves
 * on to the next, from TutorialStart through FirstSlug, Named, InStable, Trained, Fed and
 * RaceEntered. The race result, handled with the other races, leads to RaceRun; then follow
 * MonthPassed, SireDrawn, Mated and finally Normal. The steps use the same rules as the normal
 * game, but mostly without its costs.
 */
#include "../rules/Breeding.h"
#include "../rules/Care.h"
#include "../rules/Lotteries.h"
#include "../rules/Months.h"
#include "../rules/Racing.h"
#include "../rules/Slugs.h"
#include "../rules/Tutorial.h"
#include "Calls.h"

namespace server {
namespace {
constexpr int kFirstSlugs = 3;

// Moves the tutorial from one step to the next. Refuses if the player is at another step.
void Step(Call& call, GameStateEnum from, GameStateEnum to)
{
    Owner& owner = call.player().TheOwner();
    if (owner.state != from) throw Refusal(Why::NotThisTutorialStep);
    // Set before the rest of the handler runs, so the owner that the handler sends already has the
    // new state.
    owner.state = to;
}

void PutFarm(Call& call)
{
    Player& player = call.player();
    Calls::PutOwner(call);
    call.PutAll("ur", player.racers);
    call.PutAll("urs", player.skills);
    call.PutAll("urif", player.factors);
    call.PutAll("urw", player.weather);
}

void Begin(Call& call)
{
    Player& player = call.player();
    const std::string name = call.Text("n"), now = Clock::Text(Clock::Now());
    Slugs::CheckName(player, name, 1, GameConstants::Value::MaxOwnerNameLength, false);
    // The call may come again as long as the first slug is not chosen, for example with another
    // name. After that it is refused, because it would start the owner afresh.
    if (const Owner* owner = player.owners.Find(Player::kOnly); owner && owner->state != GameState::TutorialStart)
        throw Refusal(Why::NotThisTutorialStep);

    const Master& master = call.world.master;
    const int month = master.Number("INITIAL_ELAPSED_GAME_TIME");
    // The state is not given here, so it is the default of Owner. That must be TutorialStart, or
    // ChooseFirstSlug would refuse the new player.
    player.owners.Add({
        .id = Player::kOnly,
        .name = name,
        .invitationId = player.code,
        .actionPoints = master.Number("MAX_ACTIVE_POINT"),
        .actionPointTime = now,
        .month = month,
        .grasslandContractMonth = month,
        .stableContractMonth = month,
        .lastLogin = now,
        .lastActive = now,
        .lastDaily = now,
        .encouragedUntil = now,
        .friendLimit = call.world.balance.friendLimit,
        .logins = 1,
    });
    Calls::PutOwner(call);
}

void ChooseFirstSlug(Call& call)
{
    Step(call, GameState::TutorialStart, GameState::FirstSlug);
    Player& player = call.player();
    const int chosen = call.Int("bri");
    // Only the base racers 1, 2 and 3 can be chosen; 0 and 4 are refused. The table holds other
    // racers as well, such as the first broodmare, so finding the id there would not be enough.
    if (chosen < 1 || chosen > kFirstSlugs) throw Refusal(Why::NoBaseRacer);

    const auto& balance = call.world.balance;
    Racer& slug = Slugs::Take(player, call.world.master.racers.Get(chosen), balance.firstRacerAge);
    slug.condition = balance.firstCondition;
    slug.weight = slug.idealWeight;  // the first meal restores what the first training takes
    player.TheOwner().iconRacerId = slug.id;
    // Must come before PutFarm, which sends the weather.
    Months::DrawWeather(player);

    PutFarm(call);
}

void NameFirstSlug(Call& call)
{
    Step(call, GameState::FirstSlug, GameState::Named);
    Player& player = call.player();
    Racer& slug = player.RacerOf(call.Int("uri"));
    Slugs::Name(player, slug, call.Text("n"));
    // What a new player owns is decided by the master table: each item with atStart above 0 is
    // given in that amount.
    for (const MasterItem& item : call.world.master.items)
        if (item.atStart > 0) player.Give(item.id, item.atStart);

    Calls::PutOwner(call);
    call.Put("ur", slug);
    Calls::PutGold(call);  // the other items are sent with the training
    Calls::PutGems(call);
}

void MoveToStable(Call& call)
{
    Step(call, GameState::Named, GameState::InStable);
    Racer& slug = call.player().RacerOf(call.Int("uri"));
    // Both classes get the same value, so the slug does not seem to have just changed its class.
    slug.racerClass = slug.previousClass = RacerClass::BEFORE_DEBUT;
    ++call.player().TheOwner().grown;
    Calls::PutOwner(call);
    call.Put("ur", slug);
}

void Train(Call& call)
{
    Step(call, GameState::InStable, GameState::Trained);
    const Master& master = call.world.master;
    Racer& slug = call.player().RacerOf(call.Int("uri"));
    Owner& owner = call.player().TheOwner();
    // The game sends the id of a menu, not of an effect. The menu leads to the effect and also
    // tells how many months the training counts for.
    const TrainingMenu& menu = master.trainings.Get(call.Int("ti"), Why::NoTraining);
    Care::Train(master.effects.Get(menu.effectId), menu.Months(), owner.month, slug);
    ++owner.trainings;
    Calls::PutOwner(call);
    call.Put("ur", slug);
    call.PutAll("ui", call.player().items);
}

void Feed(Call& call)
{
    Step(call, GameState::Trained, GameState::Fed);
    Player& player = call.player();
    Racer& slug = player.RacerOf(call.Int("uri"));
    // The food is paid for like any other, so the items are sent again below. Its effect is found
    // in two steps: the item gives an effectId, and that gives the effect.
    player.PayForItem(ItemId::Swill);
    Care::Feed(call.world.master.effects.Get(call.world.master.items.Get(ItemId::Swill).effectId), slug);
    Calls::PutOwner(call);
    call.Put("ur", slug);
    call.PutAll("ui", player.items);
}

void EnterRace(Call& call)
{
    Step(call, GameState::Fed, GameState::RaceEntered);
    Player& player = call.player();
    // The same entry as for a normal race, but no action points are used here.
    Racing::Enter(player, call.Int("uri"), call.Int("rci"), call.Int("ji"));
    Calls::PutOwner(call);
    call.Put("ur", player.RacerOf(call.Int("uri")));
    // heldRace has a single row, under kOnly, which Racing::Enter must have filled. If it is
    // missing, the fault is the server's and not the player's.
    call.Put("utsi", player.heldRace.Get(Player::kOnly, Why::ServerFailed));
}

void PassMonth(Call& call)
{
    Step(call, GameState::RaceRun, GameState::MonthPassed);
    Player& player = call.player();
    const auto retired = Months::Advance(player);
    // The player gets a broodmare now, so that there is one for the mating two steps later. She is
    // taken after Advance, so her usual age is worked out from the month as Advance leaves it.
    const BaseRacer& broodmare = call.world.master.racers.Get(Tutorial::kFirstBroodmare);
    Slugs::Take(player, broodmare, Slugs::UsualAge(broodmare, player.TheOwner().month));

    PutFarm(call);
    Calls::PutIds(call, "rtr", retired);
}

void DrawFirstSire(Call& call)
{
    Step(call, GameState::MonthPassed, GameState::SireDrawn);
    Player& player = call.player();
    // This draw counts as the free one of today: the daily lottery refuses the player until the
    // next local day.
    player.TheDiary().freeDrawDay = Clock::LocalDay(Clock::Now());
    call.PutText("url", Lotteries::Draw(player, Lotteries::Find(call.world, Lotteries::kTutorial)));
    call.PutAll("ui", player.items);
    Calls::PutGems(call);
    Calls::PutOwner(call);
}

void Mate(Call& call)
{
    Step(call, GameState::SireDrawn, GameState::Mated);
    Player& player = call.player();
    const Racer& fetus = Breeding::Mate(player, call.Int("si"), call.Int("bi"), call.Int("ii"));
    call.Put("sur", player.RacerOf(call.Int("si")));
    call.Put("ur", fetus);
    // Changed() sends just the rows that this call touched, while PutAll would send the whole
    // table.
    call.PutList("urph", player.pregnancies.Changed());
    call.PutList("urs", player.skills.Changed());
    call.PutList("urif", player.factors.Changed());
    Calls::PutOwner(call);
}

void Finish(Call& call)
{
    Step(call, GameState::Mated, GameState::Normal);
    // Must come before the inbox and the gems are written, so that the reply includes what it does
    // to them.
    Tutorial::TakeLeave(call.player());
    Calls::PutOwner(call);
    Calls::PutInbox(call);
    Calls::PutGems(call);
}
}

// The step t/p5, which reports the race between t/p4 and t/p6, is in the table of Calls::Races.
const Endpoints Calls::Tutorial{
    {"POST", "t/s", Begin, For::Beginners},
    {"POST", "t/p0", ChooseFirstSlug, For::Beginners},
    {"PUT", "t/p1", NameFirstSlug, For::Beginners},
    {"PUT", "t/p2", MoveToStable, For::Beginners},
    {"POST", "t/p2a", Train, For::Beginners},
    {"POST", "t/p3", Feed, For::Beginners},
    {"POST", "t/p4", EnterRace, For::Beginners},
    {"POST", "t/p6", PassMonth, For::Beginners},
    {"POST", "t/p7", DrawFirstSire, For::Beginners},
    {"POST", "t/p8", Mate, For::Beginners},
    {"PUT", "t/f", Finish, For::Beginners},
};
}
