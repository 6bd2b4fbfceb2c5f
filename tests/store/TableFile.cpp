/*
 * Tests that a table file returns the rows written to it, refuses damaged bytes and survives
 * writes that fail or are killed. A file holds JSON with the rows under "data", encrypted and
 * wrapped as a record, and its name is a hash of the entity's name. Some tests use Aes and ExIO
 * directly to place contents that Write would not produce. The keys belong to the settings of the
 * data folder, so a file is readable only together with them.
 */
#include "store/TableFile.h"

#include <sys/resource.h>
#include <sys/wait.h>

#include <chrono>
#include <csignal>
#include <system_error>
#include <thread>

#include "engine/Json.h"
#include "store/Aes.h"
#include "store/ExIO.h"
#include "store/StoreTest.h"
#include "store/cipher/Hex.h"

namespace {
struct TableFileTest : StoreTest {
    TableFile file{"/tables", "UserRacerEntity"};
    std::string folder = Files::PersistentDataPath() + "/tables";

    std::string Stored() { return Json::Write(file.Read()); }
};

ValueList Rows(const std::string& json) { return *Json::Read(json)->List(); }
}

TEST_F(TableFileTest, IsReadByAnyGameWithTheSameSettings)
{
    // Fixed keys make the name and the bytes below predictable. They must be in place before the
    // first write, which would otherwise work with other keys.
    ExIO::WriteAllText(Files::PersistentDataPath(), "settings",
                       "PW=0123456789abcdefghijklmnopqrstuv\nSALT=ABCDEFGHIJKLMNOPQRSTUVWXYZ012345\n");
    file.Write({});
    EXPECT_EQ(Files::List(folder), std::vector<std::string>{"5c26833df238b008a9ea7b621e569956fe23abec"});
    // The first two pieces are 17 and 5 bytes long, so the length byte stands at place 22. Its 18
    // is hexadecimal for the 24 bytes of the text that follows it.
    EXPECT_EQ(Hex::Small(ExIO::ReadAllBytes(folder, file.Name())),
              "0001000000ffffffff0100000000000000" "0601000000" "18"
              "7341666353484e65314458524d4c42785257424379673d3d" "0b");
}

TEST_F(TableFileTest, GivesBackWhatWasWritten)
{
    // Nothing has been written yet: a missing file reads as an empty table, while a damaged one
    // must throw.
    EXPECT_EQ(Stored(), "[]");
    // Lengths around the limits of the cipher's blocks and of the length bytes.
    for (const std::size_t size : {0, 1, 15, 16, 17, 100, 127, 128, 16384}) {
        const std::string json = R"([{"id":1,"n":")" + std::string(size, 'a') + R"("},{"id":2,"n":"あ\"\n"}])";
        file.Write(Rows(json));
        EXPECT_EQ(Stored(), json);
    }
}

// Cut, with a wrong length, or from another installation: none may crash the game or be read as an empty table.
TEST_F(TableFileTest, RefusesWhatIsDamaged)
{
    file.Write(Rows(R"([{"id":1,"n":"あ"}])"));
    const std::string good = ExIO::ReadAllBytes(folder, file.Name());

    std::vector<std::string> damaged{"", good + "x", "{}"};
    // Adds every possible cut, from a single byte up to the file without its last byte.
    for (std::size_t size = 1; size < good.size(); ++size) damaged.push_back(good.substr(0, size));
    // The content of this file is short enough for a length of one byte, at place 22. The first
    // replacement claims 127 bytes, more than there are, and the others spread a huge length over
    // five and ten bytes.
    for (const char* length : {"\x7f", "\xff\xff\xff\xff\x0f", "\xff\xff\xff\xff\xff\xff\xff\xff\xff\x01"})
        damaged.push_back(good.substr(0, 22) + length + good.substr(23));
    for (const std::size_t place : {0, 1, 9, 17, 22, 24}) {
        damaged.push_back(good);
        damaged.back()[place] ^= '\x80';
    }
    for (const std::string& bytes : damaged) {
        ExIO::WriteAllBytes(folder, file.Name(), bytes);
        EXPECT_THROW(file.Read(), ReadFailure) << Hex::Small(bytes);
    }

    // These are encrypted correctly, so only the check of the content can refuse them: "data" must
    // be a list of objects, and nothing may follow the JSON.
    for (const char* json : {"[]", "{}", R"({"data":null})", R"({"data":[1]})", R"({"data":[{}]} x)"}) {
        ExIO::WriteRecordFile(folder, file.Name(), Aes::Encrypt(json));
        EXPECT_THROW(file.Read(), ReadFailure) << json;
    }

    // From here on PersistentDataPath names the other folder, so the good bytes are copied there
    // and read with keys that did not write them.
    UseFolder(home + "/other");  // has other keys
    ExIO::WriteAllBytes(Files::PersistentDataPath() + "/tables", file.Name(), good);
    EXPECT_THROW(TableFile("/tables", "UserRacerEntity").Read(), ReadFailure);
}

