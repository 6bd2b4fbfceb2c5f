#pragma once

#include <functional>
#include <vector>

#include "engine/Component.h"

// The steps of a frame that callbacks can be registered for, in order.
enum class FramePhase { Poll, Animators, Tweens, Late, End };

// The callbacks of one phase, called in the order in which they were added.
class FrameList {
public:
    using Hook = void (Component::*)();

    void Add(std::function<bool()> tick) { _entries.push_back({{}, nullptr, nullptr, std::move(tick)}); }
    void Add(Component& component, Hook hook) { _entries.push_back({component.life(), &component, hook, nullptr}); }

    // What is added during Run waits until the next frame. A component is left out once it has been destroyed, a
    // function once it has returned false or thrown.
    void Run();

private:
    struct Entry {
        LifeMark life;
        Component* component;
        Hook hook;
        std::function<bool()> tick;
    };
    std::vector<Entry> _entries;
};
