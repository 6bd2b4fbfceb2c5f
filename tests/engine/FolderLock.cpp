/*
 * Takes and releases locks on a folder under the test's own data path. The cases cover a second
 * taker, a path that cannot be a folder, permissions that the lock has to repair, and a link that
 * this repair must not follow.
 */
#include "engine/FolderLock.h"

#include <filesystem>
#include <optional>
#include <system_error>

#include "engine/Files.h"
#include "support/AppTest.h"

struct FolderLockTest : AppTest {
    const std::string folder = Files::PersistentDataPath() + "/farm";
};

TEST_F(FolderLockTest, AFolderHasOneGameAtATime)
{
    // The optional lets the test release the lock in the middle, while the unnamed locks below are
    // gone at the end of their statement.
    std::optional<FolderLock> first(folder);
    EXPECT_TRUE(first->IsOurs());
    EXPECT_FALSE(FolderLock(folder).IsOurs());
    first.reset();
    EXPECT_TRUE(FolderLock(folder).IsOurs());
}

TEST_F(FolderLockTest, AFolderWithoutRightsIsAFailure)
{
    Files::MakeFolder(Files::PersistentDataPath());
    // A plain file takes the path, so no folder can be made there. This throws, unlike a folder
    // that is merely in use, which IsOurs reports.
    Files::Write(folder, "a file where the folder should be");
    EXPECT_THROW(FolderLock{folder}, std::system_error);
}

TEST_F(FolderLockTest, AReadOnlyFolderBecomesWritable)
{
    using std::filesystem::perms;
    const std::string tables = folder + "/tables", table = tables + "/slugs";
    Files::MakeFolder(tables);
    Files::Write(table, "ours");
    // Without the write bit, but still readable and searchable, so the lock can reach what is
    // inside.
    for (const std::string& path : {table, tables, folder})
        std::filesystem::permissions(path, perms::owner_read | perms::owner_exec);
    EXPECT_TRUE(FolderLock(folder).IsOurs());
    for (const std::string& path : {table, tables, folder})
        EXPECT_NE(std::filesystem::status(path).permissions() & perms::owner_write, perms::none) << path;
}

TEST_F(FolderLockTest, WhatALinkLeadsToStaysAsItIs)
{
    using std::filesystem::perms;
    const std::string photo = Files::PersistentDataPath() + "/photo";
    Files::MakeFolder(folder);
    Files::Write(photo, "not of the farm");
    std::filesystem::permissions(photo, perms::owner_read);
    std::filesystem::create_symlink(photo, folder + "/link");
    EXPECT_TRUE(FolderLock(folder).IsOurs());
    // Changing permissions follows links by default, so a repair that did not skip them would add
    // the write bit to the photo.
    EXPECT_EQ(std::filesystem::status(photo).permissions(), perms::owner_read);
}
