#pragma once

#include <any>
#include <coroutine>
#include <exception>
#include <functional>
#include <memory>
#include <optional>
#include <type_traits>
#include <utility>
#include <vector>

#include "engine/Handle.h"

template <class T>
class RoutineOf;

// A coroutine that runs over many frames: `co_await` waits for the next frame, some seconds, a reply. Calling the
// function runs nothing yet: start or await what it returns.
// - `owner->Start(F())` runs it up to its first wait. It goes on while the owner is inactive or disabled, and is
//   stopped when the owner is destroyed; if it is running at that moment, it still runs to its next wait. Its locals
//   are destroyed at the end of the frame.
// - `co_await F()` runs it as a part of the caller: both are stopped together. `co_await other->Start(F())` waits
//   for a routine that goes on even if the caller is stopped.
// - In each frame, routines resume after taps and replies have been delivered, oldest first. A routine that awaits
//   another one resumes as soon as that one ends.
// - An exception ends it, and is rethrown in the routine that awaits it, or logged if there is none.
// - Pass arguments by value: it outlives its caller.
using Routine = RoutineOf<void>;
class RoutineRun;

// What a routine waits for. IsOver is called in each frame, at `step`, until it returns true.
class Wait {
public:
    enum class Step { Routines, FrameEnd };

    virtual ~Wait() = default;
    virtual bool IsOver() = 0;
    virtual void OnBegin(RoutineRun& /*waiter*/) {}
    Step step = Step::Routines;
    std::exception_ptr failure;  // thrown by IsOver, rethrown in the routine
};

// A routine that has been started. It can be awaited, even after it has ended.
class Running {
public:
    Running() = default;
    explicit Running(std::shared_ptr<RoutineRun> run) : _run(std::move(run)) {}

    bool IsRunning() const;
    explicit operator bool() const { return IsRunning(); }
    void Stop() const;  // a routine that awaits it never resumes

    const std::shared_ptr<RoutineRun>& run() const { return _run; }

private:
    std::shared_ptr<RoutineRun> _run;
};

// One started routine, with those that it awaits directly: `co_await F()`.
class RoutineRun : public Tied, public std::enable_shared_from_this<RoutineRun> {
public:
    explicit RoutineRun(std::any keptAlive) : _keptAlive(std::move(keptAlive)) {}
    ~RoutineRun() override { Free(); }

    void Begin(std::coroutine_handle<> routine);  // runs it up to its first wait
    bool IsOpen() const override { return _state == State::Running; }
    bool HasEnded() const { return _state == State::Ended; }
    void Close() override;  // stops it: a routine that awaits it never resumes
    std::exception_ptr error() const { return _error; }

    // For awaiters.
    void WaitFor(std::coroutine_handle<> waiting, Wait& wait);
    void AddWaiter(std::shared_ptr<RoutineRun> waiter) { _waiters.push_back(std::move(waiter)); }
    void End(std::exception_ptr error);  // the outermost routine has ended

private:
    friend class Routines;
    enum class State { Running, Ended, Stopped };

    void GoOnIfOver(Wait::Step step);
    void Free();

    std::any _keptAlive;  // the lambda whose captures the coroutine uses
    std::coroutine_handle<> _outermost, _waiting;
    Wait* _wait = nullptr;
    State _state = State::Running;
    std::exception_ptr _error;
    std::vector<std::shared_ptr<RoutineRun>> _waiters;
};

namespace routine_steps {

struct PromiseBase {
    RoutineRun* run = nullptr;
    std::coroutine_handle<> caller;
    std::exception_ptr error;

    std::suspend_always initial_suspend() noexcept { return {}; }
    void unhandled_exception() noexcept { error = std::current_exception(); }

    struct Final {
        bool await_ready() noexcept { return false; }
        template <class Promise>
        std::coroutine_handle<> await_suspend(std::coroutine_handle<Promise> ending) noexcept
        {
            PromiseBase& promise = ending.promise();
            if (promise.caller) return promise.caller;
            promise.run->End(promise.error);
            return std::noop_coroutine();
        }
        void await_resume() noexcept {}
    };
    Final final_suspend() noexcept { return {}; }
};

template <class T>
struct Promise : PromiseBase {
    std::optional<T> value;

    RoutineOf<T> get_return_object();
    template <class From>
    void return_value(From&& from) { value.emplace(std::forward<From>(from)); }
};

template <>
struct Promise<void> : PromiseBase {
    RoutineOf<void> get_return_object();
    void return_void() {}
};

}

template <class T>
struct RoutineAwaiter;

// A routine that is neither started nor awaited never runs.
template <class T>
class [[nodiscard]] RoutineOf {
public:
    using promise_type = routine_steps::Promise<T>;

    explicit RoutineOf(std::coroutine_handle<promise_type> handle) : _handle(handle) {}
    RoutineOf(RoutineOf&& other) noexcept : _handle(std::exchange(other._handle, nullptr)) {}
    RoutineOf& operator=(RoutineOf&& other) noexcept
    {
        std::swap(_handle, other._handle);
        return *this;
    }
    ~RoutineOf()
    {
        if (_handle) _handle.destroy();
    }

    // Runs it as a part of the awaiting routine: both are stopped together.
    RoutineAwaiter<T> operator co_await() &&;

    const std::coroutine_handle<promise_type>& handle() const { return _handle; }
    std::coroutine_handle<promise_type> Release() { return std::exchange(_handle, nullptr); }

private:
    std::coroutine_handle<promise_type> _handle;
};

template <class T>
struct RoutineAwaiter {
    RoutineOf<T> routine;

