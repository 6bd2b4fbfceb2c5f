#pragma once

#include <cstdint>
#include <exception>
#include <functional>
#include <memory>
#include <optional>
#include <type_traits>
#include <utility>
#include <vector>

#include "engine/Handle.h"

// The value of a stream whose events carry no data.
struct Unit {
    friend bool operator==(Unit, Unit) = default;
};

enum class FramePhase;

struct TimeoutError : std::exception {
    const char* what() const noexcept override { return "nothing came in time"; }
};

// One subscription: passes events from a source to a subscriber. Once closed, failed or ended, it passes nothing more.
template <class T>
class Receiver : public Tied {
public:
    std::function<void(const T&)> onValue;
    std::function<void(std::exception_ptr)> onError;
    std::function<void()> onEnd;

    ~Receiver() override { Close(); }
    void Next(const T& value)
    {
        if (!_isOpen || !onValue) return;
        const Call call(*this);
        onValue(value);
    }
    void Fail(std::exception_ptr error)
    {
        if (!std::exchange(_isOpen, false)) return;
        const Call call(*this);
        if (onError) onError(error);
        RunClosers();
    }
    void End()
    {
        if (!std::exchange(_isOpen, false)) return;
        const Call call(*this);
        if (onEnd) onEnd();
        RunClosers();
    }

    bool IsOpen() const override { return _isOpen; }
    void Close() override
    {
        if (!std::exchange(_isOpen, false)) return;
        const Call call(*this);
        RunClosers();
    }
    void OnClose(std::function<void()> closer)
    {
        if (_isOpen) _closers.push_back(std::move(closer));
        else closer();
    }
    // Closing this also closes `source`.
    void CloseToo(const std::shared_ptr<Tied>& source)
    {
        OnClose([weak = std::weak_ptr(source)] {
            if (const auto open = weak.lock()) open->Close();
        });
    }

private:
    // Frees the callbacks of a closed receiver once none of them is running: they may own the source that owns this.
    struct Call {
        explicit Call(Receiver& receiver) : receiver(receiver) { ++receiver._depth; }
        ~Call()
        {
            if (--receiver._depth > 0 || receiver._isOpen) return;
            const auto value = std::move(receiver.onValue);
            const auto error = std::move(receiver.onError);
            const auto end = std::move(receiver.onEnd);
        }
        Receiver& receiver;
    };

    void RunClosers()
    {
        for (const auto& closer : std::exchange(_closers, {})) closer();
    }

    bool _isOpen = true;
    int _depth = 0;
    std::vector<std::function<void()>> _closers;
};

namespace streams {
void LogError(std::exception_ptr error);
void EachFrame(FramePhase phase, std::function<bool()> tick);  // until it returns false
void After(double seconds, bool isRealTime, std::function<bool()> isWanted, std::function<void()> call);
double Now();  // game time
std::int64_t FrameOfPlay();
void OnWorker(std::function<void()> work, std::function<void(std::exception_ptr)> done);

template <class F, class T>
decltype(auto) Call(F& f, const T& value)
{
    if constexpr (std::is_invocable_v<F&, const T&>) return f(value);
    else return f();
}
template <class F, class T>
using ResultOf = std::decay_t<decltype(Call(std::declval<F&>(), std::declval<const T&>()))>;
}

// The result of `co_await stream`: its first value, or none if it ended or failed before.
template <class T>
class Outcome {
public:
    std::optional<T> value;
    std::exception_ptr error;

    explicit operator bool() const { return value.has_value(); }
    const T& operator*() const { return value.value(); }
    const T* operator->() const { return &value.value(); }
};
