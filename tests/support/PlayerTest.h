#pragma once

#include "engine/Files.h"
#include "engine/Json.h"
#include "engine/Workers.h"
#include "framework/CacheManager.h"
#include "store/cipher/Encrypt.h"
#include "support/AppTest.h"

// For tests that need the player's tables, but no services or screens.
struct PlayerTest : AppTest {
    PlayerTest() { app.Use<Workers>(std::make_unique<WorkersInTime>()); }
    ~PlayerTest() override { CacheManager::ClearAllCacheClass(); }

    // Fills a table with these rows, as a reply of the server does.
    template <class Model>
    static void Have(const std::string& rows) { Model::Get()->UpdateAndAdd(*Json::Read(rows)); }

    // Simulates a full disk: this table's file cannot be written, and the log must say so.
    void LeaveNoRoomFor(const std::string& rowClass)
    {
        const std::string next = Encrypt::SHA1Key(rowClass) + ".new";
        Files::MakeFolder(Files::PersistentDataPath() + "/EFKAFOE12pokeDDfie/" + next);
        ExpectError(next);
    }

private:
    // Runs work at once. On a thread it would end days of game time later, because tests run so fast.
    struct WorkersInTime : Workers {
        void Run(std::function<void()> work) override { work(); }
    };
};
