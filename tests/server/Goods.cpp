/*
 * Plays the tutorial before each test, then checks shop, inbox, draws, sales, neighbours and
 * battles by request, both what a request brings and the code with which it is refused. Amounts
 * come from the phone's tables, which change with successful replies, so the old value has to be
 * read before the request that alters it. phone.code belongs to the latest request alone and must
 * be checked before the next one.
 */
#include "Clock.h"
#include "Farm.h"

namespace server {
namespace {
struct Goods : Farm {
    void SetUp() override { PlayTutorial(); }

    // The id of the inbox entry with this item or slug.
    std::string EntryWith(int relationId)
    {
        // This is a request of its own, so it replaces phone.code. The first entry that matches
        // wins, and "0" stands for none.
        const auto waiting = phone.Get("u/ib/l/0");
        for (const auto& entry : waiting.at("uib").as_array())
            if (Int(entry, "ri") == relationId) return std::to_string(Int(entry, "id"));
        return "0";
    }
    int Gems() { return Int(phone.tables["vc"].begin()->second, "f"); }
};
}

TEST_F(Goods, TheShopTakesGoldAndGems)
{
    const int gold = Amount(ItemId::Gold), swill = Amount(ItemId::Swill), gems = Gems();
    phone.Post("u/psi/1");
    EXPECT_EQ(Amount(ItemId::Gold), gold - 250);
    EXPECT_EQ(Amount(ItemId::Swill), swill + 10);
    phone.Post("u/psi/4");
    EXPECT_EQ(Gems(), gems - 13);

    phone.Post("u/psi/10");  // for 10000 in gold, of which there is half
    // The same code answers a lack of gold here and a missing ticket in OneFreeDrawADay. A refused
    // purchase takes nothing, as the count of gems below confirms.
    EXPECT_EQ(phone.code, 2403);
    phone.Put("u/s/2");
    EXPECT_EQ(Int(phone.Owner(), "si"), 2);
    // 13 went for u/psi/4 and 5 for u/s/2, so 18 are gone in all.
    EXPECT_EQ(Gems(), gems - 13 - 5);
    phone.Put("u/g/4");
    EXPECT_EQ(phone.code, 2403);
}

TEST_F(Goods, TheInboxGivesOnce)
{
    const int gold = Amount(ItemId::Gold);
    // Both entries are looked up while they are still waiting; once taken, an entry can't be taken
    // again.
    const std::string gift = EntryWith(ItemId::Gold), ticket = EntryWith(ItemId::RareTicket);
    phone.Get("u/ib/" + gift);
    EXPECT_EQ(Amount(ItemId::Gold), gold + 1000);
    phone.Get("u/ib/" + gift);
    EXPECT_EQ(phone.code, 2223);

    // Taking a ticket draws at once. The other rewards are taken together at the end.
    const auto sires = SlugsOf(IsSire).size();
    EXPECT_EQ(phone.Get("u/ib/" + ticket).at("ga").as_array().size(), 1u);
    // The racer drawn lies inside ga. The phone merges each draw like a reply of its own, so the
    // new sire is in its table without another request.
    EXPECT_EQ(SlugsOf(IsSire).size(), sires + 1);
    EXPECT_EQ(Int(phone.Post("u/cm/1").at("ucm"), "mi"), 1);
    phone.Post("u/cm/1");
    EXPECT_EQ(phone.code, 2245);
    // The same request twice on one day: the first reply has 1, the second 0.
    EXPECT_EQ(Int(phone.Get("u/d").at("lb"), "tbi"), 1);
    EXPECT_EQ(Int(phone.Get("u/d").at("lb"), "tbi"), 0);

    phone.Delete("u/ib/d/" + EntryWith(ItemId::FriendPoint));
    EXPECT_GE(phone.Get("u/ib/a").at("uib").as_array().size(), 2u);
    // All but the slug, which needs a place and a name.
    EXPECT_EQ(Int(phone.Get("u/ib/l/0").at("uib").as_array().at(0), "r"), 3);
    EXPECT_GE(phone.Get("u/ib/h/l").at("uib").as_array().size(), 5u);
}

TEST_F(Goods, ASlugFromTheInboxIsWhole)
{
    phone.Put("u/s/2");  // room for another
    phone.Get("u/d");
    constexpr int kSecondSlug = 4;
    const auto taken = phone.Get("u/ib/" + EntryWith(kSecondSlug));
    // Stops here on a refusal, since the next line needs the racer in the reply.
    ASSERT_EQ(phone.code, 0);
    const int id = Int(taken.at("ur").at(0), "id");
    for (const char* const part : {"urs", "urif"})
        for (const auto& row : taken.at(part).as_array()) EXPECT_EQ(Int(row, "uri"), id);
    // A slug may have skills without inbreed factors or the other way round, so the two are
    // counted together. Without this check the loops above would also pass on two empty lists.
    EXPECT_GE(taken.at("urs").as_array().size() + taken.at("urif").as_array().size(), 1u);
}

TEST_F(Goods, OneFreeDrawADay)
{
    EXPECT_FALSE(phone.Get("g/g").at("gc").as_array().empty());
    phone.Get("g/r/2");
    EXPECT_EQ(phone.code, 8405);  // the free draw of today was used in the tutorial
    EXPECT_EQ(phone.Get("g/r/5").at("url").as_array().size(), 1u);
    phone.Get("g/r/11");
    EXPECT_EQ(phone.code, 2403);  // without a ticket
}

TEST_F(Goods, SlugsComeAndGo)
{
    // The gold is noted before the sale, so that the difference afterwards is the price.
    const int slug = SlugsOf(IsRunning).at(0), sire = SlugsOf(IsSire).at(0), gold = Amount(ItemId::Gold);
    phone.Post("br/202/sb", {{"mbb", 87}});
    EXPECT_EQ(phone.code, 2110);  // not this month

    // amt is a sum the client asks for, far above the 100,000 that the price must stay under. The
    // reply names the racer that was sold.
    const auto sold = phone.Post("ur/s", {{"uril", {sire}}, {"amt", 99999999}});
    EXPECT_EQ(Int(sold.at("ur").at(0), "id"), sire);
    const int price = Amount(ItemId::Gold) - gold;
    EXPECT_GT(price, 0);
    EXPECT_LT(price, 100'000);  // what it is worth, not what was asked

    phone.Put("ur/" + std::to_string(slug) + "/r");
    // Merging never deletes a row, so the tables are emptied and the racers fetched anew;
    // otherwise the slug that has just left would still be counted. The other tables stay empty,
    // so Gems() can't be used from here on.
    phone.tables.clear();
    phone.Get("rd/ta/user_racers");
    EXPECT_EQ(SlugsOf(IsRunning).size(), 0u);
    EXPECT_EQ(SlugsOf(IsBroodmare).size(), 1u);
}

TEST_F(Goods, Neighbours)
{
    // Invites in small letters and again in capitals. The second request is refused, so the case
    // of a code makes no difference.
    phone.Put("f/if/kokemusu2");
    phone.Put("f/if/KOKEMUSU2");
    EXPECT_EQ(phone.code, 2605);
    EXPECT_EQ(Int(phone.Get("f/sf/KOKEMUSU2").at("fl"), "fs"), 3);
    // Spaces and dashes are dropped as well: "koke - MUS - u2" finds KOKEMUSU2.
    EXPECT_EQ(Int(phone.Get("f/sf/koke%20-%20MUS%20-%20u2").at("fl"), "fs"), 3);  // as the card shows it
    phone.Get("f/sf/NOBODY999");
    EXPECT_EQ(phone.code, 2601);
    // The player's own code is found but refused, with another code than the unknown NOBODY999.
    phone.Get("f/sf/" + std::string(phone.Owner().at("ivi").as_string()));
    EXPECT_EQ(phone.code, 2606);

    // Before this request the neighbour had fs 3, after it fs is 2. Then f/cf succeeds once, and
    // its repeat is refused with 2603.
    phone.Post("u/m");
    const json::array friends = phone.Get("f/l").at("fl").as_array();
    ASSERT_GE(friends.size(), 1u);
    EXPECT_EQ(Int(friends[0], "fs"), 2);
    EXPECT_EQ(phone.Put("f/cf/KOKEMUSU2").at("fl"), "KOKEMUSU2");
    phone.Put("f/cf/KOKEMUSU2");
    EXPECT_EQ(phone.code, 2603);
}

TEST_F(Goods, ABattleHasAHostAndElevenGuests)
{
    const std::string slug = std::to_string(SlugsOf(IsRunning).at(0));
    phone.Post("bur/ur/" + slug + "/brt/1");
    EXPECT_EQ(phone.code, 2725);  // slot 1 is for males of two years
    const int entry = Int(phone.Post("bur/ur/" + slug + "/brt/7").at("bur"), "id");
    // Starts at 1 for the entry in slot 7. Of slots 3 and 4, one has to take the slug and the
    // other to refuse it, which makes 2.
    int slots = 1;
    for (const char* forThreeYearOlds : {"3", "4"}) {
        phone.Post("bur/ur/" + slug + "/brt/" + forThreeYearOlds);
        if (phone.code == 0) ++slots;
    }
    EXPECT_EQ(slots, 2);  // a slug may also have a second slot, for its age and sex

    const Moment start = Clock::Now() + 3600;
    const json::object form{{"buri", entry}, {"se", 0}, {"ai", 0}, {"rri", 0}, {"ci", 0}, {"ji", 0}, {"ri", 101},
                            {"rwi", 4}, {"rci", 5}, {"sh", start / 3600 - Clock::Day(Clock::Now()) * 24},
                            {"sm", start / 60 % 60}};
    phone.Post("ub", {{"br", form}});
    EXPECT_EQ(phone.code, 2403);  // too little gold

    // No battle came about, so the entry is still free and can go. In ANeighboursBattleIsRunOnce
    // the same request is refused while a battle waits.
    phone.Delete("bur/dl/" + std::to_string(entry));
    EXPECT_EQ(phone.code, 0);
}

TEST_F(Goods, WhoIsSoldRunsTheBattleThatWaits)
{
    const int slug = SlugsOf(IsRunning).at(0);
    const std::string family = "p/u/" + std::to_string(slug);
    const std::string entry =
        std::to_string(Int(phone.Post("bur/ur/" + std::to_string(slug) + "/brt/7").at("bur"), "id"));
    const std::string battle = "ub/" + std::to_string(Int(phone.Post("ub/1/bur/" + entry).at("ub"), "id"));
    // Kept from before the slug leaves, to compare with the reply afterwards.
    const json::value known = phone.Get(family).at("pu");
    phone.Put("ur/" + std::to_string(slug) + "/r");
    // The entry for the battle still holds the slug: its family reads exactly as before, and the
    // battle can be started and won.
    EXPECT_EQ(phone.Get(family).at("pu"), known);
    EXPECT_TRUE(phone.Put(battle + "/bur/" + entry).contains("utsi"));
    EXPECT_EQ(Int(phone.Put(battle, {{"ro", 1}}).at("bur"), "tw"), 1);

    // With the entry gone nothing keeps the slug any longer, so its family is no longer found.
    phone.Delete("bur/dl/" + entry);
    phone.Get(family);
    EXPECT_EQ(phone.code, 2309);
}

TEST_F(Goods, ANeighboursBattleIsRunOnce)
{
    const int slug = SlugsOf(IsRunning).at(0);
    const std::string entry =
        std::to_string(Int(phone.Post("bur/ur/" + std::to_string(slug) + "/brt/7").at("bur"), "id"));
    phone.Get("ub/bi/12345678");
    EXPECT_EQ(phone.code, 2729);
    const auto found = phone.Get("ub/bi/20170622");
    EXPECT_EQ(found.at("ou").at("name"), "苔むすび");
    const auto joined = phone.Post("ub/" + std::to_string(Int(found.at("ub"), "id")) + "/bur/" + entry);
    EXPECT_EQ(joined.at("jr").as_array().size(), 12u);  // all runners are known
    const int id = Int(joined.at("ub"), "id");
    phone.Delete("bur/dl/" + entry);
    EXPECT_EQ(phone.code, 2709);  // it stays until the battle is over

    const std::string battle = "ub/" + std::to_string(id);
    const auto started = phone.Put(battle + "/bur/" + entry);
    const auto race = json::parse(started.at("utsi").at("tsi").as_string()).as_object();
    // The card that is run must lie on the racecourse that the battle named when it was found.
    EXPECT_EQ(master.raceCards.Get(Int(race, "rc4")).racecourseId, Int(found.at("ub"), "ri"));
    EXPECT_EQ(race.at("jr").as_array().size(), 12u);
    EXPECT_GT(Int(race.at("jr").as_array().at(0).as_object(), "str"), 0);  // it has a strategy
    EXPECT_EQ(started.at("jr").as_array().at(1).at("ow"), "苔むすび");

    // The result is sent twice, first with place 1 and then with place 2. Both replies must show
    // one race and one win, so the repeat neither counts again nor changes the first result.
    for (const int order : {1, 2}) {
        const auto reply = phone.Put(battle, {{"ro", order}});
        EXPECT_EQ(Int(reply.at("bur"), "tr"), 1);
        EXPECT_EQ(Int(reply.at("bur"), "tw"), 1);
        EXPECT_EQ(Int(reply.at("ur"), "bc"), 1);
    }
    // Once the result is in, the battle can't be started again with this entry.
    phone.Put(battle + "/bur/" + entry);
    EXPECT_EQ(phone.code, 2726);
}
}
