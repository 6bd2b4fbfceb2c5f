/*
 * Tests tables that keep one row per id, from merging replies to saving and loading.
 * SampleModel::Get returns the same table to all callers until CacheManager clears the cache;
 * afterwards it returns a new, empty one. The fixture writes the events of a table into a diary,
 * and the tests compare that text and the list of rows with what they expect. Watch subscribes to
 * the table that exists at that moment, so a test that clears the cache has to call it afterwards.
 */
#include "store/BaseModel.h"

#include <system_error>

#include "engine/Json.h"
#include "store/ExIO.h"
#include "store/PlayerPrefRepository.h"
#include "store/StoreTest.h"
#include "store/TableFile.h"

namespace {
class SampleEntity : public BaseEntity {
public:
    int Amount() const { return a; }
    // The field hidden is stored and shown is not, so these two methods carry the value across a
    // save. A shown of 41 is written as 42 and becomes 41 again after loading.
    void OnBeforeSerialize() override { hidden = shown + 1; }
    void OnAfterDeserialize() override { shown = hidden - 1; }
    int shown = 0;

private:
    FIELD(int, a, hidden);
    FIELD(std::string, n);
};

class SampleModel : public BaseModel<SampleEntity, SampleModel> {
public:
    // The mark for an unfinished update is kept in the preferences under this name, so the tests
    // look it up by the same text.
    std::string TableName() const override { return "user_samples"; }
    using BaseTable::Delete;
    Row<SampleEntity> FindByAmount(int amount) const
    {
        return FindWhere([=](const SampleEntity& row) { return row.Amount() == amount; });
    }
};

class UnnamedModel : public BaseModel<SampleEntity, UnnamedModel> {};

Value Rows(const std::string& json) { return *Json::Read(json); }

struct BaseModelTest : StoreTest {
    std::string diary;
    Living screen;

    // Turns each event into a short text in the order of arrival. "+2:3=3 " means that the row
    // with id 3 was added at index 2 and that the table then counted 3 rows. The tests thereby
    // also fix that the count is told after the change itself.
    void Watch()
    {
        const auto table = SampleModel::Get();
        table->ObserveAdd().Subscribe(&screen, [=, this](const SampleModel::Change& change) {
            diary += "+" + std::to_string(change.index) + ":" + std::to_string(change.item->Id());
            EXPECT_TRUE(table->FindById(change.item->Id()));  // subscribers can already find the row
        });
        table->ObserveRemove().Subscribe(&screen, [this](const SampleModel::Change& change) {
            diary += "-" + std::to_string(change.index) + ":" + std::to_string(change.item->Id());
        });
        table->ObserveReset().Subscribe(&screen, [this] { diary += "reset"; });
        table->ObserveCountChanged().Subscribe(&screen, [this](int count) {
            diary += "=" + std::to_string(count) + " ";
        });
    }
    // Empties the diary as it returns it, so each check sees only the events since the check
    // before.
    std::string Told() { return std::exchange(diary, ""); }

    // Hides the Ids of StoreTest and adds the amount to each id. It asks for the current table, so
    // after the cache was cleared it shows the new one even if a test still holds the old one.
    static std::string Ids()
    {
        std::string ids;
        for (const auto& row : SampleModel::Get()->FindAll())
            ids += std::to_string(row->Id()) + ":" + std::to_string(row->Amount()) + " ";
        return ids;
    }
};
}

