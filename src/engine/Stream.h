#pragma once

#include <exception>
#include <functional>
#include <memory>
#include <optional>
#include <type_traits>
#include <utility>
#include <vector>

#include "engine/Handle.h"
#include "engine/Routine.h"

// Streams push what happens to whoever listens: taps, answers, values that change. Every subscription names its owner
// and ends with it. Tests and changes on the way run in the written order; one that fails ends the subscription, unless
// `Retry` stands behind it. A subscriber that fails ends nothing.

// The value of a stream that only tells the moment.
struct Unit {
    friend bool operator==(Unit, Unit) = default;
};

enum class FramePhase;

struct TimeoutError : std::exception {
    const char* what() const noexcept override { return "nothing came in time"; }
};

// One subscription on its way from a source to a subscriber.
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
    // Whoever leaves takes the way there along.
    void CloseToo(const std::shared_ptr<Tied>& source)
    {
        OnClose([weak = std::weak_ptr(source)] {
            if (const auto open = weak.lock()) open->Close();
        });
    }

private:
    // What a closed receiver would call is let go as soon as none of it runs: it may hold the source that holds us.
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
void AfterFrames(int frames, std::function<bool()> isWanted, std::function<void()> call);
double Now(bool isRealTime);
std::int64_t FrameCount();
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

// What a waiting routine gets of a stream: its first value, or none when it ended or failed.
template <class T>
class Outcome {
public:
    std::optional<T> value;
    std::exception_ptr error;

    explicit operator bool() const { return value.has_value(); }
    const T& operator*() const { return value.value(); }
    const T* operator->() const { return &value.value(); }
};

template <class T>
class StreamWait;

template <class T>
class Stream {
public:
    using Value = T;
    using ReceiverPointer = std::shared_ptr<Receiver<T>>;
    using Source = std::function<void(const ReceiverPointer&)>;

    Stream() : _connect([](const ReceiverPointer& to) { to->End(); }) {}
    explicit Stream(Source connect) : _connect(std::move(connect)) {}

    static Stream Of(T value)
    {
        return Stream([value](const ReceiverPointer& to) {
            to->Next(value);
            to->End();
        });
    }
    static Stream Failure(std::exception_ptr error)
    {
        return Stream([error](const ReceiverPointer& to) { to->Fail(error); });
    }

    // Returns the subscription, for those who leave before their owner does.
    template <class F>
    std::shared_ptr<Tied> Subscribe(Living* owner, F onValue, std::function<void(std::exception_ptr)> onError = nullptr,
                                    std::function<void()> onEnd = nullptr) const
    {
        const auto to = std::make_shared<Receiver<T>>();
        to->onValue = [onValue = std::move(onValue)](const T& value) mutable {
            try {
                streams::Call(onValue, value);
            } catch (...) {
                streams::LogError(std::current_exception());
            }
        };
        to->onError = onError ? std::move(onError) : streams::LogError;
        to->onEnd = std::move(onEnd);
        owner->Tie(to);
        if (to->IsOpen()) _connect(to);
        return to;
    }
    template <class Target, class... Rest>
    auto Subscribe(const Handle<Target>& owner, Rest... rest) const
    {
        return Subscribe(static_cast<Living*>(&*owner), std::move(rest)...);
    }
    void Connect(const ReceiverPointer& to) const { _connect(to); }

