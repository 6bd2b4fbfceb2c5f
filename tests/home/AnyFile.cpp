/*
 * Starts the game with folders whose files are lost, damaged, outdated or of another farm, and
 * compares what the models hold afterwards. An Evening makes a farm with its files, ReadFolder
 * takes them into memory, the tests change them there, and a Morning writes them into a folder of
 * its own and enters the farm as a player would. Files and the models are reached through global
 * functions, so the blocks in the tests end one game before the next begins.
 */
#include <filesystem>

#include "data/GameUserMissionModel.h"
#include "data/UserCompletedMissionModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerSkillModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "home/LocalTables.h"
#include "net/FarmTest.h"
#include "store/cipher/Encrypt.h"
#include "store/master/MasterRacecourseInfoModel.h"
#include "ui/WorldLoader.h"

namespace {
using Contents = std::map<std::string, std::string>;  // by their places in the player's folder

// Reads the folder that is in use at the time, with its subfolders, so it has to be called while
// the game in question still lives.
Contents ReadFolder()
{
    Contents files;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(Files::PersistentDataPath()))
        if (entry.is_regular_file())
            files[std::filesystem::relative(entry.path(), Files::PersistentDataPath())] = Files::ReadText(entry.path());
    return files;
}

// Writes the stored fields of each row as JSON and sorts the texts, so that two games can be
// compared whatever order their tables were loaded in. The fold runs the generic lambda once for
// each model.
template <class... Models>
std::vector<std::string> RowsOf()
{
    std::vector<std::string> rows;
    const auto add = [&](const auto& table) {
        for (const auto& row : table) rows.push_back(Json::Write(row->StoredFields()));
    };
    (add(Models::Get()->FindAll()), ...);
    std::ranges::sort(rows);
    return rows;
}

// TestBody is pure virtual in testing::Test; the empty one lets a test make the fixture as a plain
// object.
struct Evening : FarmTest {
    void TestBody() override {}
};

// Where the files are restored. `cp` writes into the files of an old folder: the game still knows its players.db. In a
// new folder it fetches all tables, whatever else it would notice.
enum class Folder { Old, New };

// Starts the game with a folder that contains these files.
struct Morning : GameTest {
    explicit Morning(Contents files, Folder kind = Folder::Old)
    {
        Log::SetListener([](Log::Level, const std::string&) {});  // errors are expected
        // The path is taken before UseFolders changes what PersistentDataPath returns; from then
        // on Write and ReadFolder work in this folder.
        const std::string folder = Files::PersistentDataPath() + "/farm";
        Files::UseFolders(folder, folder + "-cache", Files::AssetsPath());
        Write(files);
        if (kind == Folder::Old) {
            LocalTables::LoadPlayer();
            // What the loading has noted in these two files must stay, so they are left out of the
            // second Write, which puts the others back as they were given.
            for (const char* const known : {"players.db", "preferences.json"}) files.erase(known);
            Write(files);
        }
        CacheManager::ClearAllCacheClass();
        app.Use<Http>(std::make_unique<FakeHttp>(AskServer));
    }
    void TestBody() override {}

    void Begin()
    {
        Play(1);
        Touch();
        Tap("はじめる");
        Play(1);
    }
    // Goes from the title into the farm and collects the rows. If trouble is given, the first try
    // must show that message, and only the second leads in.
    void EnterFarm(const std::string& trouble = "")
    {
        const LocalServer server;
        Object::Make("BootScene")->Add<BootScenePresenter>()->SetEnabled(false);
        WorldLoader::Get().ExecuteLoadTitle();
        Begin();
        if (!trouble.empty()) {
            EXPECT_TRUE(Sees(trouble));
            Tap("OK");
            Begin();
        }
        saysItWasDamaged = Sees(GameConstants::DialogMessage::FromTheCopy);
        if (saysItWasDamaged) Tap("OK");
        Play(3);
        // rows stays empty then, which tells a test that no old farm was entered.
        if (Sees("同意する")) return;  // a new farm begins
        EXPECT_EQ(WorldLoader::Get().CurrentSceneEnum(), CurrentSceneEnum::HomeGarden);
        rows = RowsOf<UserRacerModel, UserRacerSkillModel, UserItemModel, UserVirtualCurrencyModel,
                      UserCompletedMissionModel, GameUserMissionModel, MasterRacecourseInfoModel>();
    }

