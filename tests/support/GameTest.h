#pragma once

#include "engine/Files.h"
#include "engine/Templates.h"
#include "store/BaseTable.h"
#include "store/master/MasterDownloadModel.h"
#include "store/master/MasterTables.h"
#include "support/GameServer.h"
#include "support/PlayerTest.h"
#include "ui/BootScenePresenter.h"

// Plays the whole game with a fake server. It starts when all services run, before the title screen is opened.
struct GameTest : PlayerTest {
    GameTest()
    {
        Files::MakeFolder(Files::PersistentDataPath());
        Files::Append(Files::PersistentDataPath() + "/settings",
                      "DREVALT_WEB_URI_PRODUCT=https://example.jp/web/\nSTORE_LINK=https://example.jp/store\n");
        app.Use<Http>(std::make_unique<FakeHttp>(std::ref(server)));
        for (const auto& table : MasterTables::All()) table.Get()->UpdateAndAdd(MasterData(table.key));
        MasterDownloadModel::Get()->DeleteAll();  // nothing is left to download
        Templates::Load("Prefabs/ForScene/GameManager")->Clone();
        Object::Make("BootScene")->Add<BootScenePresenter>()->SetEnabled(false);
    }

    void Answer(const std::string& request, const std::string& reply) { server.Answer(request, reply); }
    // The server refuses this request with that error code. The game then shows a dialog and stays where it is.
    void Refuse(const std::string& request, int code = 2101)
    {
        Answer(request, R"({"code": )" + std::to_string(code) + "}");
    }

    GameServer server;

private:
    // From assets/master, read once for all tests.
    static const Value& MasterData(const std::string& key)
    {
        static std::map<std::string, Value> tables;
        if (!tables.contains(key)) tables[key] = *Json::Read(Files::ReadText(Files::AssetsPath() + "/master/" + key + ".json"));
        return tables[key];
    }
};
