#pragma once

#include <sys/types.h>

#include <string>

namespace server {
// Runs a game server on a folder. It is not restarted after Kill().
class ServerProcess {
public:
    explicit ServerProcess(const std::string& folder, const std::string& secret = "");
    ~ServerProcess();

    int Port() const { return _port; }  // 0 when it did not start
    int Megabytes() const;              // the most memory that it has used
    void Kill();                        // by SIGKILL
    bool HangUp();                      // closes its input, as the game does at its end; true if the server then ends

private:
    pid_t _process = 0;
    int _input = -1, _port = 0;
};
}
