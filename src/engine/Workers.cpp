/*
 * Runs queued work on three threads that share one queue, or by hand on the caller's thread. Run
 * appends and wakes one thread; pieces start in the order of the queue but may finish in another.
 * Closing sets a flag, lets the threads empty the queue, then joins them.
 */
#include "engine/Workers.h"

#include <condition_variable>
#include <deque>
#include <mutex>
#include <system_error>
#include <thread>

#include "engine/Log.h"

namespace {
class Threads : public Workers {
public:
    Threads()
    {
        try {
            for (std::thread& thread : _threads) thread = std::thread([this] { Work(); });
        } catch (const std::system_error& error) {
            Log::Warning(std::string("too few threads: ") + error.what());  // those that did start do all the work
        }
    }
    // Finishes all waiting work first, as it may save the player's data.
    ~Threads() override
    {
        {
            // Under the lock, so that no thread can miss the change between testing its condition
            // and falling asleep.
            const std::lock_guard lock(_mutex);
            _isClosing = true;
        }
        _hasWork.notify_all();
        for (std::thread& thread : _threads)
            if (thread.joinable()) thread.join();
    }

    void Run(std::function<void()> work) override
    {
        // Threads start from index 0, so if this one is missing there are none, and queued work
        // would wait forever.
        if (!_threads[0].joinable()) return Log::Guard(work);
        {
            const std::lock_guard lock(_mutex);
            _waiting.push_back(std::move(work));
        }
        _hasWork.notify_one();
    }

private:
    void Work()
    {
        std::unique_lock lock(_mutex);
        while (true) {
            _hasWork.wait(lock, [this] { return _isClosing || !_waiting.empty(); });
            // Awake with an empty queue means closing; while work remains, it is done first.
            if (_waiting.empty()) return;
            const auto work = std::move(_waiting.front());
            _waiting.pop_front();
            // Unlocked during the work, so that other threads can go on and the work itself may
            // call Run.
            lock.unlock();
            Log::Guard(work);
            lock.lock();
        }
    }

    std::mutex _mutex;
    std::condition_variable _hasWork;
    std::deque<std::function<void()>> _waiting;
    bool _isClosing = false;
    std::thread _threads[3];
};
}

std::unique_ptr<Workers> Workers::MakeDefault() { return std::make_unique<Threads>(); }

bool ManualWorkers::Step()
{
    if (_waiting.empty()) return false;
    // Taken out before it runs, as the work may call Run and so reallocate the vector.
    const auto work = std::move(_waiting.front());
    _waiting.erase(_waiting.begin());
    work();
    return true;
}

void ManualWorkers::RunAll()
{
    // Includes work that is queued by the work it runs.
    while (Step()) {
    }
}