    // ---- What passes, and how
    template <class F>
    Stream Where(F test) const
    {
        return Derive<T>([test] {
            return [test](Receiver<T>& to, const T& value) mutable {
                if (streams::Call(test, value)) to.Next(value);
            };
        });
    }
    template <class F, class U = streams::ResultOf<F, T>>
    Stream<U> Select(F change) const
    {
        return Derive<U>([change] {
            return [change](Receiver<U>& to, const T& value) mutable { to.Next(streams::Call(change, value)); };
        });
    }
    Stream<Unit> AsUnit() const
    {
        return Select([] { return Unit(); });
    }
    template <class F>
    Stream Do(F look) const
    {
        return Derive<T>([look] {
            return [look](Receiver<T>& to, const T& value) mutable {
                streams::Call(look, value);
                to.Next(value);
            };
        });
    }
    Stream First() const { return Take(1); }
    Stream Take(int count) const
    {
        return Derive<T>([count] {
            return [left = count](Receiver<T>& to, const T& value) mutable {
                const bool isLast = --left == 0;
                to.Next(value);
                if (isLast) to.End();
            };
        });
    }
    Stream Skip(int count) const
    {
        return Derive<T>([count] {
            return [left = count](Receiver<T>& to, const T& value) mutable {
                if (left > 0) --left;
                else to.Next(value);
            };
        });
    }
    template <class F>
    Stream TakeWhile(F test) const
    {
        return Derive<T>([test] {
            return [test](Receiver<T>& to, const T& value) mutable {
                if (streams::Call(test, value)) to.Next(value);
                else to.End();
            };
        });
    }
    template <class U>
    Stream TakeUntil(const Stream<U>& end) const
    {
        return Stream([connect = _connect, end](const ReceiverPointer& to) {
            Listen<U>(end, to, [](Receiver<T>& receiver) { receiver.End(); });
            if (to->IsOpen()) connect(to);
        });
    }
    template <class U>
    Stream SkipUntil(const Stream<U>& begin) const
    {
        return Stream([self = *this, begin](const ReceiverPointer& to) {
            const auto hasBegun = std::make_shared<bool>(false);
            Listen<U>(begin, to, [hasBegun](Receiver<T>&) { *hasBegun = true; });
            self.Where([hasBegun](const T&) { return *hasBegun; })._connect(to);
        });
    }
    // Overlapping pairs, the first at the second value.
    Stream<std::pair<T, T>> Pairwise() const
    {
        return Derive<std::pair<T, T>>([] {
            return [last = std::optional<T>()](Receiver<std::pair<T, T>>& to, const T& value) mutable {
                const auto before = std::exchange(last, value);
                if (before) to.Next({*before, value});
            };
        });
    }
    template <class F, class Inner = streams::ResultOf<F, T>>
    Inner SelectMany(F inner) const
    {
        using U = typename Inner::Value;
        return Inner([connect = _connect, inner](const std::shared_ptr<Receiver<U>>& to) {
            const auto open = std::make_shared<int>(1);
            const auto endOne = [to, open] {
                if (--*open == 0) to->End();
            };
            const auto from = std::make_shared<Receiver<T>>();
            from->onValue = [to, open, endOne, inner](const T& value) mutable {
                try {
                    const Inner next = streams::Call(inner, value);
                    const auto part = std::make_shared<Receiver<U>>();
                    part->onValue = [to](const U& value) { to->Next(value); };
                    part->onError = [to](std::exception_ptr error) { to->Fail(error); };
                    part->onEnd = endOne;
                    to->CloseToo(part);
                    ++*open;
                    next.Connect(part);
                } catch (...) {
                    to->Fail(std::current_exception());
                }
            };
            from->onError = [to](std::exception_ptr error) { to->Fail(error); };
            from->onEnd = endOne;
            to->CloseToo(from);
            connect(from);
        });
    }
    Stream Merge(const Stream& other) const
    {
        return Stream([self = *this, other](const ReceiverPointer& to) {
            const auto open = std::make_shared<int>(2);
            for (const Stream* part : {&self, &other}) {
                const auto from = PassOn(to);
                from->onEnd = [to, open] {
                    if (--*open == 0) to->End();
                };
                part->_connect(from);
            }
        });
    }

