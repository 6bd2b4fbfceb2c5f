#pragma once

#include <sys/types.h>

#include <string>

// A game server of its own, on a folder that ends with the test. Not started again when it is killed.
class ServerProcess {
public:
    explicit ServerProcess(const std::string& folder, const std::string& secret = "");
    ~ServerProcess();

    int Port() const { return _port; }  // 0 when it did not start
    int Megabytes() const;              // of memory that it has used
    void Kill();                        // as the system would
    bool HangUp();                      // as the game's end would; whether the server has ended by itself

private:
    pid_t _process = 0;
    int _input = -1, _port = 0;
};
