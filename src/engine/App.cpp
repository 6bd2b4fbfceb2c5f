/*
 * Runs the game one frame at a time. Tick gathers input and finished worker calls, starts
 * components, makes the deliveries, resumes routines and runs the frame lists, then lays out,
 * draws and at last destroys what was marked. The order of these steps is fixed, so that later
 * ones see what earlier ones changed. Other threads hand over their calls through
 * DeliverFromWorker, and Tick's thread runs them.
 */
#include "engine/App.h"

#include <algorithm>

#include "engine/Log.h"

namespace {
App* running = nullptr;
// In seconds. After a longer gap (a suspended window, a sleeping computer) game time does not catch up.
constexpr double kLongestFrame = 0.25;
}

App::App(Clock clock) : _clock(std::move(clock)) { running = this; }

App::~App()
{
    Quit();
    // `running` is still set here, so code that runs during the clearing can reach App::Current().
    _stage.Clear();
    _routines.Sweep();
    running = nullptr;
}

App& App::Current()
{
    if (!running) throw std::logic_error("no game is running");
    return *running;
}

bool App::IsRunning() { return running; }

void App::Tick(double seconds)
{
    // After a gap of 2 seconds at scale 1, game time moves on by 0.25 while _real gains the full
    // 2.
    const double played = std::min(seconds, kLongestFrame) * _scale;
    _real += seconds;
    _delta = static_cast<float>(played);
    _now += played;
    ++_frame;

    TakeIn();
    _stage.CarryOutLoads();
    _stage.RunStarts();
    list(FramePhase::Poll).Run();
    RunDeliveries();
    _routines.Resume(Wait::Step::Routines);
    list(FramePhase::Animators).Run();
    list(FramePhase::Tweens).Run();
    _stage.RunStartsOfLateHooks();
    list(FramePhase::Late).Run();
    _stage.RunLayouts();
    // Counts by index because a Draw may use a service for the first time, which adds to _services
    // and would invalidate iterators.
    for (std::size_t i = 0; i < _services.size(); ++i) Log::Guard([&] { _services[i]->Draw(); });
    list(FramePhase::End).Run();
    _routines.Resume(Wait::Step::FrameEnd);
    _routines.RepeatEnded();
    _stage.DestroyMarked();
    _routines.Sweep();
    _stage.FreeMemory();
}

void App::TakeIn()
{
    for (std::size_t i = 0; i < _services.size(); ++i) Log::Guard([&] { _services[i]->TakeIn(); });
    const std::lock_guard lock(_fromWorkersMutex);
    // The lock covers only this move. The calls run later without it, so they may call
    // DeliverFromWorker themselves.
    for (auto& call : _fromWorkers) _deliveries.push_back(std::move(call));
    _fromWorkers.clear();
}

void App::DeliverFromWorker(std::function<void()> call)
{
    const std::lock_guard lock(_fromWorkersMutex);
    _fromWorkers.push_back(std::move(call));
}

void App::RunDeliveries()
{
    // The list is taken out first, so a call that delivers another adds to a new list and not to
    // the one being walked.
    for (const auto& call : std::exchange(_deliveries, {})) Log::Guard(call);
}

void App::SetFocus(bool hasFocus)
{
    _stage.CallAll([=](Component& component) { component.OnFocus(hasFocus); });
}

void App::SetPaused(bool isPaused)
{
    _stage.CallAll([=](Component& component) { component.OnPause(isPaused); });
}

Service* App::Find(std::type_index type) const
{
    const auto found = _serviceOf.find(type);
    return found == _serviceOf.end() ? nullptr : found->second;
}

void App::Place(std::type_index type, std::unique_ptr<Service> service)
{
    Service*& place = _serviceOf[type];
    // For a type without a service, `place` is null and matches nothing; otherwise the old
    // instance is destroyed here.
    std::erase_if(_services, [&](const auto& old) { return old.get() == place; });
    place = service.get();
    _services.push_back(std::move(service));
}
