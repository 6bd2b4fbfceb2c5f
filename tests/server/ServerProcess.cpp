/*
 * Starts the server program as a child with pipes as its standard input and output, and ends it by
 * SIGKILL or by closing its input. The constructor blocks until the child prints its port or
 * closes its output, so Port() is final from then on.
 */
#include "ServerProcess.h"

#include <fcntl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <cstdio>
#include <fstream>

namespace server {
ServerProcess::ServerProcess(const std::string& folder, const std::string& secret)
{
    int input[2], output[2];
    // dup2 clears O_CLOEXEC on the copies it makes, so the server keeps only those. If it also
    // held the write end of its own input, it would never see that input close.
    if (::pipe2(input, O_CLOEXEC) != 0 || ::pipe2(output, O_CLOEXEC) != 0) return;
    if (!secret.empty() && ::write(input[1], (secret + '\n').data(), secret.size() + 1) < 0) return;
    const pid_t process = ::fork();
    if (process < 0) return;
    if (process == 0) {
        ::dup2(input[0], STDIN_FILENO);
        ::dup2(output[1], STDOUT_FILENO);
        ::execl(GAME_SERVER, GAME_SERVER, folder.c_str(), nullptr);
        ::_exit(127);
    }
    ::close(input[0]);
    ::close(output[1]);
    _process = process;
    _input = input[1];
    std::FILE* const line = ::fdopen(output[0], "r");
    if (std::fscanf(line, "%d", &_port) != 1) _port = 0;
    std::fclose(line);
}

ServerProcess::~ServerProcess()
{
    Kill();
    ::close(_input);
}

int ServerProcess::Megabytes() const
{
    std::ifstream status("/proc/" + std::to_string(_process) + "/status");
    // The value is in kB, so 51200 gives 50.
    for (std::string line; std::getline(status, line);)
        if (line.starts_with("VmHWM:")) return std::stoi(line.substr(6)) / 1024;
    return 0;
}

void ServerProcess::Kill()
{
    if (_process == 0) return;  // kill(0) would end the whole process group, with the tests
    ::kill(_process, SIGKILL);
    ::waitpid(_process, nullptr, 0);
    // Lets a second call, such as the destructor's, do nothing.
    _process = 0;
}

bool ServerProcess::HangUp()
{
    ::close(_input);
    _input = -1;
    // Waits for two seconds at most.
    constexpr int kTries = 200, kMicroseconds = 10'000;
    for (int i = 0; i < kTries; ++i) {
        if (::waitpid(_process, nullptr, WNOHANG) == _process) {
            _process = 0;
            return true;
        }
        ::usleep(kMicroseconds);
    }
    return false;
}
}
