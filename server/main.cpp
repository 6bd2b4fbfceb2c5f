#include <sys/prctl.h>
#include <sys/stat.h>

#include <csignal>
#include <fstream>
#include <iostream>

#include "Api.h"
#include "Content.h"
#include "Dice.h"
#include "Http.h"

// game-server FOLDER: serves the players of that folder, says on which port, and ends when whoever started it does.
int main(int count, char** arguments)
{
    if (count != 2) {
        std::cerr << "usage: game-server FOLDER\n";
        return 2;
    }
    prctl(PR_SET_PDEATHSIG, SIGKILL);
    umask(077);  // accounts are nobody else's business
    try {
        const std::string folder = arguments[1];
        const Settings settings(folder);
        if (const std::string seed = settings.Text("DiceSeed"); !seed.empty()) Dice::Seed(std::stoull(seed));
        const World world(ASSETS, RULES);
        Api api(world, settings, folder);
        const Content content(world.master, settings, ASSETS "/bundles");
        HttpServer server;
        std::cout << server.Port() << std::endl;

        server.Run([&](const HttpRequest& request) -> HttpReply {
            constexpr std::string_view kApi = "/api/v1/", kAssets = "/assets/", kWeb = "/web/", kHelp = "/help/";
            if (request.path.starts_with(kApi)) {
                HttpRequest call = request;
                call.path.erase(0, kApi.size());
                return api.Answer(call);
            }
            if (request.path.starts_with(kAssets)) return content.Answer(request.path.substr(kAssets.size()));
            if (request.path.starts_with(kWeb)) return Content::Page(ASSETS "/web/", request.path.substr(kWeb.size()));
            if (request.path.starts_with(kHelp)) {
                // Nobody sits at this desk; what was written to it stays with the player.
                std::ofstream(folder + "/letters.txt", std::ios::app) << request.body << '\n';
                return {.body = "{}"};
            }
            return {.status = 404};
        });
    } catch (const std::exception& error) {
        std::cerr << "game-server: " << error.what() << '\n';
        return 1;
    }
}
