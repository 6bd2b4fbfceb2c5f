#include <chrono>
#include <thread>

#include "Farm.h"
#include "store/cipher/Transport.h"

TEST_F(Farm, WhatWasAnsweredOutlivesAnyEnd)
{
    PlayTutorial();
    std::thread killer([&] {
        std::this_thread::sleep_for(std::chrono::milliseconds(40));
        server.Kill();
    });
    EXPECT_ANY_THROW(while (true) phone.Post("u/m"));
    killer.join();

    ServerProcess again(folder.path);
    Phone same(again.Port(), folder.path);
    same.clientCode = phone.clientCode;
    same.LogIn();
    same.Get("rd/u/a");
    // The last month may have passed without its answer, but then as a whole.
    EXPECT_THAT(Int(same.Owner(), "egt"), testing::AnyOf(Month(), Month() + 1));
    EXPECT_EQ(same.tables["urw"].size(), master.places.size());

    EXPECT_EQ(ServerProcess(folder.path).Port(), 0) << "two servers share a player";
    EXPECT_TRUE(again.HangUp()) << "the server outlives its game";
}

TEST_F(Farm, ARefusedRequestChangesNothing)
{
    PlayTutorial();
    const std::string slug = std::to_string(SlugsOf(IsRunning).at(0));
    const struct { const char* method; std::string path; json::object body; int code; } cases[] = {
        {"POST", "ur/" + slug + "/t/99", {}, 2310},
        {"POST", "ur/77/t/1", {}, 2309},
        {"POST", "ur/99999999999999999999/t/1", {}, 8004},
        {"POST", "ur/" + slug + "/f/13", {}, 2303},
        {"POST", "ur/" + slug + "/rxv/12", {}, 0},
        {"POST", "r/r", {{"uri", std::stoi(slug)}, {"rci", 1248}, {"ji", 1}}, 2331},
        {"POST", "r/r", {{"uri", "x"}, {"rci", 401}, {"ji", 1}}, 8004},
        {"PUT", "r/sr", {{"uri", std::stoi(slug)}}, 2215},
        {"PUT", "ur/" + slug + "/tr", {}, 2320},
        {"PUT", "ur/" + slug + "/btp", {}, 2319},
        {"PUT", "u/c", {{"cn", "ひらがな"}, {"ipcn", true}}, 2239},
        {"PUT", "u/c", {{"cn", "バカ"}, {"ipcn", true}}, 2231},
        {"POST", "t/p7", {}, 2240},
        {"GET", "rd/ta/rows;DROP", {}, 2238},
        {"GET", "no/such/call", {}, 7509},
    };
    for (const auto& [method, path, body, code] : cases) {
        if (code == 0) continue;
        phone.Ask(method, path, std::string(method) == "GET" ? "" : json::serialize(body), {});
        EXPECT_EQ(phone.code, code) << path;
    }
    const auto before = phone.tables["ur"];
    phone.Get("rd/ta/user_racers");
    EXPECT_EQ(phone.tables["ur"], before);
}

TEST_F(Farm, StrangersAreTurnedAway)
{
    phone.SignUp();
    const auto codeOf = [&](const WebReply& reply) {
        const Settings settings(folder.path);
        const auto key = KeyGenerator(settings.RecvSeed, settings.keyScramble).Key();
        return Int(json::parse(Transport::Open(reply.body, key)), "code");
    };
    EXPECT_EQ(codeOf(phone.Send("POST", "/api/v1/t/s", R"({"n":"ヴェルコ"})", {{"at", phone.token}})), 7008);
    EXPECT_EQ(codeOf(phone.Send("GET", "/api/v1/rd/u", "", {{"at", "guess"}})), 7002);
    phone.password = "else";
    phone.LogIn();
    EXPECT_EQ(phone.code, 7005);

    const struct { std::string method, path; Headers headers; int status; } cases[] = {
        {"GET", "/assets/../../settings", {}, 404},
        {"GET", "/assets/AssetBundles/audios/Android/../../balance.json", {}, 404},
        {"GET", "/assets/AssetBundles/audios/Android/se_16.bundle", {}, 200},
        {"GET", "/assets/version.json", {}, 200},
        {"GET", "/", {{"Transfer-Encoding", "chunked"}}, 400},
        {"GET", "/", {{"Content-Length", "99999999999"}}, 413},
        {"GET", "/", {{"X", std::string(20'000, 'x')}}, 413},
        {"GET", "/ HTTP/9\r\nnonsense", {}, 400},
    };
    for (const auto& [method, path, headers, status] : cases)
        EXPECT_EQ(phone.Send(method, path, "", headers).status, status) << path.substr(0, 80);
}

TEST_F(Farm, MovesToAnotherPhone)
{
    PlayTutorial();
    const auto offer = phone.Get("c", {{"p", "secret99"}});
    const std::string code(offer.at("cnc").as_string());

    Phone next(server.Port(), folder.path);
    next.SignUp();
    const std::string oldToken = next.token;
    const auto ask = [&](const char* method, const char* password) {
        return next.Ask(method, "c/" + code, "0", {{"p", password}});
    };
    ask("PUT", "wrong999");
    EXPECT_EQ(next.code, 8304);
    const auto taken = ask("PUT", "secret99");
    ASSERT_EQ(next.code, 0);
    next.token = taken.at("at").as_string();
    next.tables.clear();
    next.Get("rd/u/a");
    EXPECT_EQ(next.tables["ur"], phone.tables["ur"]);

    // Until the new phone has said that all is well, the old one may go on.
    phone.LogIn();
    EXPECT_EQ(phone.code, 0);
    next.token = oldToken;
    EXPECT_EQ(ask("POST", "secret99").at("status"), "ok");
    phone.LogIn();
    EXPECT_EQ(phone.code, 8305);
    next.clientCode = taken.at("cc").as_string();
    next.password = taken.at("cp").as_string();
    next.LogIn();
    EXPECT_EQ(next.code, 0);
}
