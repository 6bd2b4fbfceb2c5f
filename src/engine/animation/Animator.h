#pragma once

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/Component.h"
#include "engine/animation/AnimatorTable.h"

class AnimatorBehaviour;

// Plays the states of its table, one after the other, in game time.
class Animator : public Component {
public:
    Animator() { speed = 1; }

    void Play(const std::string& state);       // at once, from its start
    void SetTrigger(const std::string& name);  // enters the state or machine with this trigger, if any
    void SetBool(const std::string& name, bool isOn) { _numbers[name] = isOn; }
    bool GetBool(const std::string& name) const { return GetInteger(name) != 0; }
    void SetInteger(const std::string& name, int number) { _numbers[name] = number; }
    int GetInteger(const std::string& name) const;

    const std::string& StateName() const;  // that it plays or has stopped at; empty before the first
    float Progress() const;                // of that state, from 0 to 1

    void OnCreate() override;

    FIELD(std::string, table);  // a file under assets/Animations/, without ending
    FIELD(float, speed);

private:
    void OnAnimate();
    void RaiseEvents();
    void Enter(const std::string& name);
    void LeaveMachine();
    void FindBehaviours();

    std::shared_ptr<const AnimatorTable> _table;
    std::vector<Handle<AnimatorBehaviour>> _behaviours;  // one for each machine, or null
    std::map<std::string, int> _numbers;
    std::string _wanted;  // the state or machine to enter next
    const AnimatorState* _state = nullptr;
    int _machine = -1;
    double _time = 0;
    std::size_t _nextEvent = 0;
    int _entries = 0;
};

// Is called when an animator enters or leaves the machine that names this class as its behaviour. The animator adds it
// to its own object.
class AnimatorBehaviour : public Component {
public:
    virtual void OnMachineEnter(Animator& /*animator*/) {}  // before it chooses a state
    virtual void OnMachineExit(Animator& /*animator*/) {}

    FIELD(std::string, typeName);
};

// Lets the events of an animation call a member function of the components on the same object:
// `const AnimationCall kHit{"TrainerHit", &TrainerEventTrigger::TrainerHit};`
class AnimationCall {
public:
    template <class T>
    AnimationCall(std::string name, void (T::*operation)())
    {
        Register(std::move(name), [operation](Object& object) {
            for (const auto& component : object.GetAll<T>())
                if (component) ((*component).*operation)();
        });
    }
    static void Raise(const std::string& name, Object& object);

private:
    static void Register(std::string name, std::function<void(Object&)> call);
};
