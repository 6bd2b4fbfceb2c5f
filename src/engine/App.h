#pragma once

#include <array>
#include <functional>
#include <memory>
#include <mutex>
#include <typeindex>
#include <unordered_map>
#include <vector>

#include "engine/DateTime.h"
#include "engine/FrameList.h"
#include "engine/Routines.h"
#include "engine/Stage.h"

// A connection of the game to the outside world: input, the network, the screen. Each App has its own instances.
class Service {
public:
    virtual ~Service() = default;
    virtual void TakeIn() {}  // at the start of each frame: queue what has arrived with App::Deliver, call nothing yet
    virtual void Draw() {}    // in each frame, after animations and layouts
};

// The running game: its frames, scenes and clocks. There is one at a time. Tests make one, feed it input and call Tick.
class App {
public:
    struct Clock {
        DateTime start = DateTime::FromUnixMilliseconds(1'767'225'600'000);  // UTC when the game starts
        std::function<int(DateTime)> zoneMinutes = [](DateTime) { return 540; };  // ahead of UTC
    };

    App() : App(Clock()) {}
    explicit App(Clock clock);
    ~App();
    App(const App&) = delete;
    App& operator=(const App&) = delete;

    static App& Current();
    static bool IsRunning();

    void Tick(double seconds);  // runs one frame; `seconds` of real time have passed since the last
    void Quit() { _hasQuit = true; }  // the current frame still runs to its end
    bool HasQuit() const { return _hasQuit; }
    void SetFocus(bool hasFocus);
    void SetPaused(bool isPaused);

    Stage& stage() { return _stage; }
    Routines& routines() { return _routines; }
    FrameList& list(FramePhase phase) { return _lists[static_cast<std::size_t>(phase)]; }

    // Calls it with this frame's deliveries, or with the next frame's if these have already begun.
    void Deliver(std::function<void()> call) { _deliveries.push_back(std::move(call)); }
    void DeliverFromWorker(std::function<void()> call);  // from any thread

    // Made by T::MakeDefault() at its first use, unless `Use` has set another.
    template <class T>
    T& service();
    template <class T>
    T& Use(std::unique_ptr<T> service);  // replaces the current one

private:
    friend class Time;
    void TakeIn();
    void RunDeliveries();
    Service* Find(std::type_index type) const;  // null if it has not been used yet
    void Place(std::type_index type, std::unique_ptr<Service> service);

    Clock _clock;
    double _now = 0, _real = 0;
    float _delta = 0, _scale = 1;
    std::int64_t _frame = 0;
    bool _hasQuit = false;

    std::array<FrameList, 5> _lists;  // one for each phase
    std::vector<std::function<void()>> _deliveries;
    std::mutex _fromWorkersMutex;
    std::vector<std::function<void()>> _fromWorkers;
    Routines _routines;
    Stage _stage;
    std::vector<std::unique_ptr<Service>> _services;
    std::unordered_map<std::type_index, Service*> _serviceOf;
};

template <class T>
T& App::service()
{
    Service* const found = Find(typeid(T));
    return found ? static_cast<T&>(*found) : Use(T::MakeDefault());
}

template <class T>
T& App::Use(std::unique_ptr<T> service)
{
    T& used = *service;
    Place(typeid(T), std::move(service));
    return used;
}
