#pragma once

#include "engine/Receiver.h"
#include "engine/Routine.h"

class Object;
template <class T>
class StreamWait;

// A stream of events: taps, replies, changing values. Its source runs only when subscribed, and once for each
// subscriber, except for a `Subject`, a `Property` and `ShareLast`.
// - A subscription is closed when its owner is destroyed. After that, nothing is called but `Finally`.
// - Subscribers are called at once. For taps and replies, that is after all `OnFrame` calls of the frame and before its
//   routines resume.
// - If a step such as `Where` or `Do` throws, the subscription ends, and `onError` gets the exception, or else the log.
//   If `onValue` throws, that is logged and the subscription goes on. So put checks that throw a `Refusal` into
//   `onValue`: in a `Do`, the first refusal would end the subscription, and the button would do nothing from then on.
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

    // Returns the subscription, to close it before its owner is destroyed.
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

    // ---- Filters and conversions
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
    // Each value with the one before it; nothing for the first value.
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

    // ---- Time; game time unless it says otherwise. Frames are those of play, thirty a second.
    // Passes a value, then drops all others for that time.
    Stream ThrottleFirst(double seconds) const
    {
        return Derive<T>([=] {
            return [=, free = -1e300](Receiver<T>& to, const T& value) mutable {
                const double now = streams::Now();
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
                const auto now = streams::FrameOfPlay();
                if (now < free) return;
                free = now + frames;
                to.Next(value);
            };
        });
    }
    // Passes a value once no other has followed for that time. The end is delayed, too: it must not overtake the value.
    Stream Debounce(double seconds) const
    {
        return Stream([self = *this, seconds](const ReceiverPointer& to) {
            const auto newest = std::make_shared<int>(0);
            const auto from = PassOn(to);
            from->onValue = [=](const T& value) {
                const int serial = ++*newest;
                streams::After(seconds, false, [=] { return to->IsOpen() && *newest == serial; },
                               [=] { to->Next(value); });
            };
            from->onEnd = [=] { streams::After(seconds, false, [=] { return to->IsOpen(); }, [=] { to->End(); }); };
            self._connect(from);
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
    // After a failure, goes on with the stream that `handler` returns.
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
    // Calls `last` once: after the stream has ended or failed, or when the subscription is closed.
    Stream Finally(std::function<void()> last) const
    {
        return Stream([self = *this, last](const ReceiverPointer& to) {
            const auto from = PassOn(to);
            from->OnClose(last);
            self._connect(from);
        });
    }

    // ---- Sharing
    // The source runs once, from the first subscription on; late subscribers also get the last value and the end. The
    // stream ends when all have left, unless the last of them left while a value was delivered, as after `First`.
    Stream ShareLast() const;

    // Waits for the first value. The routine resumes with the frame's other routines.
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

    Source _connect;
};

// Waits for the first value, the end or a failure.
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

// Instantiated once, in Stream.cpp: nearly every screen uses them.
extern template class StreamWait<Unit>;
extern template class StreamWait<Handle<Object>>;

#include "engine/StreamSources.h"  // where streams come from
#include "engine/Subject.h"
