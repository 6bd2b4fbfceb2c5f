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

// A part of the outside world that the running game reaches: input, the network, the screen. Each App has its own.
class Service {
public:
    virtual ~Service() = default;
    virtual void TakeIn() {}  // what has come since the last frame; deliver it, call nobody yet
    virtual void Draw() {}    // all that moves has moved
};

// The running game: its frames, its scenes, its clocks. Tests make one, feed it and let its frames pass.
class App {
public:
    struct Clock {
        DateTime start = DateTime::FromUnixMilliseconds(1'767'225'600'000);  // universal time at the first frame
        std::function<int(DateTime)> zoneMinutes = [](DateTime) { return 540; };  // ahead of universal time
    };

    App() : App(Clock()) {}
    explicit App(Clock clock);
    ~App();
    App(const App&) = delete;
    App& operator=(const App&) = delete;

    static App& Current();
    static bool IsRunning();

    void Tick(double seconds);  // one frame, after so much real time
    void Quit();                // the frame goes on to its end; the quit hooks run now
    bool HasQuit() const { return _hasQuit; }
    void SetFocus(bool hasFocus);
    void SetPaused(bool isPaused);

    Stage& stage() { return _stage; }
    Routines& routines() { return _routines; }
    FrameList& list(FramePhase phase) { return _lists[static_cast<std::size_t>(phase)]; }

    // Handed over in this frame's deliveries, or the next's when those have begun.
    void Deliver(std::function<void()> call) { _deliveries.push_back(std::move(call)); }
    void DeliverFromWorker(std::function<void()> call);  // from any thread

    // The default one is made at its first use.
    template <class T>
    T& service();
    template <class T>
    T& Use(std::unique_ptr<T> service);  // in place of the one that was there

private:
    friend class Time;
    void TakeIn();
    void RunDeliveries();
    Service* Find(std::type_index type) const;  // none when nobody has used it yet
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
