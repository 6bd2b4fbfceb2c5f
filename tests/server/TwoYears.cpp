/*
 * Plays 24 months after the tutorial like a careful player: it trains, feeds, races, rests, mates
 * and names foals. Each month cares for the racers first and ends with `u/m`, and the final tables
 * are compared with a fresh read.
 */
#include "Farm.h"

namespace server {
namespace {
struct TwoYears : Farm {
    void CareFor(int slug)
    {
        constexpr int kSpeedTraining = 2;
        const std::string path = "ur/" + std::to_string(slug);
        const auto& racer = phone.Row("ur", slug);
        if (Month() < Int(racer, "rgt")) return;
        // A racer this tired only rests this month and enters no race.
        if (Int(racer, "ex") >= 75) {
            phone.Post(path + "/rx/10");
            EXPECT_EQ(phone.code, 0);
            return;
        }
        phone.Post(path + "/t/" + std::to_string(kSpeedTraining));
        EXPECT_EQ(phone.code, 0);
        phone.Post(path + "/f/6");
        const int card = FindRace(racer);
        ASSERT_NE(card, 0);
        phone.Post("r/r", {{"uri", slug}, {"rci", card}, {"ji", 1}});
        ASSERT_EQ(phone.code, 0) << "card " << card;
        phone.Put("r/sr", Run(phone.tables["utsi"].begin()->second));
        ASSERT_EQ(phone.code, 0);
        EXPECT_EQ(phone.Get("r/pr").at("grc").as_array().size(), 1u);
        phone.Put("u/h");
    }

    void Mate(int broodmare)
    {
        const auto tip = phone.Get("b/r/" + std::to_string(broodmare));
        ASSERT_EQ(phone.code, 0);
        phone.Post("b/b", {{"si", tip.at("id")}, {"bi", broodmare}, {"ii", 0}});
        constexpr int kIsPregnant = 2512;  // she is, since the tutorial
        // In month 3 she still carries the foal of month 14, so the call is refused. In month 15
        // it succeeds.
        EXPECT_EQ(phone.code, Month() == 3 ? kIsPregnant : 0);
    }

    void GiveBirth(int fetus, const std::string& name)
    {
        phone.Put("ur/" + std::to_string(fetus) + "/n", {{"n", name}});
        EXPECT_EQ(phone.code, 0);
        const auto foal = phone.Row("ur", fetus);
        EXPECT_EQ(Int(foal, "cli"), static_cast<int>(RacerClass::CHILD));
        EXPECT_EQ(Int(foal, "sp"), Int(foal, "spl"));  // a foal shows its limits
    }
};
}

TEST_F(TwoYears, WithOneSlugItsRacesAndTwoFoals)
{
    PlayTutorial();
    // Runs through months 3 to 26 and ends in 27. Mating thus falls in 3 and 15, births in 14 and
    // 26, which makes the two foals counted below. The limit of 20 tells their names apart.
    for (int passed = 0; passed < 24; ++passed) {
        SCOPED_TRACE(testing::Message() << "month " << Month());
        if (Int(phone.Owner(), "ap") < 10) phone.Post("u/r/apv");
        for (const int slug : SlugsOf(IsRunning)) CareFor(slug);
        if (Month() % 12 == 3)
            for (const int broodmare : SlugsOf(IsBroodmare)) Mate(broodmare);
        if (Month() % 12 == 2)
            for (const int fetus : SlugsOf([](RacerClass c) { return c == RacerClass::FETUS; }))
                GiveBirth(fetus, Month() < 20 ? "シズクマル" : "シズクヒメ");
        Forget(phone.Post("u/m").at("rtr"));
        ASSERT_EQ(phone.code, 0);
    }

    EXPECT_EQ(Month(), 27);
    EXPECT_EQ(Int(phone.Owner(), "tbo"), 2);
    EXPECT_EQ(Int(phone.Owner(), "tw"), wins);
    // Neither hopeless nor too easy.
    EXPECT_GE(wins, 1);
    // Integer division rounds down: of 19 races, at most 9 may be won.
    EXPECT_LE(wins, races / 2);

    // The rows merged from the replies are those that the server has.
    auto told = phone.tables;
    // Emptied, so that the rows compared with `told` come from this one reply alone.
    phone.tables.clear();
    phone.Get("rd/u/a");
    for (const char* table : {"u", "ur", "ui", "vc", "urr", "urph", "urw", "uib"})
        EXPECT_EQ(told[table], phone.tables[table]) << table;
}
}