    // ---- Time; game time unless it says otherwise
    // A value passes, those in the next span are dropped, nothing trails.
    Stream ThrottleFirst(double seconds, bool isRealTime = false) const
    {
        return Derive<T>([=] {
            return [=, free = -1e300](Receiver<T>& to, const T& value) mutable {
                const double now = streams::Now(isRealTime);
                if (now < free) return;
                free = now + seconds - kFrameSlack;
                to.Next(value);
            };
        });
    }
    Stream ThrottleFirstFrames(int frames) const
    {
        return Derive<T>([=] {
            return [=, free = std::int64_t{-1}](Receiver<T>& to, const T& value) mutable {
                const auto now = streams::FrameCount();
                if (now < free) return;
                free = now + frames;
                to.Next(value);
            };
        });
    }
    // Passes the last value when none followed for so long.
    Stream Debounce(double seconds) const
    {
        return Later([seconds](const ReceiverPointer& to, int serial, const std::shared_ptr<int>& newest, const T& value) {
            streams::After(seconds, false, [to, serial, newest] { return to->IsOpen() && *newest == serial; },
                           [to, value] { to->Next(value); });
        });
    }
    Stream Delay(double seconds) const
    {
        return Later([seconds](const ReceiverPointer& to, int, const std::shared_ptr<int>&, const T& value) {
            streams::After(seconds, false, [to] { return to->IsOpen(); }, [to, value] { to->Next(value); });
        });
    }
    Stream DelayFrames(int frames) const
    {
        return Later([frames](const ReceiverPointer& to, int, const std::shared_ptr<int>&, const T& value) {
            streams::AfterFrames(frames, [to] { return to->IsOpen(); }, [to, value] { to->Next(value); });
        });
    }
    // Gathers values until `boundary` speaks, hands them over, and begins again.
    template <class U>
    Stream<std::vector<T>> BufferUntil(const Stream<U>& boundary) const
    {
        return Stream<std::vector<T>>([self = *this, boundary](const std::shared_ptr<Receiver<std::vector<T>>>& to) {
            const auto values = std::make_shared<std::vector<T>>();
            const auto from = std::make_shared<Receiver<T>>();
            from->onValue = [values](const T& value) { values->push_back(value); };
            from->onError = [to](std::exception_ptr error) { to->Fail(error); };
            from->onEnd = [to] { to->End(); };
            to->CloseToo(from);
            self._connect(from);
            Stream<std::vector<T>>::template Listen<U>(boundary, to, [values](Receiver<std::vector<T>>& receiver) {
                receiver.Next(std::exchange(*values, {}));
            });
        });
    }
    // Fails with TimeoutError when the first value takes longer, in real time.
    Stream Timeout(double seconds) const
    {
        return Stream([self = *this, seconds](const ReceiverPointer& to) {
            const auto hasValue = std::make_shared<bool>(false);
            streams::After(seconds, true, [to, hasValue] { return to->IsOpen() && !*hasValue; },
                           [to] { to->Fail(std::make_exception_ptr(TimeoutError())); });
            self.Do([hasValue] { *hasValue = true; })._connect(to);
        });
    }

    // ---- Failures and ends
    // Goes on with another stream after a failure.
    Stream Catch(std::function<Stream(std::exception_ptr)> handler) const
    {
        return Stream([self = *this, handler](const ReceiverPointer& to) {
            const auto from = PassOn(to);
            from->onError = [to, handler](std::exception_ptr error) {
                try {
                    handler(error)._connect(to);
                } catch (...) {
                    to->Fail(std::current_exception());
                }
            };
            self._connect(from);
        });
    }
    // A failure on the way loses that value only.
    Stream Retry() const
    {
        return Stream([self = *this](const ReceiverPointer& to) { self.ConnectAgain(to); });
    }
    // Once, after the last delivery or when the subscriber has left.
    Stream Finally(std::function<void()> last) const
    {
        return Stream([self = *this, last](const ReceiverPointer& to) {
            const auto from = PassOn(to);
            from->OnClose(last);
            self._connect(from);
        });
    }

    // ---- Sharing
    // One subscription at the source while anyone listens.
    Stream Share() const;
    // The source runs once, at the first subscription; every subscriber, also a late one, gets the last value and the
    // end. Dropped when all leave before the end, but not while they are being served.
    Stream ShareLast() const;

    // A routine that awaits it goes on with the frame's routines.
    WaitAwaiter<StreamWait<T>> operator co_await() const;

private:
    template <class U>
    friend class Stream;

