/*
 * Plays the game by requests for the tests built on it: it leads a new player through the
 * tutorial, picks a race for a racer and makes up a result that follows the strengths of the
 * runners. The helpers read the tables that the phone has gathered from replies, so they need
 * PlayTutorial or other requests to have filled them.
 */
#include "Farm.h"

#include <algorithm>

#include "rules/Runners.h"

namespace server {
void Farm::PlayTutorial()
{
    constexpr int kGroove = 19, kFirstRace = 303;
    phone.SignUp();
    phone.LogIn();
    phone.Post("t/s", {{"n", "ヴェルコ"}});
    phone.Post("t/p0", {{"bri", 1}});
    const int slug = phone.tables["ur"].begin()->first;
    phone.Put("t/p1", {{"uri", slug}, {"n", "アメノソラ"}});
    phone.Put("t/p2", {{"uri", slug}});
    phone.Post("t/p2a", {{"uri", slug}, {"ti", kGroove}});
    phone.Post("t/p3", {{"uri", slug}});
    phone.Post("t/p4", {{"uri", slug}, {"rci", kFirstRace}, {"ji", 1}});
    phone.Put("t/p5", Run(phone.tables["utsi"].begin()->second));
    // The phone only adds and updates rows, so racers that this step removes must be erased by
    // hand, or SlugsOf would still return them for t/p8.
    Forget(phone.Post("t/p6").at("rtr"));
    phone.Post("t/p7");
    phone.Post("t/p8", {{"si", SlugsOf(IsSire).at(0)}, {"bi", SlugsOf(IsBroodmare).at(0)}, {"ii", 0}});
    phone.Put("t/f");
    ASSERT_EQ(phone.code, 0);
    ASSERT_EQ(Int(phone.Owner(), "gs"), 1);
}

int Farm::FindRace(const json::object& racer)
{
    const int age = Month() - Int(racer, "bgt"), own = Int(racer, "cli");
    for (const RaceCard& card : master.raceCards) {
        const AgeCondition& ages = master.ageConditions.Get(card.ageConditionId);
        const int wanted = static_cast<int>(card.racerClass);
        // A card fits its own class and the one 6 below: a racer of class 3 may enter cards of
        // class 3 and 9. Months count from 0 for January.
        if (card.month == Month() % 12 && card.useType == 0 && (wanted == own || wanted == own + 6) &&
            (card.sex == Sex::None || static_cast<int>(card.sex) == Int(racer, "se")) && ages.from <= age &&
            age <= ages.to)
            return card.id;
    }
    return 0;
}

json::object Farm::Run(const json::object& heldRace)
{
    // The state of the race is itself JSON, kept as a string inside the row, so it is parsed a
    // second time.
    const auto state = json::parse(heldRace.at("tsi").as_string()).as_object();
    std::vector<std::pair<double, int>> order;
    int own = 0;
    for (const auto& row : state.at("jr").as_array()) {
        Entrant entrant;
        RowText::Read(json::serialize(row), entrant);
        if (entrant.isPlayers) own = entrant.racerId;
        // Negated, so that the ascending sort puts the strongest first. The noise lets others win
        // at times: strengths 50 and 47 with noise 5 and 0 become -45 and -47, and the weaker one
        // leads.
        order.emplace_back(-entrant.Strength(0) + std::normal_distribution<>(0, 4)(_luck), entrant.racerId);
    }
    EXPECT_EQ(order.size(), Runners::kSize);
    std::ranges::sort(order);
    const auto place = std::ranges::find(order, own, &std::pair<double, int>::second) - order.begin() + 1;
    ++races;
    wins += place == 1;
    return {{"uri", own}, {"rci", state.at("rc4")}, {"ro", place}, {"rt", 95432.6},
            {"ji", 1}, {"m", 1.5}, {"rsti", 2}, {"tsi", R"({"rrl":[]})"}};
}

int Farm::Amount(int itemId)
{
    for (const auto& [id, item] : phone.tables["ui"])
        if (Int(item, "ii") == itemId) return Int(item, "qty");
    return 0;
}

std::vector<int> Farm::SlugsOf(bool (*isOfClass)(RacerClass))
{
    std::vector<int> ids;
    for (const auto& [id, racer] : phone.tables["ur"])
        if (isOfClass(static_cast<RacerClass>(Int(racer, "cli")))) ids.push_back(id);
    return ids;
}

void Farm::Forget(const json::value& gone)
{
    for (const auto& row : gone.as_array()) phone.tables["ur"].erase(Int(row, "id"));
}
}