TEST_F(TableFileTest, HalfALetterDoesNotLoseTheTable)
{
    // Each byte that belongs to no valid letter is replaced by one sign of its own, and the text
    // around it stays. The two bytes of a cut letter give two signs, and a stray byte after a
    // complete letter leaves that letter whole.
    const struct { std::string stored, read; } cases[] = {
        {"か\xe3\x81!", "か��!"}, {"\xff", "�"},
        {"\xc0\x80", "��"},       {"\xed\xa0\x80", "���"},
        {"\xf0\x9f\x90\x8c\x9f", "🐌�"},
    };
    for (const auto& [stored, read] : cases) {
        ExIO::WriteRecordFile(folder, file.Name(), Aes::Encrypt(R"({"data":[{"n":")" + stored + R"("}]})"));
        EXPECT_EQ(Stored(), R"([{"n":")" + read + R"("}])");
    }
}

TEST_F(TableFileTest, AFailedWriteLeavesTheOldFile)
{
    file.Write(Rows(R"([{"id":1}])"));

    // Going over the size limit normally ends the process with this signal. Once it is ignored,
    // the write returns an error, which can become the expected exception.
    std::signal(SIGXFSZ, SIG_IGN);
    rlimit before;
    ::getrlimit(RLIMIT_FSIZE, &before);
    // Lowers only the soft limit. The hard limit keeps its old value, so the process may raise the
    // soft one again afterwards.
    const rlimit full{1000, before.rlim_max};
    ::setrlimit(RLIMIT_FSIZE, &full);
    EXPECT_THROW(file.Write(Rows(R"([{"n":")" + std::string(5000, 'a') + R"("}])")), std::system_error);
    ::setrlimit(RLIMIT_FSIZE, &before);
    EXPECT_EQ(Stored(), R"([{"id":1}])");
    // The failed write must not leave a partial file next to the old one either.
    EXPECT_EQ(Files::List(folder).size(), 1u);

    ExIO::WriteAllText(Files::PersistentDataPath(), "taken", "");
    EXPECT_THROW(TableFile("/taken", "UserRacerEntity").Write({}), std::system_error);
}

// The system may kill the game at any moment.
TEST_F(TableFileTest, SurvivesAKillInTheMiddleOfASave)
{
    file.Write(Rows(R"([{"id":0}])"));
    std::int64_t newest = 0;
    // On a busy computer it takes longer until something is saved at all.
    for (int kill = 0; kill < 60 || (newest == 0 && kill < 200); ++kill) {
        const pid_t game = ::fork();
        ASSERT_GE(game, 0);  // kill(-1) would end all processes of the user
        if (game == 0) {
            // This loop never ends, so the child cannot return into the test program. It starts
            // after the newest id known to be saved, so ids in the file can only grow.
            for (std::int64_t save = newest + 1;; ++save) {
                // The length goes from 0 to 49000 letters and starts again, so files of very
                // different sizes replace each other.
                const std::string name(static_cast<std::size_t>(save % 50) * 1000, 'a');
                file.Write({ValueMap{{"id", save}, {"n", name}}});
            }
        }
        // The wait grows from 1 ms at the first kill to about 140 ms at the sixtieth, so the kills
        // meet different moments of a save.
        std::this_thread::sleep_for(std::chrono::microseconds(1000 + 40 * kill * kill));  // later each time
        ::kill(game, SIGKILL);
        ::waitpid(game, nullptr, 0);

        const ValueList rows = file.Read();
        ASSERT_EQ(rows.size(), 1u);
        const std::int64_t saved = *(*rows[0].Map())["id"].As<std::int64_t>();
        // The file must hold one complete row, either the one from before or a later one, but
        // never an older one.
        EXPECT_GE(saved, newest);
        newest = saved;
    }
    EXPECT_GT(newest, 0);
}

TEST_F(TableFileTest, FoldersGoWithAllInThem)
{
    ExIO::WriteAllText(folder + "/deep/er", "x", "x");
    ExIO::DeleteFilesAndFoldersRecursively(folder);
    EXPECT_FALSE(Files::Exists(folder));
    // The folder is already gone, and deleting it again is no error.
    EXPECT_NO_THROW(ExIO::DeleteFilesAndFoldersRecursively(folder));
}