    static ReceiverPointer PassOn(const ReceiverPointer& to)
    {
        const auto from = std::make_shared<Receiver<T>>();
        from->onValue = [to](const T& value) { to->Next(value); };
        from->onError = [to](std::exception_ptr error) { to->Fail(error); };
        from->onEnd = [to] { to->End(); };
        to->CloseToo(from);
        return from;
    }

    template <class U, class MakeStep>
    Stream<U> Derive(MakeStep makeStep) const
    {
        return Stream<U>([connect = _connect, makeStep](const std::shared_ptr<Receiver<U>>& to) {
            const auto from = std::make_shared<Receiver<T>>();
            from->onValue = [to, step = makeStep()](const T& value) mutable {
                try {
                    step(*to, value);
                } catch (...) {
                    to->Fail(std::current_exception());
                }
            };
            from->onError = [to](std::exception_ptr error) { to->Fail(error); };
            from->onEnd = [to] { to->End(); };
            to->CloseToo(from);
            connect(from);
        });
    }

    // The end is not passed on: it would overtake what is still on its way.
    template <class Plan>
    Stream Later(Plan plan) const
    {
        return Stream([self = *this, plan](const ReceiverPointer& to) {
            const auto newest = std::make_shared<int>(0);
            const auto from = PassOn(to);
            from->onValue = [=](const T& value) { plan(to, ++*newest, newest, value); };
            from->onEnd = nullptr;
            self._connect(from);
        });
    }

    template <class U, class F>
    static void Listen(const Stream<U>& stream, const ReceiverPointer& to, F onValue)
    {
        const auto from = std::make_shared<Receiver<U>>();
        from->onValue = [weak = std::weak_ptr(to), onValue](const U&) {
            if (const auto receiver = weak.lock()) onValue(*receiver);
        };
        to->OnClose([from] { from->Close(); });
        stream.Connect(from);
    }

    void ConnectAgain(const ReceiverPointer& to) const
    {
        const auto from = PassOn(to);
        const auto isConnecting = std::make_shared<bool>(true);
        from->onError = [self = *this, to, isConnecting](std::exception_ptr error) {
            streams::LogError(error);
            if (*isConnecting) to->End();  // it would fail again and again
            else if (to->IsOpen()) self.ConnectAgain(to);
        };
        _connect(from);
        *isConnecting = false;
    }

    Source _connect;
};

// A stream that somebody pushes.
template <class T = Unit>
class Subject : public Stream<T> {
public:
    Subject() : Subject(std::make_shared<State>()) {}

    // To the subscribers of this moment, in order, except those that leave meanwhile.
    void Next(const T& value = T()) const
    {
        const auto state = _state;
        ++state->depth;
        const std::size_t count = state->receivers.size();
        for (std::size_t i = 0; i < count; ++i) {
            const auto receiver = state->receivers[i];
            receiver->Next(value);
        }
        if (--state->depth == 0) state->Sweep();
    }
    void End() const
    {
        if (std::exchange(_state->hasEnded, true)) return;
        for (const auto& receiver : std::exchange(_state->receivers, {})) receiver->End();
    }
    void Fail(std::exception_ptr error) const
    {
        if (std::exchange(_state->hasEnded, true)) return;
        _state->error = error;
        for (const auto& receiver : std::exchange(_state->receivers, {})) receiver->Fail(error);
    }
    bool HasListeners() const
    {
        for (const auto& receiver : _state->receivers)
            if (receiver->IsOpen()) return true;
        return false;
    }

private:
    struct State {
        std::vector<std::shared_ptr<Receiver<T>>> receivers;
        std::exception_ptr error;
        bool hasEnded = false;
        int depth = 0;

        void Sweep()
        {
            std::erase_if(receivers, [](const auto& receiver) { return !receiver->IsOpen(); });
        }
    };
    explicit Subject(std::shared_ptr<State> state)
        : Stream<T>([state](const std::shared_ptr<Receiver<T>>& to) {
              if (state->error) return to->Fail(state->error);
              if (state->hasEnded) return to->End();
              if (state->depth == 0) state->Sweep();
              state->receivers.push_back(to);
          }),
          _state(state)
    {
    }

