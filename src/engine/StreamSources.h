#pragma once

#include "engine/Stream.h"

// Which of several events comes first, counted from 0; -1 when all have ended without.
RoutineOf<int> FirstOf(std::vector<Stream<Unit>> events);

// Watches a value, so that nobody has to refresh what shows it. The subscriber gets the first reading inside
// `Subscribe`. Then `get` is asked once per frame, along with every `OnFrame`, and only a different value passes: what a
// tap or a reply has changed is seen in the next frame. It goes on while the owner is hidden or switched off, and ends
// with it, or when `get` throws.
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
