#pragma once

#include <memory>
#include <vector>

#include "engine/Component.h"

// The steps of a frame that callbacks can be registered for, in order.
enum class FramePhase { Poll, Animators, Tweens, Late, End };

// Called once in each frame until it is closed.
class Ticker : public Tied {
public:
    virtual void Tick() = 0;
    bool IsOpen() const override { return _isOpen; }
    void Close() override { _isOpen = false; }

private:
    bool _isOpen = true;
};

// The callbacks of one phase, called in the order in which they were added.
class FrameList {
public:
    using Hook = void (Component::*)();

    void Add(std::shared_ptr<Ticker> ticker) { _entries.push_back({{}, nullptr, nullptr, std::move(ticker)}); }
    void Add(Component& component, Hook hook) { _entries.push_back({component.life(), &component, hook, nullptr}); }

    // What is added during Run waits until the next frame; what has been destroyed or closed is skipped.
    void Run();

private:
    struct Entry {
        LifeMark life;
        Component* component;
        Hook hook;
        std::shared_ptr<Ticker> ticker;
    };
    std::vector<Entry> _entries;
};