    std::shared_ptr<State> _state;
};

// A value that tells its changes: a subscriber gets the present value at once, then each different one.
template <class T>
class Property : public Stream<T> {
public:
    Property(T value = T()) : Property(std::make_shared<State>(std::move(value))) {}

    const T& Value() const { return _state->value; }
    // Set again by a subscriber, the newer value goes out at once and the older no further.
    void Set(T value) const
    {
        if (_state->value == value) return;
        _state->value = std::move(value);
        const int version = ++_state->version;
        const auto state = _state;
        const std::size_t count = state->receivers.size();
        for (std::size_t i = 0; i < count && state->version == version; ++i) {
            const auto receiver = state->receivers[i];
            receiver->Next(state->value);
        }
    }
    const Property& operator=(T value) const
    {
        Set(std::move(value));
        return *this;
    }
    Property(const Property&) = default;
    Property& operator=(const Property&) = default;

private:
    struct State {
        explicit State(T first) : value(std::move(first)) {}
        T value;
        int version = 0;
        std::vector<std::shared_ptr<Receiver<T>>> receivers;
    };
    explicit Property(std::shared_ptr<State> state)
        : Stream<T>([state](const std::shared_ptr<Receiver<T>>& to) {
              // Never while values go out: those count the receivers.
              std::vector<std::shared_ptr<Receiver<T>>> open;
              for (const auto& receiver : state->receivers)
                  if (receiver->IsOpen()) open.push_back(receiver);
              if (open.size() * 2 < state->receivers.size()) state->receivers = std::move(open);
              state->receivers.push_back(to);
              const T now = state->value;
              to->Next(now);
          }),
          _state(state)
    {
    }

    std::shared_ptr<State> _state;
};

template <class T>
Stream<T> Stream<T>::Share() const
{
    struct State {
        Subject<T> subject;
        ReceiverPointer source;
    };
    const auto state = std::make_shared<State>();
    return Stream([self = *this, state](const ReceiverPointer& to) {
        state->subject.Connect(to);
        to->OnClose([state] {
            if (state->source && !state->subject.HasListeners()) std::exchange(state->source, nullptr)->Close();
        });
        if (state->source && state->source->IsOpen()) return;
        state->source = std::make_shared<Receiver<T>>();
        state->source->onValue = [subject = state->subject](const T& value) { subject.Next(value); };
        state->source->onError = [subject = state->subject](std::exception_ptr error) { subject.Fail(error); };
        state->source->onEnd = [subject = state->subject] { subject.End(); };
        self._connect(state->source);
    });
}

template <class T>
Stream<T> Stream<T>::ShareLast() const
{
    struct State {
        std::optional<T> last;
        Subject<T> subject;
        ReceiverPointer source;
        bool isServing = false;
    };
    const auto state = std::make_shared<State>();
    return Stream([self = *this, state](const ReceiverPointer& to) {
        if (state->last) to->Next(*state->last);
        if (!to->IsOpen()) return;
        state->subject.Connect(to);
        to->OnClose([state] {
            if (state->isServing || !state->source || state->subject.HasListeners()) return;
            state->source->Close();
            state->subject.End();
        });
        if (state->source) return;
        state->source = std::make_shared<Receiver<T>>();
        const std::weak_ptr weak(state);
        state->source->onValue = [weak](const T& value) {
            const auto state = weak.lock();
            if (!state) return;
            state->last = value;
            state->isServing = true;
            state->subject.Next(value);
            state->isServing = false;
        };
        state->source->onError = [subject = state->subject](std::exception_ptr error) { subject.Fail(error); };
        state->source->onEnd = [subject = state->subject] { subject.End(); };
        self._connect(state->source);
    });
}

// ---- Awaiting

template <class T>
class StreamWait : public Wait {
public:
    explicit StreamWait(Stream<T> stream) : _stream(std::move(stream)) {}
    StreamWait(StreamWait&& other) noexcept : _stream(std::move(other._stream)) {}
    ~StreamWait() override
    {
        if (_receiver) _receiver->Close();
    }

