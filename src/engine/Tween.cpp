/*
 * Changes values over game time, one by one or in sequences. In each frame Tweens calls GoOn on
 * the runs in its list; that adds the time passed and calls Seek, which finds the round and the
 * place in it. SeekInRound then sets the value in a ValueRun, or seeks the parts in a SequenceRun.
 * A Tween refers to a shared run, so chained calls change that run and return the same tween.
 */
#include "engine/Tween.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>
#include <limits>

#include "engine/App.h"
#include "engine/Log.h"
#include "engine/Stream.h"
#include "engine/Time.h"

// A single tween or a sequence.
class TweenRun {
public:
    explicit TweenRun(Handle<Living> target) : target(&*target) {}
    virtual ~TweenRun() = default;

    bool IsRunning() const { return !_isComplete && !isKilled && target; }
    // Each way of a swing counts as a round: four rounds of 0.5 seconds last 2 seconds, there and
    // back twice.
    double Length() const { return rounds ? round * rounds : std::numeric_limits<double>::infinity(); }
    void Seek(double time);
    void GoOn();
    void BackToStart()
    {
        // A part that has not begun still has -1 here and is left alone, so it does not read its
        // start value too early.
        if (_at > 0) Seek(0);
    }

    const Handle<Living> target;
    double round = 0;  // seconds that one round takes
    int rounds = 1;    // 0: without end
    bool swings = false, isPaused = false, isKilled = false;
    bool isPart = false;  // of a sequence, which calls its Seek
    std::function<void()> onComplete;

protected:
    virtual void SeekInRound(double time) = 0;
    virtual void BeginNextRound() {}

private:
    double _time = 0, _now = Time::Now();
    double _at = -1;  // the time of the last Seek
    int _round = 0;
    bool _isComplete = false;
};

void TweenRun::GoOn()
{
    const double now = Time::Now();
    if (!isPaused) Seek(_time += now - _now);
    // Moves on during a pause as well, so the paused time is not made up for afterwards.
    _now = now;
}

void TweenRun::Seek(double time)
{
    const bool isOver = time >= Length() - 1e-6;  // lengths come from inexact floats
    if (isOver) time = Length();
    if (time != _at) {  // else leave the value: other code may have changed it
        _at = time;
        // With rounds of 2 seconds, time 3.5 is round 1 at 1.5 seconds, or at 0.5 if it swings,
        // since odd rounds run backwards. The end counts as the full last round, as a plain
        // division would give the start of one more.
        const int now = isOver ? rounds - 1 : round > 0 ? static_cast<int>(time / round) : 0;
        if (now > _round && !swings) BeginNextRound();
        _round = now;
        const double inRound = isOver ? round : std::max(0.0, time - now * round);
        SeekInRound(swings && now % 2 ? round - inRound : inRound);
    }
    // A Seek back clears the flag, so a part of a repeated sequence calls onComplete again in each
    // round. The target is checked once more because setting the value may have destroyed it.
    const bool wasComplete = std::exchange(_isComplete, isOver);
    if (isOver && !wasComplete && target && onComplete) onComplete();
}

namespace {
class ValueRun : public TweenRun {
public:
    ValueRun(Handle<Living> target, std::function<std::function<void(float)>()> track, float seconds, Ease ease)
        : TweenRun(target), _track(std::move(track)), _ease(ease)
    {
        round = seconds;
    }

private:
    void SeekInRound(double time) override
    {
        // Runs at the first Seek, not when the tween is made, so a later part of a sequence starts
        // from what the earlier ones left. Further rounds keep that start.
        if (!_set) _set = _track();
        // The end is exactly 1 whatever the ease, and a length of 0 never divides.
        _set(time < round ? Eased(_ease, static_cast<float>(time / round)) : 1);
    }

    std::function<std::function<void(float)>()> _track;
    std::function<void(float)> _set;
    Ease _ease;
};

class SequenceRun : public TweenRun {
public:
    using TweenRun::TweenRun;