    std::vector<std::string> rows;
    bool saysItWasDamaged = false;

private:
    // Adds and overwrites files but deletes none, and makes the subfolders that a place needs.
    static void Write(const Contents& files)
    {
        for (const auto& [place, bytes] : files) {
            const std::string path = Files::PersistentDataPath() + "/" + place;
            Files::MakeFolder(std::filesystem::path(path).parent_path());
            Files::Write(path, bytes);
        }
    }
};

// Deletes or empties the file, cuts it, or changes a bit.
void Damage(Contents& files, const std::string& place, std::size_t how)
{
    // operator[] makes an empty entry for an unknown place. After erase the reference is dead, so
    // no later step may touch it. A file of 90 bytes is cut to 45, or gets one bit flipped in byte
    // 30; an empty one has no bit to flip.
    std::string& bytes = files[place];
    if (how == 0) files.erase(place);
    else if (how == 1) bytes.clear();
    else if (how == 2) bytes.resize(bytes.size() / 2);
    else if (!bytes.empty()) bytes[bytes.size() / 3] ^= 4;
}
}

// Damages all files at once, but never a file together with its copy.
TEST(AnyFile, MayBeLostOrDamaged)
{
    Contents files;
    {
        const Evening evening;
        files = ReadFolder();
    }
    std::vector<std::string> rows;
    {
        // An undamaged start comes first: the game may add or change files as it enters, and the
        // folder and rows it leaves are what the damaged starts are measured by.
        Morning morning(files);
        morning.EnterFarm();
        files = ReadFolder();
        rows = morning.rows;
    }
    // These copies are stored under hashed names, which do not end in ".copy".
    const std::string account = Encrypt::SHA1Key("UserAccountEntity copy"),
                      missions = Encrypt::SHA1Key("GameUserMissionEntity copy");
    for (const bool areCopies : {false, true}) {
        for (std::size_t turn = 0; turn < 4; ++turn) {
            Contents damaged = files;
            // how goes up only for files of the chosen group, so neighbours are damaged in
            // different ways, and in four turns each file suffers all four. The third file gets 2
            // in turn 0, 3 in turn 1 and 0 in turn 2. The loop runs over files, so damaged is free
            // to lose entries.
            for (std::size_t how = turn; const auto& [place, bytes] : files) {
                const bool isCopy = place.ends_with(".copy") || place.ends_with(account) || place.ends_with(missions);
                if (isCopy == areCopies) Damage(damaged, place, how++ % 4);
            }
            Morning morning(damaged);
            morning.EnterFarm();
            EXPECT_EQ(morning.rows, rows) << "turn " << turn;
        }
    }
}

TEST(AnyFile, TheServersFileMayBeOlderOrNewerThanTheGames)
{
    constexpr const char* kFile = "players.db";
    constexpr int kMission = static_cast<int>(MissionEnum::SeeShop);
    const auto gold = [] { return UserItemModel::Get()->FindAmountByItemId(static_cast<int>(ItemEnum::Gold)); };
    Contents before, between, after, elsewhere;
    std::int64_t goldBefore = 0, goldAfter = 0;
    {
        Evening evening;
        before = ReadFolder();
        goldBefore = gold();
        evening.Ask(HttpClient::AuthLoginApi());
        evening.Ask(HttpClient::GetDailyInfoApi());
        between = ReadFolder();
        evening.Ask(HttpClient::PurchaseItemApi(1));
        evening.Ask(HttpClient::CompleteMissionApi(kMission));
        GameUserMissionModel::Get()->UpdateMissionStatus(kMission, MissionStatusEnum::Received);
        after = ReadFolder();
        goldAfter = gold();
    }
    {
        Morning morning(before);
        morning.Play(5);
        morning.EnterFarm();
        elsewhere = ReadFolder();
    }
    // game and server are references, so they stay writable for operator[] though cases is const,
    // and the address of server tells below whether it is after.
    const struct { const char* whatItIs; Contents &game, &server; std::int64_t gold; Folder folder; } cases[] = {
        {"older", after, before, goldBefore, Folder::Old},
        {"newer", before, after, goldAfter, Folder::Old},
        {"copied a moment later, while the game was played", between, after, goldAfter, Folder::New},
        {"from elsewhere, after as many log-ins", elsewhere, after, goldAfter, Folder::Old},
    };
    for (const auto& [whatItIs, game, server, expected, folder] : cases) {
        Contents files = game;
        files[kFile] = server[kFile];
        Morning morning(files, folder);
        morning.EnterFarm();
        EXPECT_EQ(gold(), expected) << whatItIs;
        const auto status = GameUserMissionModel::Get()->FindById(kMission)->MissionStatusType();
        // The server's file decides: with after the mission is received even if the game's own
        // tables are from before, and with before it is not, though those tables are from after.
        EXPECT_EQ(status == MissionStatusEnum::Received, &server == &after) << whatItIs;
    }
}

