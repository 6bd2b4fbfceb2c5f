#pragma once

#include "engine/Stream.h"

// The index of the stream that emits first, or -1 if all have ended without a value.
RoutineOf<int> FirstOf(std::vector<Stream<Unit>> events);

// Calls `get` inside `Subscribe`, then once in each frame; emits the first value and each that differs from the last.
// By default it runs with `OnFrame`, so a change by a tap or a reply is seen in the next frame. It goes on while the
// owner is inactive or disabled, ends when the owner is destroyed, and fails if `get` throws.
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

// Emits in each frame while the object is active; ends when it is destroyed.
Stream<Unit> EveryFrame(Handle<class Object> object);

Stream<Unit> Timer(double seconds);  // emits once, then ends

// Runs `work` on a worker thread, once for each subscription. The result comes with a frame's deliveries.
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

// Emits the last value of each stream when all have ended. Fails as soon as one of them fails.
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
