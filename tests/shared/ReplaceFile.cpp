/*
 * Tests that a file gets its new text and that the neighbour called .new is gone afterwards, after
 * success as after failure.
 */
#include "shared/ReplaceFile.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>
#include <sstream>
#include <system_error>

namespace fs = std::filesystem;

namespace {
struct ReplaceFileTest : testing::Test {
    // The process id keeps simultaneous test runs apart. The paths below build on this member, so
    // it must stay first.
    const std::string folder = testing::TempDir() + "replace-" + std::to_string(::getpid());
    const std::string file = folder + "/settings", next = file + ".new";

    ReplaceFileTest() { fs::create_directories(folder); }
    ~ReplaceFileTest() override { fs::remove_all(folder); }
};
}

TEST_F(ReplaceFileTest, WhatACrashLeftBehindDoesNoHarm)
{
    std::ofstream(next) << "half of an earlier, longer text";
    // The leftover is closed to writing and open to others; neither may pass to the new file.
    fs::permissions(next, fs::perms::owner_read | fs::perms::others_read);
    ReplaceFile(file, "PW=a");

    std::ostringstream text;
    text << std::ifstream(file).rdbuf();
    EXPECT_EQ(text.str(), "PW=a");
    EXPECT_EQ(fs::status(file).permissions(), fs::perms::owner_read | fs::perms::owner_write);
    EXPECT_FALSE(fs::exists(next));
}

TEST_F(ReplaceFileTest, AFailureLeavesNothingBehind)
{
    // A file cannot take the place of a folder that has something in it.
    fs::create_directories(file + "/in the way");
    EXPECT_THROW(ReplaceFile(file, "PW=a"), std::system_error);
    EXPECT_TRUE(fs::exists(file + "/in the way"));
    EXPECT_FALSE(fs::exists(next));
}
