/*
 * Checks a player who is in the middle of the tutorial against the step he has reached.
 * FindNewcomer compares the months played and the slugs owned with what that step needs, and then
 * keeps the step, moves it on, or ends the tutorial through TakeLeave. HasSlugs gives the verdict
 * on the slugs and takes it from the owner's state, so it must run before that state is changed.
 */
#include "Tutorial.h"

#include "Months.h"

namespace server {
namespace {
Racer* FindFirst(Player& player, bool (*isOfClass)(RacerClass))
{
    return player.racers.FindWhere([=](const Racer& racer) { return isOfClass(racer.racerClass); });
}

// Whether the player has the slugs that the next steps need.
bool HasSlugs(Player& player)
{
    // The steps are compared by order. From Named on, a running slug is needed, and from
    // MonthPassed on a broodmare as well.
    const GameStateEnum step = player.TheOwner().state;
    if (step == GameState::TutorialStart) return true;
    if (step <= GameState::Named) return FindFirst(player, IsFoal);
    return FindFirst(player, IsRunning) && (step < GameState::MonthPassed || FindFirst(player, IsBroodmare));
}
}

void Tutorial::TakeLeave(Player& player)
{
    player.TheOwner().state = GameState::Normal;
    player.Send(ItemId::RareTicket, 1, "開業祝いです。\n来年4月の子作りに。\n末ながくしっとりと。");
    player.Send(ItemId::Gold, 1000, "商店会からの開業祝いです。");
}

void Tutorial::FindNewcomer(Player& player)
{
    if (!player.IsGuided()) return;
    Owner& owner = player.TheOwner();
    const int months = owner.month - player.world.master.Number("INITIAL_ELAPSED_GAME_TIME");
    // No month may have passed before MonthPassed, and exactly one from then on.
    const bool isInTime = months == (owner.state >= GameState::MonthPassed ? 1 : 0);
    if (isInTime && HasSlugs(player)) return;

    const Racer* racer = FindFirst(player, IsRunning);
    // A slug that has trained, or that returns in a later month, cannot stand for the step
    // InStable.
    const bool isRested = racer && !racer->isTrained && racer->returnMonth <= owner.month;
    if (isInTime && isRested && owner.state == GameState::Named) {
        owner.state = GameState::InStable;
        return;
    }
    TakeLeave(player);
    Months::HelpLonelyFarm(player);
    if (!FindFirst(player, IsBroodmare))
        player.SendRacer(player.world.master.racers.Get(kFirstBroodmare),
                         "案内の とちゅうで はぐれたのう。\n牧場は もう オーナーのものじゃ。\nこの 母なめを たのむぞい。");
}
}
