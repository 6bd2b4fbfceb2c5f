/*
 * Tests repositories of rows, their saving and loading on worker threads, and what happens when
 * both go on at once. SaveAsync and LoadAsync do their work for each subscription on Workers, and
 * the tests call app.Tick to receive the answers. With ManualWorkers a test decides itself when a
 * waiting job runs; the last test uses the normal workers instead, and therefore has to wait.
 */
#include "store/db/BaseRepository.h"

#include <atomic>
#include <thread>

#include "engine/Json.h"
#include "engine/Workers.h"
#include "store/PlayerPrefRepository.h"
#include "store/StoreTest.h"

using namespace Velko::DB;

namespace {
class RacerEntity : public Velko::DB::BaseEntity {
public:
    int Id() const override { return id; }
    FIELD(int, id, slot);
    FIELD(std::string, n);
};
class RacerModel : public BaseRepository<RacerEntity, RacerModel> {};

Value Rows(const std::string& json) { return *Json::Read(json); }

struct BaseRepositoryTest : StoreTest {
    App app;
    Living screen;
};
}

TEST_F(BaseRepositoryTest, MergesFindsAndDeletes)
{
    std::string diary;
    // Makes a subscriber that notes a sign and the id. The sign is copied because the parameter is
    // gone when the event comes, while the diary lives as long as the test.
    const auto tell = [&](const char* sign) {
        return [&diary, sign](const RacerModel::Change& change) { diary += sign + std::to_string(change.item->id); };
    };
    RacerModel::ObserveAdd().Subscribe(&screen, tell("+"));
    RacerModel::ObserveRemove().Subscribe(&screen, tell("-"));
    RacerModel::ObserveReset().Subscribe(&screen, [&] { diary += "reset"; });

    // Clearing an empty repository tells nobody: the diary below starts with the first addition.
    RacerModel::DeleteAll();
    // The text "6" is read as the id 6, the second row with id 5 updates the first, and the bare 3
    // is skipped without an error.
    RacerModel::UpdateById(Rows(R"([{"id": 5, "slot": 1}, {"id": "6"}, {"id": 5, "slot": 2}, 3])"));
    RacerModel::UpdateById(Rows(R"({"id": 6, "n": "x", "slot": 2})"));
    RacerModel::UpdateById(Value());
    EXPECT_EQ(std::exchange(diary, ""), "+5+6");
    EXPECT_EQ(RacerModel::FindById(5)->slot, 2);
    // A row without an id cannot be merged, and a number field does not take null. A text field
    // does, and becomes empty, as the update of row 6 shows.
    EXPECT_THROW(RacerModel::UpdateById(Rows(R"({"slot": 1})")), ValueError);
    EXPECT_THROW(RacerModel::UpdateById(Rows(R"({"id": 7, "slot": null})")), ValueError);
    RacerModel::UpdateById(Rows(R"({"id": 6, "n": null})"));
    EXPECT_EQ(RacerModel::FindById(6)->n, "");

    const auto inSlot = [](int slot) { return [slot](const RacerEntity& row) { return row.slot == slot; }; };
    EXPECT_EQ(RacerModel::FindAllBy(inSlot(2)).size(), 2u);
    EXPECT_EQ(RacerModel::FindAllBy(inSlot(3)).size(), 0u);
    // The update changes the field by which the rows were found.
    RacerModel::UpdateBy(Rows(R"({"slot": 4})"), inSlot(2));
    EXPECT_EQ(RacerModel::Count(), 2);

    // Insert does not look for a row with this id, so there are now two with id 5. DeleteById
    // takes the first, in slot 4, and the new one with slot 0 remains.
    RacerModel::Insert({{"id", 5}});
    EXPECT_EQ(RacerModel::DeleteById(5)->slot, 4);
    EXPECT_EQ(RacerModel::DeleteById(9), nullptr);
    EXPECT_EQ(RacerModel::FindById(5)->slot, 0);
    RacerModel::DeleteAll();
    EXPECT_EQ(diary, "+5-5reset");
}