    bool await_ready() { return false; }
    template <class Caller>
    std::coroutine_handle<> await_suspend(std::coroutine_handle<Caller> caller)
    {
        routine.handle().promise().run = caller.promise().run;
        routine.handle().promise().caller = caller;
        return routine.handle();
    }
    T await_resume()
    {
        auto& promise = routine.handle().promise();
        if (promise.error) std::rethrow_exception(promise.error);
        if constexpr (!std::is_void_v<T>) return std::move(*promise.value);
    }
};

template <class T>
RoutineAwaiter<T> RoutineOf<T>::operator co_await() &&
{
    return {std::move(*this)};
}

template <class T>
RoutineOf<T> routine_steps::Promise<T>::get_return_object()
{
    return RoutineOf<T>(std::coroutine_handle<Promise>::from_promise(*this));
}
inline RoutineOf<void> routine_steps::Promise<void>::get_return_object()
{
    return RoutineOf<void>(std::coroutine_handle<Promise>::from_promise(*this));
}

namespace routine_steps {
Running Begin(Living& owner, std::shared_ptr<RoutineRun> run, std::coroutine_handle<> routine);
void RepeatForever(Living& owner, std::function<Routine()> work);
}

// `work` is a Routine, or a lambda that returns one. The lambda is kept until the routine has ended.
template <class Work>
Running StartRoutine(Living* owner, Work work)
{
    if constexpr (std::is_invocable_v<Work&>) {
        auto kept = std::make_shared<Work>(std::move(work));
        auto routine = (*kept)();
        const auto run = std::make_shared<RoutineRun>(kept);
        const auto handle = routine.Release();
        handle.promise().run = run.get();
        return routine_steps::Begin(*owner, run, handle);
    } else {
        const auto run = std::make_shared<RoutineRun>(std::any());
        const auto handle = work.Release();
        handle.promise().run = run.get();
        return routine_steps::Begin(*owner, run, handle);
    }
}

// Runs a routine again and again, until the owner is destroyed. It restarts at the end of the frame in which it ended.
template <class Owner>
void Repeat(Owner* owner, std::function<Routine()> work) { routine_steps::RepeatForever(*owner, std::move(work)); }

// ---- Waits

// Awaits a `Wait`. A routine that has been stopped since its last wait halts here, even if the wait is over.
template <class Kind>
struct [[nodiscard]] WaitAwaiter {
    Kind wait;

    bool await_ready() { return false; }
    template <class Caller>
    bool await_suspend(std::coroutine_handle<Caller> caller)
    {
        RoutineRun& run = *caller.promise().run;
        if (run.IsOpen() && wait.IsOverAtOnce()) return false;
        run.WaitFor(caller, wait);
        return true;
    }
    auto await_resume()
    {
        if (wait.failure) std::rethrow_exception(wait.failure);
        return wait.Result();
    }
};

// In seconds. Keeps rounding errors, of added frame times or a `float` duration, from costing an extra frame.
inline constexpr double kFrameSlack = 1e-6;

class TimedWait : public Wait {
public:
    explicit TimedWait(double seconds);
    bool IsOverAtOnce() { return false; }
    bool IsOver() override;
    void Result() {}

private:
    double _over;
    std::int64_t _frame;
};

class FramesWait : public Wait {
public:
    explicit FramesWait(int count);
    bool IsOverAtOnce() { return false; }
    bool IsOver() override;
    void Result() {}

private:
    std::int64_t _over;
};

class ConditionWait : public Wait {
public:
    explicit ConditionWait(std::function<bool()> condition) : _condition(std::move(condition)) {}
    bool IsOverAtOnce() { return _condition(); }
    bool IsOver() override { return _condition(); }
    void Result() {}

private:
    std::function<bool()> _condition;
};

class FrameEndWait : public Wait {
public:
    FrameEndWait() { step = Step::FrameEnd; }
    bool IsOverAtOnce() { return false; }
    bool IsOver() override { return true; }
    void Result() {}
};

inline WaitAwaiter<TimedWait> NextFrame() { return {TimedWait(0)}; }
// In game time; at least one frame.
inline WaitAwaiter<TimedWait> Seconds(double seconds) { return {TimedWait(seconds)}; }
// Frames of play, thirty a second whatever the display's frame rate.
inline WaitAwaiter<FramesWait> Frames(int count) { return {FramesWait(count)}; }
inline WaitAwaiter<FrameEndWait> EndOfFrame() { return {}; }
// Tested at once, then in each frame.
inline WaitAwaiter<ConditionWait> Until(std::function<bool()> condition) { return {ConditionWait(std::move(condition))}; }

// Waits for a started routine: resumes as soon as that one ends, and rethrows its exception. If that one is stopped
// meanwhile, it never resumes.
class RunningWait : public Wait {
public:
    explicit RunningWait(std::shared_ptr<RoutineRun> awaited) : _awaited(std::move(awaited)) {}
    bool IsOverAtOnce() { return !_awaited || !_awaited->IsOpen(); }
    bool IsOver() override { return !_awaited || _awaited->HasEnded(); }
    void OnBegin(RoutineRun& waiter) override
    {
        if (_awaited) _awaited->AddWaiter(waiter.shared_from_this());
    }
    void Result()
    {
        if (_awaited && _awaited->error()) std::rethrow_exception(_awaited->error());
    }

private:
    std::shared_ptr<RoutineRun> _awaited;
};
inline WaitAwaiter<RunningWait> operator co_await(const Running& running) { return {RunningWait(running.run())}; }

// Ends when all have ended.
Routine WhenAll(std::vector<Running> routines);
