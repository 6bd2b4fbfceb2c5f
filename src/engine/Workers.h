#pragma once

#include <functional>
#include <memory>

#include "engine/App.h"

// Threads for work that would hold up a frame: files, ciphers. What they hand back comes with the frame's deliveries.
class Workers : public Service {
public:
    static std::unique_ptr<Workers> MakeDefault();
    virtual void Run(std::function<void()> work) = 0;
};

// Works only when it is told to, so that a test can look in between.
class ManualWorkers : public Workers {
public:
    void Run(std::function<void()> work) override { _waiting.push_back(std::move(work)); }
    bool Step();  // the next piece of work; false when there is none
    void RunAll();

private:
    std::vector<std::function<void()>> _waiting;
};
