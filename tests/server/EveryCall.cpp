/*
 * Writes a rich player straight into the stored file, then starts a second server process on the
 * same folder and sends it one request after another. A local helper sends each request, expects
 * code 0 and checks that the named keys are in the reply. Later requests use ids and states from
 * earlier ones, for example the entry that is registered, then the battle built on it, its result
 * and at last the deletion, so the order of the calls matters.
 */
#include "Clock.h"
#include "Farm.h"
#include "data/Player.h"
#include "data/World.h"
#include "rules/Slugs.h"

namespace server {
// Makes all calls that no other test makes, on a rich farm in April. The game fails if a key is missing in a reply.
TEST_F(Farm, EveryCallBringsWhatTheGameReads)
{
    // Creates the player that is looked up by token below, along with the slug that is used as the
    // first of its racers.
    PlayTutorial();
    // Comes before the block below, which opens the player file of the same folder in this
    // process.
    server.HangUp();
    int son = 0, daughter = 0, foal = 0, sire = 0, material = 0, slug = 0, broodmare = 0, champion = 0;
    {
        const World world(ASSETS, RULES);
        PlayerFile file(folder.path);
        auto change = file.Begin();
        Player player(file, world, file.FindPlayer(phone.token));
        player.Give(ItemId::Gold, 900'000);
        player.Give(ItemId::Gem, 5'000);
        player.TheOwner().stable = player.TheOwner().grassland = 4;
        // The class is set after Take, so that each racer has the one a later call needs, such as
        // a child for /n and /tr. Only the id is handed back, because the requests are made after
        // this block has ended and the player object is gone.
        const auto add = [&](int baseRacer, RacerClass racerClass, int age) {
            Racer& racer = Slugs::Take(player, world.master.racers.Get(baseRacer), age);
            racer.racerClass = racerClass;
            return racer.id;
        };
        // Read before add() brings in more racers, so this is one that the tutorial left.
        slug = player.racers.All().front().id;
        son = add(1, RacerClass::HIGH_CLASS, 60);
        daughter = add(2, RacerClass::HIGH_CLASS, 60);
        foal = add(3, RacerClass::CHILD, 30);
        sire = add(101, RacerClass::SALE_SIRE, 60);
        material = add(102, RacerClass::SALE_SIRE, 60);
        broodmare = add(201, RacerClass::SALE_BROODMARE, 60);
        champion = add(1, RacerClass::HIGHEST_CLASS, 60);
        // Three invitations for three requests: f/af takes the first by its code, f/df the second,
        // and f/daf has no code and finds just the third, which is why its list must have one
        // element. A further friend here would change that count.
        player.friends.Add({.code = "NOROSHI33", .status = FriendStatus::INVITED});
        player.friends.Add({.code = "TSUYU6666", .status = FriendStatus::INVITED});
        player.friends.Add({.code = "KASAWASU7", .status = FriendStatus::INVITED});
        // Save belongs inside the change that Begin opened, and Commit ends that change before the
        // next process starts on this folder.
        player.Save();
        change.Commit();
    }
    ServerProcess again(folder.path);
    Phone rich(again.Port(), folder.path);
    // Takes the place of a sign-up, so that the new phone acts as the same player. Its tables
    // start without the rows of the first phone, which is why the ids come from the block above.
    rich.token = phone.token;

    // A GET goes out without a body; other methods send the given object, or {} if there is none.
    // A wrong code or a missing key is reported and the run goes on, but a caller that reads such
    // a key with at() throws.
    const auto call = [&](const char* method, const std::string& path, std::vector<const char*> keys,
                          const json::object& body = {}) {
        const auto reply =
            rich.Ask(method, path, std::string(method) == "GET" ? "" : json::serialize(body), {});
        EXPECT_EQ(rich.code, 0) << path;
        for (const char* key : keys) EXPECT_TRUE(reply.contains(key)) << path << ": " << key;
        return reply;
    };
    const auto of = [](int id, const char* rest) { return "ur/" + std::to_string(id) + rest; };
    const json::object pair{{"si", sire}, {"bi", broodmare}, {"ii", 16}};

    // Pairs the long name of a table in the path with the short key under which its rows come
    // back.
    for (const auto& [table, key] : {std::pair{"user_racer_skills", "urs"}, {"user_inboxes", "uib"},
                                     {"user_racecourse_weather", "urw"}, {"user_racer_inbreed_factors", "urif"},
                                     {"user_race_records", "urr"}, {"user_temporary_state_info", "utsi"},
                                     {"user_friends", "uf"}, {"user_missions", "ucm"}, {"user_items", "ui"},
                                     {"user_racer_pregnancy_histories", "urph"}, {"user_virtual_currency", "vc"}})
        call("GET", std::string("rd/ta/") + table, {key});
    call("GET", "u/ve", {});
    call("GET", "u/wm", {"wm"});
    call("PUT", "u/c", {"u"}, {{"cn", "ツユ"}, {"ipcn", false}});
    call("PUT", "u/o/" + std::to_string(son), {"u"});
    call("POST", "u/gg/100", {"vc"});
    call("DELETE", "u/ui/ds", {}, {{"ids", {1, 2}}});
    call("POST", "u/r/ap", {"ui", "u"});

    EXPECT_EQ(call("PUT", "b/p", {"il", "bs", "n"}, pair).at("il").as_array().size(), 14u);
    call("POST", "b/b", {"sur", "ui", "ur", "urph", "urs", "urif", "vc"}, pair);
    EXPECT_TRUE(call("GET", "p/b/101", {"pb"}).at("pb").as_object().contains("pl"));
    EXPECT_TRUE(call("GET", "p/u/" + std::to_string(son), {"pu"}).at("pu").as_object().contains("pl"));
    const auto recovered = call("POST", of(sire, "/re"), {"ruri", "ur", "ui"}, {{"mids", {material}}});
    EXPECT_GT(Int(recovered.at("ur"), "en"), 200);
    call("PUT", of(foal, "/n"), {"u", "ur", "urph"}, {{"n", "マイマイ"}});
    // cli is the number of a RacerClass, as in Farm::SlugsOf. The three calls here must bring the
    // child to 1, the daughter to 12 and the son to 14.
    EXPECT_EQ(Int(call("PUT", of(foal, "/tr"), {"u", "ur"}).at("ur"), "cli"), 1);
    EXPECT_EQ(Int(call("PUT", of(daughter, "/btp"), {"ur", "urif"}).at("ur"), "cli"), 12);
    EXPECT_EQ(Int(call("PUT", of(son, "/stp"), {"ui", "ur", "urif"}, {{"ipbs", true}}).at("ur"), "cli"), 14);
    const auto bought = call("POST", "br/204/sb", {"ui", "ur", "urs", "urif"}, {{"mbb", 87}});
    // Month() asks the first phone, so it is the month after the tutorial. The division drops the
    // rest: 72 to 83 months all count as 6 years.
    EXPECT_EQ((Month() - Int(bought.at("ur"), "bgt")) / 12, 6) << "as old as the shop shows her";
    call("POST", of(slug, "/rxv/12"), {"ur", "u", "vc"});
    call("POST", of(slug, "/fv/9"), {"ur", "ui", "vc"});
    call("POST", of(slug, "/rx/11"), {"ur", "ui", "u"});
    call("PUT", "ur/rr", {"ur", "ui"}, {{"uril", {foal}}});

    call("PUT", "f/af/NOROSHI33", {"uf", "fl"});
    EXPECT_EQ(call("PUT", "f/df/TSUYU6666", {"fl"}).at("fl"), "TSUYU6666");
    EXPECT_EQ(call("PUT", "f/daf", {"fl"}).at("fl").as_array().size(), 1u);
    call("PUT", "f/if/AJISAI444", {});
    call("PUT", "f/ci/AJISAI444", {"fl"});
    call("POST", "f/as", {});

    constexpr int kWithAPresent = 424;
    call("POST", "r/r", {"urs", "aurs", "u", "utsi", "ur", "ui", "urj", "vc"},
         {{"uri", champion}, {"rci", kWithAPresent}, {"ji", 1}});
    // Ends the race that r/r began, with the same racer and card. It reports place 1, and the
    // reply must bring exactly one inbox row.
    const auto won = call("PUT", "r/sr", {"u", "ur", "utsi", "ui", "urr", "urs", "aurs"},
                          {{"uri", champion}, {"rci", kWithAPresent}, {"ro", 1}, {"rt", 95432.6}, {"ji", 1}, {"m", 1.5},
                           {"rsti", 2}, {"tsi", "{}"}});
    EXPECT_EQ(won.at("uib").as_array().size(), 1u);  // seen at once
    call("PUT", "u/h", {"u"});

    const auto registered = call("POST", "bur/" + of(slug, "/brt/7"), {"bur", "ur"});
    const std::string entry = std::to_string(Int(registered.at("bur"), "id"));
    // The start may fall on the next day. The hour is counted from today's midnight and does not
    // wrap: at 23:30 the start is 88200 seconds after midnight, which gives hour 24 and minute 30.
    const Moment start = Clock::Now() + 3600, midnight = Moment{Clock::Day(Clock::Now())} * Clock::kDay;
    const json::object form{{"buri", std::stoi(entry)}, {"se", 0}, {"ai", 0}, {"rri", 0}, {"ci", 0}, {"ji", 0},
                            {"ri", 101}, {"rwi", 4}, {"rci", 5}, {"sh", (start - midnight) / 3600},
                            {"sm", start / 60 % 60}};
    const auto battle = call("POST", "ub", {"u", "ui", "ur", "bur", "jr", "ub"}, {{"br", form}}).at("ub");
    EXPECT_LE(Int(battle, "crwi"), 3);
    const std::string path = "ub/" + std::to_string(Int(battle, "id")) + "/bur/" + entry;
    EXPECT_EQ(call("GET", path, {"bur", "jr", "ub"}).at("jr").as_array().size(), 12u);
    call("PUT", path, {"ui", "utsi", "bur", "jr", "ub"});
    call("GET", "ub/bi/" + std::to_string(Int(battle, "bii")), {"ub", "ou"});
    // Reports place 3 for the run that the PUT on the entry's path began, so it has to come after
    // it.
    call("PUT", "ub/" + std::to_string(Int(battle, "id")), {"ur", "bur", "ub"}, {{"ro", 3}});
    // Has to be last: an entry cannot be deleted while its battle is still to be run.
    EXPECT_TRUE(call("DELETE", "bur/dl/" + entry, {"bur"}).at("bur").as_object().contains("id"));
}
}
