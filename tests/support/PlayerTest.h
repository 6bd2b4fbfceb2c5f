#pragma once

#include "engine/Files.h"
#include "engine/Json.h"
#include "engine/Workers.h"
#include "framework/CacheManager.h"
#include "store/cipher/Encrypt.h"
#include "support/AppTest.h"

// With the player's tables, but without the services and screens of the game.
struct PlayerTest : AppTest {
    PlayerTest() { app.Use<Workers>(std::make_unique<WorkersInTime>()); }
    ~PlayerTest() override { CacheManager::ClearAllCacheClass(); }

    // The server has sent these rows.
    template <class Model>
    static void Have(const std::string& rows) { Model::Get()->UpdateAndAdd(*Json::Read(rows)); }

    // As on a full disk: the file of these rows cannot be written, and the log says so.
    void LeaveNoRoomFor(const std::string& rowClass)
    {
        const std::string next = Encrypt::SHA1Key(rowClass) + ".new";
        Files::MakeFolder(Files::PersistentDataPath() + "/EFKAFOE12pokeDDfie/" + next);
        ExpectError(next);
    }

private:
    // A test's hours pass in no time; work would be done days later.
    struct WorkersInTime : Workers {
        void Run(std::function<void()> work) override { work(); }
    };
};
