/*
 * Feeds streams from plain calls. Subject and Property keep their subscribers in a State behind a
 * shared pointer, which the connect function given to the Stream base holds too, so copies serve
 * the same subscribers and the calls can be const. Both walk their list by index up to the count
 * at the start, and `depth` puts off the removal of closed receivers while such a walk is under
 * way. ShareLast builds on Subject to serve many subscribers from one connection to its source.
 */
#pragma once

#include "engine/Stream.h"

// A stream whose events come from calls of Next, End and Fail.
template <class T = Unit>
class Subject : public Stream<T> {
public:
    Subject() : Subject(std::make_shared<State>()) {}

    // Calls the present subscribers, in order, except those that leave meanwhile.
    void Next(const T& value = T()) const
    {
        const auto state = _state;
        ++state->depth;
        const std::size_t count = state->receivers.size();
        for (std::size_t i = 0; i < count && !state->hasEnded; ++i) {  // a subscriber may call End
            // A copy, since a subscriber may add another and so move the list in memory. The check
            // of hasEnded must come before it, as End and Fail empty the list.
            const auto receiver = state->receivers[i];
            receiver->Next(value);
        }
        if (--state->depth == 0) state->Sweep();
    }
    void End() const
    {
        // Set before the calls, so an End or Fail from within a subscriber does nothing.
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
              // The error is checked first, as a failed subject has hasEnded set too.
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

// An observable value: a subscriber gets the present value at once, then each new one.
template <class T>
class Property : public Stream<T> {
public:
    Property(T value = T()) : Property(std::make_shared<State>(std::move(value))) {}

    T Value() const { return _state->value; }
    // Does nothing if equal. If a subscriber calls Set, the remaining subscribers get only the newer value.
    void Set(T value) const
    {
        if (_state->value == value) return;
        const auto state = _state;
        state->value = value;  // subscribers get `value`, as one of them may change state->value
        // If the first of three subscribers calls Set(3) during Set(2), the inner call gives 3 to
        // all three. The version then differs and the outer loop stops, so the other two never see
        // 2.
        const int version = ++state->version;
        ++state->depth;
        const std::size_t count = state->receivers.size();
        for (std::size_t i = 0; i < count && state->version == version; ++i) {
            const auto receiver = state->receivers[i];
            receiver->Next(value);
        }
        --state->depth;
    }
    const Property& operator=(T value) const
    {
        Set(std::move(value));
        return *this;
    }
    // A copy shares the state. Assigning another Property joins this object to that one's state
    // instead of setting the value; subscribers gained before stay with the old state.
    Property(const Property&) = default;
    Property& operator=(const Property&) = default;

private:
    struct State {
        explicit State(T first) : value(std::move(first)) {}
        T value;
        int version = 0, depth = 0;
        std::vector<std::shared_ptr<Receiver<T>>> receivers;
    };
    explicit Property(std::shared_ptr<State> state)
        : Stream<T>([state](const std::shared_ptr<Receiver<T>>& to) {
              // Drop closed receivers when they are the majority, but never while Set iterates over the list.
              std::vector<std::shared_ptr<Receiver<T>>> open;
              for (const auto& receiver : state->receivers)
                  if (receiver->IsOpen()) open.push_back(receiver);
              if (state->depth == 0 && open.size() * 2 < state->receivers.size()) state->receivers = std::move(open);
              state->receivers.push_back(to);
              // The receiver is already in the list, so if it calls Set here it gets the newer
              // value too. The copy keeps `now` from changing meanwhile.
              const T now = state->value;
              to->Next(now);
          }),
          _state(state)
    {
    }

    std::shared_ptr<State> _state;
};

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
        // Joined before the source is connected, so values that the source emits at once arrive
        // too.
        state->subject.Connect(to);
        to->OnClose([state] {
            if (state->isServing || !state->source || state->subject.HasListeners()) return;
            state->source->Close();
            state->subject.End();
        });
        if (state->source) return;
        state->source = std::make_shared<Receiver<T>>();
        // The state owns the source, so a shared pointer in this callback would keep both alive
        // for good.
        const std::weak_ptr weak(state);
        state->source->onValue = [weak](const T& value) {
            const auto state = weak.lock();
            if (!state) return;
            // Stored first, since one who subscribes during Next is not called by it and relies on
            // this value.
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
