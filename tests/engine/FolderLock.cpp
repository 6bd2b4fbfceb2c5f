#include "engine/FolderLock.h"

#include <optional>
#include <system_error>

#include "engine/Files.h"
#include "support/AppTest.h"

struct FolderLockTest : AppTest {
    const std::string folder = Files::PersistentDataPath() + "/farm";
};

TEST_F(FolderLockTest, AFolderHasOneGameAtATime)
{
    std::optional<FolderLock> first(folder);
    EXPECT_TRUE(first->IsOurs());
    EXPECT_FALSE(FolderLock(folder).IsOurs());
    first.reset();
    EXPECT_TRUE(FolderLock(folder).IsOurs());
}

TEST_F(FolderLockTest, AFolderWithoutRightsIsAFailure)
{
    Files::MakeFolder(Files::PersistentDataPath());
    Files::Write(folder, "a file where the folder should be");
    EXPECT_THROW(FolderLock{folder}, std::system_error);
}
