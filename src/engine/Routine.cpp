/*
 * Drives coroutines from wait to wait. A new run is registered, tied to its owner and run up to
 * its first wait, which WaitFor records; Resume then tests the recorded waits of one step and
 * continues the routines whose wait is over. A run that ends wakes its waiters directly, while the
 * frames of closed runs stay until Sweep frees them. RepeatEnded starts repeating work again once
 * its current run has closed.
 */
#include "engine/Routine.h"

#include <algorithm>

#include "engine/App.h"
#include "engine/Log.h"
#include "engine/Routines.h"
#include "engine/Time.h"

bool Running::IsRunning() const { return _run && _run->IsOpen(); }
void Running::Stop() const
{
    if (_run) _run->Close();
}

void RoutineRun::Begin(std::coroutine_handle<> routine)
{
    _outermost = routine;
    routine.resume();
}

void RoutineRun::WaitFor(std::coroutine_handle<> waiting, Wait& wait)
{
    _waiting = waiting;
    _wait = &wait;
    if (IsOpen()) wait.OnBegin(*this);
}

void RoutineRun::GoOnIfOver(Wait::Step step)
{
    if (!_wait || !IsOpen() || _wait->step != step) return;
    try {
        if (!_wait->IsOver()) return;
    } catch (...) {
        _wait->failure = std::current_exception();
    }
    // Cleared before resuming, because the routine may reach its next wait inside resume and
    // record it here.
    _wait = nullptr;
    std::exchange(_waiting, nullptr).resume();
}

void RoutineRun::End(std::exception_ptr error)
{
    if (!IsOpen()) return;
    _state = State::Ended;
    _error = error;
    const auto waiters = std::exchange(_waiters, {});
    const bool isHeard = std::ranges::any_of(waiters, [](const auto& waiter) { return waiter->IsOpen(); });
    // Logged only if no open waiter is left to rethrow it.
    if (error && !isHeard) Log::Exception(error);
    for (const auto& waiter : waiters) waiter->GoOnIfOver(Wait::Step::Routines);
}

void RoutineRun::Close()
{
    if (!IsOpen()) return;
    _state = State::Stopped;
    // The coroutine's frame is not destroyed here, since the routine itself may be what called
    // this.
    _waiters.clear();
}

void RoutineRun::Free()
{
    _wait = nullptr;
    _waiting = nullptr;
    // This also destroys nested routines, which the awaiters in the outer frame own. The lambda
    // goes last, as locals may still use its captures.
    if (const auto routine = std::exchange(_outermost, nullptr)) routine.destroy();
    _keptAlive.reset();
}

void Routines::Resume(Wait::Step step)
{
    const std::size_t count = _runs.size();
    for (std::size_t i = 0; i < count; ++i) {
        // A copy keeps the run alive and valid even if the resumed routine changes _runs.
        const auto kept = _runs[i];
        kept->GoOnIfOver(step);
    }
}

void Routines::AddRepeating(Repeating repeating) { _repeating.push_back(std::move(repeating)); }

void Routines::RepeatEnded()
{
    const std::size_t count = _repeating.size();
    for (std::size_t i = 0; i < count; ++i) {
        if (_repeating[i].current.IsRunning() || !_repeating[i].isWanted()) continue;
        // Copied, because a reference into _repeating would dangle if the vector grew during the
        // call.
        const auto begin = _repeating[i].begin;
        Running next = begin();  // may add to _repeating
        _repeating[i].current = std::move(next);
    }
    std::erase_if(_repeating, [](const Repeating& repeating) { return !repeating.isWanted(); });
}

void Routines::Sweep()
{
    // Destroying a routine's locals may change _runs: do it after the loop.
    std::vector<std::shared_ptr<RoutineRun>> ended;
    std::erase_if(_runs, [&](const std::shared_ptr<RoutineRun>& run) {
        if (run->IsOpen()) return false;
        ended.push_back(run);
        return true;
    });
    for (const auto& run : ended) run->Free();
}

Running routine_steps::Begin(Living& owner, std::shared_ptr<RoutineRun> run, std::coroutine_handle<> routine)
{
    App::Current().routines().Add(run);
    owner.Tie(run);
    // Tying may already have closed the run. It owns the frame only from Begin on, so an unstarted
    // one is destroyed here.
    if (run->IsOpen()) run->Begin(routine);
    else routine.destroy();
    return Running(run);
}

void routine_steps::RepeatForever(Living& owner, std::function<Routine()> work)
{
    const Handle<Living> keeper(&owner);
    const auto isWanted = [keeper] { return keeper && !keeper->IsMarked(); };
    if (!isWanted()) return;
    const auto kept = std::make_shared<std::function<Routine()>>(std::move(work));
    // Wrapped in a routine, so that it also catches what `work` throws before it returns one.
    const auto begin = [keeper, kept] {
        return StartRoutine(keeper.get(), [kept]() -> Routine { co_await (*kept)(); });
    };
    App::Current().routines().AddRepeating({isWanted, begin, begin()});
}

TimedWait::TimedWait(double seconds) : _over(Time::Now() + seconds - kFrameSlack), _frame(Time::FrameCount()) {}

// With 0 seconds the time is over at once; the frame count then still forces a later frame.
bool TimedWait::IsOver() { return Time::FrameCount() > _frame && Time::Now() >= _over; }

FramesWait::FramesWait(int count) : _over(Time::FrameOfPlay() + count) {}

bool FramesWait::IsOver() { return Time::FrameOfPlay() >= _over; }

Routine WhenAll(std::vector<Running> routines)
{
    // Waiting in turn is enough, as one that has already ended is passed without delay. The first
    // exception met ends the loop.
    for (const Running& routine : routines) co_await routine;
}
