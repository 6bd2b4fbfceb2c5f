/*
 * Checks the way of master data from the server's JSON into the tables, into encrypted files and
 * back. The first test sends each table its document from the assets and compares the file with
 * it. The others merge small documents and look at the order and names of the hometowns.
 */
#include "store/master/MasterTables.h"

#include <set>

#include "store/Aes.h"
#include "store/BaseTable.h"
#include "store/ExIO.h"
#include "store/StoreTest.h"
#include "store/master/MasterHometownModel.h"
#include "store/master/MasterTipsModel.h"

namespace {
struct MasterTablesTest : StoreTest {
    const std::string folder = home + "/EFKAFOE12pokeDDfie";

    static Value Sent(const std::string& key)
    {
        // Text that cannot be read becomes an empty Value, which has no list, so the test stops at
        // its check of the list.
        return Json::Read(Files::ReadText(Files::AssetsPath() + "/master/" + key + ".json")).value_or(Value());
    }
    // The rows of the only file in the folder.
    ValueList Saved() const
    {
        const std::string text = Aes::Decrypt(ExIO::ReadRecordFile(folder, Files::List(folder).at(0)));
        return *(*Json::Read(text)->Map())["data"].List();
    }
    static std::string Hometowns()
    {
        std::string names;
        for (const auto& town : MasterHometownModel::Get()->FindAll()) names += town->Name() + " ";
        return names;
    }
};
}

TEST_F(MasterTablesTest, KeepAllThatTheServerSends)
{
    std::set<std::string> files;
    for (const auto& table : MasterTables::All()) {
        SCOPED_TRACE(table.key);
        files.insert(std::string(table.key) + ".json");
        const Value sent = Sent(table.key);
        ASSERT_TRUE(sent.List());
        // Saved() reads the first file it finds, so the file of the table before must be gone.
        Files::DeleteFolder(folder);
        table.Get()->UpdateAndSave(sent);

        const ValueList saved = Saved();
        ASSERT_EQ(saved.size(), sent.List()->size());
        for (std::size_t i = 0; i < saved.size(); ++i) {
            // Goes through the keys that were sent, so a field that the table drops is found,
            // while one that it adds is not.
            for (const auto& [key, value] : *(*sent.List())[i].Map()) {
                const Value* kept = saved[i].Map()->Find(key);
                ASSERT_TRUE(kept) << key;
                // A value that reads as a number only has to be present, because its notation may
                // change. Others must give the same JSON.
                if (!kept->As<double>()) ASSERT_EQ(Json::Write(*kept), Json::Write(value)) << key;
            }
        }
    }
    // The other direction: a document in the assets that no table claims is an error too.
    for (const std::string& file : Files::List(Files::AssetsPath() + "/master"))
        EXPECT_TRUE(files.contains(file)) << file << " goes into no table";
}

TEST_F(MasterTablesTest, ANewDocumentIsMergedAndSaved)
{
    const auto apply = [](const std::string& document) { MasterTables::Apply(*Json::Read(document)->Map()); };
    apply(R"({"hometowns": [{"id": 2, "name": "東北"}, {"id": 1, "name": "北海道"}], "tips": [{"id": 1, "year": 1}]})");
    // Row 2 is renamed in its place and row 3 goes to the end, hence the order 2, 1, 3. The tips
    // come as a single object instead of a list, and their count stays at 1.
    apply(R"({"hometowns": [{"id": 3, "name": "関東"}, {"id": 2, "name": "東北地方"}], "tips": {"id": 2}})");
    EXPECT_EQ(Hometowns(), "東北地方 北海道 関東 ");
    EXPECT_EQ(MasterTipsModel::Count(), 1);

    // Empties the tables in memory, so that the rows seen after Load can come only from the files.
    CacheManager::ClearAllCacheClass();
    EXPECT_EQ(Hometowns(), "");
    MasterTables::Load();
    EXPECT_EQ(Hometowns(), "東北地方 北海道 関東 ");
    EXPECT_EQ(MasterTipsModel::Count(), 1);
}

TEST_F(MasterTablesTest, ARefillAddsNothing)
{
    Have<MasterHometownModel>(R"([{"id": 1, "name": "北海道"}])");
    // Id 2 is not in the table and is left out. The id "1" is a string, but still finds row 1 and
    // renames it.
    MasterHometownModel::Get()->UpdateById(*Json::Read(R"([{"id": 2, "name": "東北"}, {"id": "1", "name": "蝦夷"}])"));
    EXPECT_EQ(Hometowns(), "蝦夷 ");
}