    void Add(double begin, const std::shared_ptr<TweenRun>& run)
    {
        run->isPart = true;
        _parts.push_back({begin, run});
        _lastBegin = begin;
        // The length is read only now, so the part needs its rounds and length before it is added.
        // A part without end makes the round endless.
        round = std::max(round, begin + run->Length());
    }
    double lastBegin() const { return _lastBegin; }

private:
    void SeekInRound(double time) override
    {
        // Backwards, so that the earliest part has the last word. If one part moves an object from
        // 0 to 5 and the next from 5 to 9, rewinding sets 5 and then 0. The loop below goes
        // forwards, so there the latest part wins.
        for (auto part = _parts.rbegin(); part != _parts.rend(); ++part)
            if (part->begin > time) part->run->BackToStart();
        for (const Part& part : _parts)
            if (part.begin <= time) part.run->Seek(time - part.begin);
    }
    void BeginNextRound() override
    {
        SeekInRound(round);  // a long frame may have skipped the end of the round
        SeekInRound(0);
    }

    struct Part { double begin; std::shared_ptr<TweenRun> run; };
    std::vector<Part> _parts;
    double _lastBegin = 0;
};

// All tweens of the running game, oldest first.
class Tweens : public Service {
public:
    static std::unique_ptr<Tweens> MakeDefault() { return std::make_unique<Tweens>(); }
    Tweens()
    {
        streams::EachFrame(FramePhase::Tweens, [this] { return Run(), true; });
    }

    void Add(std::shared_ptr<TweenRun> run) { _runs.push_back(std::move(run)); }

    template <class F>
    void ForEachOf(Handle<Living> target, F f)
    {
        // Parts are left out: their sequence drives them through Seek, which does not look at
        // isPaused or isKilled.
        for (std::size_t i = 0; i < _runs.size(); ++i)
            if (const auto run = _runs[i]; run->target == target && !run->isPart && run->IsRunning()) f(*run);
    }

private:
    void Run()
    {
        // Tweens added by a callback wait for the next frame. The copy of the pointer below keeps
        // the run alive if the list grows.
        const std::size_t count = _runs.size();
        for (std::size_t i = 0; i < count; ++i) {
            const auto run = _runs[i];
            if (run->isPart || !run->IsRunning()) continue;
            try {
                run->GoOn();
            } catch (...) {
                Log::Exception(std::current_exception());
                run->isKilled = true;  // it would fail in every frame
            }
        }
        std::erase_if(_runs, [](const auto& run) {
            // A part leaves this list but lives on in its sequence, so it keeps its onComplete.
            if (run->isPart || run->IsRunning()) return run->isPart;
            run->onComplete = nullptr;  // it may own this tween
            return true;
        });
    }

    std::vector<std::shared_ptr<TweenRun>> _runs;
};
Tweens& AllTweens() { return App::Current().service<Tweens>(); }

// The remainder lies between -180 and 180, so the result is `to` or the same angle some full turns
// away.
float ShortWay(float from, float to) { return from + std::remainder(to - from, 360.0f); }
}

// ---- What moves

Tween Tween::Start(Handle<Living> target, Track track, float seconds, Ease ease)
{
    const Tween tween(std::make_shared<ValueRun>(target, std::move(track), seconds, ease));
    AllTweens().Add(tween._run);
    return tween;
}

::Color Tween::Between(const ::Color& from, const ::Color& to, float part)
{
    return {Between(from.r, to.r, part), Between(from.g, to.g, part), Between(from.b, to.b, part),
            Between(from.a, to.a, part)};
}

Tween Tween::Scale(Handle<Object> target, Vector3 to, float seconds, Ease ease)
{
    return Value(target, [=] { return target->Scale(); }, [=](Vector3 now) { target->SetScale(now); }, to, seconds, ease);
}

Tween Tween::Position(Handle<Object> target, Vector3 to, float seconds, Ease ease)
{
    return Value(target, [=] { return target->Position(); }, [=](Vector3 now) { target->SetPosition(now); }, to, seconds,
                 ease);
}

Tween Tween::WorldPosition(Handle<Object> target, Vector3 to, float seconds, Ease ease)
{
    return Value(target, [=] { return target->WorldPosition(); }, [=](Vector3 now) { target->SetWorldPosition(now); }, to,
                 seconds, ease);
}

Tween Tween::AnchoredPosition(Handle<Object> target, Vector2 to, float seconds, Ease ease)
{
    return Value(target, [=] { return target->AnchoredPosition(); },
                 [=](Vector2 now) { target->SetAnchoredPosition(now); }, to, seconds, ease);
}

Tween Tween::EulerAngles(Handle<Object> target, Vector3 to, float seconds, Ease ease)
{
    // Shifts the start, not the goal, so the tween ends on the exact angles asked for. From 350 to
    // 10 it starts at -10 and turns by 20 degrees instead of 340.
    const auto fromBeside = [=] {
        const Vector3 from = target->EulerAngles();
        return Vector3(ShortWay(to.x, from.x), ShortWay(to.y, from.y), ShortWay(to.z, from.z));
    };
    return Value(target, fromBeside, [=](Vector3 now) { target->SetEulerAngles(now); }, to, seconds, ease);
}

