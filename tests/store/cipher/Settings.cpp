/*
 * Tests how Settings makes the keys of a folder, keeps them in a file of NAME=value lines and
 * finds them again. Building a Settings object reads the folder and creates what is missing, so
 * the tests change the file in between and build a new object to see the effect. Keys must survive
 * damage, but lines written by the player win.
 */
#include "store/cipher/Settings.h"

#include <gtest/gtest.h>
#include <sys/stat.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>
#include <sstream>
#include <thread>

namespace {
struct SettingsTest : testing::Test {
    // The process id keeps test programs that run at the same time apart. The constructor also
    // clears the folder, in case an earlier run was stopped before it could clean up.
    std::string folder = testing::TempDir() + "settings-" + std::to_string(::getpid());
    std::string file = folder + "/settings";

    SettingsTest() { std::filesystem::remove_all(folder); }
    ~SettingsTest() override { std::filesystem::remove_all(folder); }

    // Replaces the whole file, so lines that are not in the text are gone.
    void Write(const std::string& text)
    {
        std::filesystem::create_directories(folder);
        std::ofstream(file) << text;
    }
};
}

TEST_F(SettingsTest, GameAndServerThatStartTogetherAgree)
{
    std::vector<std::string> passwords(8);
    {
        std::vector<std::jthread> readers;
        // The folder does not exist yet, so eight threads try to create the keys at once. Each
        // writes only to its own string, and the threads are joined when readers goes out of
        // scope, before the passwords are compared.
        for (auto& password : passwords) readers.emplace_back([&] { password = Settings(folder).PW; });
    }
    EXPECT_EQ(passwords, std::vector(8, passwords[0]));
    EXPECT_EQ(passwords[0].size(), 32u);
    EXPECT_EQ(Settings(folder).masterDataKey, Settings(folder).masterDataKey);

    struct stat status;
    ASSERT_EQ(::stat(file.c_str(), &status), 0);
    // Only the owner may read and write the file, and only the owner may enter the folder, because
    // the keys are stored as plain text.
    EXPECT_EQ(status.st_mode & 0777, 0600u);
    ASSERT_EQ(::stat(folder.c_str(), &status), 0);
    EXPECT_EQ(status.st_mode & 0777, 0700u);
}

TEST_F(SettingsTest, WhatTheOwnerWroteStays)
{
    // The value starts after the first '=', so PW is "a=b". The last line has no line end and must
    // be read all the same.
    Write("# mine\nPW=a=b\nHELP_AUTH=me\nKeyShift1=63");
    EXPECT_EQ(Settings(folder).PW, "a=b");
    // Read a second time, because the first object may already have completed the file with the
    // keys that were missing.
    const Settings again(folder);
    EXPECT_EQ(again.PW, "a=b");
    EXPECT_EQ(again.keyScramble.shift1, 63);
    EXPECT_EQ(again.Text("HELP_AUTH"), "me");
    // A line starting with '#' is no setting, so the second argument comes back as the default.
    EXPECT_EQ(again.Text("# mine", "none"), "none");
}

TEST_F(SettingsTest, ALostKeyComesBack)
{
    const std::string password = Settings(folder).PW;
    // First only the line of the password is lost, further down the whole file. Both times the old
    // password must return, because a new one would make the saved tables unreadable.
    Write("HELP_AUTH=me\n");
    EXPECT_EQ(Settings(folder).PW, password);
    std::filesystem::remove(file);
    EXPECT_EQ(Settings(folder).PW, password);
}

// Single changed bits are repaired. Changes by the player are kept.
TEST_F(SettingsTest, AWrongLetterComesBackToo)
{
    // Gathers the keys in a tuple, so that one comparison covers them all.
    const auto keysOf = [](const Settings& settings) {
        return std::tuple(settings.PW, settings.SALT, settings.SendSeed, settings.RecvSeed, settings.PostParameter0001,
                          settings.keyScramble.shift1, settings.keyScramble.multiplier, settings.masterDataKey);
    };
    const auto keys = keysOf(Settings(folder));
    std::ostringstream whole;
    whole << std::ifstream(file).rdbuf();
    // In the first loop this counts bits. It is odd, so the changed bit moves through all places
    // of a byte: step 53 hits bit 5 of byte 6, step 106 bit 2 of byte 13. In the second loop it is
    // the length in bytes of the block that is wiped, and the blocks together cover the file.
    constexpr std::size_t kStep = 53;
    for (std::size_t bit = 0; bit < whole.str().size() * 8; bit += kStep) {
        // Starts from the undamaged text each time, so there is never more than one wrong bit.
        std::string text = whole.str();
        text[bit / 8] ^= static_cast<char>(1 << bit % 8);
        Write(text);
        EXPECT_EQ(keysOf(Settings(folder)), keys) << bit;
    }
    whole << "STORE_LINK=mine\n";
    Write(whole.str());
    // This is the first object to see the added line. It has to be built before the damage begins,
    // because the loop expects STORE_LINK back as well.
    EXPECT_EQ(keysOf(Settings(folder)), keys);
    for (std::size_t from = 0; from < whole.str().size(); from += kStep) {
        std::string text = whole.str();
        std::ranges::fill(text.begin() + static_cast<int>(from), text.begin() + static_cast<int>(std::min(from + kStep, text.size())), '\0');
        Write(text);
        const Settings settings(folder);
        EXPECT_EQ(keysOf(settings), keys) << "without the block from " << from;
        EXPECT_EQ(settings.Text("STORE_LINK"), "mine") << "without the block from " << from;
    }
    // Other line ends must neither count as damage nor leave a '\r' at the end of a value.
    std::string otherEnds;
    for (const char letter : whole.str()) otherEnds += letter == '\n' ? "\r\n" : std::string(1, letter);
    Write(otherEnds + "HELP_AUTH=me\r\n");
    EXPECT_EQ(keysOf(Settings(folder)), keys);
    EXPECT_EQ(Settings(folder).Text("HELP_AUTH"), "me");
    Write(whole.str() + "DiceSeed=7\nSendSeed=4711\n");
    // The added line wins over the key made earlier. The second reading shows that the repair does
    // not turn the player's value back.
    EXPECT_EQ(Settings(folder).SendSeed, 4711u);
    EXPECT_EQ(Settings(folder).SendSeed, 4711u);
}

TEST_F(SettingsTest, UnfitValuesAreNamedButNotShown)
{
    for (const std::string name : {"KeyShift2", "SendSeed", "MasterDataKey"}) {
        // The value fits none of the three settings. The message has to name the setting so that
        // the owner can find it, but must not repeat the value, which may be a secret.
        Write(name + "=77x");
        try {
            const Settings settings(folder);
            ADD_FAILURE() << name << " was taken";
        } catch (const std::runtime_error& error) {
            EXPECT_TRUE(std::string(error.what()).find(name) != std::string::npos);
            EXPECT_TRUE(std::string(error.what()).find("77x") == std::string::npos);
        }
    }
}
