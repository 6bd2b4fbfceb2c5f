/*
 * Advances an animator through the states of its table, once per frame. OnCreate loads the table,
 * finds or adds the behaviours and joins the frame list. SetTrigger just notes a name in `_wanted`
 * for the next OnAnimate, while Play enters its state at once. Callbacks may change the state in
 * the middle of a step, so `_entries` counts the entries and lets the running loops notice.
 */
#include "engine/animation/Animator.h"

#include <algorithm>
#include <unordered_map>

#include "engine/App.h"
#include "engine/Log.h"
#include "engine/Time.h"

namespace {
const ComponentType<Animator> kType;

std::unordered_multimap<std::string, std::function<void(Object&)>>& KnownCalls()
{
    // Made at first use, as global AnimationCall constants may register before this file's own
    // globals exist.
    static std::unordered_multimap<std::string, std::function<void(Object&)>> calls;
    return calls;
}
}

void AnimationCall::Register(std::string name, std::function<void(Object&)> call)
{
    KnownCalls().emplace(std::move(name), std::move(call));
}

void AnimationCall::Raise(const std::string& name, Object& object)
{
    const auto [first, last] = KnownCalls().equal_range(name);
    for (auto call = first; call != last; ++call) call->second(object);
}

void Animator::OnCreate()
{
    if (table.empty()) return;
    _table = AnimatorTable::Load(table);
    FindBehaviours();
    App::Current().list(FramePhase::Animators).Add(*this, static_cast<FrameList::Hook>(&Animator::OnAnimate));
}

void Animator::FindBehaviours()
{
    for (const AnimatorMachine& machine : _table->machines) {
        // Added even for a machine without a behaviour, so that both lists share their indexes.
        auto& behaviour = _behaviours.emplace_back();
        if (machine.behaviour.empty()) continue;
        for (const auto& known : Host()->GetAll<AnimatorBehaviour>())  // a clone has them already
            if (known->typeName == machine.behaviour) behaviour = known;
        if (behaviour) continue;
        const ComponentInfo* const type = ComponentInfo::Find(machine.behaviour);
        if (!type) throw std::runtime_error(table + ": unknown behaviour " + machine.behaviour);
        behaviour = &dynamic_cast<AnimatorBehaviour&>(Host()->Add(*type));
        behaviour->typeName = machine.behaviour;
    }
}

// ---- What it plays

void Animator::SetTrigger(const std::string& name)
{
    // States without a trigger have an empty one, which an empty name would match. If several
    // match, the last state wins, and any state beats a machine.
    if (!_table || name.empty()) return;
    for (const AnimatorMachine& machine : _table->machines)
        if (machine.trigger == name) _wanted = machine.name;
    for (const AnimatorState& state : _table->states)
        if (state.trigger == name) _wanted = state.name;
}

void Animator::Play(const std::string& state)
{
    if (!_table || !_table->FindState(state)) return Log::Warning(Host()->Name() + " cannot play " + state);
    _wanted.clear();
    Enter(state);
}

void Animator::OnAnimate()
{
    if (!_state && _wanted.empty()) _wanted = _table->states.front().name;
    // Emptied before Enter runs, so a trigger set by OnMachineEnter is kept for the next frame.
    if (!_wanted.empty()) Enter(std::exchange(_wanted, ""));

    // A long frame may pass through several states.
    double seconds = Time::Delta() * speed;
    // With 0.7 seconds to spend and 0.5 left in this state, the next one starts with 0.2. This
    // comes to an end because the table allows no state with a successor to take zero time.
    while (life().IsAlive()) {
        const double length = _state->seconds, now = std::min(length, _time + seconds);
        seconds -= now - _time;
        _time = now;
        const int entries = _entries;
        RaiseEvents();
        if (entries != _entries || !life().IsAlive()) return;  // an event has changed the state
        if (now < length) return;
        // The state stays set, so StateName still reports it, and a later trigger can go on from
        // here.
        if (_state->next.empty()) return LeaveMachine();
        if (_state->next != _state->name) {
            Enter(_state->next);
        } else {
            // A state that follows itself restarts without Enter, so its machine is neither left
            // nor entered again.
            _time = 0;
            _nextEvent = 0;
        }
        if (seconds <= 0) return;
    }
}

void Animator::RaiseEvents()
{
    const int entries = _entries;
    // `_nextEvent` moves on before the call, so that a Play inside the event can reset it to 0 for
    // the new state.
    while (entries == _entries && life().IsAlive() && _nextEvent < _state->events.size() &&
           _state->events[_nextEvent].at <= _time)
        AnimationCall::Raise(_state->events[_nextEvent++].call, *Host());
}

void Animator::LeaveMachine()
{
    if (_machine < 0) return;
    // Cleared before the callback, so that a Play inside it does not leave the same machine twice.
    const auto behaviour = _behaviours[std::exchange(_machine, -1)];
    if (behaviour) behaviour->OnMachineExit(*this);
}

void Animator::Enter(const std::string& name)
{
    // A machine's name goes before a state's. Naming the current machine leaves and enters it
    // again; moving to a state inside it does neither.
    const int named = _table->FindMachine(name);
    const AnimatorState* state = named < 0 ? _table->FindState(name) : nullptr;
    const int machine = state ? state->machine : named;
    if (!state || machine != _machine) LeaveMachine();

    const auto behaviour = machine < 0 ? Handle<AnimatorBehaviour>() : _behaviours[machine];
    if (machine != std::exchange(_machine, machine) && behaviour) behaviour->OnMachineEnter(*this);
    // Runs after OnMachineEnter, so integers set there already count. The name is known to exist:
    // Play checks it, the table's reader checks successors, and triggers take theirs from the
    // table.
    _state = state ? state : &_table->Choose(machine, GetInteger(_table->machines[machine].choose));
    _time = 0;
    _nextEvent = 0;
    ++_entries;
}

// ---- What the game reads

int Animator::GetInteger(const std::string& name) const
{
    const auto found = _numbers.find(name);
    return found == _numbers.end() ? 0 : found->second;
}

const std::string& Animator::StateName() const
{
    static const std::string none;
    return _state ? _state->name : none;
}

float Animator::Progress() const
{
    // Is 1 before the first state and for a state without length, which also avoids dividing by
    // zero.
    return _state && _state->seconds > 0 ? static_cast<float>(_time / _state->seconds) : 1;
}
