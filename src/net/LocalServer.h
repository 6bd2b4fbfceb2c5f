#pragma once

#include <sys/types.h>

// The server that comes with the game, for those who play alone. It runs beside the game and holds the players of the
// same folder.
class LocalServer {
public:
    // From now on the game asks it, wherever the settings name no other. Throws std::runtime_error when it does not start:
    // another game has this folder open.
    LocalServer();
    ~LocalServer();
    LocalServer(const LocalServer&) = delete;
    LocalServer& operator=(const LocalServer&) = delete;

private:
    void End();

    pid_t _process = 0;
    int _input = -1;  // it ends when this closes
};