TEST_F(BaseRepositoryTest, SavesAndLoadsOncePerSubscription)
{
    auto& workers = static_cast<ManualWorkers&>(app.Use<Workers>(std::make_unique<ManualWorkers>()));
    RacerModel::Insert({{"id", 1}});
    // These calls only prepare the work. No job is waiting until somebody subscribes, so Step
    // finds nothing to do.
    const auto save = RacerModel::SaveAsync(), load = RacerModel::LoadAsync();
    EXPECT_FALSE(workers.Step());
    // Inserted before the subscription, so this row is part of what is saved.
    RacerModel::Insert({{"id", 2}});

    int saves = 0;
    // Each subscription starts a save of its own, which takes two steps below.
    for (int i = 0; i < 2; ++i) save.Subscribe(&screen, [&] { ++saves; });
    EXPECT_TRUE(workers.Step());
    EXPECT_TRUE(workers.Step());
    app.Tick(0.1);
    EXPECT_EQ(saves, 2);

    load.Subscribe(&screen, [] {});
    workers.RunAll();
    app.Tick(0.1);
    // Memory holds rows 1 and 2, the subscribed load has appended them once, and this one does so
    // again, which makes six rows.
    RacerModel::Get()->LoadSync();
    std::string ids;
    for (const auto& row : RacerModel::FindAll()) ids += std::to_string(row->id);
    EXPECT_EQ(ids, "121212");  // a load appends its rows
}

// The title screen clears the tables while an old save still waits for its thread: the new player's file must stay.
TEST_F(BaseRepositoryTest, ALateSaveOfAForgottenRepositoryWritesNothing)
{
    auto& workers = static_cast<ManualWorkers&>(app.Use<Workers>(std::make_unique<ManualWorkers>()));
    PlayerPrefRepository::SetValue("Option-SE", false, "");
    // The job now waits with the repository that holds false.
    PlayerPrefRepository::SaveAsync().Subscribe(&screen, [] {});

    CacheManager::ClearAllCacheClass();
    // This is a new repository, and its file is written before the old job gets its turn.
    PlayerPrefRepository::SetValue("Option-SE", true, "");
    PlayerPrefRepository::Get()->SaveSync();
    workers.RunAll();

    // Clears the tables once more, so the value below can only come from the file. It would be
    // false if the late job had written.
    CacheManager::ClearAllCacheClass();
    PlayerPrefRepository::Get()->LoadSync();
    EXPECT_EQ(PlayerPrefRepository::GetBool("Option-SE"), true);
}

TEST_F(BaseRepositoryTest, TheGameGoesOnWhileFilesAreWritten)
{
    std::atomic<int> saves = 0;
    // A subscriber may save at once, even while a worker thread saves.
    RacerModel::ObserveAdd().Subscribe(&screen, [] { RacerModel::Get()->SaveSync(); });
    for (int i = 0; i < 40; ++i) {
        RacerModel::SaveAsync().Subscribe(&screen, [&] { ++saves; });
        PlayerPrefRepository::SaveAsync().Subscribe(&screen, [&] { ++saves; });
        for (int row = 0; row < 20; ++row) {
            RacerModel::UpdateById(ValueMap{{"id", row}, {"n", std::string(static_cast<std::size_t>(i), 'n')}});
            PlayerPrefRepository::SetValue("key" + std::to_string(row), i, "");
            // The new value must be readable at once, even while a worker is saving the same
            // table.
            EXPECT_EQ(PlayerPrefRepository::GetInt("key" + std::to_string(row)), i);
        }
        app.Tick(0.01);
    }
    // Two saves in each of 40 rounds make 80 answers. The loop has to go on ticking, because the
    // answers would otherwise not be delivered.
    while (saves < 80) {
        std::this_thread::yield();
        app.Tick(0.01);
    }
    RacerModel::DeleteAll();
    RacerModel::Get()->LoadSync();
    // The rows are cleared from memory only, so the file still has each of the 20 ids exactly
    // once.
    EXPECT_EQ(RacerModel::Count(), 20);
}
