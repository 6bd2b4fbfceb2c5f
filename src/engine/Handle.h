#pragma once

#include <cstdint>
#include <memory>
#include <stdexcept>
#include <string>
#include <type_traits>
#include <vector>

#include "engine/ClassName.h"

// Thrown when a handle is used that is empty, or whose target has been destroyed.
struct EmptyHandle : std::logic_error {
    explicit EmptyHandle(std::string_view target)
        : std::logic_error("a Handle<" + std::string(target) + "> was used that points to nothing")
    {
    }
};

// Tells a handle whether its target still exists.
struct LifeMark {
    std::uint32_t index = 0, generation = 0;

    bool IsAlive() const { return index < generations.size() && generations[index] == generation; }
    friend bool operator==(LifeMark, LifeMark) = default;

    static std::vector<std::uint32_t> generations;  // by index; index 0 is never used: a default LifeMark is not alive
};

// Something that is closed when its owner is destroyed: a subscription, a routine.
class Tied {
public:
    virtual ~Tied() = default;
    virtual bool IsOpen() const = 0;
    virtual void Close() = 0;
};

// The base class of all that handles can point to: scene objects and components. For the main thread only.
class Living {
public:
    Living();
    virtual ~Living();
    Living(const Living&) = delete;
    Living& operator=(const Living&) = delete;

    LifeMark life() const { return _life; }
    virtual bool IsMarked() const { return false; }  // still there, but to be destroyed at the end of the frame
    void Tie(std::shared_ptr<Tied> tied);  // closes `tied` when this expires; at once if it already has

protected:
    void Expire();  // empties all handles to it, and closes what is tied to it; the memory may be freed later

private:
    LifeMark _life;
    std::vector<std::shared_ptr<Tied>> _tied;
    std::size_t _fewestToSweep = 16;
};

// A non-owning pointer to a scene object or a component; the scene owns them. `if (x)` tests whether the target exists;
// `x->` throws EmptyHandle if it does not. All handles to an object become empty when it is destroyed: at once by
// `DestroyNow()`, at the end of the frame by `Destroy()`. Its memory is never freed before the end of the frame, so
// code may destroy the screen that it belongs to, and run on.
template <class T>
class Handle {
public:
    Handle() = default;
    Handle(std::nullptr_t) {}
    Handle(T* target)
    {
        if (!target) return;
        _target = target;
        _life = target->life();
    }
    template <class Derived>
        requires(!std::is_same_v<Derived, T> && std::is_convertible_v<Derived*, T*>)
    Handle(const Handle<Derived>& other) : Handle(static_cast<T*>(other.get()))
    {
    }

    explicit operator bool() const { return _life.IsAlive(); }
    T* get() const { return _life.IsAlive() ? _target : nullptr; }
    T* operator->() const { return &**this; }
    T& operator*() const
    {
        if (!_life.IsAlive()) throw EmptyHandle(ClassName<T>());
        return *_target;
    }

    // All empty handles are equal, whatever they pointed to before.
    friend bool operator==(const Handle& a, const Handle& b) { return a.get() == b.get(); }
    friend bool operator==(const Handle& a, std::nullptr_t) { return !a; }

private:
    T* _target = nullptr;
    LifeMark _life;
};