TEST(AnyFile, IsCalledDamagedOnlyOnce)
{
    constexpr const char* kFile = "players.db";
    Contents files;
    {
        const Evening evening;
        files = ReadFolder();
    }
    {
        Morning morning(files);
        morning.EnterFarm();
        files = ReadFolder();
    }
    Contents damaged = files;
    // Half of players.db is left, so the farm comes from the copy and the game says so. Once the
    // whole file is back in the folder which that game left, the next start must be silent.
    Damage(damaged, kFile, 2);
    {
        Morning morning(damaged);
        morning.EnterFarm();
        EXPECT_TRUE(morning.saysItWasDamaged);
        damaged = ReadFolder();
    }
    damaged[kFile] = files[kFile];  // the player restores a backup
    Morning morning(damaged);
    morning.EnterFarm();
    EXPECT_FALSE(morning.saysItWasDamaged);
}

TEST(AnyFile, PlayersDbAndItsCopyMayBothBeDamaged)
{
    constexpr const char *kFile = "players.db", *kCopy = "players.db.copy";
    Contents files;
    {
        Evening evening;
        evening.Ask(HttpClient::AuthLoginApi());
        files = ReadFolder();
    }
    Contents damaged = files;
    Damage(damaged, kFile, 2);
    Damage(damaged, kCopy, 3);
    {
        Morning morning(damaged);
        morning.EnterFarm(Format(GameConstants::DialogMessage::FarmIsDamaged, {Files::PersistentDataPath()}));
        EXPECT_TRUE(morning.rows.empty());
        // The unreadable file is kept byte for byte under another name.
        EXPECT_EQ(ReadFolder()["players.db.damaged"], damaged[kFile]);
        damaged = ReadFolder();
    }
    // Later the player finds a backup.
    damaged[kFile] = files[kFile];
    Morning morning(damaged);
    morning.EnterFarm();
    EXPECT_EQ(UserModel::Player()->Name(), "ヴェルコ");
}

// The game gets the farm that is in players.db, and nothing of the old farm, whose tables are still in the folder.
TEST(AnyFile, MayBeOfAnotherFarm)
{
    Contents files;
    {
        const Evening evening;
        files = ReadFolder();
    }
    std::int64_t gold = 0;
    {
        Evening evening;
        evening.Ask(HttpClient::AuthLoginApi());
        evening.Ask(HttpClient::GetDailyInfoApi());
        evening.Ask(HttpClient::PurchaseItemApi(1));
        gold = UserItemModel::Get()->FindAmountByItemId(static_cast<int>(ItemEnum::Gold));
        Contents others = ReadFolder();
        // Both the file and its copy come from the second farm, so neither can bring back the
        // first.
        for (const char* const place : {"players.db", "players.db.copy"}) files[place] = others[place];
    }
    // The first round still has the account tables of the old farm and gets a message. They are
    // then removed from files, and the second round goes in without one.
    for (const char* const trouble : {GameConstants::DialogMessage::FarmIsReplaced, ""}) {
        Morning morning(files);
        morning.EnterFarm(trouble);
        EXPECT_EQ(UserItemModel::Get()->FindAmountByItemId(static_cast<int>(ItemEnum::Gold)), gold);
        for (const char* const name : {"UserAccountEntity", "UserAccountEntity copy"})
            std::erase_if(files, [&](const auto& file) { return file.first.ends_with(Encrypt::SHA1Key(name)); });
    }
}
