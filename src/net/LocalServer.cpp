#include "net/LocalServer.h"

#include <fcntl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cerrno>
#include <csignal>
#include <cstdio>
#include <filesystem>
#include <system_error>

#include "engine/Files.h"
#include "framework/AppDefine.h"

std::unique_ptr<LocalServer> LocalServer::StartIfNeeded()
{
    return AppDefine::REQUEST_URI().starts_with("http") ? nullptr : std::make_unique<LocalServer>();
}

LocalServer::LocalServer()
{
    const std::string folder = Files::PersistentDataPath();
    const std::string program = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "game-server";
    int input[2], output[2];
    if (::pipe2(input, O_CLOEXEC) != 0 || ::pipe2(output, O_CLOEXEC) != 0 || (_process = ::fork()) < 0)
        throw std::system_error(errno, std::generic_category(), "the game server does not start");
    if (_process == 0) {
        ::dup2(input[0], STDIN_FILENO);
        ::dup2(output[1], STDOUT_FILENO);
        ::execl(program.c_str(), program.c_str(), folder.c_str(), nullptr);
        ::_exit(127);
    }
    ::close(input[0]);
    ::close(output[1]);
    _input = input[1];

    int port = 0;
    std::FILE* const line = ::fdopen(output[0], "r");
    const bool hasPort = std::fscanf(line, "%d", &port) == 1;
    std::fclose(line);
    if (!hasPort) {
        End();
        throw std::runtime_error("the game server does not run: is the game open already?");
    }
    AppDefine::localServer = "http://127.0.0.1:" + std::to_string(port);
}

LocalServer::~LocalServer()
{
    AppDefine::localServer.clear();
    End();
}

void LocalServer::End()
{
    ::close(_input);
    ::kill(_process, SIGKILL);  // it may be in the middle of anything; its files are whole
    ::waitpid(_process, nullptr, 0);
}
