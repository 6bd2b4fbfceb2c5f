/*
 * Tests the server from outside, as a child process on a temporary folder: kills, damaged files, a
 * full disk, idle clients, lost replies, refusals and the move of an account. Typically a test
 * plays through `phone`, kills the server, alters the folder and starts another ServerProcess on
 * it. A new Phone with the old clientCode then logs in, and its merged tables or its `code` show
 * what has survived. The old server must have ended before the next start, since two cannot share
 * a folder.
 */
#include <sqlite3.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <chrono>
#include <csignal>
#include <filesystem>
#include <sstream>
#include <thread>

#include "Farm.h"
#include "data/Database.h"
#include "store/cipher/Transport.h"

namespace server {
namespace {
std::string ReadFile(const std::string& path)
{
    // If the file is absent or empty, the insertion only sets the failbit of `text`, and the
    // result is an empty string.
    std::ostringstream text;
    text << std::ifstream(path).rdbuf();
    return text.str();
}

// While it exists, no file can grow beyond `size` bytes.
struct FullDisk {
    explicit FullDisk(rlim_t size)
    {
        // By default SIGXFSZ ends a process that writes beyond the limit. When it is ignored, the
        // write fails with EFBIG instead. Both the ignored signal and the limit pass through fork
        // and exec to a server started meanwhile.
        std::signal(SIGXFSZ, SIG_IGN);
        ::getrlimit(RLIMIT_FSIZE, &room);
        // Only the soft limit is lowered. The hard one stays, so that the destructor may raise the
        // soft one again without privileges.
        const rlimit none{size, room.rlim_max};
        ::setrlimit(RLIMIT_FSIZE, &none);
    }
    ~FullDisk() { ::setrlimit(RLIMIT_FSIZE, &room); }
    rlimit room{};
};
}

TEST_F(Farm, AnsweredRequestsSurviveAKill)
{
    PlayTutorial();
    // The kill falls at an arbitrary point of some `u/m` request, perhaps between its change and
    // its reply.
    std::thread killer([&] {
        std::this_thread::sleep_for(std::chrono::milliseconds(40));
        server.Kill();
    });
    // The loop has no other end than the exception from a request that finds the server gone.
    EXPECT_ANY_THROW(while (true) phone.Post("u/m"));
    // Kill() also waits for the process, so after the join the folder is free for the next server.
    killer.join();

    ServerProcess again(folder.path);
    // Both phones have the same default password, so the clientCode is enough to reach the same
    // account.
    Phone same(again.Port(), folder.path);
    same.clientCode = phone.clientCode;
    same.LogIn();
    same.Get("rd/u/a");
    // The last month may have passed although its reply was lost, but never half of it.
    EXPECT_THAT(Int(same.Owner(), "egt"), testing::AnyOf(Month(), Month() + 1));
    EXPECT_EQ(same.tables["urw"].size(), master.places.size());

    // `again` still runs here, so the second server must give up without printing a port, which
    // Port() tells as 0.
    EXPECT_EQ(ServerProcess(folder.path).Port(), 0) << "two servers share a player";
    EXPECT_TRUE(again.HangUp()) << "the server outlives its game";
}

TEST_F(Farm, OutlivesWhateverHappensToOneFile)
{
    PlayTutorial();
    server.Kill();
    constexpr int kDamages = 12;  // lost, emptied, cut, or with one bit changed
    for (const char* const name : {"/players.db", "/players.db.copy", "/settings", "/settings.copy"}) {
        for (int damage = 0; damage < kDamages; ++damage) {
            const std::string path = folder.path + name;
            // Read anew in each round, after the previous server was killed at the end of its
            // scope. The damage is thus done to what that server left behind.
            std::string bytes = ReadFile(path);
            // Damages 3 to 11 flip one bit each, spread over the file. With 1200 bytes, damage 5
            // changes byte 1200 * 5 / 12 = 500 by 1 << 5 = 32, since % binds tighter than <<.
            if (damage == 1) bytes.clear();
            else if (damage == 2) bytes.resize(bytes.size() / 2);
            else if (damage > 2) bytes.at(bytes.size() * damage / kDamages) ^= static_cast<char>(1 << damage % 8);
            std::ofstream(path, std::ios::binary) << bytes;
            // This must follow the write, which would create the file again.
            if (damage == 0) std::filesystem::remove(path);

            const ServerProcess again(folder.path);
            Phone same(again.Port(), folder.path);
            same.clientCode = phone.clientCode;
            same.LogIn();
            same.Get("rd/u/a");
            // Compared inside ASSERT_TRUE, so a failure prints the name and the damage but not
            // both tables. It also ends the test, before later rounds build on a bad state.
            ASSERT_TRUE(same.tables["ur"] == phone.tables["ur"]) << name << ", damage " << damage;
        }
    }
}

TEST_F(Farm, AnEndInTheMiddleOfAChangeIsNoDamage)
{
    PlayTutorial();
    server.Kill();
    const std::string path = folder.path + "/players.db";
    // Inserts each row once more, under a prefixed kind and with 1998 hex digits as its last
    // column. The prefix lets the DELETE below find exactly the added rows.
    constexpr const char* kFilling = "INSERT INTO rows SELECT player, ? || kind, id, hex(randomblob(999)) FROM rows";
    {
        // The scope closes the database before a server opens the same file.
        Database database(path);
        database.Run(kFilling, std::string_view("new "));
        database.Run("DELETE FROM rows WHERE kind LIKE 'new %'");  // leaves unused pages
        database.Run("UPDATE state SET changes = changes + 1");
    }
    ServerProcess(folder.path).Kill();
    // The child dies inside its transaction. No destructor and no rollback runs, so the journal
    // stays on the disk beside a half-changed file.
    if (::fork() == 0) {
        Database database(path);
        // With a cache of one page, SQLite has to write changed pages to the file early, and
        // before that their old content to the journal.
        database.Run("PRAGMA cache_size = 1");  // writes before it commits
        database.Run("BEGIN");
        database.Run(kFilling, std::string_view("newer "));
        std::raise(SIGKILL);
    }
    ::wait(nullptr);

    // Proves that the kill came late enough. The next start must roll back from this journal and
    // not set the file aside as damaged.
    ASSERT_GT(std::filesystem::file_size(path + "-journal"), 0u);
    EXPECT_NE(ServerProcess(folder.path).Port(), 0);
    EXPECT_FALSE(std::filesystem::exists(path + ".damaged"));
}

TEST(Database, GoesOnWhenItHadNoMemoryLeftToTakeAChangeBack)
{
    const TestFolder folder;
    Database database(folder.path + "/players.db");
    {
        // It is never committed, so its destructor has to take the new table back, at a time when
        // SQLite can get no memory.
        const Database::Transaction change(database);
        database.Run("CREATE TABLE half (id INTEGER)");
        sqlite3_hard_heap_limit64(1);
    }
    // Zero lifts the limit. It holds for the whole process, so it would also fail the statements
    // below.
    sqlite3_hard_heap_limit64(0);
    // This must be able to begin whatever the failed rollback left open, and its commit must not
    // carry the table `half` along.
    Database::Transaction(database).Commit();
    EXPECT_EQ(database.Tell("SELECT count(*) FROM sqlite_master"), "0");
}

TEST(Server, TakesASeedAsThePlayerTypedIt)
{
    // Spaces around the number and a comment after # are accepted. A seed that is no number keeps
    // the server from starting.
    for (const auto& [seed, isNumber] : {std::pair("7 ", true), {" 7  # rain in May", true}, {"seven", false}}) {
        const TestFolder folder("DiceSeed=" + std::string(seed) + "\n");
        EXPECT_EQ(ServerProcess(folder.path).Port() != 0, isNumber) << seed;
    }
}

TEST_F(Farm, SaysThatTheDiskIsFull)
{
    phone.SignUp();
    server.Kill();
    // The limit is the present size, so pages in players.db can still be rewritten, but the file
    // cannot grow.
    auto disk = std::make_unique<FullDisk>(std::filesystem::file_size(folder.path + "/players.db"));
    const ServerProcess again(folder.path);
    // Lifts the limit for the tests only. The running server keeps the one it inherited.
    disk.reset();

    Phone guest(again.Port(), folder.path);
    // Each round registers one more guest, until one no longer fits. The bound of 200 ends the
    // loop if that never happens.
    for (int guests = 0; guests < 200 && guest.code == 0; ++guests) guest.Ask("POST", "a", "0", {{"cp", "Ab3x"}});
    EXPECT_EQ(guest.code, 9000);
    guest.clientCode = phone.clientCode;
    guest.LogIn();
    EXPECT_EQ(guest.code, 0) << "nothing but the last guest is lost";
}

// The game restarts the server every few seconds. Once, each start left another file.
TEST_F(Farm, WaitsWithItsCopyUntilThereIsRoom)
{
    phone.SignUp();
    server.Kill();
    const std::string path = folder.path + "/players.db";
    std::ofstream(path) << "damaged";
    auto disk = std::make_unique<FullDisk>(1000);
    // Each start must fail and leave the 7 bytes of the damaged file in place, without a partial
    // `.damaged` beside it.
    for (int start = 0; start < 3; ++start) EXPECT_EQ(ServerProcess(folder.path).Port(), 0);
    disk.reset();
    EXPECT_EQ(ReadFile(path), "damaged");
    EXPECT_FALSE(std::filesystem::exists(path + ".damaged"));

    const ServerProcess again(folder.path);
    Phone same(again.Port(), folder.path);
    same.clientCode = phone.clientCode;
    same.LogIn();
    // players.db held nothing but the word "damaged", so this account must have come from another
    // file in the folder.
    EXPECT_EQ(same.code, 0);
}

// The server logs that it restores the farm from the copy.
TEST_F(Farm, OpensAlsoWhenNobodyReadsItsLog)
{
    phone.SignUp();
    server.Kill();
    std::filesystem::remove(folder.path + "/players.db");
    int log[2];
    ASSERT_EQ(::pipe(log), 0);
    // Keeps the real standard error, to put it back once the server has inherited the broken one.
    const int terminal = ::dup(STDERR_FILENO);
    ::dup2(log[1], STDERR_FILENO);
    // Descriptor 2 is now the only write end, and nobody holds the read end. Whatever the server
    // logs meets SIGPIPE or EPIPE instead of a reader.
    for (const int end : log) ::close(end);
    const ServerProcess again(folder.path);
    ::dup2(terminal, STDERR_FILENO);
    ::close(terminal);
    EXPECT_NE(again.Port(), 0);
}

TEST_F(Farm, PlayersDbAloneHoldsTheWholeFarm)
{
    PlayTutorial();
    server.Kill();
    TestFolder copy;
    // No `.copy` file is taken along, so there is nothing else to restore from. TestFolder has
    // already written a `settings`, on which copy_file would throw without overwrite_existing.
    for (const char* const file : {"/settings", "/players.db"})
        std::filesystem::copy_file(folder.path + file, copy.path + file,
                                   std::filesystem::copy_options::overwrite_existing);
    ServerProcess again(copy.path);
    Phone same(again.Port(), copy.path);
    same.clientCode = phone.clientCode;
    same.LogIn();
    same.Get("rd/u/a");
    EXPECT_EQ(same.tables["ur"], phone.tables["ur"]);
}

TEST_F(Farm, NobodyShutsTheGameOut)
{
    std::vector<std::unique_ptr<Phone>> silent;
    // The vector keeps these 40 connections open to the end of the test. None of them sends a
    // request.
    for (int i = 0; i < 40; ++i) silent.emplace_back(std::make_unique<Phone>(server.Port(), folder.path))->Connect();
    phone.SignUp();

    // A client that sends many requests and reads no reply has to wait, and uses no memory.
    const std::string request = "GET /assets/encryptMasterData.json HTTP/1.1\r\n\r\n";
    // The request has 47 bytes, so the loop stops at 1064 of them, which make 50,008 bytes.
    std::string many;
    while (many.size() < 50'000) many += request;
    Phone greedy(server.Port(), folder.path);
    greedy.Connect();
    greedy.Push(many);
    phone.LogIn();
    EXPECT_EQ(phone.code, 0);
    // Megabytes() tells the peak, so memory that was freed again still counts.
    EXPECT_LT(server.Megabytes(), 100);
}

TEST_F(Farm, OnlySignedLettersAreKept)
{
    EXPECT_EQ(phone.Send("POST", "/help/requests.json", "spam", {}).status, 403);
    const Headers signature{{"namename", phone.Sign("こまった")}};
    EXPECT_EQ(phone.Send("POST", "/help/requests.json", "こまった", signature).status, 200);
    // A directory under the name of the file makes opening it for writing fail, which stands for a
    // disk without room. The file has to go first, as create_directory does not replace it.
    std::filesystem::remove(folder.path + "/letters.txt");
    std::filesystem::create_directory(folder.path + "/letters.txt");
    EXPECT_EQ(phone.Send("POST", "/help/requests.json", "こまった", signature).status, 507);
}

TEST_F(Farm, ARaceCountsOnceWhateverReplyIsLost)
{
    PlayTutorial();
    const int slug = SlugsOf(IsRunning).at(0);
    const json::object entry{{"uri", slug}, {"rci", FindRace(phone.Row("ur", slug))}, {"ji", 1}};
    phone.Post("r/r", entry);
    ASSERT_EQ(phone.code, 0);
    const auto held = phone.tables["utsi"];
    const int points = Int(phone.Owner(), "ap");
    // The same entry again, as from a game that never got the first reply. It must succeed, return
    // the `utsi` row already held and take no `ap` a second time.
    phone.Post("r/r", entry);
    EXPECT_EQ(phone.code, 0);
    EXPECT_EQ(phone.tables["utsi"], held);
    EXPECT_EQ(Int(phone.Owner(), "ap"), points);

    auto result = Run(held.begin()->second);
    phone.Put("r/sr", result);
    // Taken after the first result. The repeated one below must succeed too, yet leave the four
    // tables exactly like this.
    const auto counted = phone.tables;
    phone.Get("rd/u");  // the game was restarted
    // `gs` outlives the restart of the game, and only `u/h` below sets it back to 1.
    EXPECT_EQ(Int(phone.Owner(), "gs"), 102);
    phone.Get("r/sr");
    EXPECT_EQ(phone.tables["utsi"], counted.at("utsi"));
    phone.Put("r/sr", result);
    EXPECT_EQ(phone.code, 0);
    for (const char* const table : {"u", "ur", "ui", "urr"}) EXPECT_EQ(phone.tables[table], counted.at(table)) << table;
    phone.Put("u/h");
    EXPECT_EQ(Int(phone.Owner(), "gs"), 1);
    phone.Put("t/p5", result);
    EXPECT_NE(phone.code, 0);  // a normal race does not lead back into the tutorial
}

struct SharedFarm : Farm {
    void Join(const char* name, const char* secret = "")
    {
        // The phone is gone after the call, but its account stays on the server. The secret is set
        // before the first request.
        Phone newcomer(server.Port(), folder.path);
        newcomer.secret = secret;
        newcomer.SignUp();
        newcomer.LogIn();
        newcomer.Post("t/s", {{"n", name}});
    }
    // The owner of the farm that a game gets when it has lost its account.
    std::string OpenedFor(const char* secret, int port)
    {
        // Asks by `a/r`, without any clientCode. A reply without `at` means that no farm was
        // opened. Otherwise its token reads the owner's name.
        Phone lost(port, folder.path);
        lost.secret = secret;
        const auto reply = lost.Ask("POST", "a/r", "0", {{"cp", "new1"}});
        if (!reply.contains("at")) return "none";
        lost.token = reply.at("at").as_string();
        lost.Get("rd/u");
        return std::string(lost.Owner().at("n").as_string());
    }
};

TEST_F(SharedFarm, OpensWithoutItsAccountForItsOwnGameOnly)
{
    PlayTutorial();  // as a guest
    // Even the right secret opens nothing while the only farm is a guest's.
    EXPECT_EQ(OpenedFor(kSecret, server.Port()), "none");
    Join("ヌシ", kSecret);
    Join("キャク");
    for (const char* const guess : {"", "only the game know?"}) EXPECT_EQ(OpenedFor(guess, server.Port()), "none");
    // Twice, since the first opening must not use up the right to the next.
    for (int times = 0; times < 2; ++times) EXPECT_EQ(OpenedFor(kSecret, server.Port()), "ヌシ");

    server.Kill();
    // The server is a temporary that lives to the end of the full expression, and so until
    // OpenedFor() has returned. The farm follows the secret given at this start, not the one it
    // was made under.
    EXPECT_EQ(OpenedFor("the next one", ServerProcess(folder.path, "the next one").Port()), "ヌシ");
    // Started without a secret, the server must not take an empty one for a match.
    const ServerProcess byHand(folder.path);
    for (const char* const guess : {"", kSecret}) EXPECT_EQ(OpenedFor(guess, byHand.Port()), "none");
}

TEST_F(SharedFarm, OfAnOlderGameBelongsToTheFirstWhoCame)
{
    Join("ヌシ");
    Join("キャク");
    server.Kill();
    {
        // Turns the file back into one of version 2, which does not say who started the farm. The
        // next start has to settle that, and of the two accounts the first must win.
        Database database(folder.path + "/players.db");
        database.Run("ALTER TABLE state DROP COLUMN starter");
        database.Run("UPDATE state SET changes = changes + 1");
        database.Run("PRAGMA user_version = 2");
    }
    EXPECT_EQ(OpenedFor(kSecret, ServerProcess(folder.path, kSecret).Port()), "ヌシ");
}

// Without a copy, the damaged file may be all that is left of the farm.
TEST_F(Farm, WhatIsDamagedIsKept)
{
    phone.secret = kSecret;
    PlayTutorial();
    server.Kill();
    const std::string path = folder.path + "/players.db";
    const std::string whole = ReadFile(path);
    // Puts `file` in place as the only source, by removing any copy that an earlier start has
    // made, and returns the code of a login.
    const auto start = [&](const std::string& file) {
        std::filesystem::remove(path + ".copy");
        std::ofstream(path, std::ios::binary) << file;
        const ServerProcess again(folder.path, kSecret);
        Phone same(again.Port(), folder.path);
        same.secret = kSecret;
        same.clientCode = phone.clientCode;
        same.LogIn();
        return same.code;
    };
    std::string damaged = whole;
    // Overwrites the third quarter, such as bytes 2048 to 3071 of 4096. The size stays the same,
    // so it does not give the damage away.
    damaged.replace(damaged.size() / 2, damaged.size() / 4, damaged.size() / 4, 'x');
    EXPECT_EQ(start(damaged), 9001);
    for (const std::size_t part : {2, 3}) EXPECT_EQ(start(whole.substr(0, whole.size() / part)), 9001);
    // Two more damaged files came after this one, and neither may take its place.
    EXPECT_EQ(ReadFile(path + ".damaged1"), damaged);
    EXPECT_EQ(start(whole), 0);
}

// The file was changed elsewhere, by as many requests as the copy that is here.
TEST_F(Farm, OpensWithTheFileOfAnotherDay)
{
    PlayTutorial();
    server.Kill();
    const std::string path = folder.path + "/players.db", before = ReadFile(path);
    // Starts on `file` beside the copy that the previous run left, and changes the crown unless
    // `newOne` is null.
    const auto crownAfter = [&](const std::string& file, const char* newOne) {
        std::ofstream(path, std::ios::binary) << file;
        const ServerProcess again(folder.path);
        Phone same(again.Port(), folder.path);
        same.clientCode = phone.clientCode;
        same.LogIn();
        if (newOne) same.Put("u/c", {{"cn", newOne}, {"ipcn", true}});
        same.Get("rd/u");
        return std::string(same.Owner().at("cn").as_string());
    };
    EXPECT_EQ(crownAfter(before, "アメ"), "アメ");
    const std::string there = ReadFile(path);
    EXPECT_EQ(crownAfter(before, "ユキ"), "ユキ");
    // Both runs made one change to `before`, so file and copy count equally many changes but
    // differ: the file says アメ, the copy here ユキ. The file must win.
    EXPECT_EQ(crownAfter(there, nullptr), "アメ");
}

TEST_F(Farm, ARefusedRequestChangesNothing)
{
    PlayTutorial();
    const std::string slug = std::to_string(SlugsOf(IsRunning).at(0));
    // 99999999999999999999 exceeds 64 bits and "x" is no number, so both give 8004. The
    // well-formed 77 gets a code of its own.
    const struct { const char* method; std::string path; json::object body; int code; } cases[] = {
        {"POST", "ur/" + slug + "/t/99", {}, 2310},
        {"POST", "ur/77/t/1", {}, 2309},
        {"POST", "ur/99999999999999999999/t/1", {}, 8004},
        {"POST", "ur/" + slug + "/f/13", {}, 2303},
        {"POST", "r/r", {{"uri", std::stoi(slug)}, {"rci", 1248}, {"ji", 1}}, 2331},
        {"POST", "r/r", {{"uri", "x"}, {"rci", 401}, {"ji", 1}}, 8004},
        {"PUT", "r/sr", {{"uri", std::stoi(slug)}}, 2215},
        {"PUT", "ur/" + slug + "/tr", {}, 2320},
        {"PUT", "ur/" + slug + "/btp", {}, 2319},
        {"PUT", "u/c", {{"cn", "ひらがな"}, {"ipcn", true}}, 2239},
        {"PUT", "u/c", {{"cn", "バカ"}, {"ipcn", true}}, 2231},
        {"POST", "t/p7", {}, 2240},
        {"GET", "rd/ta/rows;DROP", {}, 2238},
        {"GET", "no/such/call", {}, 7509},
    };
    // Reads everything first, so that `before` is the server's state and not merely what earlier
    // replies carried.
    phone.Get("rd/u/a");
    const auto before = phone.tables;
    for (const auto& [method, path, body, code] : cases) {
        phone.Ask(method, path, std::string(method) == "GET" ? "" : json::serialize(body), {});
        EXPECT_EQ(phone.code, code) << path;
    }
    phone.Get("rd/u/a");
    for (const auto& [table, rows] : before) EXPECT_EQ(phone.tables[table], rows) << table;
}

TEST_F(Farm, StrangersAreTurnedAway)
{
    phone.SignUp();
    // Send() returns the body as it came, so it is opened here with the key derived from the
    // folder's settings.
    const auto codeOf = [&](const WebReply& reply) {
        const Settings settings(folder.path);
        const auto key = KeyGenerator(settings.RecvSeed, settings.keyScramble).Key();
        return Int(json::parse(Transport::Open(reply.body, key)), "code");
    };
    // The token is right, but the body is plain JSON without a signature, and that alone is
    // refused.
    EXPECT_EQ(codeOf(phone.Send("POST", "/api/v1/t/s", R"({"n":"ヴェルコ"})", {{"at", phone.token}})), 7008);
    EXPECT_EQ(codeOf(phone.Send("GET", "/api/v1/rd/u", "", {{"at", "guess"}})), 7002);
    phone.password = "else";
    phone.LogIn();
    EXPECT_EQ(phone.code, 7005);

    // The first path names a file that exists, yet outside the assets, so it must look absent. An
    // oversized length is refused by its header alone, before any body.
    const struct { std::string method, path; Headers headers; int status; } cases[] = {
        {"GET", "/assets/../../settings", {}, 404},
        {"GET", "/assets/AssetBundles/audios/Android/../../balance.json", {}, 404},
        {"GET", "/assets/AssetBundles/audios/Android/se_16.bundle", {}, 200},
        {"GET", "/assets/version.json", {}, 200},
        {"GET", "/", {{"Transfer-Encoding", "chunked"}}, 400},
        {"GET", "/", {{"Content-Length", "99999999999"}}, 413},
        {"GET", "/", {{"X", std::string(20'000, 'x')}}, 413},
        {"GET", "/ HTTP/9\r\nnonsense", {}, 400},
    };
    for (const auto& [method, path, headers, status] : cases)
        EXPECT_EQ(phone.Send(method, path, "", headers).status, status) << path.substr(0, 80);
}

TEST_F(Farm, MovesToAnotherPhone)
{
    phone.secret = kSecret;
    PlayTutorial();
    phone.Post("bur/ur/" + std::to_string(SlugsOf(IsRunning).at(0)) + "/brt/7");
    const auto offer = phone.Get("c", {{"p", "secret99"}});
    const std::string code(offer.at("cnc").as_string());

    Phone next(server.Port(), folder.path);
    next.SignUp();
    // Kept because the confirmation below is sent with this token, not with the one that comes
    // with the farm.
    const std::string oldToken = next.token;
    const auto ask = [&](const char* method, const char* password) {
        return next.Ask(method, "c/" + code, "0", {{"p", password}});
    };
    ask("PUT", "wrong999");
    EXPECT_EQ(next.code, 8304);
    const auto taken = ask("PUT", "secret99");
    ASSERT_EQ(next.code, 0);
    next.token = taken.at("at").as_string();
    // Merging never removes rows, so those of the newcomer's own account would remain among the
    // moved ones.
    next.tables.clear();
    next.Get("rd/u/a");
    for (const char* const table : {"ur", "bur"}) EXPECT_EQ(next.tables[table], phone.tables[table]) << table;

    // Until the new phone has confirmed, the old one can go on.
    phone.LogIn();
    EXPECT_EQ(phone.code, 0);
    next.token = oldToken;
    EXPECT_EQ(ask("POST", "secret99").at("status"), "ok");
    phone.LogIn();
    EXPECT_EQ(phone.code, 8305);
    // The old phone still has the right secret, but the farm has moved away and must not open for
    // it.
    EXPECT_TRUE(phone.Ask("POST", "a/r", "0", {{"cp", "new1"}}).contains("none")) << "it comes back by another way";
    next.clientCode = taken.at("cc").as_string();
    next.password = taken.at("cp").as_string();
    next.LogIn();
    EXPECT_EQ(next.code, 0);
}
}