TEST_F(BaseModelTest, MergesRowsByTheirIds)
{
    const auto table = SampleModel::Get();
    Watch();
    table->UpdateAndAdd(Rows(R"([{"id": 1, "a": 10}, {"id": 2, "a": 20}])"));
    EXPECT_EQ(Told(), "+0:1=1 +1:2=2 ");
    // Held until the end of the test, to show that updates change this very row instead of
    // replacing it.
    const auto second = table->FindById(2);

    // The cases run on one table, so each list of ids builds on the case before. A row with a
    // known id is updated in place and causes no event. A single object counts as a list of one,
    // and the ids "1" and 3.0 are read as 1 and 3. Where id 3 comes twice in one reply, it is
    // added once with amount 1 and then updated to 2.
    const struct { std::string rows, told, ids; } cases[] = {
        {R"([{"id": 2, "a": 5}])", "", "1:10 2:5 "},
        {R"({"id": "1", "n": "x"})", "", "1:10 2:5 "},
        {R"([{"id": 3, "a": 1}, {"a": 2, "id": 3.0}])", "+2:3=3 ", "1:10 2:5 3:2 "},
        {R"([{"id": 2.5, "a": 7}])", "", "1:10 2:5 3:2 "},  // 2.5 is rounded to an id that exists: ignored
        {"[]", "", "1:10 2:5 3:2 "},
        {"{}", "", "1:10 2:5 3:2 "},
        {"null", "", "1:10 2:5 3:2 "},
    };
    for (const auto& [rows, told, ids] : cases) {
        table->UpdateAndAdd(Rows(rows));
        EXPECT_EQ(Told(), told) << rows;
        EXPECT_EQ(Ids(), ids) << rows;
    }
    EXPECT_EQ(table->FindByAmount(5), second);
    EXPECT_EQ(SampleModel::Count(), 3);

    // An unknown id is no error and tells nobody.
    table->DeleteById(9);
    EXPECT_EQ(Told(), "");
    EXPECT_EQ(table->FindById(3)->Amount(), 2);
    table->DeleteById(2);
    EXPECT_EQ(Told(), "-1:2=2 ");
    EXPECT_EQ(table->FindById(3)->Amount(), 2);  // although its index has changed
    EXPECT_EQ(table->FindById(2), nullptr);
    EXPECT_EQ(second->Amount(), 5);  // a row stays valid while somebody holds it
    // The row is still valid but no longer in the table, so deleting it again has no effect.
    table->Delete(second);
    EXPECT_EQ(Told(), "");
    // Clearing the table is told as one reset, not as a removal for each row.
    table->DeleteAll();
    EXPECT_EQ(Told(), "reset=0 ");
    EXPECT_EQ(table->First(), nullptr);
}

TEST_F(BaseModelTest, AWrongRowEndsTheMerge)
{
    using Kind = ValueError::Kind;
    const struct { std::string wrong; Kind kind; } cases[] = {
        {R"({"a": 1})", Kind::MissingKey},  {R"({"id": null})", Kind::MissingValue},
        {"3", Kind::Cast},                  {R"({"id": 4, "a": "x"})", Kind::Format},
    };
    for (const auto& [wrong, kind] : cases) {
        const auto table = SampleModel::Get();
        // The table is shared by all cases, so the row left by the case before has to go first.
        table->DeleteAll();
        try {
            table->UpdateAndAdd(Rows(R"([{"id": 1}, )" + wrong + R"(, {"id": 2}])"));
            ADD_FAILURE() << wrong;
        } catch (const ValueError& error) {
            EXPECT_EQ(error.kind, kind) << wrong;
        }
        // The rows before the wrong one stay, and those after it are never reached. The wrong row
        // itself is not added, even where its id 4 was readable and only its amount was not.
        EXPECT_EQ(Ids(), "1:0 ") << wrong;
    }
}

TEST_F(BaseModelTest, ANewTableNumbersItsRows)
{
    const Value rows = Rows(R"([{"a": 1}, {"id": 9}, {"a": 2}])");
    // A row without an id gets its position counted from 1, so the first and the third become 1
    // and 3, while the second keeps its 9.
    SampleModel::Get()->InitializeField(rows);
    EXPECT_EQ(Ids(), "1:1 9:0 3:2 ");
    // The new ids are also visible in the value that was passed in, although it is const here.
    // Callers must expect their rows to be changed.
    EXPECT_EQ(Json::Write(rows), R"([{"a":1,"id":1},{"id":9},{"a":2,"id":3}])");
    SampleModel::Get()->InitializeField(rows);
    // Unlike UpdateAndAdd, this does not look for known ids: the same three rows are added a
    // second time.
    EXPECT_EQ(SampleModel::Count(), 6);
}