Tween Tween::Path(Handle<Object> target, std::vector<Vector3> places, float seconds, Ease ease)
{
    const auto track = [=]() -> std::function<void(float)> {
        std::vector<Vector3> way{target->Position()};
        way.insert(way.end(), places.begin(), places.end());
        // The distance from the start to each place, so that speed depends on the ease and not on
        // how far apart the places are.
        std::vector<float> walked{0};
        for (std::size_t i = 1; i < way.size(); ++i) walked.push_back(walked.back() + glm::distance(way[i - 1], way[i]));
        return [=](float part) {
            // With stretches of 3 and 1, `walked` is 0, 3, 4. Part 0.875 gives 3.5, which is
            // halfway along the second stretch.
            const float now = part * walked.back();
            std::size_t next = 1;
            while (next + 1 < way.size() && walked[next] < now) ++next;
            // Without places there is only the start, and the object stays where it is.
            if (next >= way.size()) return;
            const float stretch = walked[next] - walked[next - 1];
            // Two equal places in a row make a stretch of 0, which must not be divided by.
            const float inStretch = stretch > 0 ? (now - walked[next - 1]) / stretch : 1;
            target->SetPosition(part == 1 ? way.back() : Between(way[next - 1], way[next], inStretch));
        };
    };
    return Start(target, track, seconds, ease);
}

Tween Tween::PunchScale(Handle<Object> target, Vector3 by, float seconds, int swings, float bounce)
{
    constexpr float kSizes = 16;  // few, because each size is drawn anew
    const auto track = [=]() -> std::function<void(float)> {
        return [=, rest = target->Scale()](float part) {
            // Each swing is half a wave, and they fade towards the end. With two swings and a
            // bounce of 0.5, part 0.25 gives 0.75, and part 0.75 gives -0.25, which the bounce
            // halves to -0.125.
            const float swing = std::sin(3.14159265f * static_cast<float>(swings) * part) * (1 - part);
            const float way = std::round((swing > 0 ? swing : swing * bounce) * kSizes) / kSizes;
            target->SetScale(part == 1 ? rest : rest + by * way);
        };
    };
    return Start(target, track, seconds, Ease::Linear);
}

// ---- Several in a row

Tween Tween::Sequence(Handle<Living> target)
{
    const Tween tween(std::make_shared<SequenceRun>(target));
    AllTweens().Add(tween._run);
    return tween;
}

Tween Tween::Then(const Tween& next) const
{
    // Throws std::bad_cast unless the tween was made by Sequence. The new part begins where the
    // round has ended so far.
    dynamic_cast<SequenceRun&>(*_run).Add(_run->round, next._run);
    return *this;
}

Tween Tween::With(const Tween& beside) const
{
    auto& sequence = dynamic_cast<SequenceRun&>(*_run);
    // Begins together with the part added last. After Then with 1 second and With with 3 seconds,
    // the next Then begins at 3.
    sequence.Add(sequence.lastBegin(), beside._run);
    return *this;
}

Tween Tween::ThenWait(float seconds) const
{
    // Does not move lastBegin, so With still joins the part before the wait.
    _run->round += seconds;
    return *this;
}

// ---- How it runs

Tween Tween::Times(int rounds) const
{
    _run->rounds = rounds;
    return *this;
}
Tween Tween::Loop() const { return Times(0); }
Tween Tween::Swing() const
{
    // Endless until Times is called after it: Swing().Times(2) goes there and back once, while
    // Times(2).Swing() never stops.
    _run->swings = true;
    return Loop();
}
Tween Tween::OnComplete(std::function<void()> call) const
{
    _run->onComplete = std::move(call);
    return *this;
}

bool Tween::IsRunning() const { return _run->IsRunning(); }
void Tween::Pause() const { _run->isPaused = true; }
void Tween::Resume() const { _run->isPaused = false; }

void Tween::PauseAll(Handle<Living> target)
{
    AllTweens().ForEachOf(target, [](TweenRun& run) { run.isPaused = true; });
}
void Tween::KillAll(Handle<Living> target)
{
    // The values stay as they are and onComplete is not called; the next Run drops these tweens.
    AllTweens().ForEachOf(target, [](TweenRun& run) { run.isKilled = true; });
}
