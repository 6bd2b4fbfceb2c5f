/*
 * Sets, reads and deletes preferences, then cuts their file short to see that reading falls back
 * to defaults and writing works again.
 */
#include "engine/Preferences.h"

#include "engine/Files.h"
#include "support/AppTest.h"

struct PreferencesTest : AppTest {};

TEST_F(PreferencesTest, StayUntilTheyAreDeletedAndSurviveADamagedFile)
{
    EXPECT_EQ(Preferences::Get("IsOptOut"), 0);
    Preferences::Set("IsOptOut", 1);
    Preferences::Set("IsLoggedOut", 0);
    EXPECT_EQ(Preferences::Get("IsOptOut"), 1);
    Preferences::Delete("IsOptOut");
    EXPECT_EQ(Preferences::Get("IsOptOut", 7), 7);
    // A stored 0 counts as a value and wins over the default of 7.
    EXPECT_EQ(Preferences::Get("IsLoggedOut", 7), 0);

    // The text breaks off inside a key, so it cannot be parsed.
    Files::Write(Files::PersistentDataPath() + "/preferences.json", "{\"IsLogg");
    EXPECT_EQ(Preferences::Get("IsLoggedOut", 7), 7);
    Preferences::Set("IsLoggedOut", 1);
    EXPECT_EQ(Preferences::Get("IsLoggedOut"), 1);
}
