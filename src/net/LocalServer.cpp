/*
 * Runs the game-server program as a child process and points AppDefine at the port it reports. The
 * secret goes to the child through its standard input, and the first line of its output comes back
 * as the port or an error. The input pipe then stays open for as long as the server should live.
 * KeepRunning polls for a dead child and starts another with the same secret, while the port is
 * read anew.
 */
#include "net/LocalServer.h"

#include <fcntl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cerrno>
#include <csignal>
#include <filesystem>
#include <system_error>
#include <utility>

#include "engine/Files.h"
#include "engine/Log.h"
#include "engine/Time.h"
#include "framework/AppDefine.h"
#include "store/cipher/SecretBytes.h"

namespace {
LocalServer* ofThisGame = nullptr;

// The server's first line: its port, or an error message. Closes `output`.
std::string FirstLine(int output)
{
    std::string line;
    // Blocks until a newline or the end of the output. A child that exits without a word gives an
    // empty line.
    for (char letter; ::read(output, &letter, 1) == 1 && letter != '\n';) line += letter;
    ::close(output);
    return line;
}
}

std::unique_ptr<LocalServer> LocalServer::StartIfNeeded()
{
    return AppDefine::REQUEST_URI().starts_with("http") ? nullptr : std::make_unique<LocalServer>();
}

LocalServer::LocalServer() : _secret(SecretText(32))
{
    // Before ofThisGame is set, so a failed start leaves no pointer to a half-built object.
    Start();
    ofThisGame = this;
}

void LocalServer::Start()
{
    const std::string folder = Files::PersistentDataPath();
    const std::string program = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "game-server";
    const std::string greeting = _secret + '\n';
    int input[2] = {-1, -1}, output[2] = {-1, -1};
    pid_t process = 0;
    // The greeting is written while this process still holds the read end, so it waits in the pipe
    // for the child. O_CLOEXEC keeps the child from inheriting the write end, which would hide the
    // closing of the pipe from it.
    if (::pipe2(input, O_CLOEXEC) != 0 || ::pipe2(output, O_CLOEXEC) != 0 ||
        ::write(input[1], greeting.data(), greeting.size()) < 0 || (process = ::fork()) < 0) {
        // Saved first, as close can overwrite errno.
        const int why = errno;
        for (const int end : {input[0], input[1], output[0], output[1]}) ::close(end);
        throw std::system_error(why, std::generic_category(), "the game server does not start");
    }
    if (process == 0) {
        ::signal(SIGINT, SIG_IGN);  // Ctrl-C in the terminal ends the game, which ends the server
        ::dup2(input[0], STDIN_FILENO);
        ::dup2(output[1], STDOUT_FILENO);
        ::execl(program.c_str(), program.c_str(), folder.c_str(), nullptr);
        ::_exit(127);
    }
    ::close(input[0]);
    ::close(output[1]);
    _input = input[1];
    _process = process;  // never -1 after a failed fork: kill(-1) would end all of the user's processes

    const std::string port = FirstLine(output[0]);
    // "8080" is a port; a line with any other character is taken as the error message.
    if (port.empty() || port.find_first_not_of("0123456789") != port.npos) {
        End();
        throw std::runtime_error("the game server does not run: " + port);
    }
    AppDefine::localServer = "http://127.0.0.1:" + port;
}

std::string LocalServer::Secret() { return ofThisGame ? ofThisGame->_secret : ""; }

void LocalServer::KeepRunning()
{
    if (ofThisGame) ofThisGame->StartAgainIfEnded();
}

void LocalServer::StartAgainIfEnded()
{
    constexpr double kBetweenStarts = 5;  // seconds
    // 0 means that the child still runs. Its pid means that it has ended and is now reaped, so the
    // pid must not be used again.
    if (_process != 0 && ::waitpid(_process, nullptr, WNOHANG) != 0) {
        _process = 0;
        ::close(std::exchange(_input, -1));
        Log::Warning("the game server has ended, and starts again");
    }
    if (_process != 0 || Time::RealSinceStart() < _nextStart) return;
    // Set before the attempt, so that a failed one waits as well: after a try at 100 s, the next
    // comes at 105 s or later.
    _nextStart = Time::RealSinceStart() + kBetweenStarts;
    try {
        Start();
    } catch (const std::exception& error) {
        Log::Error(error.what());  // the next call tells the player
    }
}

LocalServer::~LocalServer()
{
    ofThisGame = nullptr;
    AppDefine::localServer.clear();
    End();
}

void LocalServer::End()
{
    if (_process == 0) return;
    ::close(std::exchange(_input, -1));
    ::kill(_process, SIGKILL);  // safe at any time: its files are always consistent
    ::waitpid(std::exchange(_process, 0), nullptr, 0);
}
