/*
 * Checks that free space is still reported when the temporary cache folder does not exist.
 */
#include "framework/StorageUtil.h"

#include "support/AppTest.h"

using StorageUtilTest = AppTest;

TEST_F(StorageUtilTest, ANewDeviceHasRoom)
{
    Files::DeleteFolder(Files::TemporaryCachePath());
    EXPECT_GT(StorageUtil::AvailableStorageMB(), 0u);
}