    bool IsOverAtOnce()
    {
        Listen();
        return _isOver;
    }
    bool IsOver() override
    {
        Listen();
        return _isOver;
    }
    Outcome<T> Result() { return std::move(_outcome); }

private:
    void Listen()
    {
        if (_receiver) return;
        _receiver = std::make_shared<Receiver<T>>();
        _receiver->onValue = [this](const T& value) {
            if (_isOver) return;
            _outcome.value = value;
            _isOver = true;
        };
        _receiver->onError = [this](std::exception_ptr error) {
            if (!_isOver) _outcome.error = error;
            _isOver = true;
        };
        _receiver->onEnd = [this] { _isOver = true; };
        const auto receiver = _receiver;
        _stream.Connect(receiver);
    }

    Stream<T> _stream;
    std::shared_ptr<Receiver<T>> _receiver;
    Outcome<T> _outcome;
    bool _isOver = false;
};

template <class T>
WaitAwaiter<StreamWait<T>> Stream<T>::operator co_await() const
{
    return {StreamWait<T>(*this)};
}

// Which of several events comes first, counted from 0; -1 when all have ended without.
RoutineOf<int> FirstOf(std::vector<Stream<Unit>> events);

// ---- Sources

// First reading at once, then polled once per frame: only changes pass.
template <class Get, class T = std::decay_t<std::invoke_result_t<Get&>>>
Stream<T> Watch(Living* owner, Get get, FramePhase phase = FramePhase())
{
    return Stream<T>([keeper = Handle<Living>(owner), get, phase](const std::shared_ptr<Receiver<T>>& to) {
        if (!keeper) return to->End();
        const auto reader = std::make_shared<Get>(get);
        const auto last = std::make_shared<T>((*reader)());
        to->Next(*last);
        streams::EachFrame(phase, [=] {
            if (!keeper) to->End();
            if (!to->IsOpen()) return false;
            try {
                T now = (*reader)();
                if (!(now == *last)) {
                    *last = now;
                    to->Next(now);
                }
            } catch (...) {
                to->Fail(std::current_exception());
            }
            return to->IsOpen();
        });
    });
}

// Each frame of an object, while it is active.
Stream<Unit> EveryFrame(Handle<class Object> object);

Stream<Unit> Timer(double seconds, bool isRealTime = false);      // one value
Stream<Unit> Interval(double seconds, bool isRealTime = false);   // again and again

// Each subscription does the work once, on a worker thread; the result comes with the frame's deliveries.
template <class Work, class T = std::invoke_result_t<Work&>>
Stream<T> OnWorker(Work work)
{
    return Stream<T>([work](const std::shared_ptr<Receiver<T>>& to) {
        const auto result = std::make_shared<std::optional<T>>();
        streams::OnWorker([=]() mutable { result->emplace(work()); },
                          [=](std::exception_ptr error) {
                              if (error) return to->Fail(error);
                              to->Next(**result);
                              to->End();
                          });
    });
}

// The last value of each, when all have ended; the first failure ends it.
template <class T>
Stream<std::vector<T>> WhenAll(std::vector<Stream<T>> parts)
{
    using Values = std::vector<T>;
    if (parts.empty()) return Stream<Values>::Of({});
    return Stream<Values>([parts](const std::shared_ptr<Receiver<Values>>& to) {
        const auto values = std::make_shared<Values>(parts.size());
        const auto open = std::make_shared<std::size_t>(parts.size());
        for (std::size_t i = 0; i < parts.size(); ++i) {
            const auto from = std::make_shared<Receiver<T>>();
            from->onValue = [values, i](const T& value) { (*values)[i] = value; };
            from->onError = [to](std::exception_ptr error) { to->Fail(error); };
            from->onEnd = [to, values, open] {
                if (--*open > 0) return;
                to->Next(*values);
                to->End();
            };
            to->CloseToo(from);
            parts[i].Connect(from);
        }
    });
}
