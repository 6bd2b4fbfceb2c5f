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

    void Play(const std::string& state, float progress = 0);  // at once, from a part of its time: 0 is the start, 1 the end
    void SetTrigger(const std::string& name);                 // one that leads nowhere does nothing
    void SetBool(const std::string& name, bool isOn) { _numbers[name] = isOn; }
    bool GetBool(const std::string& name) const { return GetInteger(name) != 0; }
    void SetInteger(const std::string& name, int number) { _numbers[name] = number; }
    int GetInteger(const std::string& name) const;

    const std::string& StateName() const;  // of the clip that it plays, or rests on
    float Progress() const;                // of that clip, from 0 to 1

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
    std::vector<Handle<AnimatorBehaviour>> _behaviours;  // of each machine
    std::map<std::string, int> _numbers;
    std::string _wanted;  // where a trigger leads
    const AnimatorState* _state = nullptr;
    int _machine = -1;
    double _time = 0;
    std::size_t _nextEvent = 0;
    int _entries = 0;
};

// Steers an animator that enters or leaves the machine which names it as its behaviour. It stands on the animator's
// object, made by the animator.
class AnimatorBehaviour : public Component {
public:
    virtual void OnMachineEnter(Animator& /*animator*/) {}  // before it chooses a state
    virtual void OnMachineExit(Animator& /*animator*/) {}

    FIELD(std::string, typeName);
};

// Lets animations call an operation of a component on their object:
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
