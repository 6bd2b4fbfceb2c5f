/*
 * Connects streams to the game's frames, clock and worker threads. Delays and repeating sources
 * register a tick in a phase list of the App, and the tick returns false when it is finished or no
 * longer wanted. OnWorker runs work on another thread and hands the outcome back through
 * DeliverFromWorker.
 */
#include "engine/Stream.h"

#include "engine/App.h"
#include "engine/Log.h"
#include "engine/Time.h"
#include "engine/Workers.h"

template class StreamWait<Unit>;
template class StreamWait<Handle<Object>>;

void streams::LogError(std::exception_ptr error) { Log::Exception(error); }

void streams::EachFrame(FramePhase phase, std::function<bool()> tick)
{
    App::Current().list(phase).Add(std::move(tick));
}

double streams::Now() { return Time::Now(); }
std::int64_t streams::FrameOfPlay() { return Time::FrameOfPlay(); }

void streams::After(double seconds, bool isRealTime, std::function<bool()> isWanted, std::function<void()> call)
{
    const auto now = isRealTime ? Time::RealSinceStart : Time::Now;
    // The due time is fixed here: called at 10 with 2 seconds, it is 12 less kFrameSlack.
    // `isWanted` is asked first, so an abandoned call is dropped without waiting out its time.
    EachFrame(FramePhase::Poll, [=, over = now() + seconds - kFrameSlack] {
        if (!isWanted()) return false;
        if (now() < over) return true;
        call();
        return false;
    });
}

void streams::OnWorker(std::function<void()> work, std::function<void(std::exception_ptr)> done)
{
    App& app = App::Current();
    app.service<Workers>().Run([&app, work = std::move(work), done = std::move(done)]() mutable {
        std::exception_ptr error;
        try {
            work();
        } catch (...) {
            // The exception travels to `done` as a value; after success, `error` is null.
            error = std::current_exception();
        }
        work = nullptr;  // drop shared objects here, so that the main thread destroys them
        // `done` owns objects of the main thread, and must be destroyed there.
        app.DeliverFromWorker([done = std::move(done), error] { done(error); });
    });
}

RoutineOf<int> FirstOf(std::vector<Stream<Unit>> events)
{
    // An empty stream ends at once, so merging into it adds nothing, and without events the result
    // is -1.
    Stream<int> first;
    for (std::size_t i = 0; i < events.size(); ++i)
        first = first.Merge(events[i].Select([i] { return static_cast<int>(i); }));
    const auto which = co_await first;
    co_return which ? *which : -1;
}

Stream<Unit> EveryFrame(Handle<Object> object)
{
    return Stream<Unit>([object](const std::shared_ptr<Receiver<Unit>>& to) {
        streams::EachFrame(FramePhase::Poll, [object, to] {
            if (!object) to->End();
            else if (object->IsActiveInHierarchy()) to->Next({});
            // While the object is inactive, the tick stays registered but passes nothing.
            return to->IsOpen();
        });
    });
}

Stream<Unit> Timer(double seconds)
{
    return Stream<Unit>([=](const std::shared_ptr<Receiver<Unit>>& to) {
        streams::After(seconds, false, [to] { return to->IsOpen(); }, [to] {
            to->Next({});
            to->End();
        });
    });
}
