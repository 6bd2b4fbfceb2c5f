#pragma once

#include <sys/types.h>

#include <memory>
#include <string>

// The server that comes with the game. It runs as a separate process, and keeps its data in the game's folder.
class LocalServer {
public:
    static std::unique_ptr<LocalServer> StartIfNeeded();  // null when the settings name another server

    // Starts the server, and makes the game use it. On failure throws std::runtime_error with the server's message.
    LocalServer();
    ~LocalServer();
    LocalServer(const LocalServer&) = delete;
    LocalServer& operator=(const LocalServer&) = delete;

    static void KeepRunning();  // call each frame: restarts the server if it has ended, at another address
    static std::string Secret();  // identifies this game to the server; empty with another server
    pid_t Process() const { return _process; }  // 0 when it does not run

private:
    void Start();
    void StartAgainIfEnded();
    void End();

    std::string _secret;
    pid_t _process = 0;
    int _input = -1;  // the server ends when this closes
    double _nextStart = 0;  // the earliest time for the next attempt, in real seconds
};
