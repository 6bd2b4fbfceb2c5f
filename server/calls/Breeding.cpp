/*
 * Serves breeding and the steps in a slug's life around it, from choosing a pair and mating to
 * naming the young, stabling it and making it a parent. The class of a slug decides which step is
 * open: Name takes a FETUS that is due or a CHILD, ChildToStable turns a CHILD into BEFORE_DEBUT,
 * and BecomeParent turns a running slug into a BROODMARE or SIRE. The handlers reply with the rows
 * that the step changed.
 */
#include "../rules/Breeding.h"

#include <algorithm>

#include "../rules/Care.h"
#include "../rules/Slugs.h"
#include "Calls.h"
#include "shared/Breeding.h"
#include "shared/Prices.h"

namespace server {
namespace {
// Forecasts a pair of the player's choice. Both ids are looked up among the player's racers, and a
// missing one is refused with its own reason.
void Foresee(Call& call)
{
    Player& player = call.player();
    const Racer& sire = player.racers.Get(call.Int("si"), Why::NoSire);
    const auto forecast = Breeding::Foresee(player, sire, player.racers.Get(call.Int("bi"), Why::NoBroodmare));
    call.PutText("il", Bloodline::Text(call.world.master, forecast.pedigree));
    call.PutWord("bs", forecast.messageId);
    call.PutWord("n", sire.name);
}

void Recommend(Call& call)
{
    Player& player = call.player();
    const Racer& broodmare = player.racers.Get(call.Number(0), Why::NoBroodmare);
    // The sire is picked first and then put through the same forecast as in Foresee. The reply
    // carries the sire's id, where Foresee gives the name.
    const Racer& sire = Breeding::Recommend(player, broodmare);
    const auto forecast = Breeding::Foresee(player, sire, broodmare);
    call.PutText("il", Bloodline::Text(call.world.master, forecast.pedigree));
    call.PutWord("bs", forecast.messageId);
    call.PutText("id", std::to_string(sire.id));
}

void Mate(Call& call)
{
    Player& player = call.player();
    const int sireId = call.Int("si");
    const Racer& fetus = Breeding::Mate(player, sireId, call.Int("bi"), call.Int("ii"));
    // Read after the mating, so the test below sees the energy that is left: if a mating needs 20,
    // a rental sire with 15 leaves and one with 20 stays.
    const Racer& sire = player.RacerOf(sireId);
    // A rental sire leaves when its energy is used up.
    const bool isLeaving = sire.racerClass == RacerClass::RENTAL_SIRE && sire.energy < call.world.balance.matingEnergy;

    call.Put("sur", sire);
    Calls::PutItems(call);
    call.Put("ur", fetus);
    call.PutList("urph", player.pregnancies.Changed());
    call.PutList("urs", player.skills.Changed());
    call.PutList("urif", player.factors.Changed());
    // Comes after "sur" has been written, because Leave removes the slug that the reference stands
    // for.
    if (isLeaving) {
        call.PutText("ruri", R"({"id":)" + std::to_string(sireId) + "}");
        player.Leave(sireId);
    }
    Calls::PutGems(call);
}

void PedigreeOfBaseRacer(Call& call)
{
    const Master& master = call.world.master;
    const Pedigree pedigree = Bloodline::OfBaseRacer(master, master.racers.Get(call.Number(0), Why::NoBaseRacer));
    call.PutText("pb", R"({"pl":)" + Bloodline::Text(master, pedigree) + "}");
}

void PedigreeOfRacer(Call& call)
{
    // Has the same shape as the pedigree of a base racer, a list under "pl", but starts from a
    // slug of the player and goes out as "pu".
    const Pedigree pedigree = Slugs::PedigreeOf(call.player(), call.Number(0));
    call.PutText("pu", R"({"pl":)" + Bloodline::Text(call.world.master, pedigree) + "}");
}

// The offers change each month. The broodmare's age is that shown in the shop; the age in the request is ignored.
void BuyBroodmare(Call& call)
{
    constexpr int kSixYears = 6 * kYear;
    Player& player = call.player();
    const Master& master = call.world.master;
    const int now = player.TheOwner().month, id = call.Number(0);
    // The slot follows from the months played, not from the month itself: with an initial value of
    // 24 and a current month of 30, SaleSlotOf gets 6.
    const int slot = Rules::SaleSlotOf(now - master.Number("INITIAL_ELAPSED_GAME_TIME"));
    const bool isOffered = std::ranges::any_of(
        master.saleSlots, [&](const SaleSlot& offer) { return offer.slot == slot && offer.racerId == id; });
    auto& bought = player.TheDiary().boughtBroodmares;
    if (!isOffered) throw Refusal(Why::NotOnSale);
    // Stands before the farm check and the payment, so a repeated request is neither refused for
    // lack of room nor charged again.
    if (std::ranges::find(bought, id) != bought.end()) return;  // a repeated request: the game has her by now
    const Grassland& farm = master.grasslands.Get(player.TheOwner().grassland);
    if (player.Count(IsBroodmare) >= farm.broodmares) throw Refusal(Why::FarmIsFull);

    const BaseRacer& from = master.racers.Get(id, Why::NoBaseRacer);
    // The id is noted as bought only after the payment, so a refused payment leaves the broodmare
    // on offer.
    player.Pay(Currency::Gold, Rules::PriceOfBroodmare(from.rarity));
    bought.push_back(id);
    // The extra months put her birth on a year boundary. With 12 months to a year and a current
    // month of 40, her age is 72 + 4 = 76, and 40 - 76 = -36 is a whole number of years.
    const Racer& broodmare = Slugs::Take(player, from, kSixYears + now % kYear);

    Calls::PutItems(call);
    call.Put("ur", broodmare);
    call.PutList("urs", player.skills.Changed());
    call.PutList("urif", player.factors.Changed());
}

// Names a slug. If it is a fetus, it is born first.
void Name(Call& call)
{
    Player& player = call.player();
    Racer& racer = player.RacerOf(call.Number(0));
    if (racer.racerClass == RacerClass::FETUS) {
        if (!Breeding::IsDue(racer, player.TheOwner().month)) throw Refusal(Why::NotThisSlug);
        Breeding::GiveBirth(player, racer);
    } else if (racer.racerClass != RacerClass::CHILD) {
        throw Refusal(Why::NotThisSlug);
    }
    // Runs for a newborn and a CHILD alike; by now a fetus has been born.
    Slugs::Name(player, racer, call.Text("n"));
    // The row of a pregnancy is still found by fetusId after the birth and repeats the name. A
    // slug without such a row skips this step.
    if (Pregnancy* birth = player.pregnancies.FindWhere([&](const Pregnancy& row) { return row.fetusId == racer.id; }))
        birth->name = racer.name;

    Calls::PutOwner(call);
    call.Put("ur", racer);
    call.PutList("urph", player.pregnancies.Changed());
}

void ChildToStable(Call& call)
{
    Player& player = call.player();
    const Master& master = call.world.master;
    Owner& owner = player.TheOwner();
    Racer& racer = player.RacerOf(call.Number(0));
    // The age needed depends on how fast this slug grows, so two children of the same age can get
    // different answers.
    const int readyAge = Care::StableAge(master.growth, racer.growthSpeed);
    if (racer.racerClass != RacerClass::CHILD || racer.AgeIn(owner.month) < readyAge)
        throw Refusal(Why::CannotBecomeRacer);
    // Counted before the child joins: with room for 10, it enters as the tenth when 9 are running
    // and is refused when there are 10.
    if (player.Count(IsRunning) >= master.stables.Get(owner.stable).racers) throw Refusal(Why::StableIsFull);
    // Both fields change together, as they do in BecomeParent, so previousClass does not keep
    // pointing at CHILD.
    racer.racerClass = racer.previousClass = RacerClass::BEFORE_DEBUT;
    ++owner.grown;
    Calls::PutOwner(call);
    call.Put("ur", racer);
}

void BecomeParent(Call& call, Sex sex)
{
    Player& player = call.player();
    Racer& racer = player.RacerOf(call.Number(0));
    // Compares only whether each side is Female, so a slug of any other sex can become a sire.
    if (!IsRunning(racer.racerClass) || (racer.sex == Sex::Female) != (sex == Sex::Female))
        throw Refusal(Why::CannotBecomeParent);
    // A broodmare needs room on the farm and costs nothing here. A sire has no such limit but
    // costs gold, unless the slug has won a G1.
    if (sex == Sex::Female) {
        const Grassland& farm = call.world.master.grasslands.Get(player.TheOwner().grassland);
        if (player.Count(IsBroodmare) >= farm.broodmares) throw Refusal(Why::FarmIsFull);
        racer.racerClass = RacerClass::BROODMARE;
    } else {
        if (!racer.hasWonG1) player.Pay(Currency::Gold, GameConstants::Value::PriceToSire);
        racer.racerClass = RacerClass::SIRE;
        // A slug of the player's own starts as a sire with a fixed stock of energy, whatever it
        // had before.
        racer.energy = call.world.balance.ownSireEnergy;
        Calls::PutItems(call);
    }
    racer.previousClass = racer.racerClass;
    call.Put("ur", racer);
    call.PutList("urif", player.factors.Changed());
}

void RecoverEnergy(Call& call)
{
    Player& player = call.player();
    Racer& sire = player.racers.Get(call.Number(0), Why::NoSire);
    const auto materials = call.Ints("mids");
    Breeding::RecoverEnergy(player, sire, materials);
    // The ids given as materials go back under "ruri", the key with which Mate reports a sire that
    // has left.
    Calls::PutIds(call, "ruri", materials);
    call.Put("ur", sire);
    Calls::PutItems(call);
}
}

const Endpoints Calls::Breeding{
    {"PUT", "b/p", Foresee, For::Beginners},
    {"GET", "b/r/#", Recommend},
    {"POST", "b/b", Mate},
    {"GET", "p/b/#", PedigreeOfBaseRacer, For::Beginners},
    {"GET", "p/u/#", PedigreeOfRacer, For::Beginners},
    {"POST", "br/#/sb", BuyBroodmare},
    {"PUT", "ur/#/n", Name},
    {"PUT", "ur/#/tr", ChildToStable},
    {"PUT", "ur/#/btp", [](Call& call) { BecomeParent(call, Sex::Female); }},
    {"PUT", "ur/#/stp", [](Call& call) { BecomeParent(call, Sex::Male); }},
    {"POST", "ur/#/re", RecoverEnergy},
};
}
