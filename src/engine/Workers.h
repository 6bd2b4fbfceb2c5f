#pragma once

#include <functional>
#include <memory>

#include "engine/App.h"

// Threads for work that would delay a frame: files, encryption. Results return through App::DeliverFromWorker.
class Workers : public Service {
public:
    static std::unique_ptr<Workers> MakeDefault();
    virtual void Run(std::function<void()> work) = 0;  // logs what `work` throws
};

// For tests: runs work only when told to, on the calling thread.
class ManualWorkers : public Workers {
public:
    void Run(std::function<void()> work) override { _waiting.push_back(std::move(work)); }
    bool Step();  // runs the next piece of work; false if there is none
    void RunAll();

private:
    std::vector<std::function<void()>> _waiting;
};
