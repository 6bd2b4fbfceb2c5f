#include <poll.h>
#include <sys/prctl.h>
#include <sys/stat.h>
#include <unistd.h>

#include <csignal>
#include <iostream>

#include "Api.h"
#include "Clock.h"
#include "Content.h"
#include "Dice.h"
#include "Http.h"
#include "SupportDesk.h"

using namespace server;

namespace {
// What the browser may read: the pages, and the tables from which they tell the rules.
constexpr struct { std::string_view address; const char* folder; } kPages[] = {
    {"/web/rules/", RULES "/"},
    {"/web/master/", ASSETS "/master/"},
    {"/web/", ASSETS "/web/"},
};

// The secret that the game has written to standard input. Empty if the server was started by hand.
std::string SecretOfStarter()
{
    pollfd input{STDIN_FILENO, POLLIN, 0};
    std::string secret;
    for (char letter; ::poll(&input, 1, 0) > 0 && ::read(STDIN_FILENO, &letter, 1) == 1 && letter != '\n';)
        secret += letter;
    return secret;
}

// Ignores what follows the number: the player typed the line, and may have left a space there.
std::uint64_t SeedIn(const std::string& line)
{
    try {
        return std::stoull(line);
    } catch (const std::logic_error&) {  // no number, or too large
        throw std::runtime_error("DiceSeed in the settings is not a number: " + line);
    }
}
}

// game-server FOLDER: serves the players of that folder, prints its port, and ends with the process that started it.
int main(int count, char** arguments)
{
    if (count != 2) {
        std::cerr << "usage: game-server FOLDER\n";
        return 2;
    }
    prctl(PR_SET_PDEATHSIG, SIGKILL);
    std::signal(SIGPIPE, SIG_IGN);  // the reader of our log may be gone
    umask(077);  // other users must not read the accounts
    try {
        const std::string folder = arguments[1];
        const Settings settings(folder);
        if (const std::string seed = settings.Text("DiceSeed"); !seed.empty()) Dice::Seed(SeedIn(seed));
        if (settings.Text("Clock") == "file") Clock::Follow(folder + "/clock");
        const World world(ASSETS, RULES);
        Api api(world, settings, folder, SecretOfStarter());
        const Content content(world.master, settings, ASSETS "/bundles");
        HttpServer server;
        std::cout << server.Port() << std::endl;

        server.Run([&](const HttpRequest& request) -> HttpReply {
            constexpr std::string_view kApi = "/api/v1/", kAssets = "/assets/", kHelp = "/help/";
            if (request.path.starts_with(kApi)) {
                HttpRequest call = request;
                call.path.erase(0, kApi.size());
                return api.Answer(call);
            }
            if (request.path.starts_with(kAssets)) return content.Answer(request.path.substr(kAssets.size()));
            if (request.path.starts_with(kHelp))
                return api.IsSigned(request) ? SupportDesk::Keep(folder, request) : HttpReply{.status = 403};
            for (const auto& [address, pages] : kPages)
                if (request.path.starts_with(address)) return Content::Page(pages, request.path.substr(address.size()));
            return {.status = 404};
        });
    } catch (const std::exception& error) {
        std::cout << error.what() << std::endl;  // in place of the port: the game shows it
        return 1;
    }
}
