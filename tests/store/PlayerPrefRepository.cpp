/*
 * Tests the table of preferences, where a value is kept as a text under a key and a category. The
 * type is not stored: each getter reads the text as its own type when it is called, and throws if
 * that fails.
 */
#include "store/PlayerPrefRepository.h"

#include "store/StoreTest.h"

namespace {
using PlayerPrefRepositoryTest = StoreTest;
using Preferences = PlayerPrefRepository;
}

TEST_F(PlayerPrefRepositoryTest, KeepsValuesAsTextsAndReadsThemAsTheirType)
{
    // For a key that was never set, GetBool gives no value at all and GetString gives an empty
    // text.
    EXPECT_EQ(Preferences::GetBool("Option-SE"), std::nullopt);
    EXPECT_EQ(Preferences::GetString("Option-SE"), "");

    Preferences::SetValue("Option-SE", false, "");
    Preferences::SetValue("version", 7, "");
    Preferences::SetValue("half", 0.5, "");
    Preferences::SetValue("none", Value(), "");
    // Setting a known key again replaces both its value and its category.
    Preferences::SetValue("Option-SE", true, "database");
    EXPECT_EQ(Preferences::GetString("Option-SE"), "True");
    EXPECT_EQ(Preferences::GetBool("Option-SE"), true);
    EXPECT_EQ(Preferences::GetInt("version"), 7);
    EXPECT_EQ(Preferences::GetFloat("half"), 0.5f);
    EXPECT_EQ(Preferences::FindAll().front(), Preferences::FindByKey("Option-SE"));
    EXPECT_EQ(Preferences::FindAllByCategory("database").size(), 1u);
    EXPECT_TRUE(Preferences::FindAllByCategory("Database").empty());

    // The stored texts "7" and "0.5" do not fit the types asked for. A key holding a null value
    // throws too, unlike a key that is missing.
    EXPECT_THROW(Preferences::GetBool("version"), ValueError);
    EXPECT_THROW(Preferences::GetInt("half"), ValueError);
    EXPECT_THROW(Preferences::GetInt("none"), ValueError);
}

// Loading appends the saved rows to those in memory, which are newer.
TEST_F(PlayerPrefRepositoryTest, OfTwoRowsWithOneKeyTheFirstCounts)
{
    Preferences::SetValue("key", 1, "");
    Preferences::Get()->SaveSync();
    Preferences::SetValue("key", 2, "");
    Preferences::Get()->LoadSync();
    // The table now has 2 from memory in front of the loaded 1. Both reading and setting take the
    // first, so the older value never shows through.
    EXPECT_EQ(Preferences::GetInt("key"), 2);
    Preferences::SetValue("key", 3, "");
    EXPECT_EQ(Preferences::GetInt("key"), 3);
    EXPECT_EQ(Preferences::Count(), 3);  // the third marks that the file was written
}