TEST_F(BaseModelTest, ComesBackFromItsFile)
{
    const auto table = SampleModel::Get();
    // Sets the mark to 1. It goes back to 0 only when the table has been saved, so a mark that is
    // still set tells of an update that was not finished.
    table->UpdateInProgress();
    EXPECT_EQ(PlayerPrefRepository::GetInt("user_samples"), 1);

    table->UpdateAndAdd(Rows(R"([{"id": 3, "a": 1, "n": "蛞蝓"}, {"id": 1}])"));
    table->First()->shown = 41;
    // Null merges nothing, so this call only saves the rows and takes the mark back.
    table->UpdateAndSave(Rows("null"));
    EXPECT_EQ(PlayerPrefRepository::GetInt("user_samples"), 0);
    EXPECT_EQ(PlayerPrefRepository::FindAllByCategory("database").size(), 1u);

    // Makes the following calls start with a new table, as after a restart, so the rows can only
    // come from the file.
    CacheManager::ClearAllCacheClass();
    Watch();
    EXPECT_EQ(Ids(), "");
    SampleModel::Get()->Load();
    // The rows return in the order in which they were saved, not sorted by id, and each one is
    // told as an addition.
    EXPECT_EQ(Told(), "+0:3=1 +1:1=2 ");
    EXPECT_EQ(Ids(), "3:1 1:0 ");
    EXPECT_EQ(SampleModel::Get()->First()->shown, 41);
    EXPECT_EQ(table->First()->shown, 41);  // the old table stays valid while somebody holds it

    Files::DeleteFolder(Files::PersistentDataPath() + "/EFKAFOE12pokeDDfie");
    // A missing file counts as an empty table. The rows in memory are dropped and the subscribers
    // hear a reset.
    SampleModel::Get()->Load();
    EXPECT_EQ(Told(), "reset=0 ");
}

TEST_F(BaseModelTest, AFailedSaveKeepsTheMark)
{
    SampleModel::Get()->UpdateInProgress();
    Files::MakeFolder(home);
    // A plain file in the place of the folder makes the save fail. The mark must then stay at 1,
    // because the rows have not reached the disk.
    Files::Write(home + "/EFKAFOE12pokeDDfie", "not a folder");
    EXPECT_THROW(SampleModel::Get()->Save(), std::system_error);
    EXPECT_EQ(PlayerPrefRepository::GetInt("user_samples"), 1);
}

TEST_F(BaseModelTest, ADamagedFileLeavesTheTableEmpty)
{
    const auto table = SampleModel::Get();
    table->UpdateAndSave(Rows(R"([{"id": 1}])"));
    const std::string folder = home + "/EFKAFOE12pokeDDfie";
    Files::Write(folder + "/" + Files::List(folder).at(0), "damaged");
    // The row with id 1 was still in memory before this call. A load that fails leaves nothing
    // behind, neither old rows nor new ones.
    EXPECT_THROW(table->Load(), ReadFailure);
    EXPECT_EQ(SampleModel::Count(), 0);

    // A file whose second row is invalid.
    TableFile("/EFKAFOE12pokeDDfie", "SampleEntity").Write(*Rows(R"([{"id": 1}, {"id": "x"}])").List());
    // The valid first row is dropped as well, in contrast to UpdateAndAdd, which keeps the rows
    // before a wrong one.
    EXPECT_THROW(table->Load(), ValueError);
    EXPECT_EQ(SampleModel::Count(), 0);
}

TEST(BaseModel, ATableWithoutANameOfItsOwnIsCalledLikeItsClass)
{
    EXPECT_EQ(UnnamedModel().TableName(), "UnnamedModel");
}
