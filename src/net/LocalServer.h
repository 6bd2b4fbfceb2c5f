#pragma once

#include <sys/types.h>

#include <memory>
#include <string>

// The server that comes with the game, for those who play alone: a process beside the game, with the players of the
// same folder.
class LocalServer {
public:
    static std::unique_ptr<LocalServer> StartIfNeeded();  // none when the settings name another server

    // From now on the game asks it. Throws std::runtime_error, with the server's own words, when it does not run.
    LocalServer();
    ~LocalServer();
    LocalServer(const LocalServer&) = delete;
    LocalServer& operator=(const LocalServer&) = delete;

    static void KeepRunning();  // each frame: should this game's have ended, it starts again, at another address
    static std::string Secret();  // by which it knows this game; empty when the game asks another server
    pid_t Process() const { return _process; }  // 0 when it does not run

private:
    void Start();
    void StartAgainIfEnded();
    void End();

    std::string _secret;
    pid_t _process = 0;
    int _input = -1;  // it ends when this closes
    double _nextStart = 0;  // in real time: one that cannot start is tried again every few seconds
};
