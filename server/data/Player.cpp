/*
 * Applies the rules for what one player owns: items, gems, action points, racers and the inbox.
 * The methods edit the player's rows, with limits and prices from the master data, and Save() then
 * runs the save functions of the store. A request that the rules do not allow ends in a Refusal,
 * and the methods that give, take or charge check before they change an amount. Tables with a
 * single row use the key kOnly.
 */
#include "Player.h"

#include <algorithm>

#include "store/cipher/Encrypt.h"

namespace server {
namespace {
// An empty end time means that the item lasts forever, and must be tested first, as there is no
// time to read in it. An item that ends at this very moment still counts.
bool HasEnded(const Item& item) { return !item.endTime.empty() && Clock::Read(item.endTime) < Clock::Now(); }
}

// Nine digits and capital letters, always the same for the same id.
std::string CodeOf(int player)
{
    std::string code = Encrypt::SHA1Key("player " + std::to_string(player)).substr(0, 9);
    // Only the letters of the hash change, for example `c` to `C`; digits come before `a` in the
    // character set and stay.
    std::ranges::transform(code, code.begin(), [](char letter) { return letter >= 'a' ? letter - 'a' + 'A' : letter; });
    return code;
}

Player::Player(PlayerFile& file, const World& world, int id)
    : _store{file, id}, id(id), world(world), code(CodeOf(id))
{
}

// Relies on the tutorial steps being numbered in their order. A player without an owner row is not
// guided.
bool Player::IsGuided()
{
    const Owner* owner = owners.Find(kOnly);
    return owner && owner->state >= GameState::TutorialStart && owner->state <= GameState::Mated;
}

// Adds the row at its first use, so even a caller that only reads may create it. TheGems() does
// the same.
Diary& Player::TheDiary()
{
    Diary* diary = diaries.Find(kOnly);
    return diary ? *diary : diaries.Add({.id = kOnly});
}

Gems& Player::TheGems()
{
    Gems* purse = gems.Find(kOnly);
    return purse ? *purse : gems.Add({.id = kOnly});
}

// Weather belongs to a place, so all courses there share it. A place without a row gets the
// default weather, which is why a copy is returned and not a reference.
Weather Player::WeatherAt(int racecourseId)
{
    const int place = world.master.racecourses.Get(racecourseId).placeId;
    const Weather* today = weather.FindWhere([&](const Weather& row) { return row.placeId == place; });
    return today ? *today : Weather{};
}

Item& Player::Stack(int itemId)
{
    if (Item* item = items.FindWhere([&](const Item& item) { return item.itemId == itemId; })) return *item;
    const MasterItem& kind = world.master.items.Get(itemId, Why::NoItem);
    // Group, limit and relation are copied from the master item, so that OwnsItem() and TakeItem()
    // can compare groups within the player's own rows.
    return items.Add({.itemId = itemId, .group = kind.group, .limit = kind.limit, .relationId = kind.relationId});
}

std::int64_t Player::Amount(int itemId)
{
    // Widened before adding, so that the sum cannot overflow an int.
    if (itemId == ItemId::Gem) return std::int64_t{TheGems().paid} + TheGems().free;
    const Item* item = items.FindWhere([&](const Item& item) { return item.itemId == itemId; });
    // An ended item counts as none, even while its row still holds an amount.
    return item && !HasEnded(*item) ? item->amount : 0;
}

void Player::Give(int itemId, int amount)
{
    const MasterItem& kind = world.master.items.Get(itemId, Why::NoItem);
    // With a limit of 99 and 95 in stock, 4 more are accepted and 5 are refused as a whole.
    if (Amount(itemId) + amount > kind.most)
        throw Refusal(Why::TooManyItems, R"({"i":{"id":)" + std::to_string(itemId) + "}}");
    // Gems have their own row with two purses; what is given goes to the free one.
    if (itemId == ItemId::Gem) {
        TheGems().free += amount;
        return;
    }
    Item& item = Stack(itemId);
    // Without this, the new end time below would bring the ended items back.
    if (HasEnded(item)) item.amount = 0;
    item.amount += amount;
    // The whole stack has one end time, so older items in it last longer too.
    if (kind.limit == ItemLimit::Expire) item.endTime = Clock::Text(Clock::Now() + kind.lifeTime * Clock::kDay);
}

// Any item of the same group will do. Ended ones count as well, so PayForItem() goes on to
// TakeItem(), which reports them, instead of charging the price.
bool Player::OwnsItem(int itemId)
{
    const int group = world.master.items.Get(itemId, Why::NoItem).group;
    return items.FindWhere([&](const Item& item) { return item.group == group && item.amount > 0; });
}

void Player::TakeItem(int itemId)
{
    const int group = world.master.items.Get(itemId, Why::NoItem).group;
    Item* chosen = nullptr;
    RowList ended;
    // Picks the item that ends first, and one without an end only if there is no other. Of one
    // without an end, one that ends on the 3rd and one on the 1st, the last is taken. End times
    // are compared as text, so their format must sort by time.
    for (Item& item : items.All()) {
        if (item.group != group || item.amount <= 0) continue;
        if (HasEnded(item)) {
            // A copy: the refusal shows the amount as 0, while the row itself is left for
            // EmptyEndedItems().
            Item gone = item;
            gone.amount = 0;
            ended.Add(gone);
        } else if (!chosen || (!item.endTime.empty() && (chosen->endTime.empty() || item.endTime < chosen->endTime))) {
            chosen = &item;
        }
    }
    // A single ended item of the group refuses the request, even if a valid one was found. Nothing
    // has been taken yet.
    if (!ended.IsEmpty()) throw Refusal(Why::ItemsEnded, R"({"ui":)" + ended.Text() + '}');
    if (!chosen) throw Refusal(Why::TooFewItems);
    --chosen->amount;
}

void Player::EmptyEndedItems()
{
    for (Item& item : items.All())
        if (item.amount > 0 && HasEnded(item)) item.amount = 0;
}

void Player::Pay(Currency currency, int cost)
{
    switch (currency) {
    case Currency::Free: return;
    case Currency::Gem: {
        Gems& purse = TheGems();
        if (purse.paid + purse.free < cost) throw Refusal(Why::TooFewGems);
        // Free gems go first: with 30 free and 50 paid, a cost of 45 takes 30 and 15, and leaves 0
        // and 35.
        const int fromFree = std::min(purse.free, cost);
        purse.free -= fromFree;
        purse.paid -= cost - fromFree;
        return;
    }
    case Currency::Gold:
    case Currency::FriendPoint: {
        Item& item = Stack(currency == Currency::Gold ? ItemId::Gold : ItemId::FriendPoint);
        if (item.amount < cost) throw Refusal(Why::TooFewItems);
        item.amount -= cost;
        return;
    }
    }
    // Reached only by a currency that has no case above.
    throw Refusal(Why::ServerFailed);
}

void Player::PayForItem(int itemId)
{
    if (OwnsItem(itemId)) return TakeItem(itemId);
    const MasterItem& kind = world.master.items.Get(itemId, Why::NoItem);
    Pay(kind.currency, kind.cost);
}

// Only adds a row to the inbox. The player's stock is unchanged, so the limit in Give() is not
// checked here.
void Player::Send(int itemId, int amount, const std::string& message)
{
    const MasterItem& item = world.master.items.Get(itemId, Why::NoItem);
    const InboxKind kind = item.category == ItemCategory::Ticket   ? InboxKind::Tickets
                           : item.relation == ItemRelation::Jockey ? InboxKind::Jokeys
                                                                   : InboxKind::Items;
    const std::string now = Clock::Text(Clock::Now());
    inbox.Add(
        {.kind = kind, .relationId = itemId, .amount = amount, .message = message, .created = now, .updated = now});
}

void Player::SendRacer(const BaseRacer& racer, const std::string& message)
{
    const std::string now = Clock::Text(Clock::Now());
    inbox.Add({.kind = InboxKind::Racers, .relationId = racer.id,
               .isRental = racer.racerClass == RacerClass::RENTAL_SIRE, .message = message, .created = now,
               .updated = now});
}

void Player::Leave(int racerId)
{
    const auto isHis = [&](const auto& row) { return row.racerId == racerId; };
    racers.Remove(racerId);
    // The race that it has entered can no longer be run.
    if (TheDiary().heldRacerId == racerId && TheOwner().state == GameState::RaceSelect) TheOwner().state = GameState::Normal;
    factors.RemoveWhere(isHis);
    // The factors are gone by now in either case; only skills and pedigree stay.
    if (battleRacers.FindWhere(isHis)) return;  // its copy in the battle team needs skills and pedigree
    skills.RemoveWhere(isHis);
    pedigrees.Remove(racerId);
}

void Player::RegainActionPoints()
{
    Owner* owner = owners.Find(kOnly);
    const int most = world.master.Number("MAX_ACTIVE_POINT");
    // Points above the maximum are left alone, not cut down to it.
    if (!owner || owner->actionPoints >= most) return;

    const int seconds = world.master.Number("SECONDS_TO_RECOVER_AP");
    const Moment since = Clock::Read(owner->actionPointTime), now = Clock::Now();
    if (since > now) owner->actionPointTime = Clock::Text(now);  // the clock was ahead, and has been set right
    // Only whole points count. At 300 seconds each, 700 seconds give 2 points; the time below then
    // advances by 600, and the other 100 count towards the next point.
    const auto points = std::max<Moment>(0, (now - since) / seconds);
    if (points == 0) return;
    // The smaller value is chosen before the cast, so a very long absence cannot overflow an int.
    owner->actionPoints = static_cast<int>(std::min<Moment>(most, owner->actionPoints + points));
    owner->actionPointTime = Clock::Text(owner->actionPoints == most ? now : since + points * seconds);
}

// Sees only the stored points, so RegainActionPoints() has to come first if those regained since
// then shall count.
void Player::UseActionPoints(int points)
{
    Owner& owner = TheOwner();
    if (owner.actionPoints < points) throw Refusal(Why::TooFewActionPoints);
    // If the points were full, recovery begins only now.
    const bool isFull = owner.actionPoints >= world.master.Number("MAX_ACTIVE_POINT");
    if (isFull) owner.actionPointTime = Clock::Text(Clock::Now());
    owner.actionPoints -= points;
}

// Takes a predicate such as IsFoal or IsSaleOrRentalSire and applies it to the class of each
// racer.
int Player::Count(bool (*isOfClass)(RacerClass))
{
    return static_cast<int>(std::ranges::count_if(racers.All(), isOfClass, &Racer::racerClass));
}

void Player::Save()
{
    // They run in the order of the list, and an exception from one keeps the later ones from
    // running.
    for (const auto& save : _store.saves) save();
}
}
